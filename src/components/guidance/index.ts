export { beginnerGuidance } from './beginnerGuidance';
export { ClickWithdrawGuidance } from './ClickWithdrawGuidance';
export { ExamGuidance } from './ExamGuidance';
export { LuckdrawGuidance } from './LuckdrawGuidance';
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
