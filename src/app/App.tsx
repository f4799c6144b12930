import { ApolloProvider } from '@apollo/client/react';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { followUser } from '#/api/clients';
import { AppNavigator } from '#/navigation/AppNavigator';
import { NoticeManager } from '#/overlay/NoticeManager';
import { useStores } from '#/stores';

globalThis.Toast = {
  show: ({ position, layout, ...props }) =>
    void NoticeManager.toast({ ...props, position: position ?? layout ?? 'center' }),
};
followUser();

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
        <ClientProviderRoot />
      </View>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ root: { flex: 1, backgroundColor: '#FFF' } });
