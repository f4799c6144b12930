/*
 * Sends one withdrawal at a time and turns its outcome into a screen, a dialog or a toast. The
 * lock and the time of the last success belong to the module; mayWithdraw reads both, for the
 * button's handler as well as for submitWithdraw itself. The user is noted before sending, so that
 * an answer arriving after a change of account shows nothing to the next one.
 */
import { balances } from '#/api/balances';
import { makeWithdrawClient } from '#/api/clients';
import { errorCode, isLost, isTooFast, type ServerError } from '#/api/errors';
import { GQL } from '#/api/gql';
import { mutateMiddleware, queryMiddleware } from '#/api/middleware';
import type { WithdrawType } from '#/api/types';
import { isRecent } from '#/helpers/clock';
import { bindWechat } from '#/services/accountBinding';
import { modalStore, userStore } from '#/stores';
import { checkAccount } from './checkAccount';
import type { Choice, WithdrawPlatform } from './WithdrawStore';

/** After a withdrawal the page still takes taps for a moment; none of them is meant for another one. */
const rest = 2000;
/**
 * Kept outside any component, so the lock outlasts a screen that is left and opened again.
 */
let underWay = false;
let doneAt = 0;

export const mayWithdraw = (): boolean => !underWay && !isRecent(doneAt, rest);

/** Asks for the money, once. */
export function submitWithdraw(platform: WithdrawPlatform, { amount: chosen, type }: Choice): void {
  if (!mayWithdraw()) return;
  underWay = true;
  // Whatever amount a random offer shows, 0.3 is sent: a chosen 0.5 goes out as 0.3 too.
  const amount = type === 'RANDOM_AMOUNT' ? 0.3 : Number(chosen);
  const { me } = userStore;
  const isStillHere = () => userStore.me.id === me.id;

  mutateMiddleware({
    mutation: GQL.CreateWithdrawMutation,
    variables: { amount, platform, type: type as WithdrawType },
    client: makeWithdrawClient(me),
    options: {
      refetchQueries: [...balances, { query: GQL.WithdrawInfoQuery }, { query: GQL.TasksQuery }],
    },
    showLoading: true,
    showErrorTips: false,
    onCompleted({ data }) {
      // Released before the user is compared; otherwise an answer for a former user would leave
      // the button dead for the next one.
      underWay = false;
      if (!isStillHere()) return;
      if (!data?.createNewWithdraw) return tellUnknown();
      // A random amount is known to the server alone.
      const paid = data.createNewWithdraw.amount ?? (type === 'RANDOM_AMOUNT' ? undefined : amount);
      // Only a confirmed record starts the rest of 2000 ms, so after a failure the user can try
      // again at once.
      doneAt = Date.now();
      userStore.saveLastWithdrawMount(paid ?? 0);
      if (platform === 'jdjr') Helper.rootNavigate('JingdongWithdrawResult', { amount: paid });
      else Helper.rootNavigate('WithdrawApply', { amount: paid });
    },
    onError: (refused) => isStillHere() && handleWithdrawError(refused),
    onFailure(error) {
      underWay = false;
      if (!isStillHere()) return;
      if (isLost(error)) tellUnknown();
      else if (error instanceof Error && !isTooFast(error))
        Toast.show({ content: Helper.handleException({ error }) });
    },
  });
}

/** The server may have heard it: only its records tell. */
function tellUnknown(): void {
  queryMiddleware({ query: GQL.WithdrawInfoQuery });
  modalStore.showErrorDialog({
    title: '提现结果未知',
    content: '网络连接中断，提现申请可能已经提交。\n请先查看提现记录，不要重复提现。',
    buttonName: '查看提现记录',
    action: () => Helper.rootNavigate('Bill'),
  });
}

/**
 * Code 10101 leads to the Alipay binding by way of checkAccount, 10102 to that of WeChat, and
 * 10700 to the JD result screen with the server's message. Other codes only show that message.
 */
function handleWithdrawError(error: ServerError) {
  const code = errorCode(error);
  if (code === 10700) return Helper.rootNavigate('JingdongWithdrawResult', { message: error.message });
  if (code !== 10101 && code !== 10102) return Toast.show({ content: error.message });
  modalStore.showErrorDialog({
    title: '绑定提现账号',
    content: '您还没有绑定提现账号哦，快去绑定吧',
    hideButtonName: '去绑定',
    hideAction: () => (code === 10101 ? checkAccount() : bindWechat()),
  });
}
