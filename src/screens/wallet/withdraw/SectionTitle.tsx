import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';

/** A bar in the brand's colour before the title; what belongs to the section stands on the right. */
export const SectionTitle = observer(function SectionTitle(props: { title: string; children?: ReactNode }) {
  return (
    <View style={styles.row}>
      <View style={[styles.bar, { backgroundColor: Theme.primaryColor }]} />
      <Text style={[styles.title, { color: Theme.defaultTextColor }]} accessibilityRole="header">
        {props.title}
      </Text>
      {props.children}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: pixel(40) },
  bar: { width: pixel(3), height: pixel(14), borderRadius: pixel(2) },
  title: { flex: 1, marginLeft: pixel(8), fontSize: font(16), fontWeight: 'bold' },
});
