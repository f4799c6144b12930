/*
 * Draws a two-position switch with a sliding knob. Two invisible halves lie over the track: the
 * left one turns it off, the right one on. A tap updates local state, tells the caller through
 * onChange and springs the knob to its side.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { nativeDriver } from '#/platform/nativeDriver';

type Props = {
  label: string;
  /** Read once: from then on the switch itself knows. */
  on: boolean;
  /**
   * Called on every tap with the side tapped, even if the switch is already there, so the handler
   * should tolerate repeated values.
   */
  onChange: (on: boolean) => void;
  large?: boolean;
};

/** A switch that goes to the side that is tapped. */
export const SlideSwitch = observer(function SlideSwitch({ label, onChange, large, ...props }: Props) {
  const [on, setOn] = useState(props.on);
  const [width, height] = large ? [pixel(70), pixel(36)] : [pixel(52), pixel(28)];
  const knob = height - 2 * gap;
  // The lazy initialiser creates the animated value once, at the starting side, so the knob does
  // not slide on mount.
  const [place] = useState(() => new Animated.Value(on ? 1 : 0));
  // Maps 0 and 1 to the knob's left offset. If pixel left numbers unchanged, the small size would
  // have a knob of 28 - 4 = 24 travelling from 2 to 52 - 24 - 2 = 26.
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [gap, width - knob - gap] });

  const turn = (next: boolean) => {
    setOn(next);
    onChange(next);
    Animated.spring(place, {
      toValue: next ? 1 : 0,
      speed: 20,
      bounciness: 4,
      useNativeDriver: nativeDriver,
    }).start();
  };
  return (
    <View
      style={{
        width,
        height,
        borderRadius: height / 2,
        backgroundColor: on ? Theme.primaryColor : Theme.borderColor,
      }}
      accessibilityRole="switch"
      accessibilityLabel={label}
      aria-checked={on}
    >
      <Animated.View
        style={[
          styles.knob,
          { width: knob, height: knob, borderRadius: knob / 2, transform: [{ translateX }] },
        ]}
      />
      <View style={styles.halves}>
        <Pressable style={styles.half} onPress={() => turn(false)} accessibilityLabel="关闭" />
        <Pressable style={styles.half} onPress={() => turn(true)} accessibilityLabel="打开" />
      </View>
    </View>
  );
});

/**
 * Declared below the component, which reads it first at render, but it must stay above the
 * stylesheet, which reads it at load.
 */
const gap = pixel(2);

const styles = StyleSheet.create({
  knob: { position: 'absolute', top: gap, backgroundColor: '#FFF' },
  halves: { position: 'absolute', inset: 0, flexDirection: 'row' },
  half: { flex: 1 },
});
