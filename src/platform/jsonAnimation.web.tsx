import lottie from 'lottie-web/build/player/lottie_light';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { JsonAnimationProps } from './jsonAnimation.types';

export function JsonAnimation({ source, style, loop = true }: JsonAnimationProps) {
  const box = useRef<View>(null);
  useEffect(() => {
    const animation = lottie.loadAnimation({
      container: box.current as unknown as Element,
      renderer: 'svg',
      loop,
      autoplay: true,
      // The player writes on its data.
      animationData: structuredClone(source),
    });
    return () => animation.destroy();
  }, [source, loop]);
  return <View ref={box} style={[{ overflow: 'hidden' }, style]} />;
}
