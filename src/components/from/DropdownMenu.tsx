/*
 * Draws a row of column titles and, while one is open, a dimming backdrop and a scrolling list of
 * options over the children. The open column and the picked options are the component's own state;
 * the parent learns of them through callbacks and can't set them. Title, backdrop and option
 * presses all go through openOrClosePanel, so bannerAction runs for each. The same data serves
 * every column, while the choice is remembered per column.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  Image,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '#/base/Text';
import { nativeDriver } from '#/platform/nativeDriver';

/**
 * The texts in data also serve as React keys, so they must differ from each other. Titles may
 * repeat, since columns are keyed by position.
 */
type Props = {
  /** One title for each column. */
  lables: readonly string[];
  /** The options, the same in every column. */
  data: readonly string[];
  handler?: (column: number, option: number) => void;
  /** Called whenever a panel opens or closes. */
  bannerAction?: () => void;
  /** Stands before the titles. */
  lable?: ReactNode;
  bgColor?: string;
  tintColor?: string;
  activityTintColor?: string;
  arrowImg?: number;
  checkImage?: number;
  titleStyle?: StyleProp<TextStyle>;
  optionTextStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  dropStyle?: StyleProp<ViewStyle>;
  dropItemStyle?: StyleProp<ViewStyle>;
  /** Lie under the bar; an open panel covers them. */
  children?: ReactNode;
};

const arrow: number = require('./DropdownMenu/img/dropdown_arrow.png');
const check: number = require('./DropdownMenu/img/menu_check.png');

/** A bar of titles, each of which opens a panel of options below it. */
export const DropdownMenu = observer(function DropdownMenu(props: Props) {
  const { lables, data, handler, bannerAction, lable, children, titleStyle, optionTextStyle } = props;
  const { bgColor = 'grey', tintColor = Theme.defaultTextColor, activityTintColor = 'red' } = props;
  const { arrowImg = arrow, checkImage = check, style, dropStyle, dropItemStyle } = props;
  // Index of the open column, or undefined while all are closed. One value for the whole bar means
  // that two panels can't be open together. Column 0 is a valid value, so test against undefined
  // and not for truthiness.
  const [open, setOpen] = useState<number>();
  // Maps a column to the index of its picked option. A column without an entry has no option
  // marked.
  const [chosen, setChosen] = useState<Record<number, number>>({});

  // Toggles: with column 1 open, a call with 1 closes it and a call with 2 switches straight to
  // column 2. The switch counts as one call of bannerAction, not two.
  const openOrClosePanel = (column: number) => {
    bannerAction?.();
    setOpen(column === open ? undefined : column);
  };
  // The panel is open on this column when an option is pressed, so the last call closes it. The
  // parent hears handler first and bannerAction second. Picking the marked option again still
  // calls handler.
  const itemOnPress = (column: number, option: number) => {
    setChosen({ ...chosen, [column]: option });
    handler?.(column, option);
    openOrClosePanel(column);
  };

  return (
    <View style={[styles.menu, style]}>
      <View style={[styles.bar, { backgroundColor: bgColor }, dropStyle]}>
        {lable}
        {lables.map((title, column) => {
          const color = column === open ? activityTintColor : tintColor;
          return (
            <Pressable
              // biome-ignore lint/suspicious/noArrayIndexKey: columns keep their places, titles change
              key={column}
              style={[styles.title, dropItemStyle]}
              onPress={() => openOrClosePanel(column)}
              accessibilityRole="button"
              aria-expanded={column === open}
            >
              <Text style={[styles.text, titleStyle, { color }]}>{title}</Text>
              <Arrow image={arrowImg} color={color} up={column === open} />
            </Pressable>
          );
        })}
      </View>
      {children}
      {open !== undefined && (
        <View style={styles.panel}>
          <Pressable
            style={styles.backdrop}
            onPress={() => openOrClosePanel(open)}
            accessibilityLabel="关闭"
          />
          <ScrollView style={[styles.options, { backgroundColor: Theme.backgroundColor }]}>
            {data.map((text, option) => {
              // For a column with no choice yet this compares undefined with an index, so it is
              // false for each option.
              const isChosen = chosen[open] === option;
              return (
                <Pressable
                  key={text}
                  style={[styles.option, { borderColor: Theme.lightBorder }]}
                  onPress={() => itemOnPress(open, option)}
                  accessibilityRole="menuitem"
                  aria-selected={isChosen}
                >
                  <Text
                    style={[
                      optionTextStyle,
                      styles.text,
                      { color: isChosen ? activityTintColor : tintColor },
                    ]}
                  >
                    {text}
                  </Text>
                  {isChosen && <Image source={checkImage} style={{ tintColor: activityTintColor }} />}
                </Pressable>
              );
            })}
            <Text style={styles.end}>--end--</Text>
          </ScrollView>
        </View>
      )}
    </View>
  );
});

function Arrow({ image, color, up }: { image: number; color: string; up: boolean }) {
  // The lazy initialiser creates the animated value once per arrow, so it survives renders and a
  // new turn starts from the current angle.
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(turn, {
      toValue: up ? 0.5 : 0,
      duration: 300,
      easing: Easing.linear,
      useNativeDriver: nativeDriver,
    }).start();
  }, [turn, up]);
  // Half a turn is 0.5 on this scale: 0.5 of 360 degrees gives 180, which points the arrow the
  // other way.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.Image source={image} style={[styles.arrow, { tintColor: color, transform: [{ rotate }] }]} />
  );
}

/**
 * In an option, styles.text comes after optionTextStyle, so its font size of 14 wins; in a title,
 * titleStyle comes later and may change the size.
 */
const styles = StyleSheet.create({
  menu: { flex: 1 },
  bar: { flexDirection: 'row', alignItems: 'center' },
  title: { height: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 14 },
  arrow: { width: 6, height: 4, marginLeft: 8 },
  panel: { position: 'absolute', inset: 0, top: 40 },
  backdrop: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0,0,0,0.4)' },
  options: { flexGrow: 0, maxHeight: '80%' },
  option: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginLeft: 15,
    paddingRight: 15,
    borderBottomWidth: 1,
  },
  end: { height: 44, color: '#999', fontSize: 14, lineHeight: 44, textAlign: 'center' },
});
