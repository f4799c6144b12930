/*
 * Joins the video to the shared `PlayerStore` and lays the controls over it. The store's state
 * goes into `useVideo` as options, the video's events come back through the store's handlers, and
 * `seek` and `reload` are handed to the store so that it can steer the video. Mounting opens the
 * movie; unmounting reports the place, closes the movie and restores the device's levels. As the
 * store holds one movie at a time, the movie's id is the key: another movie gets a new mount.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, useLayoutEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FullScreen } from '#/components/video/FullScreen';
import { Surface, useVideo } from '#/components/video/Surface';
import { useInFront } from '#/hooks/useInFront';
import { SystemSetting } from '#/platform/levels';
import { EpisodeChooser } from './EpisodeChooser';
import { Level } from './Level';
import { LockOverlay } from './LockOverlay';
import { PlayerController } from './PlayerController';
import { PlayerNotice } from './PlayerNotice';
import { type Opened, PlayerStore } from './PlayerStore';
import { RateChooser } from './RateChooser';

type Played = {
  movie: Opened & { id: number };
  /** Gets the place to which the movie has been watched, if it has been at all. */
  onBeforeDestroy?: (report: { index: number; progress: number }) => void;
};
type Props = Omit<Played, 'movie'> & {
  movie?: Played['movie'] | null;
  /** Of the ground that it stands on. */
  style?: StyleProp<ViewStyle>;
  /** Stand in its place while there is no movie yet. */
  children?: ReactNode;
};

/** Plays the episodes of a movie. */
export const MoviePlayer = ({ movie, style, children, ...props }: Props) => (
  <View style={[styles.ground, style]}>
    <View style={styles.box}>{movie ? <Episodes key={movie.id} movie={movie} {...props} /> : children}</View>
  </View>
);

const Episodes = observer(function Episodes({ movie, onBeforeDestroy }: Played) {
  const { currentEpisode, paused, rate, resizeMode, fullscreen, sourceException, error } = PlayerStore;
  // The initializer runs once, so both levels keep what they have read until the unmount restores
  // it.
  const [levels] = useState(() => ({
    brightness: new Level({
      read: SystemSetting.getBrightness,
      write: SystemSetting.setAppBrightness,
      restore: SystemSetting.restoreBrightness,
    }),
    volume: new Level({
      read: SystemSetting.getVolume,
      write: SystemSetting.setVolume,
      restore: SystemSetting.setVolume,
    }),
  }));
  const inFront = useInFront();
  // An empty address becomes null here, the same case that the store calls `sourceException`.
  const video = useVideo(currentEpisode?.url || null, {
    // It may have come when another screen already lay over its own.
    paused: paused || !inFront,
    rate,
    onLoading: PlayerStore.onLoading,
    onReady: PlayerStore.onReady,
    onProgress: PlayerStore.onProgress,
    onEnd: PlayerStore.onEnd,
    onError: PlayerStore.onError,
  });
  // Both are left out of MobX's observation, so setting them during a render starts no other
  // render.
  PlayerStore.seek = video.seek;
  PlayerStore.reload = video.reload;

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each player
  useLayoutEffect(() => {
    PlayerStore.openMovie(movie);
    return () => {
      // The report has to be read before `closeMovie`, which forgets that anything was played and
      // would leave it null.
      const { report } = PlayerStore;
      if (report) onBeforeDestroy?.(report);
      PlayerStore.closeMovie();
      levels.brightness.restore();
      levels.volume.restore();
    };
  }, []);

  // The whole picture keeps clear of the inset at both sides, while a covering one may run beneath
  // it.
  const margin = fullscreen && resizeMode === 'contain' ? Device.topInset : 0;
  // `onLeave` asks the store first, so a full screen that the store has already ended isn't ended
  // twice.
  return (
    <FullScreen on={fullscreen} onLeave={() => PlayerStore.fullscreen && PlayerStore.toggleFullscreen(false)}>
      <View style={styles.fill} testID="movie-player">
        {!sourceException && !error && (
          <View style={[styles.fill, { marginHorizontal: margin }]}>
            <Surface video={video} fit={resizeMode} />
          </View>
        )}
        <PlayerController levels={levels} />
        <RateChooser />
        <EpisodeChooser />
        <LockOverlay />
        <PlayerNotice />
      </View>
    </FullScreen>
  );
});

const styles = StyleSheet.create({
  ground: { backgroundColor: '#010101' },
  box: { height: 0.58 * Device.width, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  fill: { flex: 1, width: '100%' },
});
