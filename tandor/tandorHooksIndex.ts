/** What the library's apps do with the server. */
export { bindWeChatWallet } from './hooks/bindWeChatWallet';
export { useReport, useReportOptions } from './hooks/report';
export { useFastResolverVideo, useResolveVideo } from './hooks/resolveVideo';
export { getNewUserReward, getTaskReward, getUserReward } from './hooks/rewards';
export { useAutoSignIn, useRecallUserProfile } from './hooks/session';
export { useFavoriteMutation, useFollowMutation, useLikeMutation } from './hooks/toggles';
export { useAuthCode } from './hooks/useAuthCode';
export { useCommentMutation } from './hooks/useCommentMutation';
export { useFeedbackMutation } from './hooks/useFeedbackMutation';
export { useOperations } from './hooks/useOperations';
export { usePreloadData } from './hooks/usePreloadData';
export { useResolveContent } from './hooks/useResolveContent';
export { useUnreadNotification } from './hooks/useUnreadNotification';
export { useAutoReportVisitDuration, useVisitDurationMutation } from './hooks/visitDuration';
export { errorMessage } from './utils/errorMessage';
