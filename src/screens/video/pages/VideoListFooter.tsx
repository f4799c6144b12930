import { ActivityIndicator, StyleSheet, View } from 'react-native';

export const VideoListFooter = () => (
  <View style={styles.footer}>
    <ActivityIndicator size="small" color="#fff" />
  </View>
);

const styles = StyleSheet.create({ footer: { alignItems: 'center', paddingVertical: pixel(10) } });
