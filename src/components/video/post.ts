/*
 * Loosens the post type of the recommendation query so that posts from other queries fit; beyond
 * the id, a field may be missing and must be checked.
 */
import type { RecommendPostsQuery } from '#/api/types';

type FeedPost = NonNullable<RecommendPostsQuery['recommendPosts']>[number];
type FeedVideo = NonNullable<FeedPost['video']>;

/** A video post as any list holds it. */
export type Post = Pick<FeedPost, 'id'> &
  Partial<Omit<FeedPost, 'id' | 'video' | 'movie' | 'user'>> & {
    video?: (Pick<FeedVideo, 'id'> & Partial<FeedVideo>) | null;
    movie?: Pick<NonNullable<FeedPost['movie']>, 'id' | 'name' | 'cover'> | null;
    user?: { id: number; name?: string | null; avatar?: string | null } | null;
  };
