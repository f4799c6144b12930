import { createContext, useContext } from 'react';
import type { Post } from '#/components/video/post';
import type { VideoPagesStore } from './VideoPagesStore';

type Likable = {
  id: number;
  liked?: boolean | null;
  count_likes?: number | null;
  count_comments?: number | null;
};
export type LikeTarget = { media?: Likable | null; type: 'posts' | 'videos' };

/** The list in which a page of video stands. */
export type VideoPages = {
  store: VideoPagesStore;
  /** The feed has the tab bar below it, asks the questions of its videos, and tells the server what one does there. */
  isFeed: boolean;
  /** Likes and comments go to the post, not to its video. */
  isPost: boolean;
  showComment: () => void;
};

export const VideoPageContext = createContext<VideoPages | null>(null);

export function useVideoPages(): VideoPages {
  const pages = useContext(VideoPageContext);
  if (!pages) throw new Error('A page of video stands outside of a list');
  return pages;
}

/** What the heart and the comments beside a post belong to. */
export const likeTarget = (post: Post, isPost: boolean): LikeTarget =>
  isPost ? { media: post, type: 'posts' } : { media: post.video, type: 'videos' };
