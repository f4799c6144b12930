import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import { events } from '#/base/events';
import { refusalText } from '#/helpers/errors';

/** Fewer posts of an author: the feed drops his at once, and the server is told. */
export function notInterested(authorId: number): void {
  events.emit('authorUnwanted', authorId);
  const fail = (error: unknown) => Toast.show({ content: refusalText(error, '操作失败') });
  mutateMiddleware({
    mutation: GQL.NotLikeMutation,
    variables: { notlike_id: authorId, notlike_type: 'posts' },
    showErrorTips: false,
    onCompleted: () => Toast.show({ content: '操作成功，将减少此类型内容的推荐' }),
    onFailure: fail,
  });
}
