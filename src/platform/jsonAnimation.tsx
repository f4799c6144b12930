/*
 * Plays a Lottie animation in the native view and follows `playing` through a ref, so that pausing
 * and resuming keep the same player.
 */
import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useEffect, useRef } from 'react';
import type { PlayerProps } from './jsonAnimation.types';

export function JsonAnimation({ source, style, loop = true, playing }: PlayerProps) {
  const player = useRef<LottieView>(null);
  useEffect(() => {
    if (playing) player.current?.resume();
    else player.current?.pause();
  }, [playing]);
  return <LottieView ref={player} source={source as AnimationObject} style={style} autoPlay loop={loop} />;
}
