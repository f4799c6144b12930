/*
 * Runs the reviewer exam for one category. Fetched questions go into a ReviewerExam, which says
 * what to show: a question to vote on, a question to answer, or the result. Both kinds of question
 * report back through exam.count and, after a pause or a confirmed tip, move on through next,
 * which fetches more when the questions have run out before the exam is done.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AuditSkeleton } from 'tandor/tandor_components/answer/AnswerSkeleton';
import { EmptyStateView } from 'tandor/tandor_components/empty-view/EmptyStateView';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import type { Category } from '#/screens/answer/category';
import { AuditQuestionView } from '../AuditQuestionView';
import { AuditTipModal } from '../AuditTipModal';
import { agrees, type Vote } from '../vote';
import { AuditExamQuestion } from './AuditExamQuestion';
import { AuditExamResult } from './AuditExamResult';
import { ExamProgress } from './ExamProgress';
import { ReviewerExam } from './ReviewerExam';
import { Ribbon } from './Ribbon';

type Props = {
  category: Category;
  /** Asks for the user's record again. Answers none if that failed. */
  updateAuditerStatus: () => Promise<object | null>;
  endExam: () => void;
};

/** So long, in ms, one sees how an answer went, and that a vote was right. */
const afterAnswer = 1000;
const afterVote = 100;

export const AuditExam = observer(function AuditExam(props: Props) {
  const { category, updateAuditerStatus, endExam } = props;
  const [exam] = useState(() => new ReviewerExam());
  const { data, loading, error, refetch } = useQueryMiddleware({
    query: GQL.AuditTestQuestionQuery,
    variables: { category_id: category.id },
    options: { fetchPolicy: 'no-cache' },
  });
  // The effect calls this without an argument and so takes the data of its render, while load
  // passes the answer it has just received. If a refetch also changes data, the same answer comes
  // here both ways.
  const take = (answer = data) => {
    if (answer?.auditTestQuestion) exam.add(answer.auditTestQuestion);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: when an answer comes
  useEffect(take, [data]);
  /** The next answer may equal the last one, which changes no `data`. */
  const load = () =>
    refetch().then(
      (answer) => take(answer.data),
      () => null,
    );

  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Stops the pending step when the screen goes away, so that next neither moves the exam on nor
  // fetches for it afterwards.
  useEffect(() => () => clearTimeout(pause.current), []);
  const next = () => {
    exam.next();
    // Without a question there are two cases: a finished exam goes on to its result, and an
    // unfinished one needs more questions.
    if (!exam.question && !exam.done) load();
  };
  const nextAfter = (ms: number) => {
    pause.current = setTimeout(next, ms);
  };
  const answered = (right: boolean) => {
    exam.count(right);
    nextAfter(afterAnswer);
  };
  const voted = (vote: Vote) => {
    const right = agrees(vote);
    exam.count(right);
    // A right vote moves on by itself after 100 ms. A wrong one sets no timer, so the explanation
    // stays until the user confirms it.
    if (right) nextAfter(afterVote);
    else AuditTipModal.show({ auditTip: vote.question.audit_tip, onConfirm: next });
  };
  const startAgain = () => {
    // Reset comes first, because load adds its questions to this same exam.
    exam.reset();
    load();
  };

  const { question, position } = exam;
  // A question that is still there goes before the result, so the last one can stay in view for
  // its pause even if the exam already counts as done.
  if (exam.done && !question)
    return (
      <AuditExamResult
        exam={exam}
        category={category}
        startAgain={startAgain}
        updateAuditerStatus={updateAuditerStatus}
        endExam={endExam}
      />
    );
  if (!question) {
    if (loading) return <AuditSkeleton />;
    if (error)
      return <EmptyStateView type="error" description={error.message} showReload reloadAction={load} />;
    // The questions have arrived but aren't in the exam yet, since the effect that adds them runs
    // after the render. Without this line the text for an empty category would flash up.
    if (data?.auditTestQuestion?.questions.length) return <AuditSkeleton />;
    return (
      <EmptyStateView
        description={'暂时没有题目了，试试去答题吧！\n或先去其它分类下审题吧~'}
        descriptionStyle={styles.empty}
      />
    );
  }
  // The position as key mounts a new view for each question. AuditExamQuestion relies on that,
  // because it makes its store only once.
  return (
    <View style={[styles.page, { backgroundColor: Theme.backgroundColor }]}>
      <ExamProgress exam={exam} />
      {exam.votes ? (
        <AuditQuestionView
          key={position}
          question={question}
          header={<Ribbon picture="audit/ic_audit_exam_quesiton_title.png" />}
          onVote={voted}
        />
      ) : (
        <AuditExamQuestion key={position} question={question} onAnswer={answered} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  empty: { fontSize: font(13), lineHeight: font(20), textAlign: 'center' },
});
