import type { TabName } from '#/navigation/rootNavigation';
import type { RouteName, RouteParams } from '#/navigation/routeParams';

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

type Names = { routeNames: readonly string[] };
/** The state of the stack, in which the tabs stand. */
type Stack = Names & { routes: readonly { state?: Partial<Names> }[] };

/** Whether a route or tab that the server has named, such as "LuckDraw", is there and opens by itself. */
export function opensAlone(route: unknown, { routeNames, routes }: Stack): route is RouteName | TabName {
  const names = [routeNames, ...routes.map(({ state }) => state?.routeNames ?? [])].flat();
  return names.includes(route as string) && !((route as string) in dependent);
}
