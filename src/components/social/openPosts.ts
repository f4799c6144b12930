import type { Post } from '#/components/video/post';

type Paging = { currentPage?: number | null; hasMorePages?: boolean | null } | null;

/** Plays the posts of a list from one on. Those without a video are left out. */
export function openPosts<Shown extends Post>(
  posts: readonly Shown[],
  first: Shown,
  paginatorInfo?: Paging,
): void {
  const medium = posts.filter(({ video }) => video);
  Helper.rootNavigate('VideoPost', { medium, index: medium.indexOf(first), isPost: true, paginatorInfo });
}
