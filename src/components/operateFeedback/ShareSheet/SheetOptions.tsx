/*
 * Draws the inside of a sheet: an optional title, the choices and a row to cancel. The shape of
 * `options` decides the layout, since plain options share one row while nested lists each become a
 * row that scrolls. A press hands the option to `select` and does nothing more; closing is up to
 * the caller, apart from the cancel row, which calls `close`.
 */
import { observer } from 'mobx-react-lite';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { inLight } from '#/base/theme';
import { MvText } from '#/components/base/MvText';

/** A choice of a sheet. Its `icon` names a packaged picture or is a picture itself. */
export type Option<Key extends string = never> = { name: string; icon: Key | ImageSourcePropType };

export type SheetOptionsProps<Key extends string> = {
  /** One row of choices, or a list of rows that scroll sideways. */
  options: (Option<Key> | Option<Key>[])[];
  /**
   * Receives the very object that was passed in `options`, so extra fields on it survive.
   */
  select: (option: Option<Key>) => void;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  optionStyle?: StyleProp<ViewStyle>;
  /**
   * Goes to the picture and to the box around it alike, so a size fits both, but a margin counts
   * twice.
   */
  IconStyle?: StyleProp<ViewStyle & ImageStyle>;
};

type Props<Key extends string> = SheetOptionsProps<Key> & {
  /** The packaged pictures by name. */
  pictures?: Record<Key, ImageSourcePropType>;
  close: () => void;
};

/** The content of a sheet: choices with pictures, and the row that closes it. */
export const SheetOptions = observer(function SheetOptions<Key extends string = never>(props: Props<Key>) {
  const { options, select, title, titleStyle, optionStyle, IconStyle, pictures, close } = props;
  const ink = { color: Theme.defaultTextColor };

  // The name serves as the key, so it has to be unique among its neighbours. A string icon is
  // looked up in `pictures`; anything else is taken as an image source as it is.
  const cell = (option: Option<Key>) => (
    <TouchableOpacity
      key={option.name}
      style={[styles.cell, optionStyle]}
      onPress={() => select(option)}
      accessibilityRole="button"
      accessibilityLabel={option.name}
    >
      <View style={[styles.icon, IconStyle]}>
        <Image
          source={typeof option.icon === 'string' ? pictures?.[option.icon] : option.icon}
          style={[styles.icon, IconStyle]}
        />
      </View>
      <MvText style={[styles.name, ink]}>{option.name}</MvText>
    </TouchableOpacity>
  );

  // One nested list is enough to drop the row style, and plain options beside it would then stand
  // below one another. Rows are keyed by their joined names, such as "不感兴趣,举报", so a row whose
  // choices change is mounted anew and starts unscrolled.
  return (
    <View
      style={[styles.block, { paddingBottom: Device.bottomInset, backgroundColor: Theme.backgroundColor }]}
    >
      {!!title && <MvText style={[styles.title, { color: inLight('#525252') }, titleStyle]}>{title}</MvText>}
      <View style={[styles.options, !options.some(Array.isArray) && styles.row]}>
        {options.map((entry) =>
          Array.isArray(entry) ? (
            <ScrollView
              key={entry.map(({ name }) => name).join()}
              horizontal
              showsHorizontalScrollIndicator={false}
              contentContainerStyle={styles.scrolled}
            >
              {entry.map(cell)}
            </ScrollView>
          ) : (
            cell(entry)
          ),
        )}
      </View>
      <CancelRow onPress={close} />
    </View>
  );
});

/** The last row of a sheet. */
export const CancelRow = observer(function CancelRow({ onPress }: { onPress: () => void }) {
  // Stands apart from the options so that a sheet with other content, like the poster's, can end
  // in the same row.
  return (
    <TouchableOpacity
      style={[styles.cancel, { borderColor: Theme.lightBorder }]}
      onPress={onPress}
      accessibilityRole="button"
    >
      <MvText style={[styles.cancelText, { color: inLight('#525252') }]}>取消</MvText>
    </TouchableOpacity>
  );
});

/**
 * A cell asks for a quarter of the screen and may shrink. Five plain options are thus squeezed
 * into fifths, while in a scrolling row they keep their quarter and the fifth lies beyond the
 * edge.
 */
const styles = StyleSheet.create({
  block: { overflow: 'hidden', borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  title: { paddingTop: 20, paddingBottom: 5, fontSize: 15, textAlign: 'center' },
  options: { paddingVertical: 10 },
  row: { flexDirection: 'row' },
  scrolled: { alignItems: 'flex-start', paddingVertical: 10 },
  cell: { flexShrink: 1, width: Device.width / 4, alignItems: 'center', paddingVertical: 5 },
  icon: { width: 46, height: 46 },
  name: { marginTop: 10, fontSize: 13, lineHeight: 18 },
  cancel: { alignItems: 'center', marginTop: 10, paddingVertical: 15, borderTopWidth: 5 },
  cancelText: { fontSize: 15 },
});
