import { lazy } from '#/helpers/lazy';

export { beginnerGuidance } from './beginnerGuidance';
export { ClickWithdrawGuidance } from './ClickWithdrawGuidance';
export { ExamGuidance } from './ExamGuidance';
export { TaskGuidance } from './TaskGuidance';
export { TomorrowWithdrawGuidance } from './TomorrowWithdrawGuidance';
export {
  AnswerGuidance,
  AnswerWithdrawGuidance,
  InviteTaskGuidance,
  NewUserGuidance,
  SetQuestionGuidance,
  VideoGuidance,
} from './views';
export { WithdrawGuidance } from './WithdrawGuidance';

/** Its animations are large, and few see them. */
export const LuckdrawGuidance = lazy(() =>
  import('./LuckdrawGuidance').then((m) => ({ default: m.LuckdrawGuidance })),
);
