import { useMemo, useRef, useState } from 'react';
import { PanResponder } from 'react-native';
import { useDoubleAction } from '#/hooks/useDoubleAction';
import type { Level } from './Level';
import { PlayerStore } from './PlayerStore';

export type Adjusting = 'brightness' | 'volume' | 'speed' | null;
type Levels = Record<'brightness' | 'volume', Level>;

const held = 500;
const doubleTap = 250;
/** Points that a finger may shake. */
const shaking = 4;
/** Points for the whole way from dark to bright. */
const levelSpan = 0.58 * Device.width;
/** Seconds for each point of a sideways drag: longer episodes go by faster. */
const seekFactors = [0.7, 0.7, 1, 2, 3];

/**
 * One finger on the picture: a tap shows the controls, two pause, holding it plays faster, sideways seeks, up
 * and down sets brightness on the left and volume on the right.
 */
export function useGestures(levels: Levels) {
  const [adjusting, setAdjusting] = useState<Adjusting>(null);
  const width = useRef(Device.width);
  const tap = useDoubleAction(
    () => PlayerStore.togglePaused(),
    doubleTap,
    PlayerStore.toggleControllerBarVisible,
  );

  const { panHandlers } = useMemo(() => {
    let doing: Adjusting | 'seek' = null;
    let from = 0;
    let holding: ReturnType<typeof setTimeout>;
    const begin = (what: typeof doing) => {
      doing = what;
      if (what !== 'seek') setAdjusting(what);
    };
    const end = () => {
      clearTimeout(holding);
      if (doing === 'speed') PlayerStore.setRateValue(from);
      if (doing === 'seek') PlayerStore.endSlide();
      if (doing) begin(null);
    };
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        doing = null;
        holding = setTimeout(() => {
          from = PlayerStore.rate;
          PlayerStore.setRateValue(3);
          begin('speed');
        }, held);
      },
      onPanResponderMove: (_, { dx, dy, x0 }) => {
        if (!doing && Math.max(Math.abs(dx), Math.abs(dy)) > shaking) {
          clearTimeout(holding);
          if (Math.abs(dx) > Math.abs(dy)) {
            from = PlayerStore.progress;
            begin('seek');
          } else {
            const side = x0 < width.current / 2 ? 'brightness' : 'volume';
            levels[side].grab();
            begin(side);
          }
        }
        if (doing === 'seek') {
          const step = Math.min(Math.floor(PlayerStore.duration / width.current), seekFactors.length - 1);
          PlayerStore.slide(from + dx * seekFactors[step]);
        } else if (doing === 'brightness' || doing === 'volume') levels[doing].move(-dy / levelSpan);
      },
      onPanResponderRelease: () => {
        const tapped = !doing;
        end();
        if (tapped) tap();
      },
      onPanResponderTerminate: end,
    });
  }, [levels, tap]);

  const setWidth = (measured: number) => {
    width.current = measured;
  };
  return { adjusting, panHandlers, setWidth };
}
