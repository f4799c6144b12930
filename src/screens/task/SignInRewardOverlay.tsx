/*
 * Shows a dialog after a sign-in with the days signed and the points paid. `show` puts the content
 * on a modal layer and hands it that layer's `close`, which each button receives. What the main
 * button offers depends on `withdrawEnable`.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { AdCard } from '#/ads/AdCard';
import { Balance } from '#/ads/dialogs/Balance';
import { MvText } from '#/components/base/MvText';
import { DialogButton } from '#/components/operateFeedback/DialogButtons';
import { layersOf } from '#/overlay/layersOf';
import { useStores } from '#/stores';
import { doubleSignIn } from './doubleSignIn';

type Props = {
  /** The points that the sign-in has paid. */
  gold: number;
  reward: number;
  /**
   * Counts today as well.
   */
  signInDays: number;
};

const height = 0.4 * Device.width;
/**
 * The ratio comes to 1.75. With a device width of 375 the height is 150.
 */
const top = { picture: 'bg_overlay_top.png', height, ratio: 630 / 360, rise: pixel(75) };

const SignInRewardContent = observer(function SignInRewardContent(props: Props & { close: () => void }) {
  const { gold, signInDays, close } = props;
  // Decides on two things together: with it the main button leads to doubling and the balance is
  // shown; without it the button opens the bill page and there is no balance.
  const { withdrawEnable } = useStores().appStore;
  // Theme colours are read at each render, as the styles at the end are made just once, when the
  // module loads.
  const color = { color: Theme.defaultTextColor };
  const accent = { color: Theme.themeRed };
  return (
    <AdCard name="signIn" top={top}>
      <MvText style={[styles.title, color]}>
        已签到<MvText style={accent}>{signInDays}</MvText>天 获得
        <MvText style={accent}>{gold}智慧点</MvText>
      </MvText>
      <MvText style={[styles.line, { color: Theme.grey }]}>明日继续签到奖励翻倍</MvText>
      {withdrawEnable ? (
        <DialogButton text="看视频领双倍奖励" animate close={close} onPress={doubleSignIn} />
      ) : (
        <DialogButton
          text="查看奖励详情"
          animate
          close={close}
          onPress={() => Helper.rootNavigate('Bill', { initialPage: 1 })}
        />
      )}
      <DialogButton text="放弃领取" outlined close={close} />
      {withdrawEnable && <Balance />}
    </AdCard>
  );
});

/**
 * One object serves `show` and `hide`, so that hiding concerns the layers opened here.
 */
const layers = layersOf({ kind: 'pop', modal: true });

/** Announces what today's sign-in has paid, and offers to double it. */
export const SignInRewardOverlay = {
  // `close` stands after the spread, so the content gets the one of its own layer.
  show: (props: Props): void => layers.show((close) => <SignInRewardContent {...props} close={close} />),
  hide: layers.hide,
};

const styles = StyleSheet.create({
  title: { marginTop: pixel(14), fontSize: font(18), fontWeight: 'bold' },
  line: { marginTop: pixel(10), fontSize: font(14) },
});
