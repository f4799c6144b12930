import type { OperationVariables } from '@apollo/client';
import { isObservableObject, runInAction } from 'mobx';
import { changeCached } from '#/api/cache';
import { type MutateArguments, mutateMiddleware } from '#/api/middleware';
import { useTargetState } from '#/hooks/useTargetState';

type Switch = 'liked' | 'favorite_status' | 'favorited' | 'followed_user_status';
type Thing = { id?: number; count_likes?: number | null } & { [field in Switch]?: boolean | null };

const step = (on: unknown) => (on ? -1 : 1);

/** Turns a record where it lives, so that whatever shows it next agrees. */
function turnRecord(record: Thing, field: Switch): void {
  const own = isObservableObject(record) ? record : undefined;
  runInAction(() => {
    if (!own) return;
    if (field === 'liked') own.count_likes = (own.count_likes ?? 0) + step(own.liked);
    own[field] = !own[field];
  });
  changeCached(record, {
    [field]: (on: boolean) => own?.[field] ?? !on,
    ...(field === 'liked' && {
      count_likes: (count, { readField }) => own?.count_likes ?? count + step(readField('liked')),
    }),
  });
}

/**
 * A like, a favorite, a follow: a field of a record that the user turns on and off. It turns at once, and back
 * when the server refused it or never heard of it.
 */
export function useToggle(record: Thing | null | undefined, field: Switch, shown = record?.[field]) {
  const first = { on: Boolean(shown), count: record?.count_likes ?? 0 };
  // A record that says something else starts afresh, as another record does.
  const [state, change] = useTargetState(`${record?.id} ${first.on} ${first.count}`, first);

  const toggle = <Data, Variables extends OperationVariables>(write: MutateArguments<Data, Variables>) => {
    if (!record) return;
    const turn = () => {
      change(({ on, count }) => ({ on: !on, count: count + step(on) }));
      turnRecord(record, field);
    };
    turn();
    mutateMiddleware({
      ...write,
      onFailure(error) {
        turn();
        write.onFailure?.(error);
      },
    });
  };
  return { ...state, toggle };
}
