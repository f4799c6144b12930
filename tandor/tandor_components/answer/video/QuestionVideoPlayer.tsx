/*
 * Joins the picture, the controls and the status layer of a question's video around one
 * `QuestionVideoStore`. Taps and slider moves change the store; `Surface` carries its `paused` to
 * the expo player and brings the player's events back as status, time and duration. Playback
 * starts by itself on Wi-Fi once the screen has been in front; on other networks it waits for the
 * user's consent.
 */
import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type RefObject, useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useInFront } from '#/hooks/useInFront';
import { deviceStore } from '#/stores';
import type { Question } from '../question';
import { QuestionVideoControl } from './QuestionVideoControl';
import { QuestionVideoStatus } from './QuestionVideoStatus';
import { QuestionVideoStore } from './QuestionVideoStore';

type Video = NonNullable<Question['video']>;
type Props = { video: Video; size: { width: number; height: number } };

/** The video of a question, with its controls. Load it lazily: the player is large. */
export const QuestionVideoPlayer = observer(function QuestionVideoPlayer({ video, size }: Props) {
  const [store] = useState(() => new QuestionVideoStore());
  const view = useRef<VideoView>(null);
  const inFront = useInFront();
  // Stays true once the screen has been in front, so the effect below doesn't start over on each
  // return. Setting it during render can't loop, as the condition is false on the next pass.
  const [seen, setSeen] = useState(inFront);
  if (inFront && !seen) setSeen(true);

  useEffect(() => {
    // Only leaving is handled: on return this effect doesn't touch `paused`.
    if (!inFront) store.pause();
  }, [inFront, store]);
  useEffect(() => {
    if (!seen) return;
    // Firing immediately matters for a phone that is on Wi-Fi already: without it the store would
    // stay at "notWifi" until the network changed.
    const end = reaction(
      () => deviceStore.netInfoStateType,
      (type) => type === 'wifi' && store.continueToPlay(),
      { fireImmediately: true },
    );
    return () => {
      end();
      store.end();
    };
  }, [store, seen]);

  // No player exists while the status is "notWifi", because `Surface` creates it. The status layer
  // comes last and so covers the controls.
  return (
    <Pressable style={[styles.box, size]} onPress={store.controlSwitch} testID="question-video">
      {store.status !== 'notWifi' && <Surface video={video} store={store} view={view} />}
      <QuestionVideoControl videoStore={store} onFullScreen={() => view.current?.enterFullscreen()} />
      <QuestionVideoStatus videoStore={store} />
    </Pressable>
  );
});

type SurfaceProps = { video: Video; store: QuestionVideoStore; view: RefObject<VideoView | null> };

/** The moving picture. While it fills the screen, the system's own controls are on it. */
const Surface = observer(function Surface({ video, store, view }: SurfaceProps) {
  const player = useVideoPlayer(video.url ?? null);
  const [full, setFull] = useState(false);
  const { paused } = store;
  // Missing sizes count as 0. 1280 by 720 is wide; a square or unknown size opens in portrait.
  const wide = (video.width ?? 0) > (video.height ?? 0);

  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'loading') store.loadStart();
    else if (status === 'readyToPlay') store.onLoaded(player.duration);
    else if (status === 'error') store.onPlayError();
  });
  useEventListener(player, 'timeUpdate', ({ currentTime }) => store.onProgressChanged(currentTime));
  useEventListener(player, 'playToEnd', store.onPlayEnd);

  // The store decides and the player follows. `player` is a dependency so that a new one also
  // takes over the present state.
  useEffect(() => {
    if (paused) player.pause();
    else player.play();
  }, [player, paused]);
  useEffect(() => {
    player.audioMixingMode = 'mixWithOthers';
    // Four time updates a second move the slider.
    player.timeUpdateEventInterval = 0.25;
    // Until this is set, the store's `seek` does nothing; slider and replay depend on it.
    store.seek = (seconds) => {
      player.currentTime = seconds;
    };
    return () => {
      player.timeUpdateEventInterval = 0;
    };
  }, [player, store]);

  return (
    <VideoView
      ref={view}
      player={player}
      style={styles.fill}
      contentFit="contain"
      nativeControls={full}
      playsInline
      fullscreenOptions={{ enable: true, orientation: wide ? 'landscape' : 'portrait' }}
      onFullscreenEnter={() => setFull(true)}
      onFullscreenExit={() => setFull(false)}
    />
  );
});

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%' },
  box: { overflow: 'hidden', marginTop: pixel(20), backgroundColor: '#000' },
});
