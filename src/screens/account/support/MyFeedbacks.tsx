/*
 * Lists the feedbacks of the logged-in user page by page and opens the tapped one as a thread. The
 * user's id goes into the query, and the paged result goes to the list as it is.
 */
import { observer } from 'mobx-react-lite';
import { GQL } from '#/api/gql';
import { ListFooter } from '#/components/layout/ListFooter';
import { PageContainer } from '#/components/layout/PageContainer';
import { QueryList } from '#/components/list/QueryList';
import { usePagedQuery } from '#/components/list/usePagedQuery';
import type { ScreenProps } from '#/navigation/routeParams';
import { useStores } from '#/stores';
import { FeedbackItem } from './FeedbackItem';

/**
 * Defined outside the screen to stay the same function between renders. A new one each time would
 * count as another component type, and React would mount the footer afresh.
 */
const TheEnd = () => <ListFooter finished />;

/** What the user has written to us. */
export const MyFeedbacks = observer(function MyFeedbacks({ navigation }: ScreenProps<'MyFeedbacks'>) {
  const { login, me } = useStores().userStore;
  const feedbacks = usePagedQuery({
    query: GQL.FeedbacksQuery,
    variables: { user_id: Number(me.id) },
    // The server would take nobody for everybody.
    options: { skip: !login },
    // The rows are paged from the `feedbacks` part of the answer.
    page: (data) => data.feedbacks,
  });
  // Only the id travels to `FeedbackDetails`, which then reads the feedback itself.
  return (
    <PageContainer title="我的反馈" white>
      <QueryList
        queryResult={feedbacks}
        ListFooterComponent={TheEnd}
        renderItem={({ item }) => (
          <FeedbackItem
            item={item}
            onPress={() => navigation.navigate('FeedbackDetails', { feedback_id: item.id })}
          />
        )}
      />
    </PageContainer>
  );
});
