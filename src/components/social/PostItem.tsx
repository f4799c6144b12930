import { StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';

type Video = { width?: number | null; height?: number | null; cover?: string | null };

const widest = Device.width - 30;

/** A wide video fills the row; any other is as high as every other. */
function coverSize(width: number, height: number) {
  if (width > height && width / height > widest / 240)
    return { width: widest, height: (widest * height) / width };
  return { width: (pixel(240) * width) / height, height: pixel(240) };
}

/** The cover of a video post. The row around it takes the taps. */
export function PostItem({ video }: { video?: Video | null }) {
  const size = coverSize(video?.width || 1, video?.height || 1);
  return (
    <View style={[styles.cover, size]}>
      <MvImage source={{ uri: video?.cover }} {...size} radius={pixel(5)} />
      <View style={styles.mark}>
        <SvgIcon name={SvgPath.play} size={pixel(34)} color="#fff" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { marginTop: pixel(10), borderRadius: pixel(5), backgroundColor: '#000' },
  mark: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
