import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullScreen } from '#/components/video/FullScreen';
import { Surface, useVideo } from '#/components/video/Surface';
import { useInFront } from '#/hooks/useInFront';
import { SystemSetting } from '#/platform/levels';
import { EpisodeChooser } from './EpisodeChooser';
import { Level } from './Level';
import { LockOverlay } from './LockOverlay';
import { PlayerController } from './PlayerController';
import { PlayerNotice } from './PlayerNotice';
import { type Movie, PlayerStore } from './PlayerStore';
import { RateChooser } from './RateChooser';

type Props = {
  movie: Movie;
  /** Gets the place to which the movie has been watched, if it has been at all. */
  onBeforeDestroy?: (report: { index: number; progress: number }) => void;
};

export const playerHeight = 0.58 * Device.width;

/** Plays the episodes of a movie. Another movie needs another player. */
export const MoviePlayer = observer(function MoviePlayer({ movie, onBeforeDestroy }: Props) {
  const { currentEpisode, paused, rate, resizeMode, fullscreen, sourceException, error } = PlayerStore;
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
  PlayerStore.seek = video.seek;
  PlayerStore.reload = video.reload;

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each player
  useLayoutEffect(() => {
    PlayerStore.openMovie(movie);
    return () => {
      const { report } = PlayerStore;
      if (report) onBeforeDestroy?.(report);
      PlayerStore.closeMovie();
      levels.brightness.restore();
      levels.volume.restore();
    };
  }, []);

  const margin = fullscreen && resizeMode === 'contain' ? Device.topInset : 0;
  return (
    <View style={styles.box}>
      <FullScreen
        on={fullscreen}
        onLeave={() => PlayerStore.fullscreen && PlayerStore.toggleFullscreen(false)}
      >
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
    </View>
  );
});

const styles = StyleSheet.create({
  box: { height: playerHeight, overflow: 'hidden', backgroundColor: '#010101' },
  fill: { flex: 1, width: '100%' },
});
