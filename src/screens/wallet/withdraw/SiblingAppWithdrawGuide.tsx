/*
 * Shows a pop-up that explains how to withdraw through Kelvo and offers one button to open or
 * install that app. Callers use show and hide on a shared layer handle, and show passes the
 * layer's own close function into the card. The app's description is exported as well, because the
 * withdrawal panel needs its id to look for the installed app.
 */
import { observer } from 'mobx-react-lite';
import { AppUtil } from 'norvo-app-utils/AppUtil';
import { downLoadApp } from 'norvo-app-utils/otherApps';
import { StyleSheet, View } from 'react-native';
import { appConfigJson } from '#/base/config';
import { contact } from '#/base/contact';
import { Text } from '#/base/Text';
import { dialogGround } from '#/base/theme';
import { MvImage } from '#/components/base/MvImage';
import { PrimaryButton } from '#/components/base/PrimaryButton';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { layersOf } from '#/overlay/layersOf';

/**
 * The fields after the spread win over equally named ones from the configuration, so iosId and
 * name are what is set here, whatever the Kelvo entry holds.
 */
export const siblingApp = {
  ...appConfigJson.OtherApps.Kelvo,
  iosId: appConfigJson.IosAppStoreId,
  name: 'Kelvo',
};

/**
 * These strings are built once, when the module loads, so Config.AppName and the contact data must
 * be ready by then. The guide uses them as React keys too, so they have to differ.
 */
const steps = [
  '1.下载安装打开Kelvo',
  '2.使用一键登录App',
  `3.回到${Config.AppName}，提现到Kelvo，在Kelvo内将余额提现到支付宝`,
  `4：${Config.AppName}将自动绑定一键登录的Kelvo账号，请勿手动注册账号哦！如遇无法绑定的问题，请联系官方QQ群：${contact.qqGroup}`,
];

/**
 * The flag picks both the label and the action of the button, which keeps the two in step.
 * Pressing that button doesn't call close, so the layer isn't dismissed from here; the round
 * button below the card does that.
 */
const Guide = observer(function Guide({ installed, close }: { installed: boolean; close: () => void }) {
  const color = Theme.defaultTextColor;
  return (
    <View style={styles.layer}>
      <View style={[styles.card, dialogGround()]}>
        <View style={styles.head}>
          <MvImage source={{ uri: cdnUri('ic_kelvo.png') }} size={pixel(46)} radius={pixel(10)} />
          <View style={styles.names}>
            <Text style={[styles.name, { color }]}>{siblingApp.name}</Text>
            <Text style={{ color: Theme.textColor, fontSize: font(12) }} numberOfLines={1}>
              答题学知识，轻松又有趣
            </Text>
          </View>
        </View>
        {[
          `Kelvo是${Config.AppName}旗下的青春简洁版，同样享受百万题库，知识问答，是学习赚钱的不二之选。`,
          ...steps,
        ].map((line) => (
          <Text key={line} style={[styles.line, { color }]}>
            {line}
          </Text>
        ))}
        <PrimaryButton
          text={installed ? '打开Kelvo' : '立即安装'}
          style={styles.button}
          onPress={() =>
            installed ? AppUtil.openApp(siblingApp.appId) : downLoadApp({ appInfo: siblingApp })
          }
        />
      </View>
      <TouchFeedback style={styles.close} onPress={close} accessibilityLabel="关闭">
        <SvgIcon name={SvgPath.close} size={pixel(16)} color="#FFF" />
      </TouchFeedback>
    </View>
  );
});

const guides = layersOf({ kind: 'pop', modal: true });

/** Tells how money reaches the sibling app, and leads there. */
export const SiblingAppWithdrawGuide = {
  // The flag is taken as it stands at the moment of the call. A guide already on screen keeps its
  // button even if the app gets installed meanwhile; calling show again passes the new state.
  show: (installed: boolean): void => guides.show((close) => <Guide installed={installed} close={close} />),
  hide: guides.hide,
};

const styles = StyleSheet.create({
  layer: { alignItems: 'center' },
  card: { width: Device.width - pixel(50), padding: pixel(20), borderRadius: pixel(10) },
  head: { flexDirection: 'row', alignItems: 'center', marginBottom: pixel(10) },
  names: { flex: 1, gap: pixel(4), marginLeft: pixel(12) },
  name: { fontSize: font(18), fontWeight: 'bold' },
  line: { marginTop: pixel(8), fontSize: font(13), lineHeight: font(20) },
  button: { marginTop: pixel(20) },
  close: {
    width: pixel(40),
    height: pixel(40),
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: pixel(24),
    borderWidth: 1,
    borderColor: '#FFF',
    borderRadius: pixel(20),
  },
});
