/*
 * Draws the three cards of the lucky draw: the user has joined, has won, or has missed. Each is
 * built from the same small parts, and each has an overlay object with show and hide over layers
 * of its own. The layer passes a close function to the card, which gives it to its controls. The
 * buttons also lead on to the draw or to the withdrawals.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LuckyUserQuery } from '#/api/types';
import { dialogGround } from '#/base/theme';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { CornerClose } from '#/components/operateFeedback/CornerClose';
import { DialogButton } from '#/components/operateFeedback/DialogButtons';
import { useCountDown } from '#/hooks/useCountDown';
import { layersOf } from '#/overlay/layersOf';

type LuckyUser = NonNullable<LuckyUserQuery['luckyUser']>;
type Close = { close: () => void };

/**
 * Read once, when the module loads. The header takes half of it as its height, so a change here
 * alters both.
 */
const width = Device.width - pixel(70);
const headerHeight = width / 2;
const prize = Device.width / 3;

/**
 * The ground is asked for while the card renders, and the card is an observer, so a change in an
 * observable that is read there redraws it.
 */
const Card = observer(function Card({ children }: { children: ReactNode }) {
  return <View style={[styles.card, dialogGround()]}>{children}</View>;
});

/**
 * The colour comes from Theme at each render, because the stylesheet below is built only once.
 * Without a line, as on the joined card, the title stands alone.
 */
const Texts = observer(function Texts({ title, line }: { title: string; line?: string }) {
  const color = { color: Theme.defaultTextColor };
  return (
    <>
      <MvText style={[styles.title, color]}>{title}</MvText>
      {line && <MvText style={[styles.line, color]}>{line}</MvText>}
    </>
  );
});

const Packet = observer(function Packet({ text }: { text: string }) {
  return (
    <View style={styles.row}>
      <MvImage source={{ uri: cdnUri('ic_red_package.png') }} size={pixel(18)} resizeMode="contain" />
      <MvText style={[styles.line, { color: Theme.defaultTextColor }]}>{text}</MvText>
    </View>
  );
});

/**
 * The picture lies outside the layout and comes first, so the children are centred as if it
 * weren't there and are painted over it.
 */
const Header = ({ picture, children }: { picture: string; children: ReactNode }) => (
  <View style={styles.header}>
    <MvImage source={{ uri: cdnUri(picture) }} style={styles.ground} resizeMode="stretch" />
    {children}
  </View>
);

const untilTheDraw = 3_600_000_000;

/**
 * A component of its own, so that an update from the hook redraws this text and not the whole
 * card. The digits have equal widths (tabular-nums), which keeps the time from shifting as they
 * change.
 */
function CountDown() {
  const { hours, minutes, seconds } = useCountDown({ expirationTime: untilTheDraw });
  return <MvText style={styles.time}>{`${hours}:${minutes}:${seconds}`}</MvText>;
}

/**
 * It has no corner cross, so its button is the one control, and that leads to the draw.
 */
const Joined = ({ close }: Close) => (
  <Card>
    <Header picture="bg_task_luckdraw_partake.png">
      <MvText style={styles.caption}>开奖倒计时</MvText>
      <CountDown />
    </Header>
    <Texts title="明日继续登录" />
    <Packet text="稳定提现0.5元" />
    <Packet text="最高提现10元" />
    <DialogButton text="查看抽奖" close={close} onPress={() => Helper.rootNavigate('LuckDraw')} />
  </Card>
);

/**
 * An amount of 5 gives 恭喜你抽中5元高额提现红包. When the server sends none, the place stays blank instead of
 * reading "null".
 */
const Win = ({ luckyUser, close }: Close & { luckyUser: LuckyUser }) => (
  <Card>
    <Header picture="bg_task_luckdraw_win_prize.png">
      <MvImage source={{ uri: cdnUri('ic_task_luckdraw_win_prize.png') }} size={prize} resizeMode="contain" />
    </Header>
    <Texts
      title={`恭喜你抽中${luckyUser.amount ?? ''}元高额提现红包`}
      line="奖励已放入您的钱包-活动提现-中奖红包"
    />
    <DialogButton text="立即查看" close={close} onPress={() => Helper.rootNavigate('Withdraw')} />
  </Card>
);

/**
 * The one card here with a corner cross: the user may leave it without going back to the draw.
 */
const Miss = ({ close }: Close) => (
  <Card>
    <View style={styles.prize}>
      <MvImage source={{ uri: cdnUri('ic_task_lackdraw_no_prize.png') }} size={prize} resizeMode="contain" />
    </View>
    <Texts title="很遗憾，奖励与您擦肩而过" line="继续参与可以提高中奖率哦" />
    <DialogButton text="继续抽奖" close={close} onPress={() => Helper.rootNavigate('LuckDraw')} />
    <CornerClose close={close} />
  </Card>
);

// Only their controls close them.
const joined = layersOf({ kind: 'pop', modal: true });
const won = layersOf({ kind: 'pop', modal: true });
const missed = layersOf({ kind: 'pop', modal: true });

/** The user takes part in the next draw. */
export const LuckDrawJoinedOverlay = {
  // It takes no argument, so it can serve as an onCompleted handler as it is; the answer is then
  // ignored.
  show: () => joined.show((close) => <Joined close={close} />),
  hide: joined.hide,
};

export const LuckDrawWinOverlay = {
  show: (props: { luckyUser: LuckyUser }) => won.show((close) => <Win {...props} close={close} />),
  hide: won.hide,
};

/**
 * showDrawResult picks this card for every status of the draw's record other than 1.
 */
export const LuckDrawMissOverlay = {
  show: () => missed.show((close) => <Miss close={close} />),
  hide: missed.hide,
};

/**
 * The ground starts pixel(3) above the header and is pixel(6) wider, so it sticks out at the top
 * and by pixel(3) at each side. The card's hidden overflow cuts that off; without it the picture
 * would show beyond the card's corners.
 */
const styles = StyleSheet.create({
  card: {
    width,
    alignItems: 'center',
    overflow: 'hidden',
    paddingBottom: pixel(22),
    borderRadius: pixel(12),
  },
  header: { width, height: headerHeight, alignItems: 'center', justifyContent: 'center', gap: pixel(6) },
  // Its own corners are rounder than the card's.
  ground: { position: 'absolute', top: -pixel(3), width: width + pixel(6), height: headerHeight + pixel(3) },
  caption: { color: '#FFF', fontSize: font(15) },
  time: { color: '#FFF', fontSize: font(34), fontWeight: 'bold', fontVariant: ['tabular-nums'] },
  title: {
    marginTop: pixel(18),
    marginBottom: pixel(4),
    marginHorizontal: pixel(16),
    fontSize: font(18),
    fontWeight: 'bold',
    textAlign: 'center',
  },
  line: { marginVertical: pixel(5), fontSize: font(14), textAlign: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: pixel(6) },
  prize: { marginTop: pixel(30) },
});
