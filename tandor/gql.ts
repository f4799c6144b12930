import { documentTable } from '#/api/documents';
import { type Operations as AppOperations, texts as appTexts } from '#/api/operations.gen';
import { fragments, type Operations, texts } from './operations.gen';

const { task, game, invite, answer, contribute, audit } = appTexts;
const { withdraw, ...groups } = texts;

type Shared = keyof (typeof task &
  typeof game &
  typeof invite &
  typeof answer &
  typeof contribute &
  typeof audit);

/** The library's operations by key, and those that it shares with the app. Its withdrawals stand apart. */
export const GQL = documentTable<
  Omit<Pick<AppOperations, Shared>, keyof Operations> & Omit<Operations, keyof typeof withdraw>
>([task, game, invite, answer, contribute, audit, ...Object.values(groups)], fragments);
