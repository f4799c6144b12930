/*
 * Draws one answer option as its letter, its text and, once it is judged, an icon. The caller
 * passes a state, which picks a look from the dark or the light table, and the look supplies the
 * colours and the icon. Nothing is kept here, so a change of state or theme simply picks another
 * look.
 */
import { observer } from 'mobx-react-lite';
import { Image, StyleSheet, View } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { deviceStore } from '#/stores';

const pass: number = require('./ic_answer_pass.png');
const fail: number = require('./ic_answer_error.png');

/**
 * A look without `border` gets one in the colour of its ground. `icon` is the number that
 * `require` gives for a bundled picture, so its absence is tested against undefined and not by
 * truth.
 */
type Look = { ground: string; border?: string; letter: string; icon?: number };

/**
 * `satisfies` checks each look but keeps the literal keys, from which `OptionState` is derived. A
 * state added here must be added to `dark` too, or that table no longer compiles.
 */
const light = {
  open: { ground: '#FFF', border: '#F0F0F0', letter: '#666666' },
  chosen: { ground: '#DFEEFF', letter: '#969696' },
  right: { ground: '#DEFAD8', letter: '#24c374', icon: pass },
  wrong: { ground: '#FAF4D4', letter: '#FFB608', icon: fail },
  left: { ground: '#FFF', border: '#F0F0F0', letter: '#9E9E9E' },
} satisfies Record<string, Look>;

/** How an option stands: before the answer open or chosen, after it right, wrongly chosen or left aside. */
export type OptionState = keyof typeof light;

const dark: Record<OptionState, Look> = {
  open: { ground: '#1D1D28', border: '#2C2C38', letter: '#BDBDBD' },
  chosen: { ground: '#22374F', letter: '#BDBDBD' },
  right: { ground: '#173D22', letter: '#24c374', icon: pass },
  wrong: { ground: '#443712', letter: '#FFB608', icon: fail },
  left: { ground: '#1D1D28', border: '#2C2C38', letter: '#9E9E9E' },
};

/** `value` is the option's letter. */
export type Option = { value: string; text: string };

/** Draws an option. Taps are the business of what surrounds it. */
export const OptionRow = observer(function OptionRow(props: Option & { state: OptionState }) {
  const { value, text, state } = props;
  // The border is always drawn, one unit wide, so a row keeps its size when its state changes:
  // `chosen` in light has no border of its own and takes #DFEEFF, the same as its ground.
  const { ground, border = ground, letter, icon }: Look = (deviceStore.isDark ? dark : light)[state];
  return (
    <View style={[styles.option, { backgroundColor: ground, borderColor: border }]}>
      <MvText style={[styles.letter, { color: letter }]}>{value}.</MvText>
      <MvText style={[styles.text, { color: Theme.defaultTextColor }]}>{text}</MvText>
      {icon !== undefined && <Image source={icon} style={styles.icon} resizeMode="contain" />}
    </View>
  );
});

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: pixel(46),
    paddingVertical: pixel(10),
    paddingHorizontal: pixel(15),
    borderWidth: 1,
    borderRadius: pixel(8),
  },
  letter: { width: pixel(24), fontSize: font(16), fontWeight: 'bold' },
  text: { flex: 1, fontSize: font(15), lineHeight: font(21) },
  icon: { width: pixel(18), height: pixel(18), marginLeft: pixel(10) },
});
