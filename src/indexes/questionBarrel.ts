/** What shows a question. */
export { AnswerQuestions } from 'tandor/tandor_components/answer/AnswerQuestions';
export { ExplanationView as Explain } from 'tandor/tandor_components/answer/ExplanationView';
export { Information } from 'tandor/tandor_components/answer/Information';
export { QuestionBody } from 'tandor/tandor_components/answer/QuestionBody';
export { AnswerShareButton } from 'tandor/tandor_components/answer/QuestionShareButton';
export { SelectionItem } from 'tandor/tandor_components/answer/SelectionItem';
export { Selections } from 'tandor/tandor_components/answer/Selections';
export { Audit } from '#/screens/audit/Audit';
export { AuditStatus } from '#/screens/audit/AuditStatus';
