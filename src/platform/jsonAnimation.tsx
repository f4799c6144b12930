import LottieView, { type AnimationObject } from 'lottie-react-native';
import type { JsonAnimationProps } from './jsonAnimation.types';

export function JsonAnimation({ source, style, loop = true }: JsonAnimationProps) {
  return <LottieView source={source as AnimationObject} style={style} autoPlay loop={loop} />;
}
