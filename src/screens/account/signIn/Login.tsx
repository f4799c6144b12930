/*
 * Offers three ways to sign in: by device id, through WeChat, or on the password screen. The first
 * two require the agreement to be ticked and both end in completeSignIn, which receives the user,
 * a message and leave as the step that closes this screen. The password way merely navigates and
 * does not look at the tick here.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import { Text } from '#/base/Text';
import { FocusAwareStatusBar } from '#/components/base/FocusAwareStatusBar';
import { MvImage } from '#/components/base/MvImage';
import { PrimaryButton } from '#/components/base/PrimaryButton';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { AgreementRow } from '#/components/from/AgreementRow';
import { TopPicture } from '#/components/from/TopPicture';
import type { ScreenProps } from '#/navigation/routeParams';
import { getWechatAuthCode } from '#/services/wechatAuth';
import { useStores } from '#/stores';
import { deviceIdentified } from '#/stores/deviceId';
import { completeSignIn } from './completeSignIn';
import { wechatCodeSignIn } from './wechatCodeSignIn';

/** Where everybody without a session is led: one tap, WeChat, or a password. */
export const Login = observer(function Login({ navigation }: ScreenProps<'Login'>) {
  const { withdrawEnable } = useStores().appStore;
  // Starts unticked on each mount, so consent is given anew whenever the screen is opened afresh.
  const [ticked, setTicked] = useState(false);
  // WeChat may take its time, and the user may have gone back himself.
  const leave = () => navigation.isFocused() && navigation.goBack();

  const oneKeyLogin = async () => {
    if (!ticked) return Toast.show({ content: '请先勾选同意”用户协议“和”隐私政策“' });
    // Must come before Device.UUID is read in the variables below; otherwise the request could go
    // out before the device id is settled.
    await deviceIdentified;
    mutateMiddleware({
      mutation: GQL.AutoSignInMutation,
      variables: { uuid: Device.UUID },
      showLoading: true,
      // The user may be undefined if the reply carries no data; completeSignIn receives it as it
      // is.
      onCompleted: ({ data }) => completeSignIn(data?.autoSignIn, '登录成功', leave),
    });
  };
  const wechatLogin = () => {
    // The tick is demanded before WeChat is opened, so the user is not sent to another app and
    // then turned away.
    if (!ticked) return Toast.show({ content: '请先勾选并同意”用户协议“和”隐私政策“' });
    getWechatAuthCode({
      // Control passes through two callbacks: WeChat yields a code, wechatCodeSignIn exchanges it
      // for a user, and that user goes the same way as with one-tap login. The leave check matters
      // most here, since the screen can lose focus in between.
      callback: (code) => wechatCodeSignIn(code, (user) => completeSignIn(user, '登录成功', leave)),
    });
  };

  return (
    <ScrollView
      style={{ backgroundColor: Theme.backgroundColor }}
      contentContainerStyle={styles.page}
      bounces={false}
    >
      <FocusAwareStatusBar barStyle="dark-content" />
      <TopPicture />
      <MvImage source={{ uri: cdnUri('velquo/icon.png') }} size={90} style={styles.icon} />
      <PrimaryButton
        height={pixel(44)}
        style={styles.oneKey}
        textStyle={styles.oneKeyText}
        text="一键登录"
        onPress={oneKeyLogin}
      />
      <Text style={[styles.small, { color: Theme.textColor }]}>提供本机身份标识码一键登录</Text>

      <Text style={[styles.heading, { color: Theme.textColor }]}>其他方式登录</Text>
      <View style={styles.ways}>
        {withdrawEnable && Config.AppStore !== 'huawei' && (
          <Way label="微信登录" icon="ic_wechat.png" size={26} onPress={wechatLogin} />
        )}
        <Way
          label="密码登录"
          icon="ic_login_password.png"
          size={28}
          onPress={() => navigation.navigate('PasswordLogin')}
        />
      </View>
      <View style={styles.agreement}>
        <AgreementRow
          ticked={ticked}
          onToggle={() => setTicked(!ticked)}
          onRead={(document) => navigation.navigate(document)}
          color="#FEC53F"
        />
      </View>
    </ScrollView>
  );
});

/**
 * The icon is a file name that Way turns into an address with cdnUri; size concerns the picture
 * alone, as the circle around it is fixed.
 */
type WayProps = { label: string; icon: string; size: number; onPress: () => void };

/**
 * One round icon with its label underneath. The WeChat entry is left out when withdrawEnable is
 * falsy or the build is for one particular app store; the password entry is present in both cases.
 */
const Way = observer(function Way({ label, icon, size, onPress }: WayProps) {
  return (
    <TouchFeedback style={styles.way} onPress={onPress}>
      <View style={[styles.wayIcon, { borderColor: Theme.borderColor }]}>
        <MvImage source={{ uri: cdnUri(icon) }} size={size} />
      </View>
      <Text style={[styles.small, { color: Theme.defaultTextColor }]}>{label}</Text>
    </TouchFeedback>
  );
});

/**
 * The page grows to at least the height of the screen, and the automatic top margin of the heading
 * takes up the free space. That pushes the other ways and the agreement to the bottom; on a small
 * screen the margin shrinks to nothing and the page scrolls.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', paddingBottom: pixel(20) + Device.bottomInset },
  icon: { borderRadius: 20 },
  oneKey: { width: 0.7 * Device.width, marginTop: pixel(40) },
  oneKeyText: { fontSize: font(16), fontWeight: 'bold' },
  small: { marginTop: pixel(8), fontSize: font(12) },
  heading: { marginTop: 'auto', paddingTop: pixel(40), fontSize: font(13) },
  ways: { flexDirection: 'row', marginTop: pixel(12), gap: pixel(36) },
  way: { alignItems: 'center', minWidth: pixel(56) },
  wayIcon: {
    width: pixel(48),
    height: pixel(48),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: pixel(24),
  },
  agreement: { marginTop: pixel(24), paddingVertical: pixel(12) },
});
