/*
 * Shows how a battle ended: a spinner while `useSettlement` is still working, then names, scores,
 * the result picture, the reward to claim and a button for another battle. The store arrives
 * through the route and supplies the players, the count of right answers and whether the rival
 * left, while the result and the scores come from `useSettlement`. Going back leads to Main, and
 * playing again replaces this page with Matching, which then starts a search by itself.
 * `preloadSettlement` builds its picture addresses with the same helpers as the page, so what it
 * fetches is what the page later asks for.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { MvButton } from '#/components/base/MvButton';
import { MvImage, preloadPicture } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { useHandleBack } from '#/hooks/useHandleBack';
import type { ScreenProps } from '#/navigation/routeParams';
import { playSound } from '#/services/playSound';
import { Avatar } from './Avatar';
import { BattlePage } from './BattlePage';
import type { BattleResult, CompetitionStore, Player } from './CompetitionStore';
import { useBattleReward } from './useBattleReward';
import { useMusic } from './useMusic';
import { useSettlement } from './useSettlement';

/** How the battle has ended, and what it pays. */
export const GameSettlement = observer(function GameSettlement({
  navigation,
  route,
}: ScreenProps<'GameSettlement'>) {
  // A route without a result counts as a draw. This is just the starting value: the page shows the
  // `result` that the hook below hands back.
  const { store, result: ownResult = 'draw' } = route.params;
  // Until `settled` is true neither frame is drawn as the winner's and no score appears, so a
  // provisional result never reaches the screen.
  const { settled, result, score } = useSettlement(store, ownResult);
  useMusic();
  useHandleBack({
    callback() {
      // Leads to Main rather than one page back; true reports that the press has been dealt with.
      Helper.rootNavigate('Main');
      return true;
    },
  });

  useEffect(() => {
    // A draw gets the loser's sound too. The returned `stop` becomes the effect's cleanup, so the
    // sound ends when the page goes or the result changes; before settling nothing plays and there
    // is nothing to clean up.
    if (settled) return playSound(result === 'victory' ? 'game_winner.mp3' : 'game_loser.mp3').stop;
  }, [settled, result]);

  return (
    <BattlePage title="对战结束">
      <ScrollView contentContainerStyle={styles.body}>
        <View style={styles.players}>
          <Frame user={store.me} colour="blue" wins={settled && result === 'victory'} />
          <MvImage
            source={{ uri: cdnUri('bg_compete_vs.png') }}
            width={pixel(64)}
            height={pixel(48)}
            resizeMode="contain"
          />
          <Frame user={store.rival} colour="yellow" wins={settled && result === 'defeat'} />
        </View>
        {settled ? (
          <>
            <View style={styles.pair}>
              <MvText style={styles.name} numberOfLines={1}>
                {store.me.name}
              </MvText>
              <MvText style={styles.name} numberOfLines={1}>
                {store.rival.name}
              </MvText>
            </View>
            <View style={styles.pair}>
              <MvText style={[styles.score, { color: '#70E9F3' }]} testID="own-score">
                {score[0]}
              </MvText>
              <MvText style={[styles.score, { color: '#FFEB7A' }]} testID="rival-score">
                {store.isLeaving && <MvText style={styles.left}>(中途离开)</MvText>}
                {score[1]}
              </MvText>
            </View>
            <MvImage
              source={{ uri: resultPicture(result) }}
              width={pixel(270)}
              height={pixel(150)}
              resizeMode="contain"
              accessibilityLabel={titles[result]}
            />
            <Outcome store={store} result={result} />
            <ReplayButton onPress={() => navigation.replace('Matching', { repeat: true })} />
          </>
        ) : (
          <View style={styles.settling}>
            <ActivityIndicator color="#FFF" />
            <MvText style={styles.name}>正在结算</MvText>
          </View>
        )}
      </ScrollView>
    </BattlePage>
  );
});

/**
 * Spoken label of the result picture. It needs a key for each `BattleResult`.
 */
const titles = { victory: '胜利', defeat: '失败', draw: '平局' };

/**
 * The result itself is part of the file name: 'draw' gives bg_competition_draw.png. Renaming a
 * `BattleResult` value therefore needs a renamed picture as well.
 */
const resultPicture = (result: BattleResult) => cdnUri(`bg_competition_${result}.png`);
/**
 * Blue and winning gives bg_avatar_frame_blue_win.png; without the win it is
 * bg_avatar_frame_blue.png.
 */
const framePicture = (colour: Colour, wins: boolean) =>
  cdnUri(`bg_avatar_frame_${colour}${wins ? '_win' : ''}.png`);

/** Fetches the pictures that tell the result, so that it shows at once. */
export function preloadSettlement(): void {
  // Both states of both colours, because before the end nobody knows who wins, and the page shows
  // the plain frames first. `as const` keeps the literal types that `framePicture` asks for.
  const frames = (['blue', 'yellow'] as const).flatMap((colour) => [
    framePicture(colour, true),
    framePicture(colour, false),
  ]);
  const results = (['victory', 'defeat', 'draw'] as const).map(resultPicture);
  // Three results and four frames make seven pictures.
  for (const picture of [...results, ...frames]) preloadPicture(picture);
}

/**
 * The names go straight into the frame's file name.
 */
type Colour = 'blue' | 'yellow';
type FrameProps = { user: Player; colour: Colour; wins: boolean };

/**
 * The frame picture is stretched over the whole box and comes first, so the avatar is drawn on top
 * of it. The avatar's size follows the frame's height, the shorter side, and so leaves a margin
 * above and below.
 */
const Frame = ({ user, colour, wins }: FrameProps) => (
  <View style={styles.frame}>
    <MvImage source={{ uri: framePicture(colour, wins) }} style={StyleSheet.absoluteFill} />
    <Avatar user={user} size={frameHeight * 0.66} />
  </View>
);

/**
 * A fragment, not a view: the row and the rule under it become direct children of the scroll
 * view's content, which centres them. `Outcome` returns a fragment for the same reason to hold.
 */
const Line = ({ title, icon, value }: { title: string; icon: string; value: string }) => (
  <>
    <View style={styles.line}>
      <MvText style={styles.text}>{title}</MvText>
      <MvImage source={{ uri: cdnUri(icon) }} size={pixel(20)} />
      <MvText style={styles.text}>{value}</MvText>
    </View>
    <MvImage source={{ uri: cdnUri('bg_orange_line.png') }} width={pixel(260)} height={pixel(2)} />
  </>
);

/** What was right, and the reward, which can be claimed once. */
const Outcome = observer(function Outcome({
  store,
  result,
}: {
  store: CompetitionStore;
  result: BattleResult;
}) {
  // A draw goes with defeat here: it offers the consolation reward and its messages.
  const won = result === 'victory';
  // `Outcome` is mounted only after settling, so this hook first runs with the settled result and
  // not with the provisional one.
  const { claim, claimed, sending } = useBattleReward(store, won ? '胜者奖励领取成功' : '安慰奖领取成功');
  const offer = won ? '领取胜者奖励' : '领取安慰奖励';

  // `claimed` is tested before `won`, so after a claim winner and loser see the same text. While
  // `sending` the button is disabled, dimmed and still, which keeps a second tap from claiming
  // again.
  return (
    <>
      <Line title="答对数:" icon="ic_competition_log.png" value={`${store.answerPassCount}题`} />
      <Line
        title="奖励:"
        icon="ic_competition_reward.png"
        value={claimed ? '已领取' : won ? '待领取' : '再接再厉'}
      />
      <View style={styles.claim}>
        <MvButton
          text={claimed ? '已经领取奖励' : offer}
          disabled={claimed || sending}
          animate={!claimed && !sending}
          onPress={claim}
          style={{
            ...styles.button,
            backgroundColor: claimed ? 'rgba(255,255,255,0.25)' : '#FFC53D',
            opacity: sending ? 0.5 : 1,
          }}
          textStyle={[styles.buttonText, { color: claimed ? '#FFF' : '#623605' }]}
        />
      </View>
    </>
  );
});

/**
 * The tap only sets `pressed`; the effect then calls `onPress` after a short wait. `pressed` is
 * never set back, so a second tap can't start a second replacement of the page.
 */
function ReplayButton({ onPress }: { onPress: () => void }) {
  const [pressed, setPressed] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once after the tap
  useEffect(() => {
    if (!pressed) return;
    // `onPress` is left out of the dependencies on purpose: the parent passes a new function at
    // each render, and listing it would restart the 200 ms each time.
    const go = setTimeout(onPress, 200);
    // If the page goes within the 200 ms, for instance by the back button, the replay is dropped
    // instead of navigating from a page that is no longer there.
    return () => clearTimeout(go);
  }, [pressed]);
  return (
    <MvButton
      text="继续答题挑战"
      disabled={pressed}
      onPress={() => setPressed(true)}
      style={{ ...styles.button, ...styles.replay }}
      textStyle={[styles.buttonText, styles.white]}
    />
  );
}

/**
 * A third of the screen's width; the height keeps the ratio 149 to 229. On a screen 390 wide the
 * frame is 130 by about 84.6, and the avatar in it about 55.8.
 */
const frameWidth = Device.width / 3;
const frameHeight = (frameWidth * 149) / 229;
const styles = StyleSheet.create({
  body: { alignItems: 'center', paddingBottom: pixel(40) },
  players: { flexDirection: 'row', alignItems: 'center', marginTop: pixel(20) },
  frame: { width: frameWidth, height: frameHeight, alignItems: 'center', justifyContent: 'center' },
  settling: { marginTop: pixel(60), gap: pixel(10), alignItems: 'center' },
  pair: { flexDirection: 'row', width: '100%', marginTop: pixel(8), paddingHorizontal: pixel(20) },
  name: { flex: 1, color: '#FFF', fontSize: font(15), textAlign: 'center' },
  score: { flex: 1, fontSize: font(26), fontWeight: 'bold', textAlign: 'center' },
  left: { fontSize: font(14), fontWeight: 'normal' },
  line: { flexDirection: 'row', alignItems: 'center', gap: pixel(8), marginVertical: pixel(10) },
  text: { color: '#FFF', fontSize: font(16) },
  claim: { marginTop: pixel(26) },
  button: { width: pixel(220), height: pixel(46), borderRadius: pixel(23) },
  buttonText: { fontSize: font(17), fontWeight: 'bold' },
  replay: {
    marginTop: pixel(22),
    borderWidth: pixel(1),
    borderColor: '#FFF',
    backgroundColor: 'transparent',
  },
  white: { color: '#FFF' },
});
