/*
 * Shows popular search words and a button that queries them again. The first load belongs to the
 * query; a press calls refetch, and `turning` then spins the icon and, together with `loading`,
 * locks the button until a timer ends the spin.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { Words } from '#/components/search/Words';
import { useCirculationAnimation } from '#/hooks/useCirculationAnimation';

/** One turn of the icon, in ms, and how long it goes on turning after a slow answer. */
const fullTurn = 720;
const rest = 180;

/** The words that many search for. The button brings others. */
export const HotSearch = observer(function HotSearch({ search }: { search: (word: string) => void }) {
  const { data, loading, refetch } = useQueryMiddleware({ query: GQL.HotSearchQuery });
  const [turning, setTurning] = useState(false);
  const turn = useCirculationAnimation({ duration: fullTurn, start: turning, easing: Easing.linear });
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  const stop = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Leaving the screen cancels a pending timer, which would otherwise set state after the unmount.
  useEffect(() => () => clearTimeout(stop.current), []);

  const refresh = async () => {
    const start = Date.now();
    setTurning(true);
    // A failed refetch is swallowed so that the timer below is still set; otherwise the icon would
    // turn on and the button stay locked.
    await refetch().catch(() => null);
    // An answer after 200 ms leaves 520 ms to finish the turn; one after 700 ms gets 180 instead
    // of 20. The last argument is what setTimeout passes to setTurning.
    stop.current = setTimeout(setTurning, Math.max(rest, fullTurn - (Date.now() - start)), false);
  };

  return (
    <Words
      title="热门搜索"
      words={data?.hotSearch ?? []}
      search={search}
      action={
        <Pressable
          style={styles.refresh}
          onPress={refresh}
          disabled={loading || turning}
          accessibilityRole="button"
          accessibilityLabel="换一批"
        >
          <Animated.View style={turning && { transform: [{ rotate }] }}>
            <SvgIcon name={SvgPath.change} size={pixel(16)} color={Theme.textColor} />
          </Animated.View>
        </Pressable>
      }
    />
  );
});

const styles = StyleSheet.create({ refresh: { padding: pixel(10), marginRight: -pixel(10) } });
