/*
 * A switch with two halves, 日 and 总, and a white knob that slides under the chosen one. The parent
 * owns the choice: a press just calls `onChange`, and the knob moves when `inTotal` comes back
 * changed.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { inLight } from '#/base/theme';
import { MvText } from '#/components/base/MvText';
import { nativeDriver } from '#/platform/nativeDriver';

type Props = { inTotal: boolean; onChange: (inTotal: boolean) => void };

/** Today, or in total. */
export const PeriodSwitch = observer(function PeriodSwitch({ inTotal, onChange }: Props) {
  // The initialiser runs once, so the same animated value lives as long as the switch. It starts
  // at 0, the left half; if `inTotal` is true on mounting, the knob slides over from there.
  const [x] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.spring(x, {
      toValue: inTotal ? segment : 0,
      friction: 7,
      useNativeDriver: nativeDriver,
    }).start();
  }, [x, inTotal]);
  // The index stands for the choice: 0 becomes false for 日, 1 becomes true for 总. The knob is
  // placed before the labels so that they are drawn over it.
  return (
    <View
      style={[styles.pill, { backgroundColor: inLight('rgba(60,110,170,0.15)', '#404046') }]}
      accessibilityRole="radiogroup"
    >
      <Animated.View style={[styles.knob, { transform: [{ translateX: x }] }]} />
      {['日', '总'].map((name, i) => (
        <Pressable
          key={name}
          onPress={() => onChange(Boolean(i))}
          hitSlop={{ top: pixel(10), bottom: pixel(10) }}
          accessibilityRole="radio"
          aria-checked={Boolean(i) === inTotal}
        >
          <MvText
            style={[styles.name, { color: Boolean(i) === inTotal ? '#333' : inLight('#6B7785', '#BDBDBD') }]}
          >
            {name}
          </MvText>
        </Pressable>
      ))}
    </View>
  );
});

/**
 * The width of one half and also the distance that the knob travels. Labels and knob share it, so
 * they stay aligned if it changes.
 */
const segment = pixel(32);

const styles = StyleSheet.create({
  pill: { flexDirection: 'row', padding: pixel(2), borderRadius: pixel(15) },
  knob: {
    position: 'absolute',
    top: pixel(2),
    left: pixel(2),
    width: segment,
    height: pixel(26),
    borderRadius: pixel(13),
    backgroundColor: '#FFF',
  },
  name: { width: segment, fontSize: font(13), lineHeight: font(26), textAlign: 'center' },
});
