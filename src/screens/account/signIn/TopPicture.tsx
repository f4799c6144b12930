import { Image, StyleSheet } from 'react-native';

/** The picture at the head of the sign-in pages. */
export const TopPicture = () => (
  <Image source={{ uri: cdnUri('velquo/bg_login_top.png') }} style={styles.picture} />
);

const styles = StyleSheet.create({
  picture: { width: Device.width, height: (Device.width * 811) / 1500 },
});
