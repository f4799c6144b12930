/*
 * Finds the way from a notification to its subject. `wayTo` picks a handler by `data_type` and
 * navigates with the id alone, except for posts: these are fetched first, because the page takes
 * the post itself.
 */
import { GQL } from '#/api/gql';
import { queryMiddleware } from '#/api/middleware';
import type { NotificationsQuery } from '#/api/types';
import { refusalText } from '#/helpers/errors';
import { Loading } from '#/overlay/Loading';

export type NotificationRecord = NonNullable<NotificationsQuery['notifications']>['data'][number];

async function openPost(id: number) {
  const { data, error } = await queryMiddleware({
    query: GQL.PostQuery,
    variables: { id },
    options: { errorPolicy: 'none' },
    startLoading: Loading.show,
    endLoading: Loading.hide,
  });
  // No post and no error means that the query went through and found nothing, which gets a text of
  // its own.
  const post = data?.post;
  if (post) Helper.rootNavigate('VideoPost', { medium: [post], isPost: true });
  else Toast.show({ content: error ? refusalText(error, '操作失败，请稍后再试') : '内容不存在或已删除' });
}

/** The way to what a notification is about, where there is one. */
export function wayTo({ data_type, data_id }: NotificationRecord): (() => void) | undefined {
  // Callers take undefined as "can't be pressed", and so does any `data_type` not listed below.
  if (data_id === null) return;
  if (data_type === 'questions') return () => Helper.rootNavigate('Question', { question: { id: data_id } });
  if (data_type === 'feedbacks')
    return () => Helper.rootNavigate('FeedbackDetails', { feedback_id: data_id });
  if (data_type === 'posts') return () => void openPost(data_id);
  if (data_type === 'withdraws')
    return () => Helper.rootNavigate('withdrawLogDetails', { withdraw_id: data_id });
}
