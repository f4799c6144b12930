/*
 * Shows a question's picture, which opens in a large preview when tapped, or its video if there is
 * no picture, or nothing. The size is worked out before anything loads, so the page can be laid
 * out at once.
 */
import { StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { ImagePreview } from '#/components/operateFeedback/ImagePreview';
import { lazy } from '#/helpers/lazy';
import { singleImageResponse } from '#/helpers/media';
import { Optional } from '#/overlay/Optional';
import type { Question } from './question';

const side = Device.width - pixel(24);
/**
 * With a device width of 390 and pixel(40) at 40, the video is 350 wide and 227.5 high.
 */
const videoSize = { width: Device.width - pixel(40), height: 0.65 * (Device.width - pixel(40)) };

/**
 * The module exports `Player` by name, so it is handed on as `default`.
 */
const Player = lazy(() => import('#/components/video/Player').then((m) => ({ default: m.Player })));

/** A question's picture, or else its video. */
export function QuestionMedia({ question: { image, video } }: { question: Question }) {
  // A picture without a path counts as none. Where both exist, the video is not shown.
  if (!image?.path) {
    if (!video?.url) return null;
    return (
      <Optional fallback={<View style={[styles.video, videoSize]} />}>
        <Player video={video} size={videoSize} style={styles.video} />
      </Optional>
    );
  }
  // A missing or zero width or height is replaced by `side`, so the sizing never starts from 0.
  const size = singleImageResponse(image.width || side, image.height || side, side);
  return (
    <TouchFeedback
      style={[styles.picture, size]}
      onPress={() => ImagePreview.show({ imageUrls: [{ url: String(image.path) }] })}
      accessibilityLabel="查看大图"
    >
      <MvImage source={{ uri: image.path }} {...size} radius={pixel(5)} onPaper />
      <View style={styles.enlarge}>
        <SvgIcon name={SvgPath.fullscreen} size={pixel(14)} color="#FFF" />
      </View>
    </TouchFeedback>
  );
}

/**
 * The enlarge mark sits in the bottom right corner and rounds that corner like the picture's own.
 */
const styles = StyleSheet.create({
  video: { marginTop: pixel(20), backgroundColor: '#000' },
  picture: { alignSelf: 'center', marginTop: pixel(15) },
  enlarge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    padding: pixel(5),
    borderTopLeftRadius: pixel(5),
    borderBottomRightRadius: pixel(5),
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
});
