/*
 * Draws the dimmed layer of controls over a playing or paused video. It holds no state of its own:
 * it reads the VideoStore it is given, and each press or drag goes back to a method of that store,
 * whose changed fields make the observers draw again. The arrow for leaving the full screen is a
 * component apart because the status layer shows it too.
 */
import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet, View } from 'react-native';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { PositionBar } from './PositionBar';
import type { VideoStore } from './VideoStore';

/** The arrow in the corner of the full screen. */
export const LeaveFullScreen = observer(function LeaveFullScreen({ videoStore }: { videoStore: VideoStore }) {
  // onFullScreen is a toggle, so this check is what makes a press on the arrow mean leaving.
  if (!videoStore.isFullScreen) return null;
  return (
    <Pressable
      style={styles.back}
      onPress={videoStore.onFullScreen}
      accessibilityRole="button"
      accessibilityLabel="返回"
    >
      <SvgIcon name={SvgPath.left} size={pixel(22)} color="#FFF" />
    </Pressable>
  );
});

/** Play and pause, the place in the video, and the way to the full screen and back. */
export const VideoControl = observer(function VideoControl({ videoStore }: { videoStore: VideoStore }) {
  // The store binds its methods with autoBind, so onFullScreen may be taken off it without losing
  // `this`.
  const { showControl, paused, duration, isFullScreen, onFullScreen } = videoStore;
  if (!showControl) return null;
  // While the slider is dragged its own value wins over the playing time. `??` matters at the
  // start: dragged to 0 with currentTime at 42, it gives 0, where `||` would jump back to 42.
  const time = videoStore.sliderValue ?? videoStore.currentTime;
  return (
    <View style={styles.cover}>
      <LeaveFullScreen videoStore={videoStore} />
      <Pressable
        style={styles.play}
        onPress={videoStore.playButtonHandler}
        accessibilityRole="button"
        accessibilityLabel={paused ? '播放' : '暂停'}
      >
        <SvgIcon name={paused ? SvgPath.play : SvgPath.paused} size={pixel(40)} color="#FFF" />
      </Pressable>
      <View style={styles.row}>
        <PositionBar
          time={time}
          duration={duration}
          onSlide={videoStore.onSliderValueChanged}
          onSlid={videoStore.onSlidingComplete}
        />
        <Pressable
          style={styles.full}
          onPress={onFullScreen}
          accessibilityRole="button"
          accessibilityLabel={isFullScreen ? '退出全屏' : '全屏'}
        >
          <SvgIcon
            name={isFullScreen ? SvgPath.defullScreen : SvgPath.fullscreen}
            size={pixel(20)}
            color="#FFF"
          />
        </Pressable>
      </View>
    </View>
  );
});

/**
 * pixel and Device are globals called here at module load, so they must exist before this module
 * is imported.
 */
const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
  back: {
    position: 'absolute',
    top: Device.topInset + pixel(15),
    left: pixel(15),
    width: pixel(40),
    height: pixel(40),
  },
  play: { padding: pixel(20) },
  row: {
    position: 'absolute',
    left: pixel(20),
    right: pixel(20),
    bottom: pixel(10),
    flexDirection: 'row',
    alignItems: 'center',
  },
  full: {
    alignItems: 'center',
    justifyContent: 'center',
    width: pixel(40),
    height: pixel(40),
    marginLeft: pixel(10),
  },
});
