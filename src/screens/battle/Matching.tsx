/*
 * Runs the search for a rival and passes the battle on. The page owns a `CompetitionStore` with
 * its connection, starts or cancels the search on it, and waits for `matched`, which a player or a
 * robot can bring about. Half a second later the store goes to the Compete page, which from then
 * on uses the same connection. `handedOver` marks that moment: before it, leaving the page closes
 * the connection; after it, the cleanup must leave the store alone.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { MvButton } from '#/components/base/MvButton';
import { MvImage } from '#/components/base/MvImage';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { useLinearAnimation } from '#/hooks/useLinearAnimation';
import type { ScreenProps } from '#/navigation/routeParams';
import { useLayer } from '#/overlay/useLayer';
import { playSound } from '#/services/playSound';
import { appStore } from '#/stores';
import { BattlePage } from './BattlePage';
import { preloadBattle } from './CompeteReady';
import { showCompeteRules } from './CompeteRulesDialog';
import { CompetitionStore } from './CompetitionStore';
import { MatchButton } from './MatchButton';
import { MatchingAvatar } from './MatchingAvatar';
import { useMusic } from './useMusic';

/** Where a battle begins: the search for a rival, until both face each other. */
export const Matching = observer(function Matching({ navigation, route }: ScreenProps<'Matching'>) {
  // Passed as a function so that a store is built once and not at each render. It is state because
  // a battle abandoned on this page needs a fresh one.
  const [store, setStore] = useState(() => new CompetitionStore());
  const { matching, matched } = store;
  const handedOver = useRef(false);
  const cover = useLayer(() => null, { modal: true, animated: false });
  useMusic();
  useEffect(preloadBattle, []);

  useEffect(() => {
    // Sets `store.socket` at once, which the next line relies on. When the store is replaced, the
    // cleanup still holds the old one and closes that connection before the new store opens its
    // own.
    store.makeSocket();
    store.socket?.on('game.user.onlined', (content: string) => Toast.show({ content }));
    return () => {
      store.socket?.off('game.user.onlined');
      if (!handedOver.current) store.leaveGame();
    };
  }, [store]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: when the page opens
  useEffect(() => {
    // Effects run in the order they are written, so the socket already exists here. Placed above
    // the previous effect, `matchGame` would find no socket, subscribe to nothing and send
    // nothing.
    if (route.params?.repeat) store.matchGame();
    if (appStore.competitionGuide) return;
    appStore.recordCompetitionGuide(true);
    showCompeteRules();
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once a rival has come
  useEffect(() => {
    if (!matched) return;
    playSound('match_success.mp3');
    cover.show();
    const handOver = setTimeout(() => {
      // Set before `replace`, because that blurs and removes this page, and both the blur listener
      // and the cleanup look at it.
      handedOver.current = true;
      cover.hide();
      navigation.replace('Compete', { store });
    }, 500);
    // Leaving within the half second cancels the handover, and the empty cover doesn't stay
    // behind.
    return () => {
      clearTimeout(handOver);
      cover.hide();
    };
  }, [matched]);

  useEffect(
    () =>
      navigation.addListener('blur', () => {
        if (handedOver.current) return;
        // A rival found but not yet handed over: the new store makes the effect above close the
        // old connection, so that battle is given up. A mere search is cancelled and keeps its
        // connection for the next try.
        if (store.matched) setStore(new CompetitionStore());
        else if (store.matching) store.cancelMatch();
      }),
    [navigation, store],
  );

  // `cancelMatch` can be passed without its store because the store binds its methods. The cancel
  // button is mounted anew for each search, so its slow appearance starts over too.
  return (
    <BattlePage
      title="双人对战"
      ground="bg_matching.png"
      rightView={
        <TouchFeedback onPress={showCompeteRules} accessibilityLabel="规则说明">
          <MvImage source={{ uri: cdnUri('ic_medal.png') }} size={pixel(28)} />
        </TouchFeedback>
      }
    >
      <View style={styles.middle}>
        <MatchingAvatar user={store.me} fadeIn={matched} theLeft />
        <MatchButton
          matching={matching}
          matched={matched}
          onPress={() => {
            playSound('start_match.mp3');
            store.matchGame();
          }}
        />
        <MatchingAvatar user={store.rival} fadeIn={matched} />
      </View>
      {matching && <CancelButton disabled={store.robotRequested} onPress={store.cancelMatch} />}
    </BattlePage>
  );
});

/** Comes slowly: most searches end before anybody thinks of giving up. */
function CancelButton({ disabled, onPress }: { disabled: boolean; onPress: () => void }) {
  const [opacity, appear] = useLinearAnimation({ initValue: 0, duration: 2000 });
  // Until the two seconds are over the button is there but can't be pressed, so a stray tap on
  // something barely visible cancels nothing.
  const [shown, setShown] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: when it comes
  useEffect(() => appear(0, 1, () => setShown(true)), []);
  // Only `disabled`, when the robot is on its way, dims the text; during the fade the opacity does
  // that already.
  return (
    <Animated.View style={[styles.cancel, { opacity }]}>
      <MvButton
        text="取消匹配"
        disabled={disabled || !shown}
        onPress={onPress}
        style={styles.cancelButton}
        textStyle={[styles.cancelText, disabled && styles.resting]}
      />
    </Animated.View>
  );
}

/**
 * `middle` covers its whole parent, and 'box-none' lets touches beside its children through to
 * what lies beneath.
 */
const styles = StyleSheet.create({
  middle: { position: 'absolute', inset: 0, justifyContent: 'center', pointerEvents: 'box-none' },
  cancel: { position: 'absolute', top: Device.height / 2 + pixel(120), alignSelf: 'center' },
  cancelButton: {
    width: pixel(130),
    height: pixel(40),
    borderRadius: pixel(20),
    backgroundColor: 'rgba(0,0,0,0.35)',
  },
  cancelText: { color: '#FFF', fontSize: font(15) },
  resting: { opacity: 0.5 },
});
