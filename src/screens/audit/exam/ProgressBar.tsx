/*
 * Draws a rounded track and, inside it, a filled part as wide as the progress.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

type Props = {
  /** From 0 to 1; more counts as 1. */
  progress: number;
  color?: string;
  width?: number;
  heigth?: number;
};

export const ProgressBar = observer(function ProgressBar(props: Props) {
  const { progress, color = Theme.primaryColor, width = 0.62 * Device.width, heigth = pixel(8) } = props;
  // Shared by the track and its filling. Half the height as radius makes both ends half circles.
  const bar = { height: heigth, borderRadius: heigth / 2 };
  return (
    <View style={[bar, { width, backgroundColor: Theme.borderColor }]}>
      <View style={[bar, { width: width * Math.min(1, progress), backgroundColor: color }]} />
    </View>
  );
});
