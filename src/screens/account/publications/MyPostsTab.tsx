/*
 * Lists the user's posts as SpiderPostItem rows from a paged query. The same reread serves
 * useOnReturn and each row's refresh, so a retried import can show its new state.
 */
import { observer } from 'mobx-react-lite';
import { GQL } from '#/api/gql';
import { ListFooter } from '#/components/layout/ListFooter';
import { QueryList } from '#/components/list/QueryList';
import { usePagedQuery } from '#/components/list/usePagedQuery';
import { openPosts } from '#/components/social/openPosts';
import { useOnReturn } from '#/hooks/useOnFocus';
import { useStores } from '#/stores';
import { SpiderPostItem } from './SpiderPostItem';

/** The user's posts, those too whose import still runs or has failed. */
export const MyPostsTab = observer(function MyPostsTab() {
  const { login, me } = useStores().userStore;
  // Nothing is asked while signed out, when the id may be missing and Number would make NaN of it.
  const posts = usePagedQuery({
    query: GQL.UserSpidersQuery,
    variables: { user_id: Number(me.id) },
    options: { skip: !login },
    page: ({ posts }) => posts,
  });
  // Opening a post needs the loaded rows and the paginator info besides the post itself.
  const { rows, data, reread } = posts;
  useOnReturn(reread);
  return (
    <QueryList
      queryResult={posts}
      ListFooterComponent={() => <ListFooter finished />}
      renderItem={({ item }) => (
        <SpiderPostItem
          post={item}
          open={() => openPosts(rows, item, data?.posts?.paginatorInfo)}
          refresh={reread}
        />
      )}
    />
  );
});
