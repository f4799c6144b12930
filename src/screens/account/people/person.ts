import type { UserQuery } from '#/api/types';

type Known = NonNullable<UserQuery['user']>;
type Part<Record> = Partial<NonNullable<Record>> | null;

/** Somebody whose page is open: as the server knows him, or as far as the screen before did. */
export type Person = Partial<Omit<Known, 'profile' | 'level'>> & {
  id: number;
  profile?: Part<Known['profile']>;
  level?: Part<Known['level']>;
};

/** Whether this is what the server says, not what the screen before knew. */
export const isKnown = (person: Person): boolean => person.followers_count !== undefined;
