/*
 * Shows a sheet of named choices as a layer and reports the pick only once the layer has gone. A
 * press stores the item and closes; `onGone` then hands the stored item to `callback`. The cancel
 * row closes with nothing stored, so `callback` isn't called.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { layersOf } from '#/overlay/layersOf';

/**
 * `name` is both the text of a row and its React key, so the names in one list must differ.
 */
type Item = { name: string };
type SheetProps = { data: readonly Item[]; choose: (item?: Item) => void };

const sheets = layersOf({ kind: 'pull' });

/** A list of choices that rises from the bottom. */
export const ActionSheet = {
  /** `callback` gets the chosen item when the sheet has gone. */
  show<T extends Item>({ data, callback }: { data: readonly T[]; callback?: (item: T) => void }): void {
    // Belongs to this one call of `show`, so two sheets can't mix up their choices.
    let chosen: T | undefined;
    const draw = (close: () => void) => (
      <Sheet
        data={data}
        choose={(item) => {
          // The cast holds because Sheet passes back an item of `data` or nothing.
          chosen = item as T | undefined;
          close();
        }}
      />
    );
    sheets.show(draw, { onGone: () => chosen && callback?.(chosen) });
  },
  hide: sheets.hide,
};

const Sheet = observer(function Sheet({ data, choose }: SheetProps) {
  const line = { borderColor: Theme.borderColor };
  return (
    <View style={[styles.sheet, { backgroundColor: Theme.backgroundColor }]}>
      <Text style={[styles.head, { color: Theme.textColor }]}>请选择</Text>
      <ScrollView style={styles.rows} bounces={false}>
        {data.map((item) => (
          <TouchFeedback key={item.name} style={[styles.row, line]} onPress={() => choose(item)}>
            <Text style={styles.text}>{item.name}</Text>
          </TouchFeedback>
        ))}
      </ScrollView>
      <View style={[styles.gap, { backgroundColor: Theme.cardColor }]} />
      <TouchFeedback style={styles.row} onPress={() => choose()}>
        <Text style={styles.text}>取消</Text>
      </TouchFeedback>
    </View>
  );
});

/**
 * `flexGrow: 0` lets a short list take only the height of its rows. A long one scrolls once it
 * reaches 0.6 of the screen's height, while the head and the cancel row stay in place.
 */
const styles = StyleSheet.create({
  sheet: {
    marginHorizontal: pixel(10),
    marginBottom: Device.bottomInset + 10,
    overflow: 'hidden',
    borderRadius: pixel(12),
  },
  head: { paddingVertical: pixel(14), fontSize: font(14), textAlign: 'center' },
  rows: { flexGrow: 0, maxHeight: 0.6 * Device.height },
  row: {
    height: pixel(52),
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: 'transparent',
  },
  text: { color: '#1082FE', fontSize: font(16) },
  gap: { height: 10 },
});
