export { useCaptureVideo } from '#/app/useCaptureVideo';
export { useReportActiveDuration } from '#/app/useReportActiveDuration';
export { shareTaskReport } from '#/components/share/shareTaskReport';
export { getInviteInfo, useCheckInviteCode } from '#/screens/task/inviteInfo';
export { useDownLoadTaskStatus } from '#/screens/task/tryOuts';
