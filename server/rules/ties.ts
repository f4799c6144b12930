/*
 * Records who likes, favorites, follows or blocks what. An ended tie stays in the store with
 * `since` at null, so `setTie` revives the old record, and the readers below count a tie only
 * while `since` is set.
 */
import { db, type Tie, type User } from '../state';

type Kind = Tie['kind'];
type Type = Tie['type'];

/**
 * Scans all ties and returns ended ones too, which `setTie` relies on.
 */
function find(kind: Kind, user: User, type: Type, target: number) {
  for (const tie of db.ties.values())
    if (tie.target === target && tie.user === user && tie.kind === kind && tie.type === type) return tie;
}

/** Begins or ends a tie; without `on` it flips. The same user and target always get the same record. */
export function setTie(kind: Kind, user: User, type: Type, target: number, on?: boolean): Tie {
  const tie = find(kind, user, type, target) ?? db.ties.add({ kind, user, type, target, since: null });
  const begins = on ?? tie.since === null;
  // Beginning a tie that already stands keeps its first time, so a repeated call doesn't move it
  // up in the newest-first lists.
  if (begins) tie.since ??= Date.now();
  else tie.since = null;
  return tie;
}

export const isTied = (kind: Kind, user: User | null, type: Type, target: number) =>
  !!user && !!find(kind, user, type, target)?.since;

export const hasBlocked = (user: User | null, other: User) => isTied('block', user, 'users', other.id);

/** Newest first. */
export const tiesTo = (kind: Kind, type: Type, target: number) =>
  newest((tie) => tie.target === target && tie.kind === kind && tie.type === type);

export const tiesOf = (kind: Kind, user: User, types: readonly Type[]) =>
  newest((tie) => tie.user === user && tie.kind === kind && types.includes(tie.type));

const newest = (filter: (tie: Tie) => boolean) =>
  db.ties.list((tie) => tie.since !== null && filter(tie)).sort((a, b) => (b.since ?? 0) - (a.since ?? 0));
