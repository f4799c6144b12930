import { useMemo, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, PanResponder } from 'react-native';
import { isRecent } from '#/helpers/clock';
import { nativeDriver } from '#/platform/nativeDriver';

const largest = 5;
const doubleTap = { scale: 2.5, within: 300 };
const farEnough = 100;

type Options = {
  width: number;
  height: number;
  onSwipeDown: () => void;
  /** Tells when the view is larger than itself, and when no longer. */
  onZoom: (zoomed: boolean) => void;
};
type Place = { scale: number; x: number; y: number };

const home: Place = { scale: 1, x: 0, y: 0 };
const between = (value: number, limit: number) => Math.max(-limit, Math.min(limit, value));

/** How far the first two fingers are apart; 0 for one finger. */
function spreadOf({ nativeEvent: { touches } }: GestureResponderEvent): number {
  const [first, second] = touches;
  return second ? Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY) : 0;
}

/** Two fingers zoom a view, one moves it, a double tap turns the zoom on and off, a swipe down dismisses it. */
export function useZoom({ width, height, ...events }: Options) {
  const [view] = useState(() => ({
    scale: new Animated.Value(1),
    x: new Animated.Value(0),
    y: new Animated.Value(0),
  }));
  const latest = useRef(events);
  latest.current = events;

  const { panHandlers } = useMemo(() => {
    let now = home;
    let start = { ...home, spread: 0, dx: 0, dy: 0 };
    let lastTap = 0;

    const put = (place: Place) => {
      now = place;
      for (const key of ['scale', 'x', 'y'] as const) view[key].setValue(place[key]);
    };
    const settle = ({ scale, x, y }: Place) => {
      // No further than to the picture's edges.
      now = {
        scale,
        x: between(x, ((scale - 1) * width) / 2),
        y: between(y, ((scale - 1) * height) / 2),
      };
      latest.current.onZoom(scale > 1);
      const run = (key: keyof Place) =>
        Animated.timing(view[key], { toValue: now[key], duration: 180, useNativeDriver: nativeDriver });
      Animated.parallel([run('scale'), run('x'), run('y')]).start();
    };
    const tap = ({ nativeEvent: { locationX, locationY } }: GestureResponderEvent) => {
      const again = isRecent(lastTap, doubleTap.within);
      lastTap = again ? 0 : Date.now();
      if (!again) return;
      const { scale } = doubleTap;
      // The tapped spot stays under the finger.
      if (now.scale > 1) settle(home);
      else
        settle({
          scale,
          x: (width / 2 - locationX) * (scale - 1),
          y: (height / 2 - locationY) * (scale - 1),
        });
    };

    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: () => true,
      // A list may take over a plain sideways swipe.
      onPanResponderTerminationRequest: () => now.scale === 1 && start.spread === 0,
      onPanResponderGrant: () => {
        start = { ...now, spread: 0, dx: 0, dy: 0 };
      },
      onPanResponderMove: (event, { dx, dy }) => {
        const spread = spreadOf(event);
        // A finger came or went: what follows starts from here.
        if (spread > 0 !== start.spread > 0) start = { ...now, spread, dx, dy };
        const scale = spread
          ? Math.min(largest, Math.max(0.7, (start.scale * spread) / start.spread))
          : now.scale;
        const sideways = scale > 1 ? dx - start.dx : 0;
        put({ scale, x: start.x + sideways, y: start.y + dy - start.dy });
      },
      onPanResponderRelease: (event, { dx, dy, vy }) => {
        if (Math.hypot(dx, dy) < 6 && !start.spread) return tap(event);
        if (now.scale > 1) return settle(now);
        if (!start.spread && (dy > farEnough || (dy > 30 && vy > 0.8))) return latest.current.onSwipeDown();
        settle(home);
      },
      onPanResponderTerminate: () => settle(now.scale > 1 ? now : home),
    });
  }, [view, width, height]);

  return { ...view, panHandlers };
}
