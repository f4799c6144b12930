import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** A mounted view as a picture file. The view needs `collapsable={false}`. */
export const captureView = (view: View): Promise<string> =>
  captureRef(view, { format: 'png', result: 'tmpfile' });
