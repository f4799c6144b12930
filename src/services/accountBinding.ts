/*
 * Binds Alipay, WeChat and QQ accounts to the user. A credential from the platform goes to the
 * server in a mutation that also has the user read again, and on success the cached wallet is
 * marked, so that screens reading it change without waiting. WeChat and QQ do this in one call,
 * while Alipay takes two: getAlipayAuthCode hands its code to a callback, and bindAlipay sends it.
 */
import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import type { OAuthBindMutationVariables } from '#/api/types';
import { appConfigJson } from '#/base/config';
import { AlipayAuth } from '#/platform/alipay';
import { qq } from '#/platform/qq';
import { appStore } from '#/stores/appStore';
import { forSameUser, getWechatAuthCode, trackBinding } from './wechatAuth';

type Platform = 'alipay' | 'wechat' | 'qq';

/** Shows platforms as bound wherever the wallet is seen, until the server answers anew. */
export function updateBindPlatformInfo({ bindInfo }: { bindInfo: { [name in Platform]?: string } }): void {
  appStore.client.cache.updateQuery({ query: GQL.WithdrawInfoQuery }, (data) => {
    const wallet = data?.me?.wallet;
    // Returning nothing leaves the cache as it is, so a wallet that was never read isn't made up.
    if (!wallet) return;
    const { bind_platforms, platforms } = wallet;
    // The order of the spreads matters: nulls first, then what is cached, then the new binding.
    // With alipay 'a' cached and qq just bound, alipay stays 'a', wechat is null and qq is set.
    const bound = {
      ...wallet,
      bind_platforms: {
        __typename: 'Platforms',
        alipay: null,
        wechat: null,
        qq: null,
        ...bind_platforms,
        ...bindInfo,
      },
      platforms: { __typename: 'Platforms', alipay: null, ...platforms, ...bindInfo },
    };
    return { ...data, me: { ...data.me, wallet: bound } } as typeof data;
  });
}

/**
 * The fixed text only makes the field non-empty; the next wallet read from the server overwrites
 * it.
 */
const showBound = (platform: Platform) => updateBindPlatformInfo({ bindInfo: { [platform]: '乐观更新' } });

/**
 * A rejected authorisation and an empty code end alike, in a toast and without a call of the
 * callback.
 */
export async function getAlipayAuthCode({ callback }: { callback?: (code: string) => void }): Promise<void> {
  trackBinding('点击支付宝绑定');
  const { AlipayAppID, HuaweiAlipayAppID, AppScheme } = appConfigJson;
  // The code is issued for this app id, so edition() has to go by the same Config.isHuawei when
  // the code is sent.
  const appId = Config.isHuawei ? HuaweiAlipayAppID : AlipayAppID;
  const code = await AlipayAuth({ appId, appScheme: AppScheme }).catch(() => null);
  if (code) return callback?.(code);
  Toast.show({ content: '请登录或尝试更新支付宝再授权' });
  trackBinding('绑定支付宝失败');
}

/** Which edition of the app the code was given to. */
function edition(type: 'ALIPAY' | 'WECHAT'): Pick<OAuthBindMutationVariables, 'platform'> {
  if (Config.isHuawei) return { platform: 'LVRN' };
  return type === 'WECHAT' && Device.IOS ? { platform: 'IOS' } : {};
}

/** Read again, the user is bound also when only the answer got lost. */
const rereadUser = { refetchQueries: [{ query: GQL.MeQuery, variables: { refetch: 1 } }] };

/** Binds Alipay by its code and goes on to the withdrawal. */
export function bindAlipay({ authCode, onFaild }: { authCode: string; onFaild?: () => void }): void {
  mutateMiddleware({
    mutation: GQL.OAuthBindMutation,
    variables: { code: authCode, oauth_type: 'ALIPAY', ...edition('ALIPAY') },
    options: rereadUser,
    showLoading: true,
    onCompleted: () => {
      Toast.show({ content: '绑定成功' });
      trackBinding('绑定支付宝成功');
      Helper.rootReplace('Withdraw');
      showBound('alipay');
    },
    onFailure: () => {
      onFaild?.();
      trackBinding('绑定支付宝失败');
    },
  });
}

type Outcome = { onSuccess?: () => void };

/**
 * onFailed hears only of a binding that the server refuses, not of a failure to get the code from
 * WeChat.
 */
export function bindWechat({
  onSuccess,
  onFailed,
}: Outcome & { onFailed?: (error: { message: string }) => void } = {}): void {
  getWechatAuthCode({
    callback: (code) =>
      mutateMiddleware({
        mutation: GQL.OAuthBindMutation,
        variables: { code, oauth_type: 'WECHAT', ...edition('WECHAT') },
        options: rereadUser,
        showLoading: true,
        onCompleted: () => {
          onSuccess?.();
          Toast.show({ content: '绑定成功' });
          showBound('wechat');
        },
        onError: onFailed,
      }),
  });
}

export async function bindQQ({ onSuccess }: Outcome = {}): Promise<void> {
  // Wrapped before the login opens, so that tokens arriving after another user has signed in are
  // not sent.
  const send = forSameUser(({ access_token, openid }: { access_token: string; openid: string }) =>
    mutateMiddleware({
      mutation: GQL.QQBindWithTokenMutation,
      variables: { access_token, open_id: openid },
      options: rereadUser,
      showLoading: true,
      onCompleted: () => {
        onSuccess?.();
        Toast.show({ content: '绑定成功' });
        showBound('qq');
      },
    }),
  );
  if (!qq) return Toast.show({ content: '请先安装QQ客户端' });
  // The login can end with a user, with an error or with neither; the last two both come down to
  // the toast below.
  const [error, user] = await Helper.exceptionCapture(async () => qq?.login());
  if (user) return send(user);
  Log('qq', error?.message);
  Toast.show({ content: error?.message || 'QQ登录失败，请稍后再试' });
}
