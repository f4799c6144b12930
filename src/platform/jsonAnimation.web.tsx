/*
 * Draws a Lottie animation as SVG into the DOM node behind a View. The first effect builds a
 * player for each source and loop setting and destroys the one before; the second starts or pauses
 * whatever player the first has left in the ref, so it must stay below it.
 */
import lottie, { type AnimationItem } from 'lottie-web/build/player/lottie_light';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { PlayerProps } from './jsonAnimation.types';

export function JsonAnimation({ source, style, loop = true, playing }: PlayerProps) {
  const box = useRef<View>(null);
  const player = useRef<AnimationItem>(undefined);
  // `source` is compared by identity: an equal object made anew in each render would rebuild the
  // animation each time.
  useEffect(() => {
    const animation = lottie.loadAnimation({
      container: box.current as unknown as Element,
      renderer: 'svg',
      loop,
      autoplay: false,
      // The player writes on its data.
      animationData: structuredClone(source),
    });
    player.current = animation;
    return () => animation.destroy();
  }, [source, loop]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new animation starts too
  useEffect(() => {
    if (playing) player.current?.play();
    else player.current?.pause();
  }, [playing, source, loop]);
  return <View ref={box} style={[{ overflow: 'hidden' }, style]} />;
}
