/*
 * Lists the app's settings: links to other screens, the ad switch, cache, update check, dark mode
 * and sign-out. Rows for account security and signing out depend on the login flag, so the screen
 * also works without a session. State comes from the stores, except the cache size, which the
 * local hook useCache measures and resets.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { CheckUpdate } from 'norvo-app-utils';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Cell } from '#/components/base/Cell';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { Divider } from '#/components/layout/Divider';
import { PageContainer } from '#/components/layout/PageContainer';
import { PopOverlay } from '#/components/operateFeedback/PopOverlay';
import { clearCache, measureCache } from '#/services/cache';
import { useStores } from '#/stores';
import { ProgrammedAdSwitch } from './ProgrammedAdSwitch';

export const Setting = observer(function Setting() {
  // Being an observer, the screen follows these stores: signing out removes the account rows, and
  // a change of isDark updates the text of the dark mode row. The row about the app is shown while
  // withdrawEnable is falsy.
  const { userStore, appStore, deviceStore } = useStores();
  const { navigate } = useNavigation();
  const cache = useCache();
  const { isDark } = deviceStore;
  const { login } = userStore;

  return (
    <PageContainer title="设置" white>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        {login && <Cell title="账号安全" showRightIcon onPress={() => navigate('AccountSecurity')} />}
        <Cell title="黑名单" showRightIcon onPress={() => navigate('BlackList')} />
        <Divider />
        <Cell title="用户协议" showRightIcon onPress={() => navigate('UserProtocol')} />
        <Cell title="隐私政策" showRightIcon onPress={() => navigate('PrivacyPolicy')} />
        <Divider />
        <Cell title="个性化推送设置" showRightIcon onPress={() => navigate('IndividualizationSwitch')} />
        <Cell
          title="程序化广告展示"
          rightComponent={() => <ProgrammedAdSwitch />}
          onPress={() => navigate('IndividualizationSwitch')}
        />
        <MvText style={[styles.note, { color: Theme.textColor }]}>
          关闭后，看到的广告不变但相关度会降低
        </MvText>
        <Divider />
        {!appStore.withdrawEnable && (
          <Cell title={`关于${Config.AppName}`} showRightIcon onPress={() => navigate('AboutUs')} />
        )}
        <Cell title="清除缓存" value={cache.size} onPress={cache.clear} />
        <Cell
          title="检查更新"
          value={`${Config.VersionName}.${Config.Build}`}
          // The store brings updates there.
          onPress={Device.IOS ? undefined : checkForUpdate}
        />
        <Cell
          title="深色模式"
          value={isDark ? '已打开' : '已关闭'}
          onPress={() => deviceStore.setColorScheme(!isDark)}
        />
        {login && (
          <>
            <Divider />
            <TouchFeedback style={styles.signOut} onPress={askToSignOut}>
              <MvText style={[styles.signOutText, { color: Theme.primaryColor }]}>退出登录</MvText>
            </TouchFeedback>
          </>
        )}
      </ScrollView>
    </PageContainer>
  );

  // A function declaration, so it is hoisted and usable in the JSX above although it stands after
  // the return.
  function askToSignOut() {
    PopOverlay({
      content: '确定退出登录吗?',
      onConfirm: () => {
        // The session ends before the navigation, so Home is opened for a user who is already
        // signed out.
        userStore.signOut();
        Helper.rootNavigate('Home');
      },
    });
  }
});

/**
 * The user asks for this check by tapping the row, hence autoCheck is false. The row shows the
 * running version as name and build joined by a dot: 1.2.3 with build 45 reads 1.2.3.45.
 */
const checkForUpdate = () =>
  CheckUpdate({ serverRoot: `${Config.ServerRoot}/api/app-version`, name: 'pruvex', autoCheck: false });

/**
 * Holds the cache size as display text together with the action that clears it. The text is empty
 * until the first measurement arrives.
 */
function useCache() {
  const [size, setSize] = useState('');
  useEffect(() => {
    // Bytes are divided by 2 to the power of 20 and rounded to one decimal: 1572864 bytes become
    // 1.5M.
    measureCache().then((bytes) => setSize(`${(bytes / 2 ** 20).toFixed(1)}M`));
  }, []);
  const clear = async () => {
    // The capture returns the error as the first element instead of throwing. On failure the old
    // size stays on display, since the cache may still be filled.
    const [error] = await Helper.exceptionCapture(clearCache);
    if (error) return Toast.show({ content: '清除失败，请稍后再试' });
    // Set by hand; the cache is not measured again until the screen is mounted anew.
    setSize('0M');
    Toast.show({ content: '已清除缓存' });
  };
  return { size, clear };
}

const styles = StyleSheet.create({
  content: { paddingBottom: Device.bottomInset },
  note: { paddingHorizontal: 15, paddingBottom: pixel(12), fontSize: font(12) },
  signOut: { alignItems: 'center', paddingVertical: pixel(16) },
  signOutText: { fontSize: font(16) },
});
