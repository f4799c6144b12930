import { useState } from 'react';
import { useKeyboardListener } from '#/hooks/useKeyboardListener';
import { device } from '../records/device';

/** The last height that any view saw. */
let lastHeight = 0;

type Listeners = { onDidShow?: (height: number) => void; onDidHide?: () => void };

/** The height of the keyboard above the bottom inset. It stays after the keyboard has gone. */
export function useKeyboard({ onDidShow, onDidHide }: Listeners = {}) {
  const [height, setHeight] = useState(lastHeight);
  useKeyboardListener(
    ({ endCoordinates }) => {
      lastHeight = endCoordinates.height - device.bottomInset;
      setHeight(lastHeight);
      onDidShow?.(lastHeight);
    },
    () => onDidHide?.(),
  );
  return [height];
}
