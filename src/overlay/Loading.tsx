/*
 * Counts the callers that are waiting and shows one shared layer from the first `show` to the last
 * matching `hide`; a text given while the layer is up is ignored.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';
import { layersOf } from './layersOf';

let waiting = 0;
const layers = layersOf({ kind: 'pop', modal: true, busy: true, backdrop: 'transparent' });

/** The one "please wait" layer. It stays until everybody who asked for it has finished. */
export const Loading = {
  show(text = 'loading...'): void {
    waiting += 1;
    if (waiting > 1) return;
    layers.show(() => <Box text={text} />);
  },
  hide(): void {
    // A surplus `hide` must not push the count to -1: the next `show` would make it 0, and its own
    // `hide` would then leave the layer up.
    if (waiting === 0) return;
    waiting -= 1;
    if (waiting === 0) layers.hide();
  },
};

const Box = ({ text }: { text: string }) => (
  <View style={styles.box} accessibilityRole="progressbar" accessibilityLabel={text}>
    <ActivityIndicator size="small" color="#FFF" />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    width: Device.width / 4,
    height: Device.width / 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  text: { marginTop: 10, color: '#FFF', fontSize: 13, textAlign: 'center' },
});
