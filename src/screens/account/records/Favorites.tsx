/*
 * Shows the favourite questions in a page around one paged list. Removing a row and returning to
 * the screen both call the same `reread`, so the list follows changes made here and on the
 * question's page.
 */
import { observer } from 'mobx-react-lite';
import { GQL } from '#/api/gql';
import { PageContainer } from '#/components/layout/PageContainer';
import { QueryList } from '#/components/list/QueryList';
import { usePagedQuery } from '#/components/list/usePagedQuery';
import { useOnReturn } from '#/hooks/useOnFocus';
import { FavoriteQuestionItem } from './FavoriteQuestionItem';

/** The questions that the user keeps. */
export const Favorites = observer(function Favorites() {
  return (
    <PageContainer title="我的收藏" white contentViewStyle={{ backgroundColor: Theme.cardColor }}>
      <FavoriteQuestionList />
    </PageContainer>
  );
});

/**
 * An entry without a question would render as nothing in `FavoriteQuestionItem`. Being defined
 * outside the component, this stays the same function on each render.
 */
const hasQuestion = ({ question }: { question: unknown }) => Boolean(question);

function FavoriteQuestionList() {
  const favorites = usePagedQuery({
    query: GQL.FavoriteQuestionsQuery,
    variables: { type: 'QUESTION' },
    page: ({ favorites }) => favorites,
    keep: hasQuestion,
  });
  // The question's own page has a star too.
  useOnReturn(favorites.reread);
  return (
    <QueryList
      queryResult={favorites}
      renderItem={({ item }) => <FavoriteQuestionItem favorite={item} onRemoved={favorites.reread} />}
    />
  );
}
