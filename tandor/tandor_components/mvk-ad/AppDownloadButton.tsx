import type { ComponentProps } from 'react';
import { DownLoadProgress } from '#/components/operateFeedback/DownLoadProgress';
import { downloadHandler } from './downloadHandler';

/** What a promotion tells its host. */
export type Report = { content: string; data?: unknown };
export type ReportTo = (report: Report) => void;
/** Reports to one of the host's callbacks, if it gave that one. */
export type Action = (report: Report & { event?: ReportTo }) => void;

type Props = Omit<ComponentProps<typeof DownLoadProgress>, 'handler' | 'onInstall'> & {
  onAction: Action;
  onDownloaded?: ReportTo;
};

/** Installs or opens a promoted app. */
export const AppDownloadButton = ({ onAction, onDownloaded, ...button }: Props) => (
  <DownLoadProgress
    {...button}
    handler={downloadHandler}
    onInstall={() => onAction({ event: onDownloaded, content: '下载完成', data: button.appInfo })}
  />
);
