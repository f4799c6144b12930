/*
 * Draws the layer of controls over a question's video from the observable fields of its store, and
 * hands presses and slider moves back to the store's methods. It keeps no state of its own; the
 * full screen alone is left to the parent through a callback.
 */
import Slider from '@react-native-community/slider';
import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { SvgIcon } from '#/components/icons/iconSet';
import { SvgPath } from '#/components/icons/secondIconSet';
import type { QuestionVideoStore } from './QuestionVideoStore';

type Props = { videoStore: QuestionVideoStore; onFullScreen: () => void };

/** Play and pause, the place in the video, and the way to the full screen. */
export const QuestionVideoControl = observer(function QuestionVideoControl(props: Props) {
  const { videoStore, onFullScreen } = props;
  // The store binds its methods to itself, so they still work when taken out of it and passed as
  // bare callbacks.
  const { showControl, paused, duration, playButtonHandler, onSliderValueChanged, onSlidingComplete } =
    videoStore;
  if (!showControl) return null;
  // While the thumb is dragged, its own place wins over the running video: dragged to 42 with the
  // video at 10, both label and slider show 42. `??` keeps a drag to 0, which `||` would lose.
  const time = videoStore.sliderValue ?? videoStore.currentTime;
  // Until the video has loaded, `duration` is 0 and the slider takes 1 as its maximum, so that its
  // range isn't empty.
  return (
    <View style={styles.cover}>
      <Pressable
        style={styles.play}
        onPress={playButtonHandler}
        accessibilityRole="button"
        accessibilityLabel={paused ? '播放' : '暂停'}
      >
        <SvgIcon name={paused ? SvgPath.play : SvgPath.paused} size={pixel(36)} color="#FFF" />
      </Pressable>
      <View style={styles.row}>
        <MvText style={styles.time}>{Helper.dataFormat(time)}</MvText>
        <Slider
          style={styles.slider}
          minimumValue={0}
          maximumValue={duration || 1}
          value={time}
          minimumTrackTintColor="#FF7D35"
          maximumTrackTintColor="rgba(255,255,255,0.5)"
          thumbTintColor="#FFF"
          onValueChange={onSliderValueChanged}
          onSlidingComplete={onSlidingComplete}
        />
        <MvText style={styles.time}>{Helper.dataFormat(duration)}</MvText>
        <Pressable
          style={styles.full}
          onPress={onFullScreen}
          accessibilityRole="button"
          accessibilityLabel="全屏"
        >
          <SvgIcon name={SvgPath.zoomOut} size={pixel(16)} color="#FFF" />
        </Pressable>
      </View>
    </View>
  );
});

/**
 * The row is positioned absolutely, so it doesn't push the play button off the centre. Digits of
 * equal width keep the slider from shifting as the time runs.
 */
const styles = StyleSheet.create({
  cover: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.3)',
  },
  play: { padding: pixel(12) },
  row: {
    position: 'absolute',
    left: pixel(10),
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
  },
  time: { color: '#FFF', fontSize: font(11), fontVariant: ['tabular-nums'] },
  slider: { flex: 1, height: pixel(40), marginHorizontal: pixel(8) },
  full: { padding: pixel(12) },
});
