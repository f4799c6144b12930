import { GQL } from '#/api/gql';
import { useToggle } from '#/components/social/useToggle';
import { refusalText } from '#/helpers/errors';
import type { LikeTarget } from './VideoPageContext';

/** The heart of a post: every press is sent by itself, and taken back if it fails. */
export function usePostLike({ media, type }: LikeTarget) {
  const { on: liked, count, toggle } = useToggle(media, 'liked');
  const like = () => {
    if (media?.id === undefined) return;
    toggle({
      mutation: GQL.ToggleLikeMutation,
      variables: { id: media.id, type },
      showErrorTips: false,
      onFailure: (error) => Toast.show({ content: refusalText(error, '操作失败') }),
    });
  };
  return { liked, count, like };
}
