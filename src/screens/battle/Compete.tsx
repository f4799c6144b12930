/*
 * Fetches the questions of the game in the route's store and shows a waiting page, a card with a
 * reload, or the battle itself. During the battle a BattleClock picks the question and works out
 * the result, the panel reports right answers, and the store holds both scores. The settlement is
 * reached in two ways: the clock ends, or the rival leaves, which counts as a victory. Whoever
 * leaves himself is asked by a dialog first.
 */
import { StackActions } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { MvText } from '#/components/base/MvText';
import { EmptyView } from '#/components/layout/EmptyView';
import { useHandleBack } from '#/hooks/useHandleBack';
import type { ScreenProps } from '#/navigation/routeParams';
import { useLayer } from '#/overlay/useLayer';
import { BattleClock, type BattleQuestion } from './BattleClock';
import { BattlePage } from './BattlePage';
import { CompeteAvatar } from './CompeteAvatar';
import { CompeteCountDown } from './CompeteCountDown';
import { CompeteProgress } from './CompeteProgress';
import { CompeteQuestionPanel } from './CompeteQuestionPanel';
import { CompeteReady } from './CompeteReady';
import type { BattleResult, CompetitionStore } from './CompetitionStore';
import { preloadSettlement } from './GameSettlement';
import { GuessSongCountDown } from './guessSong/GuessSongCountDown';
import { LeaveGameDialog } from './LeaveGameDialog';
import { useMusic } from './useMusic';

/** The battle: both players answer the same questions against the clock. */
export const Compete = observer(function Compete({ navigation, route }: ScreenProps<'Compete'>) {
  // The store comes with the route and goes on to the settlement, so one object carries the
  // players and their scores through the pages.
  const { store, isGuessSong = false } = route.params;
  const { data, error, loading, refetch } = useQueryMiddleware({
    query: GQL.GameQuestionsQuery,
    variables: { game_id: Number(store.game.id) },
  });
  // What is there once stays: a session that ends takes the answer away, and not the battle.
  const questions = useRef<readonly BattleQuestion[]>([]);
  // Filled only while empty, so a later answer can't change the questions under a running clock.
  // An empty list counts as no questions and leads to the card below.
  if (!questions.current.length) questions.current = data?.gameQuestions ?? [];
  useMusic();

  // In the place of this page, not of one that the user has opened over it.
  const settle = (result: BattleResult) =>
    navigation.dispatch({
      ...StackActions.replace('GameSettlement', { result, store }),
      source: route.key,
      target: navigation.getState().key,
    });
  const { isLeaving } = store;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once the rival has gone
  useEffect(() => {
    if (isLeaving) settle('victory');
  }, [isLeaving]);

  // Runs only once the dialog is confirmed; the bar's button and the back key merely open it.
  const leave = () => {
    store.leaveGame();
    navigation.goBack();
  };
  const dialog = useLayer((close) => <LeaveGameDialog close={close} onConfirm={leave} />, {
    kind: 'pop',
    modal: true,
  });
  useHandleBack({
    callback() {
      dialog.show();
      return true;
    },
  });
  // A swipe back would close the page without the dialog, and so without `leaveGame`.
  useEffect(() => navigation.setOptions({ gestureEnabled: false }), [navigation]);
  useEffect(preloadSettlement, []);

  // Comes before the tests of loading and error, so that questions once received keep the battle
  // on screen whatever a later request brings.
  if (questions.current.length > 0)
    return (
      <BattlePage title="答题" backButtonPress={dialog.show}>
        <Battle store={store} questions={questions.current} isGuessSong={isGuessSong} onEnd={settle} />
      </BattlePage>
    );
  if (loading) return <CompeteReady />;
  // Reached when the request is over and has brought no questions. A failed reload is caught
  // there, as its message is shown through `error`.
  return (
    <BattlePage title="答题" backButtonPress={dialog.show}>
      <View style={[styles.card, { backgroundColor: Theme.backgroundColor }]}>
        <EmptyView
          type={error ? 'error' : 'empty'}
          description={error?.message}
          showReload
          reloadAction={() => refetch().catch(() => null)}
        />
      </View>
    </BattlePage>
  );
});

type BattleProps = {
  store: CompetitionStore;
  questions: readonly BattleQuestion[];
  isGuessSong: boolean;
  onEnd: (result: BattleResult) => void;
};

const Battle = observer(function Battle({ store, questions, isGuessSong, onEnd }: BattleProps) {
  // Built with the first render and kept through the later ones, since a new clock would start
  // again at the first question. It holds on to the `onEnd` of that render.
  const [clock] = useState(() => new BattleClock(store, questions, onEnd));
  // `start` is bound to the clock, so it can be passed bare. What it returns clears the timer when
  // the battle is unmounted.
  useEffect(clock.start, []);
  // There is always a question here: the list isn't empty, and the clock never goes beyond its
  // last index.
  const question = questions[clock.index];
  const CountDown = isGuessSong ? GuessSongCountDown : CompeteCountDown;
  // The panel's key gives each question a fresh panel without the last choice. A right answer adds
  // gold times the store's multiple: 20 gold at a multiple of 2 adds 40, and missing gold adds 0.
  return (
    <ScrollView contentContainerStyle={styles.body}>
      <CompeteProgress index={clock.index} count={questions.length} />
      <View style={styles.row}>
        <CompeteAvatar user={store.me} theLeft />
        <CountDown count={clock.count} />
        <CompeteAvatar user={store.rival} />
      </View>
      <View style={[styles.row, styles.line]}>
        <MvText style={styles.name} numberOfLines={1}>
          {store.me.name}
        </MvText>
        <MvText style={[styles.name, styles.right]} numberOfLines={1}>
          {store.rival.name}
        </MvText>
      </View>
      <View style={[styles.row, styles.line]}>
        <MvText style={[styles.score, { color: '#70E9F3' }]} testID="own-score">
          {store.score[0]}
        </MvText>
        <MvText style={[styles.score, styles.right, { color: '#FFEB7A' }]} testID="rival-score">
          {store.score[1]}
        </MvText>
      </View>
      <CompeteQuestionPanel
        key={question.id}
        question={question}
        isGuessSong={isGuessSong}
        onRight={() => store.calculateScore((question.gold ?? 0) * store.scoreMultiple)}
      />
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  card: { height: pixel(320), margin: pixel(25), borderRadius: pixel(12) },
  body: { paddingBottom: pixel(30) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  line: { paddingHorizontal: pixel(20) },
  name: { flex: 1, marginTop: pixel(8), color: '#FFF', fontSize: font(14) },
  right: { textAlign: 'right' },
  score: { flex: 1, fontSize: font(26), fontWeight: 'bold' },
});
