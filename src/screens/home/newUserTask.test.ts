/*
 * Checks which new-user task comes next, its step number, and who is shown one at all; the globals
 * are installed by the first import, before the stores load.
 */
import '#/base/installGlobals';
import type { TaskRecord } from '#/screens/task/taskRecord';
import { appStore, userStore } from '#/stores';
import { newUserTask } from './newUserTask';

/**
 * Statuses go by position, and a missing one is 0. The third task isn't for new users, which is
 * why the expected total is 2.
 */
const tasks = (...statuses: number[]) =>
  ['新手答题', '首次提现奖励', '每日分享'].map((name, id) => ({
    id,
    review_flow: { id, name },
    assignment_status: statuses[id] ?? 0,
  })) as TaskRecord[];

test.each([
  ['both open: the last one first', tasks(0, 1), [1, 1, 2]],
  ['one is finished', tasks(3, 0), [1, 2, 2]],
  ['a reward that waits counts as finished', tasks(0, 2), [0, 2, 2]],
  ['all finished', tasks(2, 3), undefined],
  ['nothing loaded yet', null, undefined],
])('%s', (_, cached, expected) => {
  userStore.setMe({ id: 1, token: 'token' });
  appStore.taskCache = cached;
  const next = newUserTask();
  expect(next && [next.task.id, next.step, next.steps]).toEqual(expected);
});

test('only people who are signed in and may withdraw are led', () => {
  userStore.setMe({ id: 1, token: 'token' });
  appStore.taskCache = tasks();
  expect(newUserTask()).toBeDefined();
  appStore.withdrawEnable = false;
  expect(newUserTask()).toBeUndefined();
  appStore.withdrawEnable = true;
  userStore.signOut();
  // Filled again after signing out, so that the result comes from the missing login and not from
  // an empty cache.
  appStore.taskCache = tasks();
  expect(newUserTask()).toBeUndefined();
});
