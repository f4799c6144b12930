import { useState } from 'react';
import { View } from 'react-native';
import { useKeyboardListener } from '#/hooks/useKeyboardListener';

/** As high as the keyboard, so that what stands above it stays in sight. */
export function KeyboardSpacer() {
  const [height, setHeight] = useState(0);
  useKeyboardListener(
    ({ endCoordinates }) => setHeight(endCoordinates.height),
    () => setHeight(0),
  );
  return <View style={{ height }} />;
}
