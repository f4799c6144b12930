import { tandorConfig } from '../records/tandorConfig';
import { userStore } from '../stores';

export type SharedItem = { id: number | string };

/** The web page of a shared item, which knows who shared it. */
export const shareLink = (type: string, { id }: SharedItem): string =>
  `${tandorConfig.ServerRoot}/share/${type}/${id}?user_id=${userStore.me.id ?? ''}`;
