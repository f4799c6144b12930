import type { ViewProps } from 'react-native';

/** What lies behind a layer takes no keys either, and screen readers pass over it. */
export const outOfReach = (is: boolean): ViewProps & { inert: boolean } => ({ 'aria-hidden': is, inert: is });
