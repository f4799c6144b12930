import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { useOnFocus } from '#/hooks/useOnFocus';
import { useStores } from '#/stores';

/** The signed-in user as the server knows him; until it has answered, as the app does. */
export function useShownUser() {
  const { me, login } = useStores().userStore;
  const { data, refetch } = useQueryMiddleware({ query: GQL.MeQuery, options: { skip: !me.id } });
  useOnFocus(() => {
    if (me.id) refetch().catch(() => null);
  });
  if (login && data?.me) return { ...data.me, avatar: me.avatar };
  return {
    follow_users_count: 0,
    followers_count: 0,
    exp: 0,
    ...me,
    id: Number(me.id ?? -1),
    name: me.name || 'zoro',
    avatar: me.avatar || cdnUri('ic_default_avatar.png'),
    level: me.level || { level: 0, name: '初来乍到' },
    next_level_exp: me.next_level_exp || 50,
  };
}

export type ShownUser = ReturnType<typeof useShownUser>;
