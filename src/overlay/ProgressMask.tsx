/*
 * Shows a progress ring in a dark box in the middle of the screen. The component reads
 * `state.progress` while it draws, and as an observer it redraws when that value changes, so the
 * mask needn't be put up again for each step.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ProgressCircle } from './ProgressCircle';

export type ProgressMaskProps = { width?: number; color?: string; showsText?: boolean };

/** `state` holds the progress, from 0 to 1, so that it can change while the mask is up. */
export const ProgressMask = observer(function ProgressMask({
  state,
  width = Device.width / 5,
  color = '#FE1966',
  showsText = true,
}: ProgressMaskProps & { state: { progress: number } }) {
  return (
    <View style={styles.mask}>
      <View style={styles.box}>
        <ProgressCircle
          size={width}
          progress={state.progress}
          color={color}
          trackColor="#FFF"
          textColor="#FFF"
          showsText={showsText}
        />
      </View>
    </View>
  );
});

/**
 * The box has only minimum sizes, so it grows with a larger ring. On a screen 375 wide the default
 * ring is 75 and the box 125.
 */
const styles = StyleSheet.create({
  mask: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  box: {
    minWidth: Device.width / 3,
    minHeight: Device.width / 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
});
