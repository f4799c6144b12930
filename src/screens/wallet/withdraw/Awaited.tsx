import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useStores } from '#/stores';

type Props = {
  /** What the server tells of the user. */
  value: unknown;
  /** The text size of what will stand here. */
  size: number;
  children: ReactNode;
};

/** Says nothing of the user as long as nothing is known: a grey bar keeps the place. Visitors have nothing to await. */
export const Awaited = observer(function Awaited({ value, size, children }: Props) {
  const { login } = useStores().userStore;
  if (value !== undefined || !login) return children;
  const bar = { width: 3 * size, height: size, marginVertical: size / 6, borderRadius: pixel(4) };
  return <View style={[bar, { backgroundColor: Theme.borderColor }]} />;
});
