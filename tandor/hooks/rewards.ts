/*
 * Claims rewards from the server and names the queries to be read again because of them. The
 * exported functions choose the mutation and the queries, and `claim` sends them through the
 * client that `appStore` holds at that moment, so they work outside components.
 */
import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { Reread } from '#/api/reread';
import { exceptionCapture } from '#/helpers/errors';
import { GQL } from '../gql';
import type { UserRewardMutationVariables } from '../operations.gen';
import { appStore } from '../stores';
import { errorMessage } from '../utils/errorMessage';

type Reason = NonNullable<UserRewardMutationVariables['reason']>;

const me = { query: GQL.meMetaQuery };
const tasks = { query: GQL.tasksQuery };
const checkIns = { query: GQL.CheckInsQuery };

/** What else a reward changes than the points. */
const changed: Partial<Record<Reason, Reread>> = {
  DOUBLE_SIGNIN_REWARD: checkIns,
  WATCH_REWARD_VIDEO: tasks,
};

/** Fails with a text for the user. */
async function claim<Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  variables: Variables,
  refetchQueries: Reread[],
): Promise<Data | undefined> {
  const [error, result] = await exceptionCapture(() =>
    appStore.client.mutate<Data, OperationVariables>({ mutation, variables, refetchQueries }),
  );
  // What is thrown is a string and not an `Error`, so callers can show it as it is.
  if (error) throw errorMessage(error, '奖励领取失败');
  return result.data as Data | undefined;
}

export async function getUserReward(reason: Reason) {
  // A reason without an entry reads the user alone, as `NEW_YEAR_REWARD` does;
  // `WATCH_REWARD_VIDEO` reads the user and the tasks.
  const also = changed[reason];
  const data = await claim(GQL.UserRewardMutation, { reason }, also ? [me, also] : [me]);
  return data?.reward;
}

export async function getTaskReward(id: number) {
  const data = await claim(GQL.taskRewardMutation, { id }, [me, tasks]);
  return data?.taskReward?.reward_info;
}

export async function getNewUserReward(rewardType: 'VIDEO') {
  // Only the tasks are read again here, not the user.
  const data = await claim(GQL.newUserRewordMutation, { rewardType }, [tasks]);
  return data?.newUserReword;
}
