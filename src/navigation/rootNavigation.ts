import {
  CommonActions,
  type NavigationContainerRef,
  type PartialRoute,
  type Route,
} from '@react-navigation/native';
import { type TabName, tabs } from '#/helpers/openRoutes';
import type { RouteName, RouteParams } from './routeParams';

/** The navigation container while it is mounted: the way from outside a screen to the screens. */
export let rootNavigation: NavigationContainerRef<RouteParams> | null = null;

export function setRootNavigation(container: NavigationContainerRef<RouteParams> | null): void {
  rootNavigation = container;
}

type Params<Name> = Name extends RouteName ? RouteParams[Name] : Record<string, unknown> | undefined;

const isTab = (name: string): name is TabName => (tabs as readonly string[]).includes(name);

const tabsRoute = () => rootNavigation?.getRootState()?.routes.find((route) => route.name === 'Main');

/** No page lies over the tabs. */
export const isOnTabs = (): boolean => !rootNavigation?.getRootState()?.index;

/** Some tabs can be switched off. */
const isMissing = (tab: TabName) => tabsRoute()?.state?.routeNames?.includes(tab) === false;

/**
 * Opens a route or a tab, or returns to it with the new parameters when it is open already. The user stays where he is
 * when there is no such tab.
 */
export function rootNavigate<Name extends RouteName | TabName>(name: Name, params?: Params<Name>): void {
  if (isTab(name) && isMissing(name)) return;
  const back = { pop: true };
  rootNavigation?.dispatch(
    isTab(name)
      ? CommonActions.navigate('Main', { screen: name, params }, back)
      : CommonActions.navigate(name, params, back),
  );
}

/** The tab that shows, or lies below the open pages. */
export function currentTab(): string | undefined {
  const { routes, index = 0 } = tabsRoute()?.state ?? {};
  return routes?.[index].name;
}

/** Leaves only the tabs, as they are, below the route, so that going back leads to them. */
export function rootReplace<Name extends RouteName>(name: Name, params?: RouteParams[Name]): void {
  const routes = [tabsRoute() ?? { name: 'Main' }, { name, params }] as PartialRoute<Route<string>>[];
  rootNavigation?.dispatch(CommonActions.reset({ index: 1, routes }));
}
