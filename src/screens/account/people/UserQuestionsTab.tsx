/*
 * Lists a person's published questions under the profile header, ordered by creation or by number
 * of answers. The tab owns the order: the header's switch flips it, which changes the query's
 * variables. The answer carries the user as well as the questions, and both end up in this list.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { GQL } from '#/api/gql';
import { EmptyView } from '#/components/layout/EmptyView';
import { ListFooter } from '#/components/layout/ListFooter';
import { QueryList } from '#/components/list/QueryList';
import { usePagedQuery } from '#/components/list/usePagedQuery';
import type { Person } from './person';
import { UserQuestionItem } from './UserPostItem';
import { UserProfileHeader } from './UserProfileHeader';
import { UserProfileSkeleton } from './UserProfileSkeleton';

/** The questions that somebody has written. */
export const UserQuestionsTab = observer(function UserQuestionsTab({ userInfo }: { userInfo: Person }) {
  const [orderByHot, setOrder] = useState(false);
  const questions = usePagedQuery({
    query: GQL.UserInfoQuery,
    variables: {
      id: userInfo.id,
      order: orderByHot ? 'ANSWERS_COUNT' : 'CREATED_AT',
      filter: 'publish',
    },
    // An answer without a user gives undefined here instead of throwing.
    page: ({ user }) => user?.questions,
  });
  if (questions.loading) return <UserProfileSkeleton />;
  // The later spread wins, so the fields of the answer replace the given ones, nulls included.
  // Without data it adds nothing. This merged person is for the header; the rows still get
  // userInfo.
  const user = { ...userInfo, ...questions.data?.user };
  return (
    <QueryList
      queryResult={questions}
      ListHeaderComponent={
        <UserProfileHeader
          user={user}
          isQuestion
          hasQuestion={questions.rows.length > 0}
          orderByHot={orderByHot}
          switchOrder={() => setOrder(!orderByHot)}
        />
      }
      ListEmptyComponent={Nothing}
      ListFooterComponent={() => <ListFooter finished />}
      renderItem={({ item }) => <UserQuestionItem question={item} userInfo={userInfo} />}
    />
  );
});

const Nothing = () => <EmptyView description="空空如也，没有出过题目" />;
