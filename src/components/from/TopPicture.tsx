import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { Image, StyleSheet, View } from 'react-native';
import { useStores } from '#/stores';

/** The picture at the head of the sign-in pages. It ends in white, so in the dark it fades into the page. */
export const TopPicture = observer(function TopPicture() {
  const { isDark } = useStores().deviceStore;
  return (
    <View>
      <Image source={{ uri: cdnUri('velquo/bg_login_top.png') }} style={styles.picture} />
      {isDark && (
        <LinearGradient
          style={StyleSheet.absoluteFill}
          colors={['#14141D00', Theme.backgroundColor]}
          locations={[0.5, 1]}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  picture: { width: Device.width, height: (Device.width * 811) / 1500 },
});
