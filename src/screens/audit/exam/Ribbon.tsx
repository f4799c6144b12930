import { StyleSheet } from 'react-native';
import { MvImage } from '#/components/base/MvImage';

/** Says over a question what is asked: to answer it, or to vote on it. */
export const Ribbon = ({ picture }: { picture: string }) => (
  <MvImage
    source={{ uri: cdnUri(picture) }}
    width={pixel(220)}
    height={pixel(62)}
    resizeMode="contain"
    style={styles.ribbon}
  />
);

const styles = StyleSheet.create({ ribbon: { alignSelf: 'center', marginBottom: pixel(12) } });
