import { useEffect } from 'react';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import type { MeQuery } from '#/api/types';
import { useBackOnline } from '#/hooks/useBackOnline';
import { useOnFocus } from '#/hooks/useOnFocus';
import { useStores } from '#/stores';

type Answer = NonNullable<MeQuery['me']>;

/** Neither his name nor his accounts: this is kept in the open. */
const figuresOf = (user: Answer) => ({
  gold: user.gold,
  exchange_rate: user.exchange_rate,
  exp: user.exp,
  next_level_exp: user.next_level_exp,
  level: user.level,
  follow_users_count: user.follow_users_count,
  followers_count: user.followers_count,
});

/** The signed-in user as the server knows him; until it has answered, as the app does, with his last known figures. */
export function useShownUser() {
  const { appStore, userStore } = useStores();
  const { me, login } = userStore;
  const { data, refetch } = useQueryMiddleware({ query: GQL.MeQuery, options: { skip: !me.id } });
  const readAgain = () => {
    if (me.id) refetch().catch(() => null);
  };
  useOnFocus(readAgain);
  useBackOnline(readAgain);
  const answer = data?.me;
  useEffect(() => {
    if (answer) appStore.updateUserCache(figuresOf(answer));
  }, [answer, appStore]);

  if (login && answer) return { ...answer, avatar: me.avatar };
  const known = { ...me, ...(appStore.userCache as Partial<ReturnType<typeof figuresOf>> | null) };
  return {
    follow_users_count: 0,
    followers_count: 0,
    exp: 0,
    ...known,
    id: Number(me.id ?? -1),
    name: me.name || 'zoro',
    avatar: me.avatar || cdnUri('ic_default_avatar.png'),
    level: known.level || { level: 0, name: '初来乍到' },
    next_level_exp: known.next_level_exp || 50,
  };
}

export type ShownUser = ReturnType<typeof useShownUser>;
