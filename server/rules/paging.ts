/**
 * Cuts one page out of a finished list and describes its place in the whole, with count taking
 * precedence over first.
 */
export type Paging = { page?: number | null; count?: number | null; first?: number | null };

/** One page of rows that are already in order. */
export function page<Row>(rows: readonly Row[], { page, count, first }: Paging = {}) {
  const currentPage = Math.max(1, page ?? 1);
  // Between 1 and 100 rows: 0 becomes 1 and 250 becomes 100.
  const perPage = Math.min(100, Math.max(1, count ?? first ?? 10));
  const start = (currentPage - 1) * perPage;
  const data = rows.slice(start, start + perPage);
  // An empty list still has one page.
  const lastPage = Math.max(1, Math.ceil(rows.length / perPage));
  return {
    data,
    paginatorInfo: {
      currentPage,
      perPage,
      lastPage,
      hasMorePages: currentPage < lastPage,
      count: data.length,
      total: rows.length,
      firstItem: data.length ? start + 1 : null,
      lastItem: data.length ? start + data.length : null,
    },
  };
}

/** Lists that nobody asks a second page of. */
export const onePage = <Row>(rows: readonly Row[]) => page(rows, { count: 100 });
