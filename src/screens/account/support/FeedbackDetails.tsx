/*
 * Shows a feedback as a thread: the feedback as the list's header, its comments as paged rows and
 * a bar for writing below. Two queries with the same id feed it, and `readAgain` reloads both,
 * whether the list asks, a comment was sent or one was deleted. Quoting does not go through props:
 * it emits `showFeedComment` with the comment, for whoever listens to that event.
 */
import { observer } from 'mobx-react-lite';
import { Keyboard } from 'react-native';
import { GQL } from '#/api/gql';
import { mutateMiddleware, useQueryMiddleware } from '#/api/middleware';
import { events } from '#/base/events';
import { PageContainer } from '#/components/layout/PageContainer';
import { QueryList } from '#/components/list/QueryList';
import { usePagedQuery } from '#/components/list/usePagedQuery';
import type { ScreenProps } from '#/navigation/routeParams';
import { useStores } from '#/stores';
import { CommentActionSheet } from './CommentActionSheet';
import { FeedbackCommentBar } from './FeedbackCommentBar';
import { type FeedbackComment, FeedbackCommentItem } from './FeedbackCommentItem';
import { FeedbackHeader } from './FeedbackHeader';

/** A feedback with what everybody says of it. */
export const FeedbackDetails = observer(function FeedbackDetails(props: ScreenProps<'FeedbackDetails'>) {
  const { route, navigation } = props;
  // Both queries, the comment bar and every reload work with this number, whatever form the route
  // parameter came in.
  const id = Number(route.params.feedback_id);
  const { me } = useStores().userStore;
  const feedback = useQueryMiddleware({ query: GQL.FeedbackQuery, variables: { id } });
  const comments = usePagedQuery({
    query: GQL.FeedbackCommentsQuery,
    variables: { id, type: 'feedbacks' },
    // Tells the paging hook where in the answer the page of comments sits.
    page: (data) => data.comments,
  });

  // Header and rows are reloaded side by side, so the comment count keeps up with the list. Only
  // the answer for the comments is returned, since this stands in for their `refetch`. A failed
  // reload of the feedback becomes null and cannot spoil the other; a failed reload of the
  // comments still rejects.
  const readAgain = async () => {
    const [answer] = await Promise.all([comments.refetch(), feedback.refetch().catch(() => null)]);
    return answer;
  };
  const quote = (comment: FeedbackComment) => events.emit('showFeedComment', comment);
  const remove = (comment: FeedbackComment) =>
    mutateMiddleware({
      mutation: GQL.DeleteCommentMutation,
      variables: { id: comment.id },
      showLoading: true,
      // The reload is not awaited, so the toast shows and the sheet closes without waiting for the
      // fresh rows.
      onCompleted() {
        readAgain();
        Toast.show({ content: '删除成功' });
        CommentActionSheet.hide();
      },
    });
  // The sheet gets a delete handler only for an admin, otherwise undefined. `me.is_admin` is read
  // when the menu opens.
  const openMenu = (comment: FeedbackComment) =>
    CommentActionSheet.show({
      onReport: () =>
        navigation.navigate('Report', { reportable_id: comment.id, reportable_type: 'COMMENT' }),
      onQuote: () => quote(comment),
      onDelete: me.is_admin ? () => remove(comment) : undefined,
    });

  // `refetch` has to come after the spread to replace the one from the hook; otherwise a reload
  // from the list would leave the header stale. `newest` is the id of the first row and undefined
  // while there are no rows.
  return (
    <PageContainer title="反馈详情" white>
      <QueryList
        queryResult={{ ...comments, refetch: readAgain }}
        ListHeaderComponent={<FeedbackHeader feedback={feedback.data?.feedback ?? null} />}
        onScrollBeginDrag={Keyboard.dismiss}
        renderItem={({ item }) => (
          <FeedbackCommentItem item={item} onQuote={() => quote(item)} onMore={() => openMenu(item)} />
        )}
      />
      <FeedbackCommentBar feedbackId={id} newest={comments.rows[0]?.id} onSent={readAgain} />
    </PageContainer>
  );
});
