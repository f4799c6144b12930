/*
 * Draws one tab's picture and, when something waits behind the tab, a red dot on it. `useWaiting`
 * turns app events into a flag, which also swaps the Task picture for an animation. The focused
 * state only chooses which of two stacked images can be seen.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { events } from '#/base/events';
import { Theme as FixedTheme } from '#/base/theme';
import { RewardAnimation } from '#/components/base/RewardAnimation';
import type { TabName } from '#/helpers/openRoutes';
import { appStore } from '#/stores/appStore';

type Icon = { active: ImageSourcePropType; inactive: ImageSourcePropType; height: number };

/**
 * The width is the same for all icons, so a picture of another shape needs its own height: Task's
 * is 65/54 of the others, about 24.07 where `pixel(20)` is 20.
 */
const icons: Record<TabName, Icon> = {
  Home: {
    active: require('#/assets/images/ic_tab_home_active.png'),
    inactive: require('#/assets/images/ic_tab_home_inactive.png'),
    height: pixel(20),
  },
  Video: {
    active: require('#/assets/images/ic_tab_video_active.png'),
    inactive: require('#/assets/images/ic_tab_video_inactive.png'),
    height: pixel(20),
  },
  Task: {
    active: require('#/assets/images/ic_tab_task_active.png'),
    inactive: require('#/assets/images/ic_tab_task_inactive.png'),
    height: (65 * pixel(20)) / 54,
  },
  Profile: {
    active: require('#/assets/images/ic_tab_profile_active.png'),
    inactive: require('#/assets/images/ic_tab_profile_inactive.png'),
    height: pixel(20),
  },
};

/** Whether something waits behind a tab: rewards to claim, messages to read. */
function useWaiting(name: TabName): boolean {
  const [waiting, setWaiting] = useState(false);
  // The value `listen` returns is handed to React as the effect's cleanup. Home and Video listen
  // to nothing, so their flag stays false. `withdrawEnable` is read at the moment the event comes:
  // three completed tasks with it off give no dot.
  useEffect(() => {
    if (name === 'Task')
      return events.listen('completedTasks', (tasks) =>
        setWaiting(tasks.length > 0 && appStore.withdrawEnable),
      );
    if (name === 'Profile')
      return events.listen('unreadNotificationCount', (count) => setWaiting(count !== 0));
  }, [name]);
  return waiting;
}

export function TabIcon({ name, focused }: { name: TabName; focused: boolean }) {
  const waiting = useWaiting(name);
  const { active, inactive, height } = icons[name];
  const look = [styles.icon, { height }];
  // Hiding works through opacity, so both images stay mounted. They are positioned absolutely to
  // lie on the same spot; in the normal flow they would stand one below the other.
  const picture: ReactNode =
    name === 'Task' && waiting ? (
      <RewardAnimation size={pixel(28)} />
    ) : (
      // Both are drawn: the other one may be needed when there is no network to fetch it.
      <>
        <Image source={active} style={[look, !focused && styles.hidden]} resizeMode="contain" />
        <Image source={inactive} style={[look, focused && styles.hidden]} resizeMode="contain" />
      </>
    );
  return (
    <View style={styles.box}>
      {picture}
      {waiting && <View style={styles.dot} testID={`dot-${name}`} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: pixel(28), height: pixel(28), alignItems: 'center', justifyContent: 'center' },
  icon: { position: 'absolute', width: pixel(20) },
  hidden: { opacity: 0 },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: FixedTheme.themeRed,
  },
});
