import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { VideoAdResult } from '../videoAds';

/** `onEnd` gets nothing for a video that was left early. */
export function Clip({ onEnd }: { onEnd: (result?: VideoAdResult) => void }) {
  return (
    <View style={styles.clip}>
      <Pressable
        onPress={() => onEnd({ video_play: true, ad_click: false, verify_status: true })}
        testID="ad-finish"
      >
        <Text>看完了</Text>
      </Pressable>
    </View>
  );
}
const styles = StyleSheet.create({ clip: { flex: 1, backgroundColor: '#FFF' } });
