import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AuditSkeleton } from 'tandor/tandor_components/answer/AnswerSkeleton';
import type { Question } from 'tandor/tandor_components/answer/question';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { events } from '#/base/events';
import { FocusAwareStatusBar } from '#/components/base/FocusAwareStatusBar';
import { CommentOverlay, type CommentOverlayHandle } from '#/components/comment/CommentOverlay';
import { EmptyView } from '#/components/layout/EmptyView';
import { TitleNavBar } from '#/components/layout/NavBar';
import { useInFront } from '#/hooks/useInFront';
import type { OpenedQuestion } from '#/navigation/routeParams';
import { QuestionShareOptions } from '../QuestionShareOptions';
import { QuestionPreview } from './QuestionPreview';

type Props = {
  opened: OpenedQuestion;
  /** In place of what can be done with anybody's question. */
  showMore?: (question: Question) => void;
};

/** The page of one question outside of answering. */
export const QuestionDetail = observer(function QuestionDetail({ opened, showMore }: Props) {
  const { data, loading, error, refetch } = useQueryMiddleware({
    query: GQL.QuestionQuery,
    variables: { id: opened.id },
    options: { fetchPolicy: 'cache-first' },
  });
  const question = data?.question;
  const comments = useRef<CommentOverlayHandle>(null);
  const inFront = useInFront();
  useEffect(() => {
    if (inFront) return events.listen('showComment', () => comments.current?.showComment());
  }, [inFront]);

  const content = () => {
    if (question) return <QuestionPreview question={question} category={opened.category} />;
    if (loading) return <AuditSkeleton answer />;
    if (error)
      return <EmptyView type="error" description={error.message} showReload reloadAction={refetch} />;
    return (
      <EmptyView
        description={'暂时没有题目了，试试去出题吧！\n或先去其它分类下答题吧~'}
        descriptionStyle={styles.empty}
      />
    );
  };

  return (
    <View style={[styles.page, { backgroundColor: Theme.backgroundColor }]}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <TitleNavBar
        title="题目详情"
        navBarStyle={{ borderBottomColor: Theme.backgroundColor }}
        rightComponent={
          question && (
            <QuestionShareOptions
              question={question}
              category={question.category ?? undefined}
              showMoreOption={showMore && (() => showMore(question))}
            />
          )
        }
      />
      {content()}
      {question && <CommentOverlay ref={comments} media={question} commentType="questions" />}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  empty: { fontSize: font(13), lineHeight: font(18), textAlign: 'center' },
});
