/*
 * Draws one of three things in the same place: a spinner during the first load, a countdown while
 * an earlier battle still holds the player, or the button that starts a search. The server's
 * answer about the player's current game supplies the remaining time, and `useCountDown` decides
 * when the button may return. The search itself belongs to the caller, who passes its state in and
 * is told of taps by `onPress`.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { WaveView } from '#/components/layout/WaveView';
import { useAppState } from '#/hooks/useAppState';
import { useCountDown } from '#/hooks/useCountDown';
import { userStore } from '#/stores';

type Props = { matching: boolean; matched: boolean; onPress: () => void };

/** Starts the search. Who has left a battle sees instead how long it still keeps him. */
export const MatchButton = observer(function MatchButton({ matching, matched, onPress }: Props) {
  const { data, loading, refetch } = useQueryMiddleware({
    query: GQL.UserGameQuery,
    variables: { user_id: Number(userStore.me.id) },
  });
  // Asks again, since the time left may be out of date by then. A failed attempt is swallowed, as
  // nothing here waits for the promise.
  useAppState(() => void refetch().catch(() => null));
  const { online_status, in_game } = data?.userGame ?? {};
  // Time counts only with the playing status: 42000 ms under another status gives 0, and so does a
  // missing answer or a null.
  const surplus = online_status === 'PLAYING_STATUS' ? (in_game?.surplus_ms ?? 0) : 0;
  const { minutes, seconds, isEnd } = useCountDown({ expirationTime: surplus });

  // Keeps the message to one per mount. If a refetch changes the surplus from 42000 to 30000 the
  // effect runs again, but stops here. A ref does, because nothing drawn depends on it.
  const told = useRef(false);
  useEffect(() => {
    if (surplus <= 0 || told.current) return;
    told.current = true;
    Toast.show({ content: '上一场游戏未结束\n请稍后再试', position: 'bottom', duration: 1800 });
  }, [surplus]);

  // With data at hand a refetch doesn't bring the spinner back, so the button doesn't flicker.
  if (loading && !data)
    return <ActivityIndicator size="large" color="#FFF" style={styles.place} accessibilityLabel="加载中" />;
  if (!isEnd)
    return (
      <View style={styles.place}>
        <MvImage
          source={{ uri: cdnUri('ic_challeng_count_down.png') }}
          size={pixel(60)}
          resizeMode="contain"
        />
        <MvText style={styles.time} accessibilityRole="timer">
          {minutes}:{seconds}
        </MvText>
      </View>
    );
  // The waves come first and so lie beneath the button. Disabling it during and after a search
  // matters because `matchGame` would end the present search and begin another.
  return (
    <View style={styles.place}>
      {matching && <WaveView containerStyle={StyleSheet.absoluteFill} style={styles.ripple} />}
      <TouchFeedback authenticated style={styles.button} disabled={matching || matched} onPress={onPress}>
        <MvImage source={{ uri: cdnUri('ic_battle.png') }} size={pixel(52)} resizeMode="contain" />
        <MvText style={styles.text}>{matched ? '匹配成功' : matching ? '正在匹配' : '立即PK'}</MvText>
      </TouchFeedback>
    </View>
  );
});

/**
 * Spinner, countdown and button share this size, so changing between them moves nothing around
 * them. Half of it as radius makes the circle.
 */
const size = pixel(120);
const styles = StyleSheet.create({
  place: { width: size, height: size, alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  ripple: { borderRadius: size / 2 },
  button: {
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size / 2,
    backgroundColor: '#FFF',
    boxShadow: '0 4px 16px rgba(0,0,0,0.25)',
    opacity: 1,
  },
  text: { marginTop: pixel(6), color: '#333', fontSize: font(16), fontWeight: 'bold' },
  time: { marginTop: pixel(6), color: '#FFF', fontSize: font(22), fontWeight: 'bold' },
});
