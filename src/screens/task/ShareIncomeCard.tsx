/*
 * Draws a poster of what the user has withdrawn and sends a picture of it to the channel they
 * pick. The card holds the ref to the poster's view and passes it to `share` when a target in the
 * sheet is chosen. `close` serves both the sheet and `share`, while `refetch` goes along for
 * `share` to call once the share is reported. The poster fetches its own data, so it can fill in
 * while the sheet is already on screen.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { downloadPage } from '#/base/sites';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { PictureGround } from '#/components/base/PictureGround';
import { QrCode } from '#/components/base/QrCode';
import { SheetOptions } from '#/components/operateFeedback/ShareSheet/SheetOptions';
import { type PictureShare, pictureShares } from '#/components/share/pictureShares';
import { share } from '#/components/share/share';
import { useThrottle } from '#/hooks/useThrottle';
import { track } from '#/services/tracking';
import { useStores } from '#/stores';
import type { Refetch } from './claimTaskReward';

/**
 * A platform without an entry here is shown as 微信 on the poster, so one that should read otherwise
 * has to be added.
 */
const platforms: Record<string, string> = { alipay: '支付宝', qq: 'QQ' };
/**
 * Compared strictly with a withdrawal's `status`; rows with another status, or none, stay off the
 * poster.
 */
const paid = 1;

type Props = { refetch?: Refetch; close: () => void };

export const ShareIncomeCard = observer(function ShareIncomeCard({ refetch, close }: Props) {
  // Points at the poster alone, so the sheet below it isn't part of the picture. The view it sits
  // on is marked `collapsable={false}`, because Android may otherwise flatten a plain layout view
  // away and leave nothing native to capture.
  const poster = useRef<View>(null);

  // Goes through `useThrottle` with 1500 ms, so that quick repeated taps don't each start a share.
  const shareTo = useThrottle(async ({ channel, event }: PictureShare) => {
    // The ref is read at the press, not while rendering: it is null until the poster has mounted.
    // Closing is left to `share` through `onTaken`, since unmounting the card earlier would take
    // away the view that is to be pictured.
    const picture = { view: poster.current, onTaken: close };
    // The event is recorded only after `share` has resolved to a truthy result, so a share that
    // comes to nothing isn't counted.
    if (await share(channel, picture, { type: 'InCome', onReported: refetch }))
      track({ category: '邀请', action: event, name: event });
  }, 1500);

  return (
    <View style={styles.layer}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <View ref={poster} collapsable={false} style={styles.poster} testID="income-poster">
          <Poster />
        </View>
      </ScrollView>
      <SheetOptions
        options={pictureShares.map(({ name, icon }) => ({ name, icon: { uri: icon } }))}
        optionStyle={styles.target}
        select={({ name }) => {
          // The sheet gets just `name` and `icon`, so the full entry with its `channel` and
          // `event` is looked up again by name. Names in `pictureShares` therefore have to be
          // unique: `find` stops at the first match.
          const target = pictureShares.find((one) => one.name === name);
          if (target) shareTo(target);
        }}
        close={close}
      />
    </View>
  );
});

/**
 * Combines three sources: avatar and name from the user store, the total from the `me` query and
 * the rows from the withdrawals query. As an observer of its own it renders again when these
 * change, without the card around it.
 */
const Poster = observer(function Poster() {
  const { userStore } = useStores();
  const { data } = useQueryMiddleware({ query: GQL.WithdrawsQuery });
  // Filtering comes before cutting. With statuses 1, 0, 1, 1, 1 the first, third and fourth
  // withdrawals are shown; cutting first would leave two. Before the answer arrives the list is
  // empty, which also hides the heading of the rows.
  const incomes = (data?.withdraws?.data ?? []).filter(({ status }) => status === paid).slice(0, 3);
  // Mostly known from other screens.
  const user = useQueryMiddleware({ query: GQL.MeQuery, options: { fetchPolicy: 'cache-first' } }).data?.me;
  const { avatar, name } = userStore.me;

  return (
    <PictureGround source={{ uri: cdnUri('bg_task_share_income.png') }} style={styles.picture}>
      <View style={styles.upper}>
        <MvImage source={{ uri: avatar }} size={pixel(56)} round style={styles.avatar} />
        <MvText style={styles.name}>{name}的总收益(元)</MvText>
        <MvText style={styles.total}>{user?.wallet?.total_withdraw_amount}元</MvText>
        {incomes.length > 0 && (
          <View style={styles.row}>
            <MvText style={styles.text}>近期提现记录</MvText>
            <MvText style={styles.text}>收益</MvText>
          </View>
        )}
        {incomes.map(({ id, to_platform, amount }) => (
          <View key={id} style={styles.row}>
            <MvText style={styles.text}>成功提现到{platforms[to_platform ?? ''] ?? '微信'}</MvText>
            <MvText style={styles.text}>{amount}元</MvText>
          </View>
        ))}
      </View>
      <View style={styles.lower}>
        <View style={styles.code}>
          <QrCode value={downloadPage} size={0.18 * Device.width} />
        </View>
        <View style={styles.slogan}>
          <MvText style={styles.line}>我在{Config.AppName}领赏金</MvText>
          <MvText style={styles.line}>
            送你一个<MvText style={styles.red}>红包</MvText>
          </MvText>
          <MvText style={styles.line}>注册就能领现金</MvText>
          <MvText style={styles.line}>每日收益领不停</MvText>
        </View>
      </View>
    </PictureGround>
  );
});

/**
 * The height follows from the width in the ratio 1334 to 750: on a device 375 wide the poster is
 * 270 wide and about 480 high. The styles below read this value as the module loads, so it has to
 * stay above them.
 */
const width = 0.72 * Device.width;

/**
 * `upper` and `lower` share the poster's height as 866 to 276, about 76% and 24%, so the texts and
 * the code keep their places on the background at any screen width.
 */
const styles = StyleSheet.create({
  layer: { flex: 1 },
  poster: {
    alignSelf: 'center',
    overflow: 'hidden',
    marginVertical: pixel(40),
    borderRadius: pixel(10),
  },
  picture: { width, height: (width * 1334) / 750 },
  upper: { flex: 866, alignItems: 'center', justifyContent: 'center', paddingHorizontal: pixel(24) },
  avatar: { borderWidth: 2, borderColor: '#FFF' },
  name: { marginTop: pixel(8), color: '#FFF2AC', fontSize: font(14) },
  total: { marginVertical: pixel(8), color: '#FFF2AC', fontSize: font(30), fontWeight: 'bold' },
  row: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-between', marginTop: pixel(8) },
  text: { color: '#FFF2AC', fontSize: font(13) },
  lower: { flex: 276, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: pixel(14) },
  code: { padding: pixel(4), backgroundColor: '#FFF' },
  slogan: { gap: pixel(2) },
  line: { color: '#000', fontSize: font(12) },
  red: { color: '#E44B43' },
  target: { width: Device.width / 3 },
});
