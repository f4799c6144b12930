import { isObservableObject, runInAction } from 'mobx';
import { useRef, useState } from 'react';
import { changeCached } from '#/api/cache';
import type { CommentTableEnum } from '#/api/types';
import { requireSignIn } from '#/helpers/requireSignIn';
import { userStore } from '#/stores';
import { type CommentInputHandle, CommentInputModal } from './CommentInputModal';
import { noReply, type ReplyTarget } from './replyTarget';

export type Commented = { id: number; count_comments?: number | null };

/** One comment more, for everybody who shows the count. */
function countComment(media: Commented) {
  const isCached = changeCached(media, { count_comments: (count) => count + 1 });
  // What came from the cache hears it from there. In development, a former client's records are frozen.
  if ((isCached && !isObservableObject(media)) || Object.isFrozen(media)) return;
  runInAction(() => {
    media.count_comments = (media.count_comments ?? 0) + 1;
  });
}

/** The input for comments on an item and for replies: draw `input` anywhere, and open it with `write`. */
export function useCommentInput(media: Commented, commentType: CommentTableEnum, onCommented?: () => void) {
  const [reply, setReply] = useState(noReply);
  const modal = useRef<CommentInputHandle>(null);
  const input = (
    <CommentInputModal
      ref={modal}
      mediaId={media.id}
      commentType={commentType}
      reply={reply}
      cleanReply={() => setReply(noReply)}
      onCommented={() => {
        countComment(media);
        if (!reply.id) onCommented?.();
      }}
    />
  );
  return {
    input,
    write: () => requireSignIn() && modal.current?.showModal(),
    // A visitor who is led to the sign-in answers nobody yet.
    setReply: (target: ReplyTarget) => userStore.login && setReply(target),
  };
}
