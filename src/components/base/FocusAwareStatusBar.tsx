import { StatusBar, type StatusBarProps } from 'react-native';
import { useInFront } from '#/hooks/useInFront';

/** The status bar's settings, in force only while the screen that holds it is in front. */
export const FocusStatusBar = (props: StatusBarProps) => useInFront() && <StatusBar {...props} />;

/** The same on a see-through bar, under which the screen draws. */
export const FocusAwareStatusBar = (props: StatusBarProps) => (
  <FocusStatusBar backgroundColor="transparent" translucent {...props} />
);
