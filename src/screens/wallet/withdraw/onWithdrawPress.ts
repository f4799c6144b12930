/*
 * Takes a tap through a row of checks and stops at the first that fails, with a toast, a dialog or
 * a guide. What passes them all goes to submitWithdraw, as does an amount closed by the server,
 * which skips the later checks. Figures that aren't known yet never block the tap.
 */
import { adClickTrack, track } from '#/services/tracking';
import { modalStore } from '#/stores';
import { SiblingAppWithdrawGuide } from './SiblingAppWithdrawGuide';
import { mayWithdraw, submitWithdraw } from './submitWithdraw';
import { platformNames, type WithdrawPlatform, type WithdrawStore, type WithdrawUser } from './WithdrawStore';

/** Says what still stands in the way, or asks for the money. */
export function onWithdrawPress(
  { withdrawType, selectWithdraw, installKV }: WithdrawStore,
  user: WithdrawUser | null,
  completeAccount: () => void,
) {
  if (!mayWithdraw()) return;
  const { type, platform } = selectWithdraw;
  const amount = Number(selectWithdraw.amount);
  track({ category: '提现', action: withdrawType, name: withdrawType, value: String(amount) });

  if (withdrawType === 'jdjr') {
    adClickTrack({ name: '京东金融提现按钮' });
    if (user?.auto_uuid_user)
      return modalStore.showErrorDialog({
        title: '绑定手机号',
        content: '您还没有绑定手机号哦，快去绑定吧',
        buttonName: '去绑定',
        action: completeAccount,
      });
  }
  // Changing the platform keeps the chosen amount, so an amount tied to one platform can meet
  // another here.
  if (platform && platform !== 'all' && platform !== withdrawType) {
    const name = platformNames[platform as WithdrawPlatform] ?? '其他平台';
    return Toast.show({ content: `该提现仅支持使用${name}提现，请修改提现方式` });
  }
  if (!amount) return Toast.show({ content: '请选择金额！' });
  // Why an amount is closed only the server knows.
  if (selectWithdraw.disable) return submitWithdraw(withdrawType, selectWithdraw);
  // With the fallback rate of 600, an amount of 0.3 needs 180 gold. Rounding keeps floating-point
  // remainders out of the comparison.
  if (
    user &&
    type === 'FIXED_AMOUNT' &&
    (user.gold ?? Infinity) < Math.round(amount * (user.exchange_rate || 600))
  )
    return Toast.show({ content: `智慧点不足提现${amount}元，快去赚钱智慧点吧` });

  // Needing 180 with 150 earned today leaves 30 lacking; an unknown figure gives minus Infinity
  // and passes.
  const lacking = (selectWithdraw.needContributes ?? 0) - (user?.today_contributes ?? Infinity);
  if (lacking > 0)
    return modalStore.showErrorDialog({
      title: '提现失败',
      content: `今日贡献值不足,还差${lacking}贡献值即可提现\n您还可以通过出题、审题、举报题目、发布有价值的评论来获取贡献值`,
      hideButtonName: '去获取',
      hideAction: () => Helper.rootNavigate('Task', { showGuidance: true }),
    });
  if (withdrawType === 'kelvo' && !installKV) return SiblingAppWithdrawGuide.show(false);
  submitWithdraw(withdrawType, selectWithdraw);
}
