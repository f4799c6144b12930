/*
 * Shows the days of the sign-in calendar and signs the user in, by itself or on a tap. `useSignIn`
 * holds the logic: the calendar query tells whether today is unsigned, an effect then sends the
 * mutation, and the mutation refetches the calendar and the balances. A failed try is kept in a
 * ref and made again when the app, the network or the screen comes back. Both kinds of tap go
 * through `onceSigned`, which asks for the calendar before it acts. The rest draws each day as a
 * coin, a gift or an offer to double.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { balances } from '#/api/balances';
import { GQL } from '#/api/gql';
import { queryMiddleware, useQueryMiddleware } from '#/api/middleware';
import type { SignInsQuery } from '#/api/types';
import { useSend } from '#/api/useSend';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { exceptionCapture } from '#/helpers/errors';
import { useAppState } from '#/hooks/useAppState';
import { useBackOnline } from '#/hooks/useBackOnline';
import { useCirculationAnimation } from '#/hooks/useCirculationAnimation';
import { useOnFocus } from '#/hooks/useOnFocus';
import { Loading } from '#/overlay/Loading';
import { overlays } from '#/overlay/overlays';
import { useStores } from '#/stores';
import { doubleSignIn } from './doubleSignIn';
import { SignInRewardOverlay } from './SignInRewardOverlay';

/**
 * Partial, so that the placeholder days can do with two fields; whoever reads a day has to allow
 * for missing values.
 */
type Day = Partial<NonNullable<SignInsQuery['signIns']>['signs'][number]>;

/**
 * Stands in until the calendar is known, so the card has its seven cells from the start and the
 * title reads 0/7. Having no `reward_rate`, these days can't turn into the offer to double.
 */
const unknown: Day[] = Array.from({ length: 7 }, () => ({ signed: false, gold_reward: 10 }));

/** The user's calendar, and the way to sign today. It signs by itself as soon as it may. */
function useSignIn() {
  const { appStore, userStore } = useStores();
  const { data, refetch } = useQueryMiddleware({ query: GQL.SignInsQuery });
  const calendar = data?.signIns;
  const days = calendar?.keep_signin_days ?? 0;
  const { send } = useSend();
  /** Why the last try failed, if it did. */
  const failure = useRef<unknown>(undefined);

  // `daysBefore` is the count without today: with 3 the overlay announces day 4. Refetching the
  // calendar is what turns `today_signed` true and redraws the cells. `isRetry` changes nothing
  // but the error tip, which a retry the user didn't ask for leaves out.
  const signIn = (daysBefore: number, isRetry = false) =>
    send({
      mutation: GQL.CreateSignInMutation,
      options: { refetchQueries: [{ query: GQL.SignInsQuery }, ...balances] },
      showErrorTips: !isRetry,
      onFailure(error) {
        // Kept in a ref because nothing on screen depends on it. `lookAgain` compares the stored
        // error by identity to tell one failed try from the next.
        failure.current = error;
      },
      onCompleted({ data: { createSignIn } }) {
        // Cleared as soon as a try succeeds, so that a later `lookAgain` has nothing to repeat.
        failure.current = undefined;
        // Elsewhere the sign-in completes without an announcement, and just the refetched calendar
        // shows it. A missing amount is passed on as 0.
        if (Device.Android && appStore.adEnable)
          overlays.whenClear(() =>
            SignInRewardOverlay.show({
              gold: createSignIn?.gold_reward ?? 0,
              reward: createSignIn?.contribute_reward ?? 0,
              signInDays: daysBefore + 1,
            }),
          );
      },
    });
  /** Signs today first: a new day may have begun since the last look. */
  const onceSigned = async (act: () => void) => {
    // This `data` is the answer to the query made here and hides the one of the hook, which may
    // date from the day before.
    const { data } = await queryMiddleware({
      query: GQL.SignInsQuery,
      startLoading: Loading.show,
      endLoading: Loading.hide,
    });
    // `act` runs only if today was signed already. Otherwise the tap is spent on signing, and
    // `act` isn't called afterwards. The count comes from the new answer and falls back to the
    // rendered `days` if that has none.
    if (data?.signIns?.today_signed) act();
    else signIn(data?.signIns?.keep_signin_days ?? days);
  };

  // The comparison with `false` matters: while the calendar loads the value is undefined, and
  // signing then would be a guess. New users aren't signed in by themselves.
  const waits = calendar?.today_signed === false && !userStore.me.isNewUser;
  // biome-ignore lint/correctness/useExhaustiveDependencies: one try for each day that turns out unsigned
  useEffect(() => {
    // Runs when `waits` turns true. Success makes it false through the refetch, and the next
    // unsigned day makes it true again. After a failure it stays true, so the effect doesn't
    // repeat the try in a loop; that is left to `lookAgain`.
    if (waits) signIn(days);
  }, [waits]);
  /** The day may have changed meanwhile. A try that failed is made again, unless the server has signed all the same. */
  const lookAgain = async () => {
    // Remembered before the wait, to be compared with the ref afterwards.
    const failed = failure.current;
    // A refetch that fails leaves `answer` undefined, and then nothing is retried below.
    const [, answer] = await exceptionCapture(() => refetch());
    const now = answer?.data?.signIns;
    // Another try may have ended during the refetch. If it succeeded, the ref is undefined; if it
    // failed, it holds a different error. In both cases this call stands back instead of adding
    // one more try.
    const stillFails = failed && failed === failure.current;
    // The count is taken from the fresh answer, as `days` belongs to the render in which this
    // function was made.
    if (stillFails && now?.today_signed === false) signIn(now.keep_signin_days ?? 0, true);
  };
  // The refetch serves the effect above as well: if it brings a new, unsigned day, `waits` turns
  // true and the signing starts there, with no failure needed.
  useAppState(lookAgain);
  useBackOnline(lookAgain);
  useOnFocus(lookAgain);

  const signs = calendar?.signs ?? unknown;
  // The server marks days, not which one is today, so today is the last signed one, provided that
  // today is signed. With the first three of seven signed this gives index 2. If today is still
  // unsigned it is undefined and matches no cell.
  const today = calendar?.today_signed ? signs.findLastIndex(({ signed }) => signed) : undefined;
  return { days, signs, today, onceSigned };
}

/** The days of the running week with what each pays. */
export const SignInCalendar = observer(function SignInCalendar() {
  const { adEnable } = useStores().appStore;
  const { days, signs, today, onceSigned } = useSignIn();

  const cell = (day: Day, i: number) => {
    // Comes before the choice between coin and gift, so the last day too turns into the offer
    // while its rate is 1.
    if (adEnable && i === today && day.reward_rate === 1)
      return <DoubleReward key={i} onPress={() => onceSigned(doubleSignIn)} />;
    const last = i === signs.length - 1;
    return (
      <View key={i} style={styles.cell}>
        {last ? <Gift signed={day.signed} /> : <Coin day={day} />}
        <MvText style={[styles.label, { color: Theme.grey }]}>{day.signed ? '已签' : `${i + 1}天`}</MvText>
      </View>
    );
  };

  // A tap on the row signs today if that is still open, and otherwise says that it was done. The
  // cell with the offer has a press handler of its own.
  return (
    <View style={[styles.card, { backgroundColor: Theme.backgroundColor }]} testID="sign-in-calendar">
      <MvText style={[styles.title, { color: Theme.defaultTextColor }]}>
        已签到
        <MvText style={{ color: Theme.primaryColor }}>
          {' '}
          {days}/{signs.length}{' '}
        </MvText>
        天
      </MvText>
      <TouchFeedback
        style={styles.days}
        activeOpacity={1}
        onPress={() => onceSigned(() => Toast.show({ content: '今天已经签到过了哦' }))}
        accessibilityRole={undefined}
        testID="sign-in"
      >
        {signs.map(cell)}
      </TouchFeedback>
    </View>
  );
});

/**
 * The picture is placed absolutely, so the amount is centred on top of it instead of beside it. A
 * missing amount reads 0.
 */
const Coin = ({ day: { signed, gold_reward } }: { day: Day }) => (
  <View style={styles.coin}>
    <MvImage
      source={{ uri: cdnUri(signed ? 'ic_coin_grey.png' : 'ic_coin_yellow.png') }}
      size={size}
      style={styles.ground}
    />
    <MvText style={[styles.amount, { color: signed ? '#969696' : '#8A4B00' }]}>{gold_reward ?? 0}</MvText>
  </View>
);

/**
 * Shows no amount. A `signed` of null counts as unsigned, which keeps the gift closed and its
 * label floating.
 */
const Gift = ({ signed }: { signed?: boolean | null }) => (
  <View style={styles.coin}>
    <MvImage
      source={{
        uri: cdnUri(signed ? 'ic_task_attendance_open_reward.png' : 'ic_task_attendance_reward.png'),
      }}
      size={size}
    />
    {!signed && <Floating picture="ic_mystic_gift.png" />}
  </View>
);

/** Today, while its reward can still be doubled. */
const DoubleReward = ({ onPress }: { onPress: () => void }) => (
  <TouchFeedback style={styles.cell} onPress={onPress} testID="double-sign-in">
    <View style={styles.coin}>
      <MvImage source={{ uri: cdnUri('bg_get_double_signIn_reward.gif') }} size={size} resizeMode="contain" />
      <Floating picture="ic_double_signIn_reward.png" />
    </View>
    <MvText style={[styles.label, { color: Theme.primaryColor }]}>领取</MvText>
  </TouchFeedback>
);

/** A picture that moves up and down above its cell. */
function Floating({ picture }: { picture: string }): ReactNode {
  const round = useCirculationAnimation({ duration: 2000, start: true });
  // Negative values lie higher. The first and last are both -2, so the picture doesn't jump when a
  // round begins anew. Values between are interpolated: 0.125 is halfway from -2 to -5 and gives
  // -3.5.
  const translateY = round.interpolate({
    inputRange: [0, 0.25, 0.5, 0.75, 1],
    outputRange: [-2, -5, 0, 5, -2],
  });
  return (
    <Animated.View style={[styles.floating, { transform: [{ translateY }] }]}>
      <MvImage
        source={{ uri: cdnUri(picture) }}
        width={pixel(46)}
        height={(pixel(46) * 81) / 180}
        resizeMode="contain"
      />
    </Animated.View>
  );
}

/**
 * The components above read this only when they render, but the styles below need it while the
 * module loads, so it must stay ahead of them.
 */
const size = pixel(34);

/**
 * Seven cells of a seventh each fill the row. The floating pictures sit above their cells, and the
 * top margin of `days` makes room for them under the title.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: pixel(8),
    paddingVertical: pixel(14),
    paddingHorizontal: pixel(10),
    borderRadius: pixel(10),
    boxShadow: '0 2px 8px rgba(0,0,0,0.06)',
  },
  title: { marginLeft: pixel(4), fontSize: font(16), fontWeight: 'bold' },
  days: { flexDirection: 'row', justifyContent: 'space-between', marginTop: pixel(26) },
  cell: { width: `${100 / 7}%`, alignItems: 'center', gap: pixel(6) },
  coin: { width: size, height: size, alignItems: 'center', justifyContent: 'center' },
  ground: { position: 'absolute' },
  amount: { fontSize: font(12), fontWeight: 'bold' },
  label: { fontSize: font(11) },
  floating: { position: 'absolute', top: -pixel(22) },
});
