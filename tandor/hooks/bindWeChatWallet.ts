/*
 * Gets a code from WeChat and has the server bind it to the signed-in user, then reads that user's
 * data again. The user's id is noted before WeChat opens and compared afterwards, so a code is
 * never sent for somebody who signed in meanwhile.
 */
import { askWechat } from '#/services/wechatAuth';
import { GQL } from '../gql';
import { appStore, notificationStore, userStore } from '../stores';
import { errorMessage } from '../utils/errorMessage';
import { unreachable } from '../utils/WeChatAuth';

const refusals = { ...unreachable, refused: '登录授权发生错误' };

type Callbacks = { onSuccess?: (oauthId?: string | null) => void; onFailed?: (reason: string) => void };

/** Binds the user's WeChat for withdrawals. */
export async function bindWeChatWallet({ onSuccess, onFailed }: Callbacks = {}): Promise<void> {
  const { id } = userStore.me;
  const answer = await askWechat();
  if ('refusal' in answer) return onFailed?.(refusals[answer.refusal]);
  // WeChat may keep the user for long: somebody else may be here by now.
  if (userStore.me.id !== id) return onFailed?.(refusals.refused);

  notificationStore.toggleLoadingVisible();
  // With `errorPolicy: 'all'` a GraphQL error comes back as `error` instead of being thrown, so
  // the second toggle is still reached.
  const { data, error } = await appStore.client.mutate({
    mutation: GQL.bindOAuth,
    variables: { input: { code: answer.code, oauth_type: 'WECHAT' } },
    errorPolicy: 'all',
    refetchQueries: [{ query: GQL.meMetaQuery }, { query: GQL.userQuery, variables: { id: Number(id) } }],
  });
  notificationStore.toggleLoadingVisible();
  if (error) onFailed?.(errorMessage(error));
  else onSuccess?.(data?.bindOAuth?.oauth_id);
}
