/*
 * Draws the top of the wallet page: a picture with the navigation bar on it, and a card of figures
 * pulled up over its lower part. The figures come in through one prop and may still be missing one
 * by one, so points and contribution each wait behind their own placeholder instead of holding
 * back the whole card. From here the user can reach the withdrawal records and the feedback page,
 * and a marquee closes the card.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';
import { MvImage } from '#/components/base/MvImage';
import { PictureGround } from '#/components/base/PictureGround';
import { PrimaryButton } from '#/components/base/PrimaryButton';
import { RunningNumber } from '#/components/base/RunningNumber';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { NavBar } from '#/components/layout/NavBar';
import { Awaited } from './Awaited';
import type { KnownWallet } from './useKnownWallet';
import { WithdrawMarquee } from './WithdrawMarquee';

/**
 * Both sizes keep the proportions of their images. On a screen 360 wide the picture is 360 × 687 /
 * 1080 = 229 high, and the bubble is 60 wide and about 21 high. A new image with other proportions
 * needs new numbers here, or it gets stretched or cropped.
 */
const picture = { width: Device.width, height: (Device.width * 687) / 1080 };
const bubble = { width: Device.width / 6, height: ((Device.width / 6) * 60) / 172 };

/** What the user has: his points, their worth, and today's contribution and rate. */
export const WalletHeader = observer(function WalletHeader({ user }: { user: KnownWallet }) {
  // Awaited treats undefined alone as unknown, so null is turned into undefined before it is
  // passed on; otherwise a missing figure would show as a real 0. A true 0 passes through and is
  // displayed. Visitors see the fallback 0, since Awaited lets their children through at once. The
  // rate has no placeholder: while it is missing, 600 stands in and the text reads 600/1.
  const { gold, today_contributes, exchange_rate } = user;
  const label = [styles.label, { color: Theme.textColor }];
  const figure = [styles.figure, { color: Theme.defaultTextColor }];
  return (
    <View>
      <MvImage source={{ uri: cdnUri('bg_wallet.png') }} {...picture} />
      <View style={styles.bar}>
        <NavBar title="我的钱包" isTransparent titleStyle={styles.title} />
      </View>
      <View
        style={[styles.card, { backgroundColor: Theme.backgroundColor, shadowColor: Theme.shadowColor }]}
        testID="wallet"
      >
        <View style={styles.row}>
          <View>
            <Text style={label}>我的智慧点</Text>
            <Awaited value={gold ?? undefined} size={font(30)}>
              <View style={styles.points}>
                <Text style={[styles.gold, { color: Theme.defaultTextColor }]}>
                  <RunningNumber value={gold ?? 0} from={0} duration={2200} />
                </Text>
                <PictureGround
                  source={{ uri: cdnUri('ic_withdraw_pop.png') }}
                  style={[styles.bubble, bubble]}
                >
                  <Text style={styles.worth}>约{Helper.exchangeMoney(user)}元</Text>
                </PictureGround>
              </View>
            </Awaited>
          </View>
          <PrimaryButton
            text="提现记录"
            height={pixel(30)}
            style={{ width: pixel(78) }}
            textStyle={styles.records}
            onPress={() => Helper.rootNavigate('Bill')}
          />
        </View>
        <View style={styles.row}>
          <TouchFeedback
            style={styles.half}
            authenticated
            onPress={() => Helper.rootNavigate('Feedback', { activeIndex: 1 })}
          >
            <View style={styles.points}>
              <Text style={label}>今日贡献值</Text>
              <MvImage source={{ uri: cdnUri('ic_issue.gif') }} size={pixel(16)} />
            </View>
            <Awaited value={today_contributes ?? undefined} size={font(18)}>
              <Text style={figure}>{today_contributes ?? 0}</Text>
            </Awaited>
          </TouchFeedback>
          <View style={styles.half}>
            <Text style={label}>今日汇率</Text>
            <Text style={figure}>{exchange_rate ?? 600}/1</Text>
          </View>
        </View>
        <View style={[styles.news, { borderTopColor: Theme.borderColor }]}>
          <MvImage source={{ uri: cdnUri('ic_withdraw_notice.png') }} size={pixel(16)} />
          <WithdrawMarquee bgColor={Theme.backgroundColor} />
        </View>
      </View>
    </View>
  );
});

/**
 * The bar is taken out of the layout flow, so it lies on the picture and takes up no height. The
 * negative top margin of the card then lifts it, and what follows it, over the picture; picture
 * height and margin have to be tuned together. The elevation is there for Android, which doesn't
 * draw its shadow from shadowOffset and shadowRadius.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  title: { color: '#FFF' },
  card: {
    marginTop: pixel(-150),
    marginHorizontal: pixel(15),
    paddingHorizontal: pixel(15),
    borderRadius: pixel(10),
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.8,
    shadowRadius: 8,
    elevation: 4,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: pixel(15),
  },
  half: { flex: 1, gap: pixel(4) },
  label: { fontSize: font(13) },
  points: { flexDirection: 'row', alignItems: 'center', gap: pixel(5) },
  gold: { fontSize: font(30), fontWeight: 'bold' },
  bubble: { alignItems: 'center', justifyContent: 'center' },
  worth: { paddingLeft: pixel(4), color: '#E8600F', fontSize: font(10) },
  records: { fontSize: font(12) },
  figure: { fontSize: font(18), fontWeight: 'bold' },
  news: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: pixel(6),
    height: pixel(38),
    marginTop: pixel(15),
    borderTopWidth: StyleSheet.hairlineWidth,
  },
});
