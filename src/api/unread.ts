import { GQL } from './gql';
import { reread } from './reread';

/** Counts anew what waits unread: every badge that shows it follows. */
export function refreshUnread(): void {
  if (TOKEN) reread({ query: GQL.UserUnreadQuery });
}
