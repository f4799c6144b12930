/*
 * Takes the finger's gestures on a clear view over the picture and lays the indicators and control
 * bars above it. Gestures change the levels or the store, and buttons call the store, whose flags
 * then decide what is drawn. The bars and the side column share one animated value that follows
 * `controllerBarVisible`, so they come and go together. The parts that need the running position
 * or the pause state observe the store themselves, which spares the whole controller a render at
 * each step of the video.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { Animated, StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { PositionBar } from '#/components/video/PositionBar';
import { Control } from './Control';
import { BufferingIndicator, LevelIndicator, SeekingProgress, SpeedUpIndicator } from './indicators';
import type { Level } from './Level';
import { PlayerStatusOverlay } from './PlayerStatusOverlay';
import { PlayerStore } from './PlayerStore';
import { useFade } from './useFade';
import { useGestures } from './useGestures';

/**
 * How far the bars move as they come and go: 100 on a screen 400 wide.
 */
const travel = 0.25 * Device.width;

/** The finger's place on the picture, and the bars that come and go over it. */
export const PlayerController = observer(function PlayerController(props: {
  levels: Record<'brightness' | 'volume', Level>;
}) {
  const { levels } = props;
  const { controllerBarVisible: visible, fullscreen } = PlayerStore;
  // `adjusting` names what the finger is changing at the moment, and so picks the indicator below.
  const { adjusting, panHandlers, setWidth } = useGestures(levels);
  const shown = useFade(visible);
  // Ties place and opacity to the same value. With a `from` of -100, a bar is at -100 and clear at
  // 0, at -50 and half clear at 0.5, and in its place at 1.
  const slide = (from: number) => ({
    opacity: shown,
    transform: [{ translateY: shown.interpolate({ inputRange: [0, 1], outputRange: [from, 0] }) }],
  });
  // In the full screen the rows also keep clear of the inset at the sides.
  const inset = { paddingHorizontal: pixel(15) + (fullscreen ? Device.topInset : 0) };

  // The order is the stacking: the gesture view comes first, so buttons above it get their taps. A
  // hidden bar is merely transparent and would still catch touches, hence `pointerEvents` of none.
  return (
    <>
      <View
        style={styles.fill}
        {...panHandlers}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        testID="movie-picture"
      />
      <PlayerStatusOverlay />
      <BufferingIndicator />
      <SeekingProgress />
      {adjusting === 'speed' && <SpeedUpIndicator />}
      {(adjusting === 'brightness' || adjusting === 'volume') && (
        <LevelIndicator icon={adjusting} level={levels[adjusting]} />
      )}
      <Animated.View
        style={[styles.top, slide(-travel), { pointerEvents: visible && fullscreen ? 'auto' : 'none' }]}
        aria-hidden={!visible}
      >
        <LinearGradient style={styles.shade} colors={['rgba(0,0,0,0.6)', 'rgba(0,0,0,0)']} />
        {fullscreen && (
          <View style={[styles.row, inset]}>
            <Control icon="left" label="退出全屏" onPress={() => PlayerStore.toggleFullscreen(false)} />
            <MvText style={styles.name} numberOfLines={1}>
              {PlayerStore.currentEpisode?.name}
            </MvText>
          </View>
        )}
      </Animated.View>
      {fullscreen && <SideColumn shown={shown} />}
      <Animated.View
        style={[styles.bottom, slide(travel), { pointerEvents: visible ? 'auto' : 'none' }]}
        aria-hidden={!visible}
      >
        <LinearGradient style={styles.shade} colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.6)']} />
        <View style={[styles.row, inset]}>
          {!fullscreen && <PlayButton />}
          <Position />
          {!fullscreen && (
            <Control icon="fullscreen" label="全屏" onPress={() => PlayerStore.toggleFullscreen(true)} />
          )}
        </View>
        {fullscreen && <FullScreenRow style={inset} />}
      </Animated.View>
    </>
  );
});

const Position = observer(function Position() {
  // `slide` and `endSlide` can be passed on without their object because the store binds its
  // methods. During a drag `shownProgress` is the finger's place, so the running video doesn't
  // pull the bar back.
  const { shownProgress, duration, fullscreen, slide, endSlide } = PlayerStore;
  return (
    <PositionBar
      time={shownProgress}
      duration={duration}
      color={Theme.primaryColor}
      size={font(fullscreen ? 13 : 12)}
      onSlide={slide}
      onSlid={endSlide}
    />
  );
});

const PlayButton = observer(function PlayButton() {
  const { paused } = PlayerStore;
  const press = () => {
    // `showControls` starts the four seconds afresh, so the bars don't vanish right after the tap.
    PlayerStore.togglePaused();
    PlayerStore.showControls();
  };
  // The icon called `paused` stands for the act of pausing and is shown while the video plays.
  return <Control icon={paused ? 'play' : 'paused'} label={paused ? '播放' : '暂停'} onPress={press} />;
});

const FullScreenRow = observer(function FullScreenRow({ style }: { style: object }) {
  // With three episodes `hasNext` holds at indices 0 and 1, and the button is gone at 2.
  const { hasNext, series } = PlayerStore;
  // They come back with the next episode: a second tap finds no button to skip that.
  const next = () => {
    PlayerStore.nextEpisode();
    PlayerStore.hideControls();
  };
  return (
    <View style={[styles.row, style]}>
      <PlayButton />
      {hasNext && <Control icon="nextEpisode" label="下一集" onPress={next} />}
      <View style={styles.space} />
      <Control label="倍速" onPress={() => PlayerStore.toggleRateChooserVisible(true)} />
      {series.length > 1 && (
        <Control label="选集" onPress={() => PlayerStore.toggleSeriesChooserVisible(true)} />
      )}
    </View>
  );
});

/**
 * Exists only in the full screen. It fades with the bars but doesn't slide.
 */
const SideColumn = observer(function SideColumn({ shown }: { shown: Animated.Value }) {
  const { resizeMode, controllerBarVisible, toggleResizeMode, toggleLocked } = PlayerStore;
  // Icon and label offer the other mode, not the present one.
  const contains = resizeMode === 'contain';
  return (
    <Animated.View
      style={[styles.side, { opacity: shown, pointerEvents: controllerBarVisible ? 'auto' : 'none' }]}
      aria-hidden={!controllerBarVisible}
    >
      <Control
        round
        icon={contains ? 'zoomIn' : 'zoomOut'}
        label={contains ? '铺满屏幕' : '完整画面'}
        onPress={toggleResizeMode}
      />
      <Control round icon="unlock" label="锁定" onPress={() => toggleLocked(true)} />
    </Animated.View>
  );
});

/**
 * The shades are placed absolutely and give a bar no height. `top` has no row outside the full
 * screen, so its minimum height is what keeps its shade there.
 */
const styles = StyleSheet.create({
  fill: { position: 'absolute', inset: 0 },
  top: { position: 'absolute', top: 0, left: 0, right: 0, minHeight: pixel(60) },
  bottom: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  shade: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: pixel(44) },
  space: { flex: 1 },
  name: { flex: 1, marginLeft: pixel(6), color: '#FFF', fontSize: font(16) },
  side: {
    position: 'absolute',
    right: pixel(30) + Device.topInset,
    bottom: pixel(120),
    gap: pixel(15),
  },
});
