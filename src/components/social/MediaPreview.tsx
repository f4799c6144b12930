import { StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';

type Media = {
  width?: number | null;
  height?: number | null;
  /** Of a picture. */
  path?: string | null;
  /** Of a video. */
  url?: string | null;
  cover?: string | null;
};
type Props = { media?: Media | null; isVideo?: boolean };

const widest = Device.width - 30;

/** What is wide fills the row; anything else is as high as every other. */
function sizeOf({ width, height }: Media) {
  const ratio = (width || 1) / (height || 1);
  return ratio > widest / pixel(240)
    ? { width: widest, height: widest / ratio }
    : { width: pixel(240) * ratio, height: pixel(240) };
}

/** The picture of an item in a list, or the cover of its video. The row around it takes the taps. */
export function MediaPreview({ media, isVideo = Boolean(media?.url) }: Props) {
  if (!media) return null;
  return (
    <View style={[styles.frame, sizeOf(media)]}>
      <MvImage source={{ uri: isVideo ? media.cover : media.path }} style={StyleSheet.absoluteFill} />
      {isVideo && <SvgIcon name={SvgPath.play} size={pixel(34)} color="#fff" />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: pixel(10),
    overflow: 'hidden',
    borderRadius: pixel(5),
    backgroundColor: '#000',
  },
});
