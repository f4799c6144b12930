import type { OperationVariables } from '@apollo/client';
import { isObservableObject, runInAction } from 'mobx';
import { changeCached, useCached } from '#/api/cache';
import { isLost } from '#/api/errors';
import { GQL } from '#/api/gql';
import { type MutateArguments, mutateMiddleware } from '#/api/middleware';
import { type Reread, reread } from '#/api/reread';
import { useTargetState } from '#/hooks/useTargetState';

type Switch = 'liked' | 'favorite_status' | 'favorited' | 'followed_user_status';
type Counter = 'count_likes' | 'followers_count';
type Thing = { __typename?: string; id?: number } & { [field in Switch]?: boolean | null } & {
  [field in Counter]?: number | null;
};

/** How many have turned it on. */
const counters: { [field in Switch]?: Counter } = {
  liked: 'count_likes',
  followed_user_status: 'followers_count',
};

/** Where a record can be read by itself. */
const reads: { [type: string]: (id?: number) => Reread } = {
  Post: (id) => ({ query: GQL.PostQuery, variables: { id } }),
  QuestionRecord: (id) => ({ query: GQL.QuestionQuery, variables: { id } }),
  User: (id) => ({ query: GQL.UserQuery, variables: { id } }),
  Movie: (movie_id) => ({ query: GQL.MovieQuery, variables: { movie_id } }),
};

const turned = (on: unknown, count: unknown) => ({ on: !on, count: Number(count ?? 0) + (on ? -1 : 1) });

/** Turns a record where it lives, so that whatever shows it next agrees. Gives what it says then, if it lives. */
function turnRecord(record: Thing, field: Switch): ReturnType<typeof turned> | undefined {
  const counter = counters[field];
  let next: ReturnType<typeof turned> | undefined;
  const from = (readField: (name: Switch | Counter) => unknown) => {
    next ??= turned(readField(field), counter && readField(counter));
    return next;
  };
  type Read = { readField: (name: string) => unknown };
  changeCached(record, {
    [field]: (_: boolean, { readField }: Read) => from(readField).on,
    ...(counter && { [counter]: (_: number, { readField }: Read) => from(readField).count }),
  });
  if (isObservableObject(record))
    runInAction(() => {
      const { on, count } = from((name) => record[name]);
      record[field] = on;
      if (counter) record[counter] = count;
    });
  return next;
}

/**
 * A like, a favorite, a follow: a field of a record that the user turns on and off. It turns at once, and back
 * when the server refused it or never heard of it. After a lost answer only the server knows.
 */
export function useToggle(record: Thing | null | undefined, field: Switch, shown = record?.[field]) {
  // Some lists have copies of their own, which don't hear what was turned elsewhere.
  const cached = useCached(record, field === 'liked' ? [field, 'count_likes'] : [field]);
  const first = {
    on: Boolean(cached ? cached[field] : shown),
    count: (cached ?? record)?.count_likes ?? 0,
  };
  // A record that says something else starts afresh, as another record does.
  const [state, change] = useTargetState(`${record?.id} ${first.on} ${first.count}`, first);

  const toggle = <Data, Variables extends OperationVariables>(write: MutateArguments<Data, Variables>) => {
    if (!record) return;
    const turn = () => {
      const next = turnRecord(record, field);
      change(({ on, count }) => next ?? turned(on, count));
    };
    turn();
    mutateMiddleware({
      ...write,
      onFailure(error) {
        turn();
        const read = reads[record.__typename ?? ''];
        if (read && isLost(error)) reread(read(record.id));
        write.onFailure?.(error);
      },
    });
  };
  return { ...state, toggle };
}
