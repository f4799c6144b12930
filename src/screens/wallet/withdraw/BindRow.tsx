/*
 * Shows whether the chosen payment platform is bound to the user, and leads to binding if it
 * isn't. The platform comes from the shared store and picks an entry of a table, which judges the
 * wallet and supplies the action for the button. The wallet arrives separately as a prop, so the
 * row can be drawn before it is known.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';
import { MvImage } from '#/components/base/MvImage';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { bindQQ, bindWechat } from '#/services/accountBinding';
import { Awaited } from './Awaited';
import { SiblingAppWithdrawGuide } from './SiblingAppWithdrawGuide';
import { platformNames, type WithdrawPlatform, type WithdrawStore, type WithdrawUser } from './WithdrawStore';

type Wallet = WithdrawUser['wallet'];
type Binding = { isBound: (wallet?: Wallet) => boolean; bind?: () => void };

/**
 * The Record type makes the compiler demand an entry for a newly added platform. Platforms without
 * a bind action must report themselves bound, since that is what disables the button.
 */
const bindings: Record<WithdrawPlatform, Binding> = {
  wechat: {
    isBound: (wallet) => Boolean(wallet?.bind_platforms?.wechat),
    bind: () => bindWechat(),
  },
  alipay: {
    // Either source is enough here: a wallet without bind_platforms.alipay still counts as bound
    // if platforms.alipay is set.
    isBound: (wallet) => Boolean(wallet?.bind_platforms?.alipay || wallet?.platforms?.alipay),
    bind: () => Helper.rootNavigate('SettingWithdrawInfo'),
  },
  qq: { isBound: (wallet) => Boolean(wallet?.bind_platforms?.qq), bind: () => bindQQ() },
  jdjr: { isBound: () => true },
  kelvo: { isBound: () => true },
};

/** Whether the chosen platform knows whom to pay, and the way there. */
export const BindRow = observer(function BindRow(props: { store: WithdrawStore; wallet?: Wallet }) {
  const { withdrawType, installKV } = props.store;
  const { isBound, bind } = bindings[withdrawType];
  const name = platformNames[withdrawType];
  // An undefined wallet gives false for wechat, alipay and qq, which alone would read as unbound.
  // Awaited therefore gets undefined in that case and holds the place for signed-in users, while a
  // null wallet counts as an answer and shows the bind button.
  const bound = isBound(props.wallet);
  const color = Theme.defaultTextColor;
  return (
    <View style={styles.row}>
      {withdrawType === 'kelvo' ? (
        <TouchFeedback style={styles.about} onPress={() => SiblingAppWithdrawGuide.show(installKV)}>
          <Text style={[styles.text, { color }]}>
            绑定<Text style={{ color: Theme.primaryColor }}>{name}</Text>后可直接提现哦
          </Text>
          <MvImage source={{ uri: cdnUri('ic_question.png') }} size={pixel(15)} />
        </TouchFeedback>
      ) : (
        <Text style={[styles.text, { color }]}>绑定{name}后可直接提现哦</Text>
      )}
      <Awaited value={bound || props.wallet === null || props.wallet?.bind_platforms} size={font(13)}>
        <TouchFeedback style={styles.about} disabled={bound} onPress={bind} authenticated>
          <Text style={[styles.text, { color: bound ? color : Theme.primaryColor }]}>
            {bound ? '已绑定' : '立即绑定'}
          </Text>
          <SvgIcon name={SvgPath.right} size={font(12)} color={bound ? color : Theme.primaryColor} />
        </TouchFeedback>
      </Awaited>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: pixel(40),
  },
  about: { flexDirection: 'row', alignItems: 'center', gap: pixel(4), minHeight: pixel(40) },
  text: { fontSize: font(13) },
});
