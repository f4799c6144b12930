/*
 * Picks from the cached task list the new-user task to do next, for users who are signed in and
 * may withdraw.
 */
import { kindOf, Status, type TaskRecord } from '#/screens/task/taskRecord';
import { appStore, userStore } from '#/stores';

const isForNewUsers = (task: TaskRecord) => ['首次提现奖励', '新手答题'].includes(kindOf(task));
const isOpen = ({ assignment_status: status }: TaskRecord) =>
  status === Status.open || status === Status.takenUp;

/** The task that a new user should do next, and how far he is. */
export function newUserTask(): { task: TaskRecord; step: number; steps: number } | undefined {
  if (!userStore.login || !appStore.withdrawEnable) return;
  const tasks = ((appStore.taskCache ?? []) as TaskRecord[]).filter(isForNewUsers);
  const open = tasks.filter(isOpen);
  const task = open.at(-1);
  // With one of two tasks still open the step is 2 - 1 + 1 = 2. When none is open the task is
  // undefined, and so is the result.
  return task && { task, step: tasks.length - open.length + 1, steps: tasks.length };
}
