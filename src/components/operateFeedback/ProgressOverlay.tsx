/*
 * Shows one progress box at a time and lets any code move its percentage. The number lives in an
 * observable of the module, not in props, so `progress` can be called from outside React and the
 * open box redraws itself. Message and type are fixed when `show` is called.
 */
import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';
import { layersOf } from '#/overlay/layersOf';
import { ProgressCircle } from '#/overlay/ProgressCircle';

const state = observable({ percent: 0 });
const boxes = layersOf({ kind: 'pop', modal: true, busy: true, backdrop: 'transparent' });

/** A box that stays in the middle of the screen while a long task runs. */
export const ProgressOverlay = {
  /** Any other type than "progress" shows a spinner in place of the percentage. */
  show(message?: string, type = 'progress'): void {
    // An earlier box goes first, so that two don't lie over each other. The number is then set
    // back before the new box is drawn; a value given before `show` is therefore lost.
    ProgressOverlay.hide();
    ProgressOverlay.progress(0);
    boxes.show(() => <Box message={message} type={type} />);
  },
  /** From 0 to 100. */
  progress(value: number): void {
    // The circle takes a share, so 46 here is drawn from 0.46.
    Log('progress', value);
    runInAction(() => {
      state.percent = value;
    });
  },
  hide: boxes.hide,
};

const Box = observer(({ message, type }: { message?: string; type: string }) => (
  <View style={styles.box} accessibilityRole="progressbar" accessibilityLabel={message}>
    {type === 'progress' ? (
      <ProgressCircle
        size={46}
        progress={state.percent / 100}
        color="#6E71F2"
        trackColor="#FFF"
        textColor="#FFF"
      />
    ) : (
      <ActivityIndicator size="small" color="#FFF" />
    )}
    {!!message && <Text style={styles.message}>{message}</Text>}
  </View>
));

const styles = StyleSheet.create({
  box: {
    width: pixel(120),
    minHeight: pixel(90),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: pixel(10),
    backgroundColor: 'rgba(32,30,51,0.7)',
  },
  message: { marginTop: pixel(6), color: '#FFF', fontSize: pixel(13), textAlign: 'center' },
});
