/*
 * Gathers the account screens into one table that pairs each route name with its component and its
 * params. Apart from the two legal texts, the screens are given to `lazy` as loader functions, so
 * this module can be imported without importing them. The table's keys are the strings that
 * `navigate` is called with elsewhere, which makes them a contract with the other screens.
 */
import { lazy } from '#/helpers/lazy';
import type { RouteGroup } from '#/navigation/routeParams';
// Not lazy: the consent dialog waits for them to go, and who leaves at once must be asked too.
import { PrivacyPolicy } from './legal/PrivacyPolicy';
import { UserProtocol } from './legal/UserProtocol';

/**
 * `import()` runs when the loader is called, not when this line does. The screens are named
 * exports, while the loader hands over an object with a `default` field, so `then` repacks the
 * module: `{ Login }` becomes `{ default: Login }`. The same pattern holds for each screen below,
 * and TypeScript reports a path or an export name that does not exist.
 */
const Login = lazy(() => import('./signIn/Login').then((m) => ({ default: m.Login })));
const ForgetPassword = lazy(() =>
  import('./signIn/ForgetPassword').then((m) => ({ default: m.ForgetPassword })),
);
const RetrievePassword = lazy(() =>
  import('./signIn/RetrievePassword').then((m) => ({ default: m.RetrievePassword })),
);
const PhoneBind = lazy(() => import('./signIn/PhoneBind').then((m) => ({ default: m.PhoneBind })));
const VerificationPhone = lazy(() =>
  import('./signIn/VerificationPhone').then((m) => ({ default: m.VerificationPhone })),
);
const RegisterSetPassword = lazy(() =>
  import('./signIn/RegisterSetPassword').then((m) => ({ default: m.RegisterSetPassword })),
);
const PasswordLogin = lazy(() =>
  import('./signIn/PasswordLogin').then((m) => ({ default: m.PasswordLogin })),
);
/**
 * `AccountSecurity` offers this screen when neither of the account's two auto flags is set;
 * otherwise it leads to `SetLoginInfo`.
 */
const ModifyPassword = lazy(() =>
  import('./settings/ModifyPassword').then((m) => ({ default: m.ModifyPassword })),
);
const Setting = lazy(() => import('./settings/Setting').then((m) => ({ default: m.Setting })));
const AccountSecurity = lazy(() =>
  import('./settings/AccountSecurity').then((m) => ({ default: m.AccountSecurity })),
);
const GradeDescription = lazy(() =>
  import('./settings/GradeDescription').then((m) => ({ default: m.GradeDescription })),
);
const AboutUs = lazy(() => import('./settings/AboutUs').then((m) => ({ default: m.AboutUs })));
/**
 * Opened from `AccountSecurity` in two ways: without params for an account that has no phone yet,
 * and with `phone` for one that lacks a password. The screen has to cope with both.
 */
const SetLoginInfo = lazy(() => import('./settings/SetLoginInfo').then((m) => ({ default: m.SetLoginInfo })));
/**
 * Reached from the Alipay row in `AccountSecurity` through `Helper.rootNavigate`, and not opened
 * once the allowed changes are used up.
 */
const SettingWithdrawInfo = lazy(() =>
  import('./settings/SettingWithdrawInfo').then((m) => ({ default: m.SettingWithdrawInfo })),
);
/**
 * Opened by the last row of `AccountSecurity`, which is there for each kind of account.
 */
const CancellationAccount = lazy(() =>
  import('./settings/CancellationAccount').then((m) => ({ default: m.CancellationAccount })),
);
const CancellationAgreement = lazy(() =>
  import('./settings/CancellationAgreement').then((m) => ({ default: m.CancellationAgreement })),
);
const BlackList = lazy(() => import('./settings/BlackList').then((m) => ({ default: m.BlackList })));
const IndividualizationSwitch = lazy(() =>
  import('./settings/IndividualizationSwitch').then((m) => ({ default: m.IndividualizationSwitch })),
);
const Rank = lazy(() => import('./rank/Rank').then((m) => ({ default: m.Rank })));

const EditProfile = lazy(() => import('./profile/EditProfile').then((m) => ({ default: m.EditProfile })));
/**
 * The export is the page with its title; the list inside it is private to its module.
 */
const Favorites = lazy(() => import('./records/Favorites').then((m) => ({ default: m.Favorites })));
/**
 * Within this module the name hides the browser's global `History`. This one is the screen that
 * holds both the answer history and the wrong answers tab.
 */
const History = lazy(() => import('./records/History').then((m) => ({ default: m.History })));
const MyPublish = lazy(() => import('./publications/MyPublish').then((m) => ({ default: m.MyPublish })));
const MyLikes = lazy(() => import('./likes/MyLikes').then((m) => ({ default: m.MyLikes })));
const Medal = lazy(() => import('./medals/Medal').then((m) => ({ default: m.Medal })));

const User = lazy(() => import('./people/User').then((m) => ({ default: m.User })));
const Feedback = lazy(() => import('./support/Feedback').then((m) => ({ default: m.Feedback })));
const FeedbackDetails = lazy(() =>
  import('./support/FeedbackDetails').then((m) => ({ default: m.FeedbackDetails })),
);
const WriteFeedback = lazy(() =>
  import('./support/WriteFeedback').then((m) => ({ default: m.WriteFeedback })),
);
const MyFeedbacks = lazy(() => import('./support/MyFeedbacks').then((m) => ({ default: m.MyFeedbacks })));
const Report = lazy(() => import('./support/Report').then((m) => ({ default: m.Report })));

/**
 * A key has to match the string used in `navigate`, so renaming one means changing its callers
 * too, such as 'ModifyPassword' and 'CancellationAccount' in `AccountSecurity`. `trackName` is
 * separate from the title on the page: Favorites has 收藏记录 here but shows 我的收藏, so changing one
 * does not change the other. Setting is the one entry with a `path`, and its parameter is spelled
 * `routName`, which code reading it must match. `satisfies` checks the entries against
 * `RouteGroup` while keeping the exact keys in the table's type.
 */
export const accountRoutes = {
  Login: { component: Login, params: { trackName: '登录' } },
  ForgetPassword: { component: ForgetPassword, params: { trackName: '忘记密码' } },
  RetrievePassword: { component: RetrievePassword, params: { trackName: '重置密码' } },
  PhoneBind: { component: PhoneBind, params: { trackName: '绑定手机' } },
  VerificationPhone: { component: VerificationPhone, params: { trackName: '验证手机' } },
  RegisterSetPassword: { component: RegisterSetPassword, params: { trackName: '注册设置密码' } },
  PasswordLogin: { component: PasswordLogin, params: { trackName: '\b输入密码登录' } },
  ModifyPassword: { component: ModifyPassword, params: { trackName: '修改密码' } },
  EditProfile: { component: EditProfile, params: { trackName: '编辑资料' } },
  Favorites: { component: Favorites, params: { trackName: '收藏记录' } },
  History: { component: History, params: { trackName: '答题记录' } },
  MyPublish: { component: MyPublish, params: { trackName: '我的发布' } },
  MyLikes: { component: MyLikes, params: { trackName: '我的喜欢' } },
  Feedback: { component: Feedback, params: { trackName: '反馈' } },
  FeedbackDetails: { component: FeedbackDetails, params: { trackName: '反馈详情' } },
  WriteFeedback: { component: WriteFeedback, params: { trackName: '写反馈' } },
  MyFeedbacks: { component: MyFeedbacks, params: { trackName: '我的反馈' } },
  Report: { component: Report, params: { trackName: '举报' } },
  User: { component: User, params: { trackName: '用户' } },
  Medal: { component: Medal, params: { trackName: '勋章' } },
  Setting: { component: Setting, params: { trackName: '设置' }, path: 'setting/:routName' },
  AccountSecurity: { component: AccountSecurity, params: { trackName: '账户中心' } },
  GradeDescription: { component: GradeDescription, params: { trackName: '等级说明' } },
  UserProtocol: { component: UserProtocol, params: { trackName: '用户协议' } },
  AboutUs: { component: AboutUs, params: { trackName: '关于我们' } },
  PrivacyPolicy: { component: PrivacyPolicy, params: { trackName: '隐私政策' } },
  SetLoginInfo: { component: SetLoginInfo, params: { trackName: '完善登录信息' } },
  SettingWithdrawInfo: { component: SettingWithdrawInfo, params: { trackName: '绑定支付宝信息' } },
  CancellationAccount: { component: CancellationAccount, params: { trackName: '注销账号' } },
  CancellationAgreement: { component: CancellationAgreement, params: { trackName: '用户注销协议' } },
  BlackList: { component: BlackList, params: { trackName: '黑名单' } },
  IndividualizationSwitch: { component: IndividualizationSwitch, params: { trackName: '个性化推送' } },
  Rank: { component: Rank, params: { trackName: '排行榜' } },
} satisfies RouteGroup;
