/*
 * Binds outside accounts to the signed-in user and keeps his payout name. checkFree has to run
 * before link: the first refuses without changing anything, the second writes without checking.
 * Replacing an Alipay account draws on payoutChangesLeft, which link counts down.
 */
import { redeemCode, userLinkedTo } from '../rules/accounts';
import { type Caller, signedIn } from '../rules/caller';
import { refuse } from '../rules/errors';
import type { Resolvers } from '../schema.gen';
import type { Platform, User } from '../state';

/**
 * A binding's id is built from the place in this list: user 5 with qq gets 5 * 3 + 2 = 17. Adding
 * or moving an entry changes the ids.
 */
const platforms: Platform[] = ['alipay', 'wechat', 'qq'];

function checkPayoutChange({ payoutChangesLeft }: User) {
  if (!payoutChangesLeft) throw refuse('支付宝信息更改次数已达上限');
}

/** Whether a user may have this outside account as his own. */
function checkFree(user: User, platform: Platform, outsideAccount: string) {
  const owner = userLinkedTo(platform, outsideAccount);
  if (owner && owner !== user) throw refuse('该账号已绑定其他用户');
  const bound = user.linked[platform];
  // A first Alipay account, or the same one again, costs no change and so needs none left.
  if (platform === 'alipay' && bound && bound !== outsideAccount) checkPayoutChange(user);
}

function link(user: User, platform: Platform, outsideAccount: string) {
  const bound = user.linked[platform];
  // Must keep the same condition as checkFree, or the count could fall below zero.
  if (platform === 'alipay' && bound && bound !== outsideAccount) user.payoutChangesLeft--;
  user.linked[platform] = outsideAccount;
}

/** The platform would say whose code or token this is; here its text is the outside account. */
function bind(platform: Platform | undefined, outsideAccount: string, caller: Caller) {
  const user = signedIn(caller);
  if (!platform || !outsideAccount) throw refuse('授权失败，请重试');
  checkFree(user, platform, outsideAccount);
  link(user, platform, outsideAccount);
  return {
    id: user.id * platforms.length + platforms.indexOf(platform),
    oauth_id: outsideAccount,
    oauth_type: platform.toUpperCase(),
    user,
  };
}

/**
 * A type not listed gives undefined, which bind refuses.
 */
const oauthTypes: { [type: string]: Platform } = { ALIPAY: 'alipay', WECHAT: 'wechat' };

export const bindings: Resolvers = {
  Mutation: {
    oAuthBind: (_, { code, oauth_type }, caller) => bind(oauthTypes[oauth_type], code, caller),
    bindWechatMutation: (_, { code }, caller) => bind('wechat', code, caller),
    drmqBindWechatMutation: (_, { code }, caller) => bind('wechat', code, caller),
    wechatBindWithToken: (_, { access_token }, caller) => bind('wechat', access_token, caller),
    qqBindWithToKen: (_, { access_token }, caller) => bind('qq', access_token, caller),
    SetWalletInfo(_, { input }, caller) {
      const user = signedIn(caller);
      const name = input?.real_name?.trim();
      if (!name) throw refuse('请输入真实姓名');
      // Needs a change left but uses none up.
      checkPayoutChange(user);
      user.realName = name;
      return user;
    },
    setUserPaymentInfo(_, { pay_account, real_name, code }, caller) {
      const user = signedIn(caller);
      const name = real_name.trim();
      if (!name) throw refuse('请输入真实姓名');
      // Either 11 digits starting with 1, or an e-mail address with a dot inside its domain.
      if (!/^(1\d{10}|[^\s@]+@[^\s@.]+(\.[^\s@.]+)+)$/.test(pay_account)) throw refuse('支付宝格式错误');
      // Stricter than checkFree: here even a first or unchanged account needs a change left.
      checkPayoutChange(user);
      checkFree(user, 'alipay', pay_account);
      // Last of the checks, because it uses the code up: an account refused above leaves the code
      // good for another try.
      redeemCode(user.phone ?? '', 'USER_INFO_CHANGE', code ?? '');
      link(user, 'alipay', pay_account);
      user.realName = name;
      return user;
    },
  },
};
