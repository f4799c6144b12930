/*
 * Draws three dots driven by one repeating animation value. Each dot maps that value to its own
 * height and opacity through a shifted window, so the dots stay in step without timers of their
 * own.
 */
import { observer } from 'mobx-react-lite';
import { Animated, StyleSheet, View } from 'react-native';
import { useCirculationAnimation } from '#/hooks/useCirculationAnimation';

/**
 * Points of the round at which each dot sets off. They serve as keys too, so they must differ, and
 * none may exceed 0.6, as the window ends 0.4 later and the input range must not run past 1.
 */
const starts = [0.05, 0.2, 0.35];

/** Three dots that hop one after another while something loads. */
export const LoadingAnimation = observer(function LoadingAnimation({ size }: { size: number }) {
  const round = useCirculationAnimation({ duration: 1000, start: true });
  // For size 60 a dot is 10 wide in a row 30 high. Centred, it rests 10 below the top, so a hop of
  // one dot just fits.
  const dot = size / 6;
  return (
    <View style={[styles.row, { width: size, height: size / 2 }]}>
      {starts.map((start) => {
        // The dots peak at 0.25, 0.4 and 0.55 of the round. The outputs at 0 and 1 are equal, so
        // the loop restarts without a jump.
        const inputRange = [0, start, start + 0.2, start + 0.4, 1];
        const hop = round.interpolate({ inputRange, outputRange: [0, 0, -dot, 0, 0] });
        const glow = round.interpolate({ inputRange, outputRange: [0.4, 0.4, 1, 0.4, 0.4] });
        return (
          <Animated.View
            key={start}
            style={{
              width: dot,
              height: dot,
              borderRadius: dot / 2,
              backgroundColor: Theme.primaryColor,
              opacity: glow,
              transform: [{ translateY: hop }],
            }}
          />
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
});
