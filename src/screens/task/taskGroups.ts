import { appStore } from '#/stores';
import { kindOf, type TaskRecord } from './taskRecord';

/** The tasks under the task centre's four headings. */
export function groupTasks(tasks: TaskRecord[]): { typeName: string; tasks: TaskRecord[] }[] {
  const of = (...groups: string[]) => tasks.filter(({ group }) => groups.includes(group ?? ''));
  const growth = !Device.IOS && Config.AppStore !== 'vivo' && appStore.withdrawEnable;
  return [
    { typeName: '新人任务', tasks: of('新人任务') },
    { typeName: '贡献任务', tasks: of('贡献任务') },
    { typeName: '成长任务', tasks: growth ? of('自定义任务', '成长任务') : [] },
    { typeName: '每日任务', tasks: of('每日任务') },
  ];
}

/** Without ads a group leaves out their task. */
export const isShown = (task: TaskRecord): boolean => appStore.adEnable || kindOf(task) !== '看激励视频';
