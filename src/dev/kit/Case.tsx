/*
 * Frames a group of examples for the kit's sections: a small caption above a row that holds
 * whatever children it is given.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';

/** One control in some of its states, under a name. */
export const Case = observer(function Case({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={styles.case}>
      <Text style={[styles.name, { color: Theme.textColor }]}>{name}</Text>
      <View style={styles.states}>{children}</View>
    </View>
  );
});

/**
 * flexWrap moves states that don't fit the width to the next line.
 */
const styles = StyleSheet.create({
  case: { gap: 6 },
  name: { fontSize: 11 },
  states: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
});
