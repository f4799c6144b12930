import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { type Glyph, SvgIcon, SvgPath } from '#/components/icons/iconSet';

type Props = {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  value?: string | null;
  valueStyle?: StyleProp<TextStyle>;
  showRightIcon?: boolean;
  rightIcon?: Glyph;
  /** Drawn in the place of the arrow. */
  rightComponent?: () => ReactNode;
  onPress?: () => void;
  activeOpacity?: number;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** One row of a settings list. */
export const Cell = observer(function Cell(props: Props) {
  const { title, titleStyle, value, valueStyle, showRightIcon, rightIcon = SvgPath.right } = props;
  const { rightComponent, onPress, activeOpacity = 1, disabled, style } = props;
  const color = Theme.defaultTextColor;
  return (
    <TouchableOpacity
      style={[styles.cell, style]}
      onPress={onPress}
      activeOpacity={activeOpacity}
      disabled={disabled}
      accessibilityRole={onPress && 'button'}
    >
      <Text style={[styles.title, { color }, titleStyle]}>{title}</Text>
      <View style={styles.right}>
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
  title: { fontSize: 15 },
  right: { flexDirection: 'row', alignItems: 'center' },
  value: { fontSize: 14 },
  icon: { marginLeft: 5 },
});
