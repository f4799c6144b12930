import { GQL } from './gql';
import type { Refetched } from './middleware';

/** The reads for `refetchQueries` after everything that pays or costs points: the server counts, never the app. */
export const balances: Refetched[] = [{ query: GQL.MeMetaQuery, variables: { refetch: 1 } }];
