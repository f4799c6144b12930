import { useState } from 'react';
import { GQL } from '#/api/gql';
import { mutateMiddleware, queryMiddleware } from '#/api/middleware';
import { useAppState } from '#/hooks/useAppState';
import { readClipboard, writeClipboard } from '#/services/clipboard';
import { userStore } from '#/stores';

/** What the server has refused stays in the clipboard, and isn't sent again. */
let refused = '';

/** Takes the invitation that the user has copied: whoever sent it becomes his inviter. */
export async function getInviteInfo(): Promise<void> {
  const inviteCode = await readClipboard();
  if (!TOKEN || inviteCode.length <= 5 || !inviteCode.includes(Config.AppName) || inviteCode === refused)
    return;
  mutateMiddleware({
    mutation: GQL.BindInvitationMutation,
    variables: { inviteCode },
    onCompleted({ data }) {
      if (isEmpty(data.bindInvitation)) return;
      Toast.show({ content: '受邀成功' });
      queryMiddleware({ query: GQL.SelfIsInvitedQuery, variables: { user_id: userStore.me.id ?? '' } });
      writeClipboard('');
    },
    onError() {
      refused = inviteCode;
    },
  });
}

/** Looks for a copied invitation when the user returns to the app; not in the first seconds. */
export function useCheckInviteCode(): void {
  const [begin] = useState(() => Date.now() + 4000);
  useAppState(() => {
    if (Date.now() >= begin) getInviteInfo();
  });
}
