import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';

/** A play symbol over a video's cover. The `style` that other apps give changes nothing. */
export const VideoMark = ({ size = pixel(60) }: { size?: number; style?: StyleProp<ViewStyle> }) => (
  <View style={styles.layer}>
    <SvgIcon name={SvgPath.play} size={size} color="#FFF" style={styles.icon} />
  </View>
);

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  icon: { opacity: 0.8 },
});
