import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyView } from './EmptyView';
import { LoadingView } from './LoadingView';

/**
 * The flags are tested for truth only. An empty array counts as true, so pass a comparison such as
 * length === 0 for empty, not the list.
 */
type Props = { error?: unknown; loading?: boolean; network?: unknown; empty?: unknown; children?: ReactNode };

/** The children, or what keeps them from showing. */
export function EmptyContainer({ error, loading, network, empty, children }: Props) {
  // The order is the priority: an error hides a running load, and a load hides a network failure
  // or an empty result.
  if (error) return <EmptyView type="error" />;
  if (loading) return <LoadingView />;
  if (network) return <EmptyView type="network" />;
  if (empty) return <EmptyView />;
  return <View style={styles.fill}>{children}</View>;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
