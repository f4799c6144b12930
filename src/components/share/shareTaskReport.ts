import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import type { SharedType } from '#/api/types';

export type Shared = {
  type: SharedType;
  /** What was shared; an income has no record of its own. */
  target?: { id: number };
  onReported?: () => void;
};

/** Tells the server that the user shared something, which the share task counts. `share` calls it. */
export const shareTaskReport = ({ target, type, onReported }: Shared): void =>
  mutateMiddleware({
    mutation: GQL.ShareTaskMutation,
    variables: { shared_id: target?.id, shared_type: type },
    onCompleted() {
      Toast.show({ content: '分享成功' });
      onReported?.();
    },
  });
