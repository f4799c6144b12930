import { useNavigation, useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

/** Stands where a screen is still to be built, and says which. */
export const Placeholder = observer(function Placeholder() {
  const { name, params } = useRoute();
  const navigation = useNavigation();
  const { trackName = name, callback } = (params ?? {}) as { trackName?: string; callback?: () => void };
  // Whoever sent the reader here learns that he has left.
  useEffect(() => callback, [callback]);
  return (
    <View style={[styles.page, { backgroundColor: Theme.backgroundColor }]}>
      <Text style={[styles.name, { color: Theme.defaultTextColor }]}>{trackName}</Text>
      {navigation.canGoBack() && (
        <Pressable style={styles.back} onPress={navigation.goBack} accessibilityRole="button">
          <Text style={{ color: Theme.primaryColor }}>返回</Text>
        </Pressable>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: font(18) },
  back: { padding: pixel(16) },
});
