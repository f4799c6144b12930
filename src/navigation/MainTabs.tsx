/*
 * Sets up the tabs, decides which of them exist and hands their labels to `MainTabBar`. Each
 * screen is wrapped in a `ScreenFrame`, which covers the wait for code that loads on demand. Store
 * changes redraw the navigator, so a tab can come or go while the app runs.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { lazy } from '#/helpers/lazy';
import type { TabName } from '#/helpers/openRoutes';
import { Home } from '#/screens/home/Home';
import { useStores } from '#/stores';
import { MainTabBar } from './MainTabBar';
import { ScreenFrame } from './ScreenFrame';

/**
 * Home is imported directly because it is the first tab shown; the other three load on demand. The
 * modules have named exports, so each is handed on as `default`.
 */
const Profile = lazy(() => import('#/screens/account/profile/Profile').then((m) => ({ default: m.Profile })));
const Task = lazy(() => import('#/screens/task/Task').then((m) => ({ default: m.Task })));
const Video = lazy(() => import('#/screens/video/feed/Video').then((m) => ({ default: m.Video })));

const Tab = createBottomTabNavigator<Record<TabName, { trackName?: string } | undefined>>();

/**
 * The order of the keys is the order of the tabs.
 */
const tabs: Record<TabName, { label: string; trackName: string; component: ComponentType }> = {
  Home: { label: '首页', trackName: '题库', component: Home },
  Video: { label: '摸鱼', trackName: '学习视频', component: Video },
  Task: { label: '任务', trackName: '任务', component: Task },
  Profile: { label: '我的', trackName: '我的', component: Profile },
};

export const MainTabs = observer(function MainTabs() {
  const { taskEnable, homeStands } = useStores().appStore;
  // With the store `baidu` and `taskEnable` false, only Home and Profile remain.
  const present = (Object.keys(tabs) as TabName[]).filter(
    (name) => !(name === 'Video' && Config.AppStore === 'baidu') && !(name === 'Task' && !taskEnable),
  );
  // Once `homeStands` is true, `lazy` turns false and the tabs not yet visited are rendered too.
  return (
    <Tab.Navigator
      initialRouteName="Home"
      tabBar={(props) => <MainTabBar {...props} />}
      screenOptions={{ headerShown: false, lazy: !homeStands }}
      screenLayout={({ children }) => <ScreenFrame tab>{children}</ScreenFrame>}
    >
      {present.map((name) => {
        const { label, trackName, component } = tabs[name];
        return (
          <Tab.Screen
            key={name}
            name={name}
            component={component}
            initialParams={{ trackName }}
            options={{ tabBarLabel: label }}
          />
        );
      })}
    </Tab.Navigator>
  );
});
