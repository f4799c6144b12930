import { GQL } from '#/api/gql';
import { queryMiddleware } from '#/api/middleware';
import { refusalText } from '#/helpers/errors';
import { Loading } from '#/overlay/Loading';
import { appStore } from '#/stores';
import type { ContributeStore } from './ContributeStore';

/** Sends a step of the way. After a failure it says so and answers null. */
async function attempt<Answer>(send: () => Promise<Answer>, failure: string): Promise<Answer | null> {
  const [error, answer] = await Helper.exceptionCapture(send);
  if (error) Toast.show({ content: refusalText(error, failure) });
  return answer ?? null;
}

async function create(store: ContributeStore): Promise<boolean> {
  const { mutationClient: client } = appStore;
  if (store.isVideoQuestion) {
    const input = store.videoQuestionVariables;
    const mutation = GQL.CreateVideoQuestionMutation;
    return !!(await attempt(() => client.mutate({ mutation, variables: { input } }), '创建失败'));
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
  return !!(await attempt(() => client.mutate({ mutation, variables: { input } }), '创建失败'));
}

/** Sends a question with its explanation. Tells whether it went to the drafts for want of energy, or null if it didn't go. */
export async function submitQuestion(store: ContributeStore): Promise<{ noTicket: boolean } | null> {
  Loading.show();
  const created = await create(store);
  const balances = created && (await queryMiddleware({ query: GQL.MeMetaQuery, variables: { refetch: 1 } }));
  Loading.hide();
  return balances ? { noTicket: balances.data?.me?.ticket === 0 } : null;
}
