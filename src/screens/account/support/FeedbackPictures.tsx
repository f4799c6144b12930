import { StyleSheet } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { imageSizeAdapter } from '#/helpers/media';

type Picture = { id: number; path?: string | null; width?: number | null; height?: number | null };

/** Pictures one below the other, no wider than the room beside `padding`. */
export const FeedbackPictures = ({ images, padding }: { images?: Picture[] | null; padding: number }) =>
  images?.map(({ id, path, width, height }) => {
    const size = imageSizeAdapter({ width: width || 100, height: height || 100, padding });
    const fitted = Math.min(1, (Device.width - padding) / size.width);
    return (
      <MvImage
        key={id}
        source={{ uri: path }}
        width={size.width * fitted}
        height={size.height * fitted}
        radius={pixel(5)}
        style={styles.picture}
        onPaper
      />
    );
  });

const styles = StyleSheet.create({ picture: { marginTop: pixel(10) } });
