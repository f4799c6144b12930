import { gql, type TypedDocumentNode } from '@apollo/client';
import { useFragment } from '@apollo/client/react';
import { useStores } from '#/stores';
import type { WithdrawUser } from './WithdrawStore';

/** What the wallet tells of its user, as far as that is known. */
export type KnownWallet = Partial<
  Pick<WithdrawUser, 'gold' | 'exchange_rate' | 'today_contributes' | 'wallet'>
>;

const known: TypedDocumentNode<KnownWallet> = gql`
  fragment KnownWallet on User {
    gold
    exchange_rate
    today_contributes
    wallet {
      id
      total_withdraw_amount
      bind_platforms {
        alipay
        wechat
        qq
      }
      platforms {
        alipay
      }
    }
  }
`;

/** His record may be that of his last visit: what other screens have read since counts more. */
export function useKnownWallet(user: WithdrawUser | null): KnownWallet {
  const { appStore, userStore } = useStores();
  const { id = null } = userStore.me;
  const { data } = useFragment({
    client: appStore.client,
    fragment: known,
    from: id === null ? null : { __typename: 'User', id },
  });
  const read = (data ?? {}) as KnownWallet;
  return {
    ...(user ?? read),
    gold: read.gold ?? user?.gold,
    today_contributes: read.today_contributes ?? user?.today_contributes,
  };
}
