import { useState } from 'react';
import { GQL } from '#/api/gql';
import { mutateMiddleware, queryMiddleware } from '#/api/middleware';
import { isRecent } from '#/helpers/clock';
import { useAppState } from '#/hooks/useAppState';
import { readClipboard, writeClipboard } from '#/services/clipboard';
import { userStore } from '#/stores';

/** Takes the invitation that the user has copied: whoever sent it becomes his inviter. Any answer uses it up. */
export async function getInviteInfo(): Promise<void> {
  if (!TOKEN) return;
  const inviteCode = await readClipboard();
  if (inviteCode.length <= 5 || !inviteCode.includes(Config.AppName)) return;
  const empty = () => writeClipboard('');
  mutateMiddleware({
    mutation: GQL.BindInvitationMutation,
    variables: { inviteCode },
    onCompleted({ data }) {
      empty();
      if (isEmpty(data.bindInvitation)) return;
      Toast.show({ content: '受邀成功' });
      queryMiddleware({ query: GQL.SelfIsInvitedQuery, variables: { user_id: userStore.me.id ?? '' } });
    },
    onError: empty,
  });
}

/** Looks for a copied invitation when the user returns to the app; not in the first seconds. */
export function useCheckInviteCode(): void {
  const [startedAt] = useState(Date.now);
  useAppState(() => {
    if (!isRecent(startedAt, 4000)) getInviteInfo();
  });
}
