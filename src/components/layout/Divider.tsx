import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

/** A band between groups of rows. */
export const Divider = observer(({ height, color }: { height?: number; color?: string }) => (
  <View style={{ height: height || pixel(8), backgroundColor: color ?? Theme.cardColor }} />
));
