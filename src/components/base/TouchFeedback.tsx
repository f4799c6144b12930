import type { Ref } from 'react';
import {
  type GestureResponderEvent,
  TouchableOpacity,
  type TouchableOpacityProps,
  type View,
} from 'react-native';
import { requireSignIn } from '#/helpers/requireSignIn';
import { useThrottle } from '#/hooks/useThrottle';
import { fetchNetInfo } from '#/platform/network';

export type TouchFeedbackProps = TouchableOpacityProps & {
  /** The action needs a signed-in user; anybody else is led to the sign-in screen. */
  authenticated?: boolean;
  navigation?: { navigate(name: 'Login'): void };
  /** Ask for the internet first, and say so when there is none. */
  checkNetwork?: boolean;
  /** How long, in ms, further taps do nothing. */
  waitTime?: number;
  ref?: Ref<View>;
};

/** The touchable behind nearly every tap. It dims at once and acts once. */
export function TouchFeedback(props: TouchFeedbackProps) {
  const { onPress, authenticated, navigation, checkNetwork, waitTime, disabled, style, ...rest } = props;

  // An action behind a gate gets no event.
  const act = onPress as (() => void) | undefined;
  const actSignedIn = () => {
    if (authenticated && !TOKEN && navigation) navigation.navigate('Login');
    else if (!authenticated || requireSignIn()) act?.();
  };
  const actOnline = async () => {
    const state = await fetchNetInfo().catch(() => null);
    if (state?.isInternetReachable) actSignedIn();
    else if (state) Toast.show({ content: '网络错误,请检查是否连接网络' });
  };
  const acts = Boolean(onPress || authenticated);
  const gated = checkNetwork ? actOnline : authenticated ? actSignedIn : undefined;
  const press = useThrottle((event: GestureResponderEvent) => (gated ?? onPress)?.(event), waitTime || 1500);

  return (
    <TouchableOpacity
      activeOpacity={0.6}
      accessibilityRole={acts ? 'button' : undefined}
      {...rest}
      onPress={acts ? press : undefined}
      disabled={disabled}
      style={disabled ? [{ opacity: 0.6 }, style] : style}
    />
  );
}
