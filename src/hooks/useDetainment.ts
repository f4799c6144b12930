/*
 * Holds the back key only while the screen is focused: focus registers `stay`, and blur or
 * unmounting releases it.
 */
import { useEffect, useRef } from 'react';
import { exitApp, onBackKey } from '#/platform/backKey';
import { Keys, Storage } from '#/stores';

type Navigation = {
  isFocused(): boolean;
  addListener(event: 'focus' | 'blur', listener: () => void): () => void;
};

/** Keeps the back key from leaving the app on a tab screen. `handler` may take the press first. */
export function useDetainment(navigation: Navigation, handler?: () => boolean): void {
  const latest = useRef(handler);
  latest.current = handler;
  useEffect(() => {
    if (Config.AppStore === 'vivo') return;
    let release: (() => void) | undefined;
    const stay = () => {
      // Unless the handler takes the press, the app exits only if the stored value is truthy.
      if (latest.current?.() !== true)
        Storage.getItem<boolean>(Keys.leaveAppTips).then((leave) => leave && exitApp());
      // Storage answers later, so the press is claimed at once either way.
      return true;
    };
    const hold = () => {
      // A second focus without a blur keeps the one registration, so `letGo` leaves none behind.
      release ??= onBackKey(stay);
    };
    const letGo = () => {
      release?.();
      release = undefined;
    };
    if (navigation.isFocused()) hold();
    const ends = [navigation.addListener('focus', hold), navigation.addListener('blur', letGo), letGo];
    return () => {
      for (const end of ends) end();
    };
  }, [navigation]);
}
