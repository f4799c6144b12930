/*
 * Draws an explanation for reading, as one card for text and picture and another for a video. Both
 * use the same titled frame, Card, and draw nothing at all when they have no content, so a caller
 * can place them without checking first. A press opens the picture in the image preview, or plays
 * the video in an overlay.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { VideoMark } from '#/components/layout/VideoMark';
import { ImagePreview } from '#/components/operateFeedback/ImagePreview';
import { OverlayViewer } from '#/components/operateFeedback/OverlayViewer';
import type { DraftVideo } from './ContributeStore';
import { LocalVideo } from './LocalVideo';

/**
 * Worked out once when the module loads, so it doesn't follow a later change of Device.width.
 */
const width = Device.width - pixel(54);
/**
 * Picture and video cover share this box, 5 wide to 3 high: a width of 300 gives a height of 180.
 */
const size = { width, height: 0.6 * width };

/**
 * The frame takes its content as children and puts the same gap between the heading and each of
 * them.
 */
const Card = observer(function Card({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={[styles.card, { backgroundColor: Theme.cardColor }]}>
      <View style={styles.head}>
        <View style={[styles.dot, { backgroundColor: Theme.primaryColor }]} />
        <MvText style={[styles.title, { color: Theme.defaultTextColor }]}>{title}</MvText>
      </View>
      {children}
    </View>
  );
});

/** The written explanation of a question that is being written. */
export const ExplainCard = observer(function ExplainCard(props: { text?: string; picture?: string }) {
  const { text, picture } = props;
  // An empty string counts as missing here. With just one of the two present the card still shows,
  // and the `!!` tests below leave out the other.
  if (!text && !picture) return null;
  return (
    <Card title="题目解析">
      {!!text && <MvText style={[styles.text, { color: Theme.defaultTextColor }]}>{`   ${text}`}</MvText>}
      {!!picture && (
        <Pressable
          onPress={() => ImagePreview.show({ imageUrls: [{ url: picture }] })}
          accessibilityLabel="查看大图"
        >
          <MvImage source={{ uri: picture }} {...size} radius={pixel(6)} onPaper />
        </Pressable>
      )}
    </Card>
  );
});

/** The explanation as a video. */
export const VideoExplainCard = observer(function VideoExplainCard({ video }: { video?: DraftVideo }) {
  // The path decides, not the video object: a draft without one has nothing to play, so no card is
  // drawn.
  const path = video?.path;
  if (!path) return null;
  return (
    <Card title="视频解析">
      <Pressable onPress={() => OverlayViewer.show(<LocalVideo path={path} />)} accessibilityLabel="播放">
        <MvImage source={{ uri: cdnUri('bg_video_explain_cover.jpg') }} {...size} radius={pixel(6)} />
        <VideoMark size={pixel(60)} />
      </Pressable>
    </Card>
  );
});

const styles = StyleSheet.create({
  card: { gap: pixel(10), marginTop: pixel(10), padding: pixel(12), borderRadius: pixel(8) },
  head: { flexDirection: 'row', alignItems: 'center', gap: pixel(6) },
  dot: { width: pixel(6), height: pixel(6), borderRadius: pixel(3) },
  title: { fontSize: font(14), fontWeight: 'bold' },
  text: { fontSize: font(14), lineHeight: font(22) },
});
