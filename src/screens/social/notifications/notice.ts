import type { NoticesQuery } from '#/api/types';

export type Notice = NonNullable<NoticesQuery['notices']>['data'][number];

/** Whether a notice names the winners of a draw, which are told apart by commas. */
export const isLottery = ({ title }: Notice): boolean => title?.includes('中奖') ?? false;

export const resultLines = ({ content }: Notice): string[] => content?.split(',') ?? [];

/** The first web address in a notice. What ends a sentence doesn't belong to it. */
export const linkIn = ({ content }: Notice): string | undefined =>
  /https?:\/\/[\w@#/%?=~|!:,.;+&-]+[\w@#/%=~|+&-]/.exec(content ?? '')?.[0];
