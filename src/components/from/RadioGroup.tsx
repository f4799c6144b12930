import { observer } from 'mobx-react-lite';
import { createContext, type ReactNode, useContext, useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Text } from '#/base/Text';

type Value = string | number | boolean | null | undefined;
type Group = { value: Value; choose: (value: Value) => void };

const GroupContext = createContext<Group>({ value: undefined, choose() {} });

type GroupProps = {
  defaultValue?: Value;
  onSelect?: (value: Value) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Round buttons of which one is chosen. */
export function RadioGroup({ defaultValue, onSelect, style, children }: GroupProps) {
  const [value, setValue] = useState(defaultValue);
  const choose = (chosen: Value) => {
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

type RadioProps = { value?: Value; size?: number; style?: StyleProp<ViewStyle>; children?: ReactNode };

export const Radio = observer(function Radio({ value, size = 14, style, children }: RadioProps) {
  const group = useContext(GroupContext);
  // 2 and "2" are the same choice.
  const chosen = String(group.value) === String(value);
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
            borderColor: chosen ? Theme.theme : Theme.grey,
          },
        ]}
      >
        <View style={[styles.dot, { backgroundColor: chosen ? Theme.theme : Theme.backgroundColor }]} />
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
