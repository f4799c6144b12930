import { GQL } from './gql';
import { queryMiddleware } from './middleware';

/** Counts anew what waits unread: every badge that shows it follows. */
export function refreshUnread(): void {
  if (TOKEN) queryMiddleware({ query: GQL.UserUnreadQuery });
}
