import { useQuery } from '@apollo/client/react';
import { GQL } from '../gql';

/** Fills the cache for the search page and, once `already`, for the wallet. */
export function usePreloadData({ already }: { already?: boolean }): void {
  useQuery(GQL.searchHotKeywordsQuery, { variables: { type: 'SEARCH' } });
  useQuery(GQL.getWithdrawAmountList, { fetchPolicy: 'network-only', skip: !already });
}
