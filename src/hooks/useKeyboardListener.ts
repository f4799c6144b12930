/*
 * Subscribes once per mounted view and passes events on through a ref, so callbacks may change
 * with each drawing without new subscriptions.
 */
import { useEffect, useRef } from 'react';
import { Keyboard, type KeyboardEvent } from 'react-native';

type Listener = (event: KeyboardEvent) => void;

/** Tells when the keyboard shows and hides: on iOS before it moves, elsewhere afterwards. */
export function useKeyboardListener(onShow: Listener, onHide: Listener): void {
  const latest = useRef({ onShow, onHide });
  latest.current = { onShow, onHide };

  useEffect(() => {
    // Android doesn't send the "will" events, so a listener for them would stay silent there.
    const subscriptions = [
      Keyboard.addListener(Device.IOS ? 'keyboardWillShow' : 'keyboardDidShow', (event) =>
        latest.current.onShow(event),
      ),
      Keyboard.addListener(Device.IOS ? 'keyboardWillHide' : 'keyboardDidHide', (event) =>
        latest.current.onHide(event),
      ),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
}
