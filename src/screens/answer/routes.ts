/*
 * Maps route names for answering, exams, psychological tests, auditing and contributing to their
 * screens, whose code comes in through dynamic imports instead of being bound to this table. Each
 * constant picks a named export from its module, and the table at the end joins it to a route name
 * and, for nearly all of them, a name for tracking. A new screen therefore needs both a constant
 * and an entry.
 */
import { lazy } from '#/helpers/lazy';
import type { RouteGroup } from '#/navigation/routeParams';

/**
 * The screens are named exports, while lazy loading in React's manner expects a component under
 * `default`, hence the wrapping in `then`. The property access is type-checked, so renaming an
 * export shows up here at compile time.
 */
const Answer = lazy(() => import('./Answer').then((m) => ({ default: m.Answer })));
/**
 * Shares its module with Answer, so whichever of the two is opened first brings in the code of
 * both. AuditRule and AuditGuide share theirs in the same way.
 */
const AnswerAudit = lazy(() => import('./Answer').then((m) => ({ default: m.AnswerAudit })));
const Exam = lazy(() => import('./exam/Exam').then((m) => ({ default: m.Exam })));
const ExamResult = lazy(() => import('./exam/ExamResult').then((m) => ({ default: m.ExamResult })));
/**
 * The file is called AuditEntry but exports Audit; the route follows the export. RandomAnswer,
 * which comes from AnswerPage, is another such case.
 */
const Audit = lazy(() => import('../audit/AuditEntry').then((m) => ({ default: m.Audit })));
const AuditRule = lazy(() => import('../audit/guides').then((m) => ({ default: m.AuditRule })));
const AuditGuide = lazy(() => import('../audit/guides').then((m) => ({ default: m.AuditGuide })));
const PsychologicalTests = lazy(() =>
  import('./psychology/PsychologicalTests').then((m) => ({ default: m.PsychologicalTests })),
);
/**
 * Replaces PsychologicalTests in the navigation once a result is opened, and is replaced by it
 * when the test is taken again, so repeated tests do not pile up in the history.
 */
const TestResult = lazy(() => import('./psychology/TestResult').then((m) => ({ default: m.TestResult })));
const AnswerChallenge = lazy(() =>
  import('./challenge/AnswerChallenge').then((m) => ({ default: m.AnswerChallenge })),
);
const Question = lazy(() => import('./detail/Question').then((m) => ({ default: m.Question })));
const ReviewQuestion = lazy(() =>
  import('./detail/ReviewQuestion').then((m) => ({ default: m.ReviewQuestion })),
);
const VideoExplanation = lazy(() =>
  import('./detail/VideoExplanation').then((m) => ({ default: m.VideoExplanation })),
);
const Contribute = lazy(() => import('../contribute/Contribute').then((m) => ({ default: m.Contribute })));
const ContributeSubmited = lazy(() =>
  import('../contribute/ContributeSubmited').then((m) => ({ default: m.ContributeSubmited })),
);
const EditCategory = lazy(() =>
  import('../contribute/EditCategory').then((m) => ({ default: m.EditCategory })),
);
const EditExplain = lazy(() => import('../contribute/EditExplain').then((m) => ({ default: m.EditExplain })));
const ContributeRule = lazy(() =>
  import('../contribute/ContributeRule').then((m) => ({ default: m.ContributeRule })),
);
const AuditLog = lazy(() => import('../audit/AuditLog').then((m) => ({ default: m.AuditLog })));
const AuditLogDetail = lazy(() =>
  import('../audit/AuditLogDetail').then((m) => ({ default: m.AuditLogDetail })),
);
const MoreCategories = lazy(() => import('./MoreCategories').then((m) => ({ default: m.MoreCategories })));
const RandomAnswer = lazy(() => import('./AnswerPage').then((m) => ({ default: m.RandomAnswer })));
const Search = lazy(() => import('./search/Search').then((m) => ({ default: m.Search })));

/**
 * Taken from the account screens by the '#/' alias, though its route belongs to this group.
 */
const Contributes = lazy(() =>
  import('#/screens/account/publications/Contributes').then((m) => ({ default: m.Contributes })),
);

/**
 * The keys are the names that screens navigate by: unlockTestResult replaces with 'TestResult' and
 * the result screen with 'PsychologicalTests', so a renamed key has to be changed there too.
 * `satisfies` checks the entries against RouteGroup yet keeps the exact keys and components in the
 * type, which an annotation would widen. PsychologicalTests alone sets a `path`, and AuditLog
 * alone goes without params.
 */
export const answerRoutes = {
  Answer: { component: Answer, params: { trackName: '答题' } },
  AnswerAudit: { component: AnswerAudit, params: { trackName: '答题审题' } },
  Exam: { component: Exam, params: { trackName: '考试' } },
  MoreCategories: { component: MoreCategories, params: { trackName: '更多题库' } },
  Search: { component: Search, params: { trackName: '搜索题库' } },
  ExamResult: { component: ExamResult, params: { trackName: '考试结果' } },
  RandomAnswer: { component: RandomAnswer, params: { trackName: '随机答题' } },
  PsychologicalTests: {
    component: PsychologicalTests,
    params: { trackName: '心理测验' },
    path: 'PsychologicalTests/:categoryId',
  },
  TestResult: { component: TestResult, params: { trackName: '心理测验结果' } },
  Audit: { component: Audit, params: { trackName: '审题' } },
  AuditRule: { component: AuditRule, params: { trackName: '审题指南' } },
  AnswerChallenge: { component: AnswerChallenge, params: { trackName: '答题闯关' } },
  Question: { component: Question, params: { trackName: '他人题目详情' } },
  VideoExplanation: { component: VideoExplanation, params: { trackName: '视频解析' } },
  ReviewQuestion: { component: ReviewQuestion, params: { trackName: '个人题目详情' } },
  Contribute: { component: Contribute, params: { trackName: '出题' } },
  Contributes: { component: Contributes, params: { trackName: '我的出题' } },
  ContributeSubmited: { component: ContributeSubmited, params: { trackName: '出题成功提交结果' } },
  EditCategory: { component: EditCategory, params: { trackName: '出题选择题库' } },
  EditExplain: { component: EditExplain, params: { trackName: '出题解析' } },
  ContributeRule: { component: ContributeRule, params: { trackName: '出题指南' } },
  AuditGuide: { component: AuditGuide, params: { trackName: '审题宝典' } },
  AuditLog: { component: AuditLog },
  AuditLogDetail: { component: AuditLogDetail, params: { trackName: '审题记录详情' } },
} satisfies RouteGroup;
