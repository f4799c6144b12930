import { StyleSheet } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { ImagePreview } from '#/components/operateFeedback/ImagePreview';
import { imageSizeAdapter } from '#/helpers/media';

type Picture = { id: number; path?: string | null; width?: number | null; height?: number | null };
type Props = {
  images?: Picture[] | null;
  padding: number;
  /** A tap shows a picture on the whole screen. Without this it is left to what lies around. */
  enlarge?: boolean;
};

/** Pictures one below the other, no wider than the room beside `padding`. */
export const FeedbackPictures = ({ images, padding, enlarge }: Props) =>
  images?.map(({ id, path, width, height }) => {
    const size = imageSizeAdapter({ width: width || 100, height: height || 100, padding });
    const fitted = Math.min(1, (Device.width - padding) / size.width);
    const picture = (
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
    if (!enlarge) return picture;
    return (
      <TouchFeedback
        key={id}
        style={styles.touch}
        onPress={() => ImagePreview.show({ imageUrls: [{ url: String(path) }] })}
        accessibilityLabel="查看大图"
      >
        {picture}
      </TouchFeedback>
    );
  });

const styles = StyleSheet.create({ picture: { marginTop: pixel(10) }, touch: { alignSelf: 'flex-start' } });
