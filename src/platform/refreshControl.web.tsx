/*
 * Wraps a list and turns a downward pull from its top into a refresh. Touch and mouse events feed
 * the same three steps: start notes where the pull began, drag turns the distance into state, and
 * release calls `onRefresh` if it went far enough, then resets both.
 */
import { useRef, useState } from 'react';
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View, type ViewStyle } from 'react-native';

const enough = 60;
const farthest = 90;

/** Browsers have no such control: here a finger or the mouse pulls the list down from its top. */
export function RefreshControl({ refreshing, onRefresh, colors, style, children }: RefreshControlProps) {
  const frame = useRef<View>(null);
  const from = useRef<number>(undefined);
  const [pull, setPull] = useState(0);

  const start = (y: number) => {
    // The list must be the first child. If it is scrolled down or already refreshing, the start
    // stays undefined and `drag` ignores the whole gesture.
    const [list] = (frame.current as unknown as HTMLElement).children;
    from.current = refreshing || list.scrollTop > 0 ? undefined : y;
  };
  const drag = (y: number) => {
    // The sign moves half as far as the finger: 120 pixels give 60, just enough to refresh, and
    // from 180 on it stays at 90.
    if (from.current !== undefined) setPull(Math.min(farthest, Math.max(0, (y - from.current) / 2)));
  };
  const release = () => {
    if (pull >= enough) onRefresh?.();
    from.current = undefined;
    setPull(0);
  };
  // Touches raise pointer events too; without this filter a finger would be handled twice.
  const byMouse =
    (act: (y: number) => void) => (event: { nativeEvent: { pointerType: string; pageY: number } }) =>
      event.nativeEvent.pointerType === 'mouse' && act(event.nativeEvent.pageY);

  // While refreshing the sign rests at 60, so 20 from the top and fully opaque; a pull of 30 puts
  // it at -10 with half the opacity.
  const shown = refreshing ? enough : pull;
  return (
    <View
      ref={frame}
      style={[styles.frame, style, pull > 0 && styles.pulled]}
      onTouchStart={(event) => start(event.nativeEvent.touches[0].pageY)}
      onTouchMove={(event) => drag(event.nativeEvent.touches[0].pageY)}
      onTouchEnd={release}
      onTouchCancel={release}
      onPointerDown={byMouse(start)}
      onPointerMove={byMouse(drag)}
      onPointerUp={byMouse(release)}
      onPointerLeave={byMouse(release)}
    >
      {children}
      {shown > 0 && (
        <View style={[styles.sign, { top: shown - 40, opacity: shown / enough }]} testID="refreshing">
          <ActivityIndicator
            color={colors?.[0]}
            animating={refreshing || pull >= enough}
            hidesWhenStopped={false}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // As a scroll view is.
  frame: { flexGrow: 1, flexShrink: 1 },
  pulled: { userSelect: 'none' } as ViewStyle,
  sign: {
    position: 'absolute',
    alignSelf: 'center',
    padding: 8,
    borderRadius: 20,
    backgroundColor: '#FFF',
    boxShadow: '0 1px 6px rgba(0,0,0,0.2)',
    pointerEvents: 'none',
  },
});
