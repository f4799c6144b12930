/*
 * Draws a row with an optional picture and title on the left, and a value followed by an arrow or
 * a custom element on the right. The colour of texts and arrow is read from the global `Theme`
 * while the observer renders, so a change of theme redraws the row. Styles passed in stand last in
 * their lists and therefore win.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { Text } from '#/base/Text';
import { MvImage, type MvImageProps } from '#/components/base/MvImage';
import { type Glyph, SvgIcon, SvgPath } from '#/components/icons/iconSet';

type Props = {
  leftIcon?: MvImageProps['source'];
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /**
   * Null, undefined and '' draw nothing. The `!!` in the row matters for '', which React Native
   * would otherwise meet as a bare string outside a text.
   */
  value?: string | null;
  valueStyle?: StyleProp<TextStyle>;
  /**
   * Counts only without `rightComponent`, which replaces the arrow even when it returns nothing.
   */
  showRightIcon?: boolean;
  rightIcon?: Glyph;
  /** Draws what takes the place of the arrow. It is called, not mounted: a component goes into an element. */
  rightComponent?: () => ReactNode;
  onPress?: () => void;
  activeOpacity?: number;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** One row of a settings list. */
export const Cell = observer(function Cell(props: Props) {
  const { title, titleStyle, value, valueStyle, showRightIcon, rightIcon = SvgPath.right } = props;
  // An `activeOpacity` of 1 means that the row doesn't dim while it is held.
  const { leftIcon, rightComponent, onPress, activeOpacity = 1, disabled, style } = props;
  const color = Theme.defaultTextColor;
  return (
    <TouchableOpacity
      style={[styles.cell, style]}
      onPress={onPress}
      activeOpacity={activeOpacity}
      disabled={disabled}
      accessibilityRole={onPress && 'button'}
    >
      <View style={styles.side}>
        {leftIcon && <MvImage source={leftIcon} size={20} style={styles.picture} />}
        <Text style={[styles.title, { color }, titleStyle]}>{title}</Text>
      </View>
      <View style={styles.side}>
        {!!value && <Text style={[styles.value, { color }, valueStyle]}>{value}</Text>}
        {rightComponent
          ? rightComponent()
          : showRightIcon && <SvgIcon name={rightIcon} size={14} color={color} style={styles.icon} />}
      </View>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  cell: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 15 },
  side: { flexDirection: 'row', alignItems: 'center' },
  picture: { marginRight: 10 },
  title: { fontSize: 15 },
  value: { fontSize: 14 },
  icon: { marginLeft: 5 },
});
