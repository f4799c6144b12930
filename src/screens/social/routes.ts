/*
 * Names the social screens for the navigator and ties each to a component that is loaded by a
 * function. The imports sit inside these functions, so listing a screen here doesn't pull in its
 * module.
 */
import { lazy } from '#/helpers/lazy';
import type { RouteGroup } from '#/navigation/routeParams';

/**
 * The modules export their screens by name, so each import is reshaped into an object with a
 * `default`, the form in which a lazy component is expected.
 */
const Society = lazy(() => import('./follows/Society').then((m) => ({ default: m.Society })));
const Notification = lazy(() => import('./center/Notification').then((m) => ({ default: m.Notification })));
/**
 * Five screens come from this one module. It is evaluated once, so opening a second list finds it
 * already loaded.
 */
const SystemNotification = lazy(() =>
  import('./notifications/lists').then((m) => ({ default: m.SystemNotification })),
);
const OfficialNotice = lazy(() =>
  import('./notifications/lists').then((m) => ({ default: m.OfficialNotice })),
);
const CommentNotification = lazy(() =>
  import('./notifications/lists').then((m) => ({ default: m.CommentNotification })),
);
const FansNotification = lazy(() =>
  import('./notifications/lists').then((m) => ({ default: m.FansNotification })),
);
const LikeNotification = lazy(() =>
  import('./notifications/lists').then((m) => ({ default: m.LikeNotification })),
);
const PushNotification = lazy(() =>
  import('./notifications/PushNotification').then((m) => ({ default: m.PushNotification })),
);
const NoticeItemDetail = lazy(() =>
  import('./notifications/NoticeItemDetail').then((m) => ({ default: m.NoticeItemDetail })),
);
const Chat = lazy(() => import('./chat/Chat').then((m) => ({ default: m.Chat })));
/**
 * The invitation screens live in a folder beside this one but are registered with the social
 * group.
 */
const Invite = lazy(() => import('../invite/Invite').then((m) => ({ default: m.Invite })));
const MyInvites = lazy(() => import('../invite/MyInvites').then((m) => ({ default: m.MyInvites })));
const InviteIncome = lazy(() => import('../invite/InviteIncome').then((m) => ({ default: m.InviteIncome })));
const InviteRule = lazy(() => import('../invite/InviteRule').then((m) => ({ default: m.InviteRule })));

/**
 * The keys are the names that the rest of the app navigates by, such as "VideoPost" elsewhere or
 * `NoticeItemDetail` here, which `OfficialNoticeItem` compares as text. Renaming a key means
 * changing those calls too. `satisfies` checks the shape of the table but keeps its exact keys in
 * the type.
 */
export const socialRoutes = {
  Society: { component: Society, params: { trackName: '粉丝关注' } },
  Notification: { component: Notification, params: { trackName: '通知' } },
  SystemNotification: { component: SystemNotification, params: { trackName: '系统通知' } },
  OfficialNotice: { component: OfficialNotice, params: { trackName: '官方公告' } },
  CommentNotification: { component: CommentNotification, params: { trackName: '评论通知' } },
  FansNotification: { component: FansNotification, params: { trackName: '粉丝通知' } },
  PushNotification: { component: PushNotification, params: { trackName: '推送通知' } },
  LikeNotification: { component: LikeNotification, params: { trackName: '点赞通知' } },
  NoticeItemDetail: { component: NoticeItemDetail, params: { trackName: '公告详情' } },
  Chat: { component: Chat, params: { trackName: '聊天' } },
  MyInvites: { component: MyInvites, params: { trackName: '我的邀请' } },
  Invite: { component: Invite, params: { trackName: '邀请' } },
  InviteIncome: { component: InviteIncome, params: { trackName: '邀请收益' } },
  InviteRule: { component: InviteRule, params: { trackName: '邀请规则' } },
} satisfies RouteGroup;
