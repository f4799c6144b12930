/*
 * Lists a person's posts under the profile header. usePagedQuery brings the pages and is given
 * isPublished as its filter; while it reports loading, the skeleton stands in for the header as
 * well as the rows. Each row also gets the loaded rows, so that a press can open the post among
 * them.
 */
import { observer } from 'mobx-react-lite';
import { GQL } from '#/api/gql';
import { EmptyView } from '#/components/layout/EmptyView';
import { ListFooter } from '#/components/layout/ListFooter';
import { QueryList } from '#/components/list/QueryList';
import { usePagedQuery } from '#/components/list/usePagedQuery';
import type { Person } from './person';
import { UserPostItem } from './UserPostItem';
import { UserProfileHeader } from './UserProfileHeader';
import { UserProfileSkeleton } from './UserProfileSkeleton';

/** Imports that have no video yet are for their owner's list alone. */
const isPublished = ({ video }: { video: unknown }) => Boolean(video);

/** What somebody has posted. */
export const UserPostsTab = observer(function UserPostsTab({ userInfo }: { userInfo: Person }) {
  const posts = usePagedQuery({
    query: GQL.UserPostsQuery,
    variables: { user_id: userInfo.id },
    // Tells the paged query where in the answer the page lies.
    page: ({ posts }) => posts,
    keep: isPublished,
  });
  // This return has to stay below the hook, since hooks must run in the same order on every
  // render.
  if (posts.loading) return <UserProfileSkeleton />;
  return (
    <QueryList
      queryResult={posts}
      ListHeaderComponent={<UserProfileHeader user={userInfo} />}
      ListEmptyComponent={Nothing}
      ListFooterComponent={() => <ListFooter finished />}
      renderItem={({ item }) => <UserPostItem post={item} posts={posts.rows} userInfo={userInfo} />}
    />
  );
});

const Nothing = () => <EmptyView description="空空如也，没有发布过动态" />;
