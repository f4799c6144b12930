import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { Surface, useVideo } from '#/components/video/Surface';
import { useBackOnline } from '#/hooks/useBackOnline';
import type { Playback } from './usePlayback';
import { VideoLoadingBar } from './VideoLoadingBar';
import { useVideoPages } from './VideoPageContext';
import type { ShownPost } from './VideoPagesStore';
import { watchReward } from './watchReward';

type Props = Playback & {
  media: ShownPost;
  /** Its place in the list. */
  index: number;
  /** Where playing has come to, in seconds. */
  onProgress?: (seconds: number) => void;
};

/** A video that fills its page and plays round and round. */
export const VideoPlayer = observer(function VideoPlayer(props: Props) {
  const { media, index, plays, paused, touch, onProgress } = props;
  const { store } = useVideoPages();
  const inView = index === store.index;
  // The next one loads while this one plays.
  const loads = inView || index === store.index + 1;

  // The film goes while the finger is still down. Had it been touched, browsers wouldn't tell when the finger lifts.
  return (
    <Pressable
      style={styles.fill}
      {...touch}
      accessibilityRole="button"
      accessibilityLabel={paused ? '播放' : '暂停'}
      testID={plays ? 'video-in-view' : undefined}
    >
      <View style={[styles.fill, styles.untouched]}>
        {loads && <Film media={media} paused={paused} onProgress={onProgress} />}
        {paused && inView && (
          <View style={styles.play} testID={plays ? 'video-paused' : undefined}>
            <SvgIcon name={SvgPath.play} size={font(70)} color="rgba(255,255,255,0.8)" />
          </View>
        )}
      </View>
    </Pressable>
  );
});

type FilmProps = Pick<Props, 'media' | 'paused' | 'onProgress'>;

/** The moving picture and the line that tells how far it is. What is watched of it counts. */
function Film({ media, paused, onProgress }: FilmProps) {
  const { isFeed } = useVideoPages();
  const [loading, setLoading] = useState(true);
  const [started, setStarted] = useState(false);
  const [failed, setFailed] = useState(false);
  const [progress] = useState(() => new Animated.Value(0));
  const last = useRef(0);
  const duration = useRef(100);

  const count = (seconds: number) => {
    const watched = seconds - last.current;
    // A jump back is the next round.
    if (!media.watched && watched > 0) watchReward.add(watched);
    if (watched < 0 || duration.current - last.current <= 1) media.watched = true;
    last.current = seconds;
    progress.setValue(seconds / duration.current);
    onProgress?.(seconds);
  };
  const { url, cover, width, height } = media.video ?? {};
  const video = useVideo(url ?? null, {
    paused,
    loop: true,
    interval: 0.15,
    onLoading: () => setLoading(true),
    onReady(seconds) {
      duration.current = seconds || 100;
      setLoading(false);
    },
    onProgress: count,
    onError: () => setFailed(true),
  });
  const again = () => {
    if (!failed) return;
    setFailed(false);
    last.current = 0;
    video.reload();
  };
  useBackOnline(again);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each time that it shall play
  useEffect(() => {
    if (!paused) again();
  }, [paused]);
  // Outside of the feed a video of unknown size is taken for one that was made for this screen.
  const unknown = isFeed ? { height: 0, width: Number.POSITIVE_INFINITY } : Device;
  const fit = (height ?? unknown.height) > 1.3 * (width ?? unknown.width) ? 'cover' : 'contain';
  return (
    <>
      <Surface video={video} fit={fit} onFirstFrame={() => setStarted(true)} />
      {!started && !!cover && <MvImage source={{ uri: cover }} style={styles.fill} resizeMode={fit} fast />}
      <ProgressLine progress={progress} loading={loading && !paused} />
    </>
  );
}

function ProgressLine({ progress, loading }: { progress: Animated.Value; loading: boolean }) {
  const { isFeed } = useVideoPages();
  const bottom = Device.bottomInset + (isFeed ? pixel(56) : 1);
  return (
    <View style={[styles.bar, { bottom }]}>
      <VideoLoadingBar loading={loading} />
      <Animated.View style={[styles.progress, { transform: [{ scaleX: progress }] }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
  untouched: { pointerEvents: 'none' },
  play: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: pixel(2),
    overflow: 'hidden',
    backgroundColor: 'rgba(255,255,255,0.1)',
  },
  progress: { height: pixel(2), backgroundColor: 'rgba(255,255,255,0.8)', transformOrigin: 'left' },
});
