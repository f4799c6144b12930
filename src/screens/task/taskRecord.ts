import type { TasksQuery } from '#/api/types';

export type TaskRecord = NonNullable<TasksQuery['tasks']>[number];

/** What `assignment_status` says about the user and a task. */
export const Status = { open: 0, takenUp: 1, claimable: 2, completed: 3, highlighted: 4 } as const;

/** The text by which tasks are told apart. */
export const kindOf = (task: TaskRecord): string => task.review_flow?.name ?? '';
