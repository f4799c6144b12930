import { DefaultTheme, NavigationContainer, type Route, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { onBackKey } from '#/platform/backKey';
import { pageViewTrack } from '#/services/tracking';
import { useStores } from '#/stores';
import { onNextUser } from '#/stores/userStore';
import { MainTabs } from './MainTabs';
import { rootNavigation, setRootNavigation } from './rootNavigation';
import type { RouteName, RouteParams } from './routeParams';
import { ScreenFrame } from './ScreenFrame';
import { stackRoutes } from './stackRoutes';

const Stack = createNativeStackNavigator<RouteParams>();

const screens = Object.entries(stackRoutes).map(([name, { component, ...entry }]) => (
  <Stack.Screen
    key={name}
    name={name as RouteName}
    component={component as ComponentType}
    initialParams={'params' in entry ? entry.params : undefined}
  />
));

let shown: string | undefined;
/** One change of screens may tell of several states, and new parameters are another one. */
const trackPage = () => {
  const route = rootNavigation?.getCurrentRoute();
  if (!route || route.key === shown) return;
  shown = route.key;
  pageViewTrack({ route: route as Route<string, { trackName?: string }> });
};

// In browsers the container doesn't hear the back key; on phones this repeats what it does itself.
onBackKey(() => {
  if (!rootNavigation?.canGoBack()) return false;
  rootNavigation.goBack();
  return true;
});

// The open pages are those of whoever was here: a private chat, a form with his text in it.
onNextUser(() => rootNavigation?.dispatch(StackActions.popToTop()));

export const AppNavigator = observer(function AppNavigator() {
  const { isDark } = useStores().deviceStore;
  return (
    <NavigationContainer
      ref={setRootNavigation}
      theme={{
        ...DefaultTheme,
        dark: isDark,
        colors: {
          ...DefaultTheme.colors,
          background: Theme.backgroundColor,
          card: Theme.cardColor,
          text: Theme.defaultTextColor,
          border: Theme.borderColor,
        },
      }}
      documentTitle={{ formatter: () => Config.AppName }}
      onStateChange={trackPage}
    >
      <Stack.Navigator
        initialRouteName="Main"
        screenOptions={{ headerShown: false }}
        screenLayout={({ children }) => <ScreenFrame>{children}</ScreenFrame>}
      >
        <Stack.Screen name="Main" component={MainTabs} />
        {screens}
      </Stack.Navigator>
    </NavigationContainer>
  );
});
