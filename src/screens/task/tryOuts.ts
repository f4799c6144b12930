import { AppUtil } from 'norvo-app-utils';
import type { DownloadAppInfo } from 'norvo-app-utils/otherApps';
import { GQL } from '#/api/gql';
import { useSend } from '#/api/useSend';
import { appConfigJson } from '#/base/config';
import { useAppState } from '#/hooks/useAppState';
import { kindOf, Status, type TaskRecord } from './taskRecord';

type App = { appId: string; downLoadUrl?: string };

/** The app that a task asks the user to try. */
function appOf(task: TaskRecord): App | undefined {
  const name = /^(?:试玩|引流)(.+)$/.exec(kindOf(task))?.[1];
  return name ? (appConfigJson.OtherApps as Record<string, App>)[name] : undefined;
}

/** What the install button needs. An app with an address of its own isn't in the stores. */
export function installInfo(task: TaskRecord): DownloadAppInfo {
  const { appId, downLoadUrl } = appOf(task) ?? {};
  return { name: `prvx${task.id}`, ...(downLoadUrl ? { downLoadUrl } : { appId }) };
}

type Options = { task: TaskRecord; competeTaskCallback?: () => void };

/** Reports a try-out as done when the user returns and the app is installed. */
export function useDownLoadTaskStatus({ task, competeTaskCallback }: Options): void {
  const { send } = useSend();
  const report = () =>
    send({
      mutation: GQL.CompleteTaskMutation,
      variables: { id: task.id },
      showErrorTips: false,
      onCompleted() {
        competeTaskCallback?.();
        Toast.show({ content: '完成试玩任务' });
      },
    });

  useAppState(() => {
    const app = task.assignment_status === Status.open && appOf(task);
    if (app) AppUtil.isInstalled(app.appId, (installed) => installed && report());
  });
}
