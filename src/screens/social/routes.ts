import type { RouteGroup } from '#/navigation/routeParams';
import { Placeholder } from '#/screens/Placeholder';

export const socialRoutes = {
  Society: { component: Placeholder, params: { trackName: '粉丝关注' } },
  Notification: { component: Placeholder, params: { trackName: '通知' } },
  SystemNotification: { component: Placeholder, params: { trackName: '系统通知' } },
  OfficialNotice: { component: Placeholder, params: { trackName: '官方公告' } },
  CommentNotification: { component: Placeholder, params: { trackName: '评论通知' } },
  FansNotification: { component: Placeholder, params: { trackName: '粉丝通知' } },
  PushNotification: { component: Placeholder, params: { trackName: '推送通知' } },
  LikeNotification: { component: Placeholder, params: { trackName: '点赞通知' } },
  NoticeItemDetail: { component: Placeholder, params: { trackName: '公告详情' } },
  Chat: { component: Placeholder, params: { trackName: '聊天' } },
  MyInvites: { component: Placeholder, params: { trackName: '我的邀请' } },
  Invite: { component: Placeholder, params: { trackName: '邀请' } },
  InviteIncome: { component: Placeholder, params: { trackName: '邀请收益' } },
  InviteRule: { component: Placeholder, params: { trackName: '邀请规则' } },
} satisfies RouteGroup;
