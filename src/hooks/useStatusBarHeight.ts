/*
 * Gives the safe area's top inset, without the bottom one.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export const useStatusBarHeight = (): number => useSafeAreaInsets().top;
