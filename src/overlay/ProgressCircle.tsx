/*
 * Draws a ring that fills clockwise from the top, with the percentage in its middle if wanted. Two
 * equal circles lie on each other: the track, and above it one whose single dash is shifted to
 * show only the part that is done.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { Text } from '#/base/Text';

type Props = {
  size: number;
  /** From 0 to 1. */
  progress: number;
  color: string;
  trackColor: string;
  thickness?: number;
  showsText?: boolean;
  textColor?: string;
};

export function ProgressCircle(props: Props) {
  const { size, progress, color, trackColor, thickness = 3, showsText = true, textColor = color } = props;
  // A stroke lies half on each side of its circle. With size 100 and thickness 4 the radius is 48,
  // so the outer edge is at 50 and nothing is cut off.
  const radius = (size - thickness) / 2;
  // The dash is as long as the whole ring; at progress 0.25 it is shifted by 0.75 of that, which
  // leaves a quarter visible.
  const length = 2 * Math.PI * radius;
  const ring = { cx: size / 2, cy: size / 2, r: radius, strokeWidth: thickness, fill: 'none' };
  return (
    <View style={{ width: size, height: size }}>
      <Svg width={size} height={size}>
        <Circle {...ring} stroke={trackColor} />
        <Circle
          {...ring}
          stroke={color}
          strokeLinecap="round"
          strokeDasharray={length}
          strokeDashoffset={length * (1 - Math.min(1, Math.max(0, progress)))}
          transform={`rotate(-90 ${size / 2} ${size / 2})`}
        />
      </Svg>
      {showsText && (
        <View style={[StyleSheet.absoluteFill, styles.middle]}>
          <Text style={{ color: textColor, fontSize: size / 4 }}>{Math.round(progress * 100)}%</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ middle: { alignItems: 'center', justifyContent: 'center' } });
