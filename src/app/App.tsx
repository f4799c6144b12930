import { ApolloProvider } from '@apollo/client/react';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { AppState, StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { DoubleRewardDialog } from '#/ads/dialogs/DoubleRewardDialog';
import { ErrorDialog } from '#/ads/dialogs/ErrorDialog';
import { RewardDialog } from '#/ads/dialogs/RewardDialog';
import { isVideoPlaying } from '#/ads/videoAds';
import { followUser } from '#/api/clients';
import { isWriting } from '#/api/middleware';
import { ErrorBoundary } from '#/components/layout/ErrorBoundary';
import { lazy } from '#/helpers/lazy';
import { AppNavigator } from '#/navigation/AppNavigator';
import { isOnTabs } from '#/navigation/rootNavigation';
import { NoticeManager } from '#/overlay/NoticeManager';
import { NoticeRoot } from '#/overlay/NoticeRoot';
import { Optional } from '#/overlay/Optional';
import { overlays } from '#/overlay/overlays';
import { chooseWithSpace } from '#/platform/spaceKey';
import { followUpdates } from '#/platform/updates';
import { preloadHome } from '#/screens/home/Home';
import { clearLists } from '#/services/cache';
import { deviceStore, userStore, useStores } from '#/stores';
import { AppLauncher } from './AppLauncher';

globalThis.Toast = {
  show: ({ position, layout, ...props }) =>
    void NoticeManager.toast({ ...props, position: position ?? layout ?? 'center' }),
};
followUser();
preloadHome();
// A restart would take an open page with what is being written there, the video that is playing in front, the reward
// that is being claimed for it, or the sign-in that follows the red packet, which comes only once.
followUpdates(
  () =>
    userStore.login &&
    AppState.currentState === 'active' &&
    !isVideoPlaying() &&
    !isWriting() &&
    isOnTabs() &&
    overlays.layers.length === 0,
);
chooseWithSpace();

/** Gives screens and overlays the main client, which follows the signed-in user. */
const ClientProviderRoot = observer(function ClientProviderRoot({ children }: { children: ReactNode }) {
  return <ApolloProvider client={useStores().appStore.client}>{children}</ApolloProvider>;
});

const Socket = lazy(() => import('./Socket').then((m) => ({ default: m.Socket })));

/** The first screen doesn't wait for its library. */
const RealTime = observer(function RealTime() {
  return useStores().appStore.homeStands && <Socket />;
});

/** They stand over the screens, and none of them can take the app down. */
const layers = { AppLauncher, RealTime, RewardDialog, ErrorDialog, DoubleRewardDialog };

export const App = () => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <ClientProviderRoot>
      <NoticeRoot>
        <View style={styles.root} onLayout={deviceStore.listenLayoutChange}>
          {/* A stored list may be what can't be drawn: the next start does without them. */}
          <ErrorBoundary onFailure={clearLists}>
            <AppNavigator />
          </ErrorBoundary>
          {Object.entries(layers).map(([name, Layer]) => (
            <Optional key={name}>
              <Layer />
            </Optional>
          ))}
        </View>
      </NoticeRoot>
    </ClientProviderRoot>
  </SafeAreaProvider>
);

const styles = StyleSheet.create({ root: { flex: 1, backgroundColor: '#FFF' } });
