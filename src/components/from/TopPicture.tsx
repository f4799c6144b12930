import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { useStatusBarHeight } from '#/hooks/useStatusBarHeight';
import { useStores } from '#/stores';

/** The picture at the head of the sign-in pages. It ends in white, so in the dark it fades into the page. */
export const TopPicture = observer(function TopPicture() {
  const { isDark } = useStores().deviceStore;
  // It grows with the status bar, so that titles stay above the owl.
  const height = (Device.width * 811) / 1500 + useStatusBarHeight();
  return (
    <View>
      <MvImage source={{ uri: cdnUri('velquo/bg_login_top.png') }} width={Device.width} height={height} />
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
