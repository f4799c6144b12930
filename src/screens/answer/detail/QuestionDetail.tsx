/*
 * Draws the page of one question, found by the id it was opened with, under a title bar with share
 * options. The query shows what the cache holds and then asks the server as well; as long as there
 * is no question, a placeholder gets the loading state, the error and the reload. The comment
 * button sits deeper, in the preview, and reaches the overlay held here through the showComment
 * event.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Question } from 'tandor/tandor_components/answer/question';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { events } from '#/base/events';
import { FocusAwareStatusBar } from '#/components/base/FocusAwareStatusBar';
import { CommentOverlay, type CommentOverlayHandle } from '#/components/comment/CommentOverlay';
import { TitleNavBar } from '#/components/layout/NavBar';
import { useInFront } from '#/hooks/useInFront';
import type { OpenedQuestion } from '#/navigation/routeParams';
import { NoQuestion } from '../NoQuestion';
import { QuestionShareOptions } from '../QuestionShareOptions';
import { QuestionPreview } from './QuestionPreview';

type Props = {
  /**
   * Its id drives the query and its category goes to the preview, while the share options use the
   * category of the loaded question.
   */
  opened: OpenedQuestion;
  /** In place of what can be done with anybody's question. */
  showMore?: (question: Question) => void;
};

/** The page of one question outside of answering. */
export const QuestionDetail = observer(function QuestionDetail({ opened, showMore }: Props) {
  const { data, loading, error, refetch } = useQueryMiddleware({
    query: GQL.QuestionQuery,
    variables: { id: opened.id },
    options: { fetchPolicy: 'cache-and-network' },
  });
  const question = data?.question;
  const comments = useRef<CommentOverlayHandle>(null);
  const inFront = useInFront();
  useEffect(() => {
    // The handler ignores the question sent with the event, so only the page in front may listen;
    // otherwise mounted pages beneath would open their comments too. What listen returns serves as
    // the effect's cleanup.
    if (inFront) return events.listen('showComment', () => comments.current?.showComment());
  }, [inFront]);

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
      {question ? (
        <QuestionPreview question={question} category={opened.category} />
      ) : (
        <NoQuestion loading={loading} error={error} reload={refetch} />
      )}
      {question && <CommentOverlay ref={comments} media={question} commentType="questions" />}
    </View>
  );
});

const styles = StyleSheet.create({ page: { flex: 1 } });
