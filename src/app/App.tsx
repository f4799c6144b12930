import { ApolloProvider } from '@apollo/client/react';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { followUser } from '#/api/clients';
import { ErrorBoundary } from '#/components/base/ErrorBoundary';
import { AppNavigator } from '#/navigation/AppNavigator';
import { Contained } from '#/overlay/Contained';
import { NoticeManager } from '#/overlay/NoticeManager';
import { followUpdates } from '#/platform/updates';
import { useStores } from '#/stores';
import { AppLauncher } from './AppLauncher';
import { Socket } from './Socket';

globalThis.Toast = {
  show: ({ position, layout, ...props }) =>
    void NoticeManager.toast({ ...props, position: position ?? layout ?? 'center' }),
};
followUser();
followUpdates();

/** Gives every screen the main client, which follows the signed-in user. */
const ClientProviderRoot = observer(function ClientProviderRoot() {
  const { client } = useStores().appStore;
  return (
    <ApolloProvider client={client}>
      <AppNavigator />
    </ApolloProvider>
  );
});

export function App() {
  const { deviceStore } = useStores();
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <View style={styles.root} onLayout={deviceStore.listenLayoutChange}>
        <ErrorBoundary>
          <ClientProviderRoot />
        </ErrorBoundary>
        <Contained>
          <AppLauncher />
        </Contained>
        <Contained>
          <Socket />
        </Contained>
      </View>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ root: { flex: 1, backgroundColor: '#FFF' } });
