type Described = { country?: string | null; year?: string | null };

/** A movie without a score counts as a good one. */
export const scoreOf = (score?: number | null): string => (score || 8).toFixed(1);
export const originOf = ({ country, year }: Described): string =>
  [country, year].filter(Boolean).join('·') || '未知';
