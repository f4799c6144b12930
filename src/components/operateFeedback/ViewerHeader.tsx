/*
 * Draws a half-transparent bar across the top of a viewer with one button at its right end.
 */
import { StyleSheet, View } from 'react-native';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { type Glyph, SvgIcon } from '#/components/icons/iconSet';

type Props = { glyph: Glyph; size: number; close: () => void };

/**
 * Worked out once, when the module loads. With an inset of 47 and a status bar of 20 it is 47: the
 * bar grows by that much and pads its top by the same, which leaves the button exactly
 * `navBarHeight`.
 */
const top = Math.max(Device.topInset, Device.statusBarHeight);

/** The dark bar over a full-screen layer, with the cross that closes it. */
export const ViewerHeader = ({ glyph, size, close }: Props) => (
  <View style={styles.header}>
    <TouchFeedback style={styles.close} onPress={close} accessibilityLabel="关闭" testID="close">
      <SvgIcon name={glyph} size={size} color="#fff" />
    </TouchFeedback>
  </View>
);

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: Device.navBarHeight + top,
    alignItems: 'flex-end',
    paddingTop: top,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  close: { width: 52, height: '100%', alignItems: 'center', justifyContent: 'center' },
});
