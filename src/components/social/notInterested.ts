import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import { refusalText } from '#/helpers/errors';

/** Tells the server to show fewer posts of an author. */
export function notInterested(authorId: number): void {
  const fail = (error: unknown) => Toast.show({ content: refusalText(error, '操作失败') });
  mutateMiddleware({
    mutation: GQL.NotLikeMutation,
    variables: { notlike_id: authorId, notlike_type: 'posts' },
    showErrorTips: false,
    onCompleted: () => Toast.show({ content: '操作成功，将减少此类型内容的推荐' }),
    onFailure: fail,
  });
}
