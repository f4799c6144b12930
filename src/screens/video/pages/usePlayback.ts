import { useDoubleAction } from '#/hooks/useDoubleAction';
import { useInFront } from '#/hooks/useInFront';
import { useTargetState } from '#/hooks/useTargetState';
import { usePostLike } from './usePostLike';
import { showVideoMoreOptions } from './VideoMoreOptions';
import { likeTarget, useVideoPages } from './VideoPageContext';
import type { ShownPost } from './VideoPagesStore';

/** Whether a page's video plays, and what fingers do to it: a tap pauses, two like in the feed, a long one asks for more. */
export function usePlayback(media: ShownPost, index: number) {
  const { store, isFeed, isPost } = useVideoPages();
  const inFront = useInFront();
  const { viewableItemIndex } = store;
  const plays = inFront && index === viewableItemIndex;
  // A pause lasts until another page comes, or the user returns.
  const [paused, setPaused] = useTargetState(`${inFront} ${index} ${viewableItemIndex}`, !plays);

  const { liked, like } = usePostLike(likeTarget(media, isPost));
  const pause = () => setPaused((now) => !now);
  const tap = useDoubleAction(() => TOKEN && !liked && like(), 200, pause);
  const more = () => showVideoMoreOptions({ target: media });
  return { plays, paused, touch: { onPress: isFeed ? tap : pause, onLongPress: more } };
}

export type Playback = ReturnType<typeof usePlayback>;
