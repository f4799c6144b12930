/*
 * Opens bottom panels with wheels for a date, a time or a city. Each public picker method builds a
 * SetUp and passes it to open, which shows a Panel joined with the callbacks from the constructor.
 * While it is open, the Panel alone holds the choice: each turn of a wheel recomputes all columns,
 * and the result leaves through onPickerConfirm. The layers are shared by all instances of the
 * class.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '#/base/Text';
import { inLight } from '#/base/theme';
import { layersOf } from '#/overlay/layersOf';
import { Wheel } from './Wheel';

type Callbacks = {
  /** The chosen entries, one for each wheel, and their positions. */
  onPickerConfirm?: (chosen: string[], positions: number[]) => void;
  onPickerCancel?: () => void;
  onPickerSelect?: () => void;
};

/**
 * chosen is just the starting choice, and needs one entry for each wheel. weights are relative
 * widths; a wheel without one gets 1.
 */
type SetUp = {
  title?: string;
  /** The entries of each wheel, which may depend on what the others show. */
  wheels: (chosen: string[]) => string[][];
  chosen: string[];
  weights?: number[];
};

/**
 * Both ends are included: range(1, 3, '日') gives 1日, 2日 and 3日.
 */
const range = (from: number, to: number, unit = '') =>
  Array.from({ length: to - from + 1 }, (_, i) => `${from + i}${unit}`);
/**
 * Date counts months from 0, so a month counted from 1 means the next one, and day 0 steps back to
 * the last day of the wanted month. For 2019年 and 2月, parseInt drops the units and new Date(2019,
 * 2, 0) is 28 February.
 */
const daysOf = (year: string, month: string) =>
  new Date(Number.parseInt(year, 10), Number.parseInt(month, 10), 0).getDate();

const dateWheels: SetUp['wheels'] = ([year, month]) => [
  range(1970, 2019, '年'),
  range(1, 12, '月'),
  range(1, daysOf(year, month), '日'),
];

const panels = layersOf({ kind: 'pull', backdrop: 'transparent' });

/** Wheels that rise from the bottom. A tap beside them closes them and calls nothing. */
export class WheelPicker {
  constructor(private readonly callbacks: Callbacks) {}

  /** `selected` is year, month and day. */
  _showDatePicker(selected: readonly (string | number)[] = []): void {
    // Fewer than two values count as no selection and start the wheels at 1 June 1990. Number also
    // accepts strings such as "06", which then matches the entry 6月.
    const [year, month, day] = selected.length > 1 ? selected.map(Number) : [1990, 6, 1];
    this.open({
      wheels: dateWheels,
      chosen: [`${year}年`, `${month}月`, `${day}日`],
    });
  }

  _showTimePicker(): void {
    // The hour is turned into a 12-hour one: 13 % 12 gives 1, while 0 and 12 both give 0, which
    // becomes 12.
    const now = new Date();
    this.open({
      title: 'Select Date and Time',
      wheels: ([y, m]) => [
        range(1981, 2030),
        range(1, 12),
        range(1, daysOf(y, m)),
        ['am', 'pm'],
        range(1, 12),
        range(0, 59),
      ],
      chosen: [
        String(now.getFullYear()),
        String(now.getMonth() + 1),
        String(now.getDate()),
        now.getHours() < 12 ? 'am' : 'pm',
        String(now.getHours() % 12 || 12),
        String(now.getMinutes()),
      ],
      weights: [2, 1, 1, 2, 1, 1],
    });
  }

  _showCityPicker(): void {
    this.open({ wheels: () => [['衡阳', '长沙', '四川']], chosen: ['衡阳'] });
  }

  /** The days of each month of each year, by their names. */
  _createDateData(): Record<string, Record<string, string[]>[]>[] {
    // Without a year and month the number of days is NaN and the day wheel comes out empty, which
    // does no harm as just the years and months are taken here.
    const [years, months] = dateWheels([]);
    return years.map((year) => ({
      [year]: months.map((month) => ({ [month]: dateWheels([year, month])[2] })),
    }));
  }

  /** Lays a clear layer over the screen, which goes by a tap. The wheels bring one of their own. */
  showOverlay(): void {
    panels.show(() => null);
  }

  private open(setUp: SetUp): void {
    panels.show((close) => <Panel {...setUp} {...this.callbacks} close={close} />);
  }

  hideOverlay(): void {
    panels.hide();
  }
}

const Panel = observer(function Panel(props: SetUp & Callbacks & { close: () => void }) {
  const { title, wheels, weights = [], onPickerConfirm, onPickerCancel, onPickerSelect, close } = props;
  // Holds texts and not positions, so a choice keeps its meaning when the entries of a wheel
  // change. It may name an entry that its wheel no longer has; positions settles that.
  const [wanted, setWanted] = useState(props.chosen);
  const columns = wheels(wanted);
  // A month that is shorter than the last one shows its last day.
  const positions = columns.map((entries, i) => {
    // With 31日 wanted in a February of 28 days, indexOf gives -1, and as 31 is greater than 1 the
    // last entry, 28日, is shown. A wanted number below the first entry, or a text that isn't a
    // number, leads to the first entry.
    const found = entries.indexOf(wanted[i]);
    if (found >= 0) return found;
    return Number.parseInt(wanted[i], 10) > Number.parseInt(entries[0], 10) ? entries.length - 1 : 0;
  });
  // What the wheels really show, and so what is confirmed, even where wanted differs.
  const chosen = columns.map((entries, i) => entries[positions[i]]);

  // Starts from chosen, so a shortened day becomes final with the next turn: going from 31 January
  // to February and on to March ends at 28 March in a common year, not 31.
  const select = (wheel: number, position: number) => {
    setWanted(chosen.map((entry, i) => (i === wheel ? columns[wheel][position] : entry)));
    onPickerSelect?.();
  };
  const ink = inLight('rgb(31,31,31)');
  return (
    <View style={[styles.panel, { backgroundColor: Theme.backgroundColor }]}>
      <View style={[styles.toolbar, { backgroundColor: inLight('rgb(225,225,225)', Theme.borderColor) }]}>
        <TouchableOpacity
          style={styles.button}
          onPress={() => {
            onPickerCancel?.();
            close();
          }}
          accessibilityRole="button"
        >
          <Text style={[styles.text, { color: ink }]}>取消</Text>
        </TouchableOpacity>
        <Text style={[styles.text, styles.title, { color: ink }]} numberOfLines={1}>
          {title}
        </Text>
        <TouchableOpacity
          style={styles.button}
          onPress={() => {
            // Positions count from 0 and belong to the columns as they are now, so 28日 comes with
            // position 27.
            onPickerConfirm?.(chosen, positions);
            close();
          }}
          accessibilityRole="button"
        >
          <Text style={[styles.text, styles.confirm]}>确定</Text>
        </TouchableOpacity>
      </View>
      <View style={styles.wheels}>
        <View style={[styles.middle, { borderColor: Theme.borderColor }]} />
        {columns.map((entries, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the wheels keep their places
          <View key={i} style={{ flex: weights[i] ?? 1 }}>
            <Wheel
              entries={entries}
              index={positions[i]}
              onChange={(position) => select(i, position)}
              color={ink}
            />
          </View>
        ))}
      </View>
    </View>
  );
});

/**
 * The wheels' height and the middle band match Wheel's rows of 40: five rows make 200, and the
 * third begins at 80. Change them together.
 */
const styles = StyleSheet.create({
  panel: { paddingBottom: Device.bottomInset },
  toolbar: { flexDirection: 'row', alignItems: 'center' },
  button: { height: 48, justifyContent: 'center', paddingHorizontal: 16 },
  text: { fontSize: 18 },
  confirm: { color: 'rgb(112,118,250)' },
  title: { flex: 1, textAlign: 'center' },
  wheels: { flexDirection: 'row', height: 200 },
  middle: {
    position: 'absolute',
    top: 80,
    left: 0,
    right: 0,
    height: 40,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
});
