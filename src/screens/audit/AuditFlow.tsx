import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AuditSkeleton } from 'tandor/tandor_components/answer/AnswerSkeleton';
import { QuestionFeed } from 'tandor/tandor_components/answer/QuestionFeed';
import { EmptyStateView } from 'tandor/tandor_components/empty-view/EmptyStateView';
import { GQL } from '#/api/gql';
import { useInFront } from '#/hooks/useInFront';
import type { Category } from '#/screens/answer/category';
import { appStore } from '#/stores';
import { AuditQuestionView } from './AuditQuestionView';
import { AuditScoreModal } from './AuditScoreModal';
import { AuditTipModal } from './AuditTipModal';
import { RejectReasonModal } from './RejectReasonModal';
import { agrees, type Vote } from './vote';

/** The questions under review, one after another. */
export const AuditFlow = observer(function AuditFlow({ category: { id } }: { category: Category }) {
  const [feed] = useState(
    () =>
      new QuestionFeed(() => ({
        fetchQuestions: () =>
          appStore.client.query({
            query: GQL.AuditQuestionsQuery,
            variables: { category_id: id },
            fetchPolicy: 'no-cache',
          }),
        optionChain: 'data.auditQuestions',
      })),
  );
  const inFront = useInFront();
  // Who comes back to an empty page may find new ones.
  useEffect(() => {
    if (inFront && !feed.question) feed.load();
  }, [feed, inFront]);
  const { question, turn, error, empty } = feed;

  const ask = (vote: Vote) => {
    const { audit_tip } = vote.question;
    const voting = {
      question: vote.question,
      // He may have skipped it while the vote was on its way.
      nextQuestion: () => feed.question === vote.question && feed.next(),
    };
    if (audit_tip && !agrees(vote)) AuditTipModal.show({ auditTip: audit_tip });
    else if (vote.accepts) AuditScoreModal.show(voting);
    else RejectReasonModal.show(voting);
  };

  const content = () => {
    if (question) return <AuditQuestionView key={turn} question={question} onVote={ask} onSkip={feed.next} />;
    if (error !== null)
      return <EmptyStateView type="error" description={error} showReload reloadAction={feed.load} />;
    if (empty)
      return (
        <EmptyStateView
          description={'题目审完啦，干的漂亮！\n暂时没有新题目需要审题了，试试去答题吧！'}
          descriptionStyle={styles.empty}
        />
      );
    return <AuditSkeleton />;
  };
  return <View style={[styles.flow, { backgroundColor: Theme.backgroundColor }]}>{content()}</View>;
});

const styles = StyleSheet.create({
  flow: { flex: 1 },
  empty: { fontSize: font(13), lineHeight: font(20), textAlign: 'center' },
});
