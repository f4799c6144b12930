import { useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayer, VideoView } from 'expo-video';
import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { protect } from '#/helpers/url';
import { useAppState } from '#/hooks/useAppState';
import { adoptVideoView } from '#/platform/videoView';

type Options = {
  paused: boolean;
  loop?: boolean;
  rate?: number;
  /** 0 to 1 */
  volume?: number;
  /** Seconds between two reports of the position. */
  interval?: number;
  onLoading?: () => void;
  /** It can play, for the first time or after it had to wait for the network. `duration` in seconds. */
  onReady?: (duration: number) => void;
  onProgress?: (seconds: number) => void;
  onEnd?: () => void;
  onError?: () => void;
};

export type Video = {
  player: VideoPlayer;
  seek: (seconds: number) => void;
  /** Loads the file anew after an error. */
  reload: () => void;
  /** Called by the view that shows the picture. Returns what to do when it leaves. */
  show: () => () => void;
};

/**
 * A video that plays while it isn't paused. It loads at once, or when it gets its address. The picture may
 * move from one `Surface` to another; sound and position stay.
 */
export function useVideo(url: string | null, options: Options): Video {
  const { paused, loop = false, rate = 1, volume = 1, interval = 0.25 } = options;
  const [attempt, setAttempt] = useState(0);
  // Another address for the player, the same file for the server.
  const uri = url && protect(attempt ? `${url}#${attempt}` : url);
  const player = useVideoPlayer(uri && { uri, useCaching: loop });

  const latest = useRef(options);
  latest.current = options;
  const position = useRef(0);
  /** While the picture moves to another place, both show it for a moment. */
  const views = useRef(0);

  useEventListener(player, 'statusChange', ({ status }) => {
    const { onLoading, onReady, onError } = latest.current;
    if (status === 'loading') onLoading?.();
    else if (status === 'readyToPlay') onReady?.(player.duration);
    else if (status === 'error') onError?.();
  });
  useEventListener(player, 'timeUpdate', ({ currentTime }) => {
    if (latest.current.paused || !views.current) return;
    position.current = currentTime;
    latest.current.onProgress?.(currentTime);
  });
  useEventListener(player, 'playToEnd', () => latest.current.onEnd?.());

  useEffect(() => {
    player.loop = loop;
    player.volume = volume;
    player.playbackRate = rate;
  }, [player, loop, volume, rate]);
  useEffect(() => {
    if (paused) player.pause();
    else player.play();
  }, [player, paused]);
  // The system has paused it while another app was in front.
  useAppState(() => {
    if (!latest.current.paused && views.current) player.play();
  });
  // Before the player is released.
  useLayoutEffect(() => {
    position.current = 0;
    player.audioMixingMode = 'mixWithOthers';
    player.timeUpdateEventInterval = interval;
    return () => {
      player.timeUpdateEventInterval = 0;
    };
  }, [player, interval]);
  useEffect(() => {
    if (!uri) return;
    // A file at hand may be ready before anybody listens.
    if (player.status === 'readyToPlay') latest.current.onReady?.(player.duration);
    else latest.current.onLoading?.();
  }, [player, uri]);

  return useMemo(
    () => ({
      player,
      seek(seconds) {
        position.current = seconds;
        player.currentTime = seconds;
      },
      reload: () => setAttempt((now) => now + 1),
      show() {
        views.current++;
        if (Math.abs(player.currentTime - position.current) > 0.5) player.currentTime = position.current;
        if (!latest.current.paused) player.play();
        return () => {
          views.current--;
        };
      },
    }),
    [player],
  );
}

type Props = { video: Video; fit?: 'contain' | 'cover'; onFirstFrame?: () => void };

/** The moving picture, as large as the place that it stands in. */
export function Surface({ video, fit = 'contain', onFirstFrame }: Props) {
  const view = useRef<VideoView>(null);
  useLayoutEffect(() => adoptVideoView(view.current), []);
  useEffect(() => video.show(), [video]);
  return (
    <VideoView
      ref={view}
      player={video.player}
      style={styles.fill}
      contentFit={fit}
      nativeControls={false}
      playsInline
      onFirstFrameRender={onFirstFrame}
    />
  );
}

const styles = StyleSheet.create({
  fill: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
});
