import { ActivityIndicator, StyleSheet } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { useVideoPages } from './VideoPageContext';

/** Below the last video while more are on their way, or didn't come. */
export function VideoListFooter({ onRetry }: { onRetry?: () => void }) {
  const { isFeed } = useVideoPages();
  // The tab bar lies over the feed.
  const marginBottom = Device.bottomInset + (isFeed ? pixel(56) : 0);
  return (
    <TouchFeedback style={[styles.footer, { marginBottom }]} onPress={onRetry} disabled={!onRetry}>
      {onRetry ? (
        <MvText style={styles.text}>加载失败，点击重试</MvText>
      ) : (
        <ActivityIndicator size="small" color="#fff" />
      )}
    </TouchFeedback>
  );
}

const styles = StyleSheet.create({
  footer: { alignItems: 'center', justifyContent: 'center', height: pixel(44) },
  text: { color: '#FFF', fontSize: font(13) },
});
