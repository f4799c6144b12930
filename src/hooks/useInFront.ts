import { NavigationContext } from '@react-navigation/native';
import { createContext, useCallback, useContext, useSyncExternalStore } from 'react';

/** Within a screen: false for what its tab view has moved aside. */
export const InFrontContext = createContext(true);

/** Whether the user can see the place of a view: its screen is in front, and its tab. True outside of screens. */
export function useInFront(): boolean {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (changed: () => void) => {
      const ends = [navigation?.addListener('focus', changed), navigation?.addListener('blur', changed)];
      return () => {
        for (const end of ends) end?.();
      };
    },
    [navigation],
  );
  const screen = useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
  return useContext(InFrontContext) && screen;
}
