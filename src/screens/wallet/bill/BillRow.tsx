/*
 * Draws one row of a points list: title and time on the left, the signed change on the right, with
 * room for extra content beneath the figure.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';

type Props = {
  title?: string | null;
  time?: string | null;
  change?: number | null;
  /** The colour of a loss. */
  lossColor: string;
  /**
   * Stands under the figure, as the remaining balance does in the gold list.
   */
  children?: ReactNode;
};

/** One change of a user's points. */
export const BillRow = observer(function BillRow({ title, time, change, lossColor, children }: Props) {
  // A missing change counts as 0, and 0 is not a gain. So 5 shows as "+5" in the primary colour,
  // while -5 brings its own minus sign and takes the loss colour, as does a plain 0.
  const won = (change ?? 0) > 0;
  return (
    <View style={[styles.row, { borderBottomColor: Theme.borderColor }]}>
      <View style={styles.texts}>
        <Text style={[styles.title, { color: Theme.defaultTextColor }]}>{title}</Text>
        <Text style={[styles.small, { color: Theme.textColor }]}>{time}</Text>
      </View>
      <View style={styles.figures}>
        <Text style={[styles.change, { color: won ? Theme.primaryColor : lossColor }]}>
          {won ? `+${change}` : change}
        </Text>
        {children}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: pixel(15),
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  texts: { flex: 1, gap: pixel(6) },
  figures: { alignItems: 'flex-end', gap: pixel(6) },
  title: { fontSize: font(15) },
  small: { fontSize: font(12) },
  change: { fontSize: font(17), fontWeight: 'bold' },
});
