/*
 * Draws one button for the player's controls, showing an icon or else its label as text.
 */
import { Pressable, StyleSheet } from 'react-native';
import { MvText } from '#/components/base/MvText';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';

type Props = {
  /**
   * Also the accessibility label, so it is needed with an icon too.
   */
  label: string;
  /** Without it the label itself is shown. */
  icon?: keyof typeof SvgPath;
  /**
   * Makes a fixed circle on a dark ground. Without it there is no ground, and the width grows with
   * the label from 40 up.
   */
  round?: boolean;
  onPress: () => void;
};

/** A button on the picture. */
export const Control = ({ label, icon, round, onPress }: Props) => (
  <Pressable
    style={[styles.control, round && styles.round]}
    onPress={onPress}
    accessibilityRole="button"
    accessibilityLabel={label}
  >
    {icon ? (
      <SvgIcon name={SvgPath[icon]} size={pixel(20)} color="#FFF" />
    ) : (
      <MvText style={styles.label}>{label}</MvText>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  control: { minWidth: pixel(40), height: pixel(40), alignItems: 'center', justifyContent: 'center' },
  round: { width: pixel(40), borderRadius: pixel(20), backgroundColor: 'rgba(0,0,0,0.5)' },
  label: { paddingHorizontal: pixel(8), color: '#FFF', fontSize: font(14) },
});
