import { observer } from 'mobx-react-lite';
import { StatusBar, type StatusBarProps } from 'react-native';
import { useInFront } from '#/hooks/useInFront';
import { deviceStore } from '#/stores/deviceStore';

/** The status bar's settings, in force only while the screen that holds it is in front. On dark pages it is light. */
export const FocusStatusBar = observer(function FocusStatusBar({ barStyle, ...props }: StatusBarProps) {
  const inFront = useInFront();
  const style = deviceStore.isDark && barStyle === 'dark-content' ? 'light-content' : barStyle;
  return inFront && <StatusBar barStyle={style} {...props} />;
});

/** The same on a see-through bar, under which the screen draws. */
export const FocusAwareStatusBar = (props: StatusBarProps) => (
  <FocusStatusBar backgroundColor="transparent" translucent {...props} />
);
