type Paging = { currentPage?: number | null; hasMorePages?: boolean | null } | null;

/** Plays the posts of a list from one on. Those without a video are left out. */
export function openPosts<Post extends { video?: unknown }>(
  posts: readonly Post[],
  first: Post,
  paginatorInfo?: Paging,
): void {
  const medium = posts.filter(({ video }) => video);
  Helper.rootNavigate('VideoPost', { medium, index: medium.indexOf(first), isPost: true, paginatorInfo });
}
