import { CommonActions, type NavigationContainerRef } from '@react-navigation/native';
import type { RouteName, RouteParams } from './routeParams';

const tabs = ['Home', 'Video', 'Task', 'Profile'] as const;
export type TabName = (typeof tabs)[number];

/** The navigation container while it is mounted: the way from outside a screen to the screens. */
export let rootNavigation: NavigationContainerRef<RouteParams> | null = null;

export function setRootNavigation(container: NavigationContainerRef<RouteParams> | null): void {
  rootNavigation = container;
}

type Params<Name> = Name extends RouteName ? RouteParams[Name] : Record<string, unknown> | undefined;

const isTab = (name: string): name is TabName => (tabs as readonly string[]).includes(name);

/** Opens a route or a tab, or returns to it with the new parameters when it is open already. */
export function rootNavigate<Name extends RouteName | TabName>(name: Name, params?: Params<Name>): void {
  rootNavigation?.dispatch(
    CommonActions.navigate(
      isTab(name)
        ? { name: 'Main', params: { screen: name, params }, pop: true }
        : { name, params, pop: true },
    ),
  );
}

/** Leaves only the tabs below the route, so that going back leads to them. */
export function rootReplace<Name extends RouteName>(name: Name, params?: RouteParams[Name]): void {
  rootNavigation?.dispatch(CommonActions.reset({ index: 1, routes: [{ name: 'Main' }, { name, params }] }));
}
