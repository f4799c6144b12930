import type { ViewStyle } from 'react-native';

/** `source` is the animation's JSON. */
export type JsonAnimationProps = { source: object; style?: ViewStyle; loop?: boolean };
export type PlayerProps = JsonAnimationProps & { playing: boolean };
