/*
 * Draws a pressable icon that calls `close`, labelled for screen readers because it has no text.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';

/** The cross in the upper right corner of a dialog. */
export const CornerClose = ({ close }: { close: () => void }) => (
  <TouchableOpacity style={styles.close} onPress={close} accessibilityRole="button" accessibilityLabel="关闭">
    <SvgIcon name={SvgPath.close} size={pixel(16)} color="#969696" />
  </TouchableOpacity>
);

/**
 * The padding lies inside the touchable, so presses just beside the icon count too.
 */
const styles = StyleSheet.create({
  close: { position: 'absolute', top: 0, right: 0, padding: pixel(14) },
});
