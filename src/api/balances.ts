import { GQL } from './gql';
import type { Reread } from './reread';

/** The reads for `refetchQueries` after everything that pays or costs points: the server counts, never the app. */
export const balances: Reread[] = [
  { query: GQL.MeMetaQuery, variables: { refetch: 1 } },
  { query: GQL.MeContributeQuery, variables: { refetch: 1 } },
];
