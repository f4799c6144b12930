import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';

type Blocking = {
  user: { id: number; is_black_user?: boolean | null };
  /** Called in place of the toast. */
  callback?: () => void;
};

/** Blocks a user, or ends it. What shows blocked people reads them again. */
export function blacksHandler({ user: { id, is_black_user }, callback }: Blocking): void {
  const options = {
    refetchQueries: [
      { query: GQL.UserQuery, variables: { id } },
      { query: GQL.ChatsQuery, variables: { count: 100 } },
      { query: GQL.UserBlacksQuery },
    ],
  };
  const done = (told: string) => (callback ? callback() : Toast.show({ content: told }));
  const write = { variables: { id }, options, showLoading: true };
  if (is_black_user)
    mutateMiddleware({ ...write, mutation: GQL.RemoveUserBlockMutation, onCompleted: () => done('已移除') });
  else
    mutateMiddleware({
      ...write,
      mutation: GQL.AddUserBlockMutation,
      onCompleted: () => done('已加入黑名单'),
    });
}
