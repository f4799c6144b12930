/*
 * Draws the cover picture and, over it, a row with the user's name, signature and avatar. The row
 * is one touch area that opens EditProfile, and the avatar inside it is a second one that opens
 * the User screen. Whether somebody is signed in decides the texts and the avatar, while the user
 * object itself comes from the parent.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { inLight } from '#/base/theme';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { avatarOf } from '#/components/social/avatar';
import { useStatusBarHeight } from '#/hooks/useStatusBarHeight';
import { useStores } from '#/stores';
import { MenuArrow } from './MenuArrow';
import type { ShownUser } from './useShownUser';

type Props = { user: ShownUser };

/** Name, signature and avatar on the cover. */
export const ProfileHeader = observer(function ProfileHeader({ user }: Props) {
  const { userStore, deviceStore } = useStores();
  // This must choose the texts, not user.name: useShownUser fills in a name and an avatar even
  // when nobody is signed in, so the user never looks empty.
  const { login } = userStore;
  const navigation = useNavigation();
  // The cover reaches up to the top edge of the page, so the row adds this height to its margin to
  // keep its texts clear of the status bar.
  const top = useStatusBarHeight();
  // The || makes an empty introduction fall back to the invitation as well, not just a missing
  // one.
  const signature = login ? user.profile?.introduction || '快去完善个人资料吧' : `欢迎来到${Config.AppName}`;
  return (
    <>
      <MvImage
        source={{ uri: cdnUri('velquo/bg_user_cover.png') }}
        // Its light colours would glare in the dark.
        style={[styles.cover, deviceStore.isDark && styles.dimmed]}
      />
      <TouchFeedback
        style={[styles.row, { marginTop: top + pixel(24) }]}
        authenticated
        checkNetwork
        onPress={() => navigation.navigate('EditProfile', { user })}
        testID="edit-profile"
      >
        <View style={styles.texts}>
          <MvText style={[styles.name, { color: inLight('#333', '#EEE') }]} numberOfLines={1}>
            {login ? user.name : '登录/注册'}
          </MvText>
          <MvText style={[styles.signature, { color: inLight('#6B4A36', '#BDBDBD') }]} numberOfLines={1}>
            {signature}
          </MvText>
        </View>
        <TouchFeedback
          authenticated
          onPress={() => navigation.navigate('User', { user })}
          accessibilityLabel="我的主页"
        >
          <MvImage
            source={avatarOf(login ? user : null)}
            size={pixel(68)}
            round
            style={{ borderWidth: pixel(2), borderColor: Theme.backgroundColor }}
          />
        </TouchFeedback>
        <MenuArrow size={pixel(17)} />
      </TouchFeedback>
    </>
  );
});

/**
 * The cover is out of the layout's flow, so the row starts at the top and lies over it. Its height
 * keeps the ratio 1066 to 644: a width of 375 gives about 226.5.
 */
const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, left: 0, width: Device.width, height: (Device.width * 644) / 1066 },
  dimmed: { opacity: 0.25 },
  row: { flexDirection: 'row', alignItems: 'center', gap: pixel(10), paddingHorizontal: pixel(20) },
  texts: { flex: 1, gap: pixel(8) },
  name: { fontSize: font(22), fontWeight: 'bold' },
  signature: { fontSize: font(13) },
});
