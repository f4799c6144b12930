/*
 * Lists the user's tasks in groups below the sign-in calendar and keeps them up to date.
 * `useTasks` takes the server's answer, or else the cache in the store, and tells the tab bar
 * through an event which rewards can be claimed. The list is asked for again on focus, on return
 * to the app and when the network is back, and the groups get the same `refetch` for use after a
 * claim. An error or placeholder shows only while there is no task to display.
 */
import { useNavigation } from '@react-navigation/native';
import { autorun } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { UserMetaBar } from '#/ads/UserMetaBar';
import { balances } from '#/api/balances';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { reread } from '#/api/reread';
import { events } from '#/base/events';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { EmptyView } from '#/components/layout/EmptyView';
import { Placeholder } from '#/components/layout/Placeholder';
import { useAppState } from '#/hooks/useAppState';
import { useBackOnline } from '#/hooks/useBackOnline';
import { useOnFocus } from '#/hooks/useOnFocus';
import { useStatusBarHeight } from '#/hooks/useStatusBarHeight';
import { useStores } from '#/stores';
import { SignInCalendar } from './SignInCalendar';
import { showDrawResult } from './showDrawResult';
import { TaskGroup } from './TaskGroup';
import { groupTasks, isShown } from './taskGroups';
import { Status, type TaskRecord } from './taskRecord';
import { useTaskGuidance } from './useTaskGuidance';

/** The user's tasks: those of the last time until the server answers, and whenever it doesn't. */
function useTasks() {
  const { appStore } = useStores();
  const { data, loading, error, refetch: ask } = useQueryMiddleware({ query: GQL.TasksQuery });
  const answer = data?.tasks;
  useEffect(() => {
    // Written in an effect because it changes the store, which mustn't happen during a render. The
    // cache is what the list falls back on before the next answer.
    if (answer) appStore.updateTaskCache(answer);
  }, [answer, appStore]);

  const held = useRef<TaskRecord[]>([]);
  const latest = answer ?? (appStore.taskCache as TaskRecord[] | null);
  // Only a list with tasks replaces the held one. If ten tasks are shown and an empty answer
  // comes, the ten stay.
  if (latest?.length) held.current = latest;
  const tasks = held.current;

  // The tab bar tells that rewards wait, of those that show.
  useEffect(() => {
    const claimable = (task: TaskRecord) => isShown(task) && task.assignment_status === Status.claimable;
    // Grouping runs inside `autorun`, so a change in an observable it reads sends the event again
    // even when `tasks` stays the same. The returned disposer ends this before the effect runs for
    // a new list.
    return autorun(() => {
      const shown = groupTasks(tasks).flatMap((group) => group.tasks);
      events.emit('completedTasks', shown.filter(claimable));
    });
  }, [tasks]);
  // Clears the tab bar's mark on unmounting. It is an effect of its own with no dependencies, so
  // the empty list isn't sent at each change of tasks.
  useEffect(() => () => events.emit('completedTasks', []), []);

  return {
    tasks,
    missing: !answer && tasks.length === 0,
    loading,
    error,
    refetch() {
      // The rejection is swallowed here, as the callers don't wait for a result; the screen goes
      // by the `error` of the query.
      ask().catch(() => null);
      // The server also pays by itself, and each day brings new energy.
      balances.forEach(reread);
    },
  };
}

/** What a signed-in user can do today, and what it pays. */
export const TaskCenter = observer(function TaskCenter() {
  const { appStore } = useStores();
  const navigation = useNavigation();
  const { tasks, missing, loading, error, refetch } = useTasks();
  const showTaskGuidance = useTaskGuidance(tasks);
  const top = useStatusBarHeight();
  // For the reload button: the calendar has a query of its own, which `refetch` doesn't cover.
  const readAll = () => {
    refetch();
    reread({ query: GQL.SignInsQuery });
  };
  useBackOnline(refetch);
  // Tasks are done in other apps too, and waits have gone on.
  useAppState(refetch);

  useOnFocus(() => {
    refetch();
    // The list is refreshed in any case; guidance and draw results are left out while withdrawing
    // is disabled.
    if (!appStore.withdrawEnable) return;
    showTaskGuidance();
    // Hands over the function, not its result, so that focus can be checked at a later moment too.
    showDrawResult(navigation.isFocused);
  });

  // The cover moves up where the status bar is lower than `pixel(40)`: if that is 40, a bar of 24
  // puts it at -16. `Math.min` holds it at 0 for higher bars, so no gap opens above it.
  return (
    <ScrollView showsVerticalScrollIndicator={false} style={{ backgroundColor: Theme.cardColor }}>
      <MvImage
        source={{ uri: cdnUri('task/bg_task_cover.png') }}
        style={[styles.cover, { top: Math.min(0, top - pixel(40)) }]}
      />
      <MvText style={[styles.title, { marginTop: top + pixel(20) }]}>任务中心</MvText>
      <View style={styles.content}>
        <View style={styles.points}>
          <UserMetaBar backgroundColor="transparent" textColor="#FFF" />
        </View>
        <SignInCalendar />
        {missing && (
          <View style={[styles.placeholder, { backgroundColor: Theme.backgroundColor }]}>
            {loading ? (
              <Placeholder type="list" quantity={4} />
            ) : (
              <View style={styles.failure}>
                <EmptyView type="error" description={error?.message} showReload reloadAction={readAll} />
              </View>
            )}
          </View>
        )}
        {groupTasks(tasks).map((group) => (
          <TaskGroup key={group.typeName} {...group} refetch={refetch} />
        ))}
      </View>
    </ScrollView>
  );
});

/**
 * Keeps the proportions 1125 to 780 across the full width: 375 wide gives 260 high.
 */
const coverHeight = (Device.width * 780) / 1125;

const styles = StyleSheet.create({
  // Its upper edge is meant for a status bar.
  cover: { position: 'absolute', left: 0, width: Device.width, height: coverHeight },
  title: { color: '#FFF', fontSize: font(22), fontWeight: 'bold', textAlign: 'center' },
  // Kept free until they are known.
  points: { height: pixel(40) },
  placeholder: { marginTop: pixel(12), borderRadius: pixel(10) },
  failure: { paddingVertical: pixel(20) },
  content: { marginTop: pixel(34), paddingHorizontal: pixel(15), paddingBottom: pixel(15) },
});
