import { ActivityIndicator, StyleSheet } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';

/** Below the last video while more are on their way, or didn't come. */
export const VideoListFooter = ({ onRetry }: { onRetry?: () => void }) => (
  <TouchFeedback style={styles.footer} onPress={onRetry} disabled={!onRetry}>
    {onRetry ? (
      <MvText style={styles.text}>加载失败，点击重试</MvText>
    ) : (
      <ActivityIndicator size="small" color="#fff" />
    )}
  </TouchFeedback>
);

const styles = StyleSheet.create({
  footer: { alignItems: 'center', justifyContent: 'center', height: pixel(44) },
  text: { color: '#FFF', fontSize: font(13) },
});
