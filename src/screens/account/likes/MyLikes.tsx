/*
 * Lists what the logged-in user likes, one `QuestionItem` for each like. `usePagedQuery` reads the
 * pages through `snsClient` and `QueryList` draws its result; without a login the query is to be
 * skipped. Coming back to the screen reads the likes again, since one may have been taken back
 * elsewhere.
 */
import { observer } from 'mobx-react-lite';
import { GQL } from '#/api/gql';
import { ListFooter } from '#/components/layout/ListFooter';
import { PageContainer } from '#/components/layout/PageContainer';
import { QueryList } from '#/components/list/QueryList';
import { usePagedQuery } from '#/components/list/usePagedQuery';
import { useOnReturn } from '#/hooks/useOnFocus';
import { useStores } from '#/stores';
import { QuestionItem } from './QuestionItem';

/**
 * A like can come with neither question nor post; `QuestionItem` would draw nothing for it.
 */
const hasItem = ({ question, post }: { question: unknown; post: unknown }) => Boolean(question || post);

/** The questions and posts that the user likes. */
export const MyLikes = observer(function MyLikes() {
  const { appStore, userStore } = useStores();
  const likes = usePagedQuery({
    query: GQL.LikesQuery,
    variables: { user_id: Number(userStore.me.id) },
    options: { skip: !userStore.login },
    client: appStore.snsClient,
    page: ({ likes }) => likes,
    keep: hasItem,
  });
  // The item's own page has a heart too.
  useOnReturn(likes.reread);
  return (
    <PageContainer title="我的点赞" white>
      <QueryList
        queryResult={likes}
        showsVerticalScrollIndicator={false}
        ListFooterComponent={() => <ListFooter finished />}
        renderItem={({ item }) => <QuestionItem like={item} />}
      />
    </PageContainer>
  );
});
