/*
 * Turns the list of open layers into views and plays their ways in and out. The store decides what
 * is open: a tap beside a layer, or its own `close`, calls `overlays.hide`, which marks an
 * animated layer as closing; `LayerView` then animates back and calls `overlays.remove` at the
 * end. So a closing layer stays in the list, and mounted, until its animation has finished.
 */
import { observer } from 'mobx-react-lite';
import { memo, Suspense, useEffect, useRef, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { onBackKey } from '#/platform/backKey';
import { nativeDriver } from '#/platform/nativeDriver';
import { Contained } from './Contained';
import { outOfReach } from './outOfReach';
import { type Layer, overlays } from './overlays';

const place: Record<Layer['kind'], ViewStyle> = {
  view: { flex: 1 },
  pop: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pull: { flex: 1, justifyContent: 'flex-end' },
};

/**
 * Times are in milliseconds. `there` is when the layer counts as arrived and begins to take taps,
 * here together with the end of the opening.
 */
const grow = {
  open: 240,
  there: 240,
  close: 180,
  easing: Easing.inOut(Easing.ease),
  fade: { inputRange: [0, 1], outputRange: [0, 1] },
  rise: { inputRange: [0, 1], outputRange: [Device.height, 0] },
  scale: { inputRange: [0, 1], outputRange: [0.85, 1] },
};
/**
 * The easing is linear because the curves themselves hold the swing. At 300 of 600 ms the value is
 * 0.5, so a panel is 16 points above its place; after that it only moves between -16 and 8.
 * Closing plays the same curves backwards in 260 ms.
 */
const bounce = {
  open: 600,
  // Then it only swings.
  there: 300,
  close: 260,
  easing: Easing.linear,
  fade: { inputRange: [0, 0.3, 1], outputRange: [0, 1, 1] },
  rise: { inputRange: [0, 0.5, 0.7, 0.85, 1], outputRange: [Device.height, -16, 8, -4, 0] },
  scale: { inputRange: [0, 0.3, 0.5, 0.7, 0.85, 1], outputRange: [0.3, 1.08, 0.94, 1.03, 0.99, 1] },
};

/** How long it takes to see that something has come by itself. */
const surprise = 700;

/** Draws the open layers above the app, each with its own way in and out. */
export const OverlayHost = observer(function OverlayHost() {
  const open = overlays.layers.length > 0;
  // Depends only on whether something is open, so one handler serves all layers and goes with the
  // last. `overlays.back` can be passed bare because the store binds its methods.
  useEffect(() => {
    if (open) return onBackKey(overlays.back);
  }, [open]);
  return overlays.layers.map((layer) => (
    <LayerView key={layer.key} layer={layer} inFront={layer === overlays.front} />
  ));
});

/**
 * The store replaces only the layer objects it changes, so `memo` spares the other layers a redraw
 * when one closes, unless `inFront` changes for them.
 */
const LayerView = memo(function LayerView({ layer, inFront }: { layer: Layer; inFront: boolean }) {
  const { key, kind, animated, closing, unasked, onShown } = layer;
  const motion = layer.bounces ? bounce : grow;
  // Without animation the value starts at its end, 1, and the effect below does nothing;
  // `overlays.hide` takes such a layer out directly.
  const shown = useRef(new Animated.Value(animated ? 0 : 1)).current;
  const close = () => overlays.hide(key);

  // Until then a tap is still meant for what it covers.
  const [takesTaps, setTakesTaps] = useState(false);
  // `unasked` may be set just after the layer was opened, by `whenClear`. The effect then starts
  // again and the longer wait replaces the shorter.
  useEffect(() => {
    const timer = setTimeout(() => setTakesTaps(true), unasked ? surprise : motion.there);
    return () => clearTimeout(timer);
  }, [unasked, motion]);

  useEffect(() => {
    if (!animated) return;
    const run = Animated.timing(shown, {
      toValue: closing ? 0 : 1,
      duration: closing ? motion.close : motion.open,
      easing: motion.easing,
      useNativeDriver: nativeDriver,
    });
    // An interrupted run must not report anything: a layer closed while still opening never calls
    // `onShown`, and only a finished closing may remove it.
    run.start(({ finished }) => {
      if (!finished) return;
      if (closing) overlays.remove(key);
      else onShown?.();
    });
    // When `closing` turns true, this stops the opening first. The way back starts from the value
    // reached, say 0.5, and still takes the full `close` time.
    return () => run.stop();
  }, [animated, closing, key, motion, onShown, shown]);

  // The backdrop fades for every kind. A panel's content stays opaque and only slides, while the
  // other kinds fade with the backdrop.
  const fade = shown.interpolate(motion.fade);
  const move =
    kind === 'pull'
      ? [{ translateY: shown.interpolate(motion.rise) }]
      : kind === 'pop'
        ? [{ scale: shown.interpolate(motion.scale) }]
        : [];

  return (
    <View
      // The second tap on the button that has closed it isn't meant for the page.
      style={[StyleSheet.absoluteFill, closing && layer.busy && styles.passThrough]}
      accessibilityViewIsModal={inFront}
      aria-modal={inFront}
      testID={`overlay-${kind}`}
    >
      <Animated.View
        style={[StyleSheet.absoluteFill, { backgroundColor: layer.backdrop, opacity: fade }]}
        pointerEvents="none"
      />
      {kind !== 'view' && !layer.modal && inFront && (
        <Pressable
          style={StyleSheet.absoluteFill}
          onPress={takesTaps ? close : undefined}
          accessibilityLabel="关闭"
        />
      )}
      <Animated.View
        style={[place[kind], { opacity: kind === 'pull' ? 1 : fade, transform: move }]}
        // Browsers would let its buttons act while it goes.
        pointerEvents={closing || !takesTaps ? 'none' : 'box-none'}
        {...outOfReach(!inFront)}
      >
        <Contained onFailure={close}>
          <Suspense>{layer.draw(close)}</Suspense>
        </Contained>
      </Animated.View>
    </View>
  );
});

const styles = StyleSheet.create({ passThrough: { pointerEvents: 'none' } });
