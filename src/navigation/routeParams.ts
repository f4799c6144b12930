import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { Question } from 'tandor/tandor_components/answer/question';
import type { ReportableEnum } from '#/api/types';
import type { Post } from '#/components/video/post';
import type { Category } from '#/screens/answer/category';
import type { BattleResult, CompetitionStore } from '#/screens/battle/CompetitionStore';
import type { Friend } from '#/screens/social/chat/ChatStore';
import type { Notice } from '#/screens/social/notifications/notice';

/** What each route takes. A screen's author narrows the entry of his route here. */
type Any = Record<string, unknown> | undefined;

type CategoryParams = { category?: Category; question_id?: null } | undefined;

/** Posts to swipe through. With `paginatorInfo` the first author's further posts follow. */
type VideoPostParams = {
  medium: Post[];
  index?: number;
  isPost?: boolean;
  paginatorInfo?: { currentPage?: number | null; hasMorePages?: boolean | null } | null;
};

/** What opens a question knows at least its id. */
export type OpenedQuestion = {
  id: number;
  status?: number | null;
  category?: { name?: string | null; tips?: string | null } | null;
};

/** What WeChat says of somebody who has just allowed it. */
type WechatAuthorisation = { access_token: string; unionid: string };

/** One's own profile, as far as the screen before knows it. */
type ProfileShown = {
  name?: string | null;
  avatar?: string | null;
  gender?: number | null;
  profile?: { introduction?: string | null; birthday?: string | null; age?: number | string | null } | null;
};

export type RouteParams = {
  Main: { screen?: 'Home' | 'Video' | 'Task' | 'Profile'; params?: Any } | undefined;

  // account
  Login: undefined;
  ForgetPassword: { account?: string } | undefined;
  RetrievePassword: { account: string; time?: number | null };
  PhoneBind: { data?: WechatAuthorisation } | undefined;
  VerificationPhone: { phone: string; time?: number | null; data?: WechatAuthorisation };
  RegisterSetPassword: { phone: string };
  PasswordLogin: undefined;
  ModifyPassword: undefined;
  EditProfile: { user?: ProfileShown } | undefined;
  Favorites: undefined;
  History: undefined;
  MyPublish: { initialPage?: number } | undefined;
  MyLikes: undefined;
  Feedback: { activeIndex?: number } | undefined;
  FeedbackDetails: { feedback_id: number | string };
  WriteFeedback: undefined;
  MyFeedbacks: undefined;
  Report: { reportable_id: number; reportable_type: ReportableEnum };
  /** His `id` tells who it is; the rest fills the first moment. */
  User: { user: { id?: number | string | null; name?: string | null; avatar?: string | null } };
  Medal: { user: { id?: number | string | null } };
  Setting: undefined;
  AccountSecurity: undefined;
  GradeDescription: undefined;
  UserProtocol: { callback?: () => void } | undefined;
  AboutUs: undefined;
  PrivacyPolicy: { callback?: () => void } | undefined;
  /** The number of an account that has one already. */
  SetLoginInfo: { phone?: string | null } | undefined;
  SettingWithdrawInfo: undefined;
  CancellationAccount: undefined;
  CancellationAgreement: undefined;
  BlackList: undefined;
  IndividualizationSwitch: undefined;
  Rank: undefined;

  // answer
  Answer: CategoryParams;
  AnswerAudit: CategoryParams;
  Exam:
    | { category?: Category; question_id?: null; questions?: Question[]; viewableQuestionIndex?: number }
    | undefined;
  MoreCategories: { categories: Category[]; title: string; tag?: { name?: string | null } };
  Search: undefined;
  ExamResult: { category: Category; questions: Question[] };
  RandomAnswer: undefined;
  PsychologicalTests: { category: { id: number; name?: string | null } };
  TestResult: {
    question: { id: number };
    /** The option to which the answers have led. */
    select: { Value: string | number };
    /** Others with the same result. */
    answers?: { user: { id?: number; name?: string | null; avatar?: string | null } }[];
  };
  Audit: CategoryParams;
  AuditRule: undefined;
  Matching: { repeat?: boolean } | undefined;
  Compete: { store: CompetitionStore; isGuessSong?: boolean };
  GameSettlement: { store: CompetitionStore; result?: BattleResult };
  AnswerChallenge: undefined;
  Question: { question: OpenedQuestion };
  VideoExplanation: { video?: NonNullable<Question['explanation']>['video'] };
  ReviewQuestion: { question: OpenedQuestion };
  Contribute:
    | {
        category?: Category;
        isVideoQuestion?: boolean;
        video?: { id?: number } | null;
      }
    | undefined;
  Contributes: Any;
  ContributeSubmited: { noTicket?: boolean; isVideoQuestion?: boolean } | undefined;
  EditCategory: undefined;
  EditExplain: undefined;
  ContributeRule: undefined;
  AuditGuide: undefined;
  AuditLog: undefined;
  AuditLogDetail: { question: { id: number } };

  // video
  VideoPost: VideoPostParams;
  /** Its `id` tells which; the rest fills the first moment. */
  Movie: { movie: { id: number; name?: string | null; cover?: string | null } };
  MovieSearch: undefined;

  // social
  Society: { follower?: boolean } | undefined;
  Notification: undefined;
  SystemNotification: undefined;
  OfficialNotice: undefined;
  CommentNotification: undefined;
  FansNotification: undefined;
  PushNotification: { content: string; name: string; time: string };
  LikeNotification: undefined;
  NoticeItemDetail: { notice: Notice };
  Chat: { user: Friend; chat?: { id: number } | null };
  MyInvites: undefined;
  Invite: undefined;
  InviteIncome: { invite?: { wallet?: { id: number } | null } } | undefined;
  InviteRule: undefined;

  // task pages
  SubmitTask: { task: { id: number } };
  SpiderVideoTask: undefined;
  LuckDraw: undefined;

  // wallet
  Withdraw: undefined;
  withdrawLogDetails: { withdraw_id: number };
  WithdrawApply: { amount?: number };
  JingdongWithdrawResult:
    | {
        amount?: number;
        /** Why there is no new withdrawal. */
        message?: string;
      }
    | undefined;
  Bill: { initialPage?: number } | undefined;
  AlipayVerification: undefined;
  BindAlipay: { account: string; time?: number | null };
};

export type RouteName = keyof RouteParams;

/** The props of a route's screen. */
export type ScreenProps<Name extends RouteName> = NativeStackScreenProps<RouteParams, Name>;

/** One registered screen. `trackName` is the page's name in page tracking; `path` is declared but not linked yet. */
export type RouteEntry<Name extends RouteName = RouteName> = {
  component: ComponentType<ScreenProps<Name>>;
  params?: { trackName: string };
  path?: string;
};

export type RouteGroup = { [Name in RouteName]?: RouteEntry<Name> };

declare global {
  namespace ReactNavigation {
    // Gives every `useNavigation()` the routes above.
    interface RootParamList extends RouteParams {}
  }
}
