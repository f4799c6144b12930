import type { RouteName, RouteParams } from '#/navigation/routeParams';

export const tabs = ['Home', 'Video', 'Task', 'Profile'] as const;
export type TabName = (typeof tabs)[number];

type Dependent = {
  [Name in RouteName]: undefined extends RouteParams[Name] ? never : Name;
}[RouteName];

/** Routes that are nothing without what the screen before hands them. */
const dependent: Record<Dependent, true> = {
  RetrievePassword: true,
  VerificationPhone: true,
  RegisterSetPassword: true,
  FeedbackDetails: true,
  Report: true,
  User: true,
  Medal: true,
  MoreCategories: true,
  ExamResult: true,
  PsychologicalTests: true,
  TestResult: true,
  Compete: true,
  GameSettlement: true,
  Question: true,
  VideoExplanation: true,
  ReviewQuestion: true,
  AuditLogDetail: true,
  VideoPost: true,
  Movie: true,
  PushNotification: true,
  NoticeItemDetail: true,
  Chat: true,
  SubmitTask: true,
  withdrawLogDetails: true,
  WithdrawApply: true,
  BindAlipay: true,
};

/** Whether a route or tab that the server has named, such as "LuckDraw", is there and opens by itself. */
export const opensAlone = (
  route: unknown,
  { routeNames }: { routeNames: readonly string[] },
): route is RouteName | TabName =>
  [...routeNames, ...tabs].includes(route as string) && !((route as string) in dependent);
