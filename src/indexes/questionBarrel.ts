/** What shows a question. */
export { ExplanationView as Explain } from 'tandor/tandor_components/answer/ExplanationView';
export { Information } from 'tandor/tandor_components/answer/Information';
export { QuestionBody } from 'tandor/tandor_components/answer/QuestionBody';
export { SelectionItem } from 'tandor/tandor_components/answer/SelectionItem';
export { Selections } from 'tandor/tandor_components/answer/Selections';
export { Audit } from '#/screens/audit/Audit';
export { AuditStatus } from '#/screens/audit/AuditStatus';
