import Slider from '@react-native-community/slider';
import { StyleSheet } from 'react-native';
import { MvText } from '#/components/base/MvText';

type Props = {
  /** In seconds, as `duration`. */
  time: number;
  duration: number;
  /** Of the part that has been played. */
  color?: string;
  size?: number;
  onSlide: (seconds: number) => void;
  onSlid: (seconds: number) => void;
};

/** The place in a video, with a slider to change it. Stands in a row. */
export const PositionBar = ({ time, duration, color = '#FFF', size = font(12), onSlide, onSlid }: Props) => (
  <>
    <MvText style={[styles.time, { fontSize: size }]}>{Helper.dataFormat(time)}</MvText>
    <Slider
      style={styles.slider}
      minimumValue={0}
      maximumValue={duration || 1}
      value={time}
      minimumTrackTintColor={color}
      maximumTrackTintColor="rgba(225,225,225,0.5)"
      thumbTintColor="#FFF"
      accessibilityLabel="进度"
      onValueChange={onSlide}
      onSlidingComplete={onSlid}
    />
    <MvText style={[styles.time, { fontSize: size }]}>{Helper.dataFormat(duration)}</MvText>
  </>
);

const styles = StyleSheet.create({
  time: { color: '#FFF', fontVariant: ['tabular-nums'] },
  slider: { flex: 1, height: pixel(40), marginHorizontal: pixel(8) },
});
