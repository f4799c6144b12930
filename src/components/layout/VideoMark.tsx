import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';

/** A play symbol over a video's cover. */
export const VideoMark = observer(({ size = pixel(60) }: { size?: number }) => (
  <View style={styles.layer}>
    <SvgIcon name={SvgPath.play} size={size} color={Theme.backgroundColor} style={styles.icon} />
  </View>
));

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
