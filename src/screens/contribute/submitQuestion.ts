import { isLost } from '#/api/errors';
import { GQL } from '#/api/gql';
import { queryMiddleware } from '#/api/middleware';
import { refusalText } from '#/helpers/errors';
import { Loading } from '#/overlay/Loading';
import { appStore, modalStore } from '#/stores';
import type { ContributeStore } from './ContributeStore';

/** Sends a step of the way. After a failure it says so and answers null. */
async function attempt<Answer>(
  send: () => Promise<Answer>,
  failure: string,
  onLost?: () => void,
): Promise<Answer | null> {
  try {
    return await send();
  } catch (error) {
    if (onLost && isLost(error)) onLost();
    else Toast.show({ content: refusalText(error, failure) });
    return null;
  }
}

/** The server may have it: only the list of his questions tells the author. */
const tellUnknown = () =>
  modalStore.showErrorDialog({
    title: '提交结果未知',
    content: '网络连接中断，题目可能已经提交。\n请先查看我的发布，不要重复提交。',
    buttonName: '查看出题',
    action: () => Helper.rootNavigate('MyPublish', { initialPage: 1 }),
  });

async function create(store: ContributeStore): Promise<boolean> {
  const { mutationClient: client } = appStore;
  if (store.isVideoQuestion) {
    const input = store.videoQuestionVariables;
    const mutation = GQL.CreateVideoQuestionMutation;
    return !!(await attempt(
      () => client.mutate({ mutation, variables: { input } }),
      '创建失败',
      tellUnknown,
    ));
  }
  const input = store.questionVariables;
  const variables = store.explanationVariables;
  if (variables) {
    const mutation = GQL.CreateExplanationMutation;
    const answer = await attempt(() => client.mutate({ mutation, variables }), '题目解析提交失败');
    if (!answer) return false;
    input.explanation_id = answer.data?.createExplanation?.id;
  }
  const mutation = GQL.CreateQuestionMutation;
  return !!(await attempt(() => client.mutate({ mutation, variables: { input } }), '创建失败', tellUnknown));
}

/** Sends a question with its explanation. Tells whether it went to the drafts for want of energy, or null if it didn't go. */
export async function submitQuestion(store: ContributeStore): Promise<{ noTicket: boolean } | null> {
  Loading.show();
  const created = await create(store);
  const balances = created && (await queryMiddleware({ query: GQL.MeMetaQuery, variables: { refetch: 1 } }));
  Loading.hide();
  return balances ? { noTicket: balances.data?.me?.ticket === 0 } : null;
}
