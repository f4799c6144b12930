export { useCaptureVideo } from '#/app/useCaptureVideo';
export { shareTaskReport } from '#/components/share/shareTaskReport';
export { useReportActiveDuration } from '#/hooks/useReportActiveDuration';
export { getInviteInfo, useCheckInviteCode } from '#/screens/task/inviteInfo';
export { useDownLoadTaskStatus } from '#/screens/task/tryOuts';
