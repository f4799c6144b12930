/*
 * Offers a group of radio buttons that share one choice through a React context. RadioGroup holds
 * the chosen value and a choose function; each Radio below it, at whatever depth, compares its own
 * value with that and calls choose when pressed.
 */
import { observer } from 'mobx-react-lite';
import { createContext, type ReactNode, useContext, useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Text } from '#/base/Text';

type Group = { value: unknown; choose: (value: unknown) => void };

/**
 * A Radio outside a RadioGroup falls back to this: pressing it does nothing, and it looks chosen
 * only if its value is null or undefined.
 */
const GroupContext = createContext<Group>({ value: undefined, choose() {} });

type GroupProps = {
  defaultValue?: unknown;
  /** Written as a method, so that it may name the type of its values. */
  onSelect?(value: unknown): void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Round buttons of which one is chosen. */
export function RadioGroup({ defaultValue, onSelect, style, children }: GroupProps) {
  // defaultValue is read on the first render only. A later change of the prop doesn't move the
  // choice; the group would have to be mounted anew.
  const [value, setValue] = useState(defaultValue);
  // Runs on each press, so onSelect is also called when the chosen button is pressed again.
  const choose = (chosen: unknown) => {
    onSelect?.(chosen);
    setValue(chosen);
  };
  return (
    <GroupContext.Provider value={{ value, choose }}>
      <View style={[styles.group, style]} accessibilityRole="radiogroup">
        {children}
      </View>
    </GroupContext.Provider>
  );
}

type RadioProps = {
  value?: unknown;
  size?: number;
  /** Of the mark, while it is chosen. */
  color?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * Hands its value to the group as it is, so onSelect gets the number 2 or the string "2",
 * whichever this button was given, though both compare as equal.
 */
export const Radio = observer(function Radio(props: RadioProps) {
  const { value, size = 14, color = Theme.theme, style, children } = props;
  const group = useContext(GroupContext);
  // biome-ignore lint/suspicious/noDoubleEquals: 2 and "2" are the same choice
  const chosen = group.value == value;
  return (
    <TouchableOpacity
      style={[styles.radio, style]}
      onPress={() => group.choose(value)}
      accessibilityRole="radio"
      aria-checked={chosen}
    >
      <View
        style={[
          styles.ring,
          {
            width: size,
            height: size,
            borderRadius: size / 2,
            borderColor: chosen ? color : Theme.grey,
          },
        ]}
      >
        <View style={[styles.dot, { backgroundColor: chosen ? color : Theme.backgroundColor }]} />
      </View>
      <Text style={[styles.label, { color: Theme.defaultTextColor }]}>{children}</Text>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  radio: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 40,
    marginTop: 10,
    paddingHorizontal: pixel(15),
  },
  ring: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  label: { marginLeft: pixel(10), fontSize: font(15) },
});
