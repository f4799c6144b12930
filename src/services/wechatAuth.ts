import { wechat } from '#/platform/wechat';
import { track } from './tracking';

export const trackBinding = (action: string) => track({ category: '提现', action, name: action });

function fail(content: string, step = content): void {
  Toast.show({ content });
  trackBinding(step);
}

type Request = { callback?: (code: string, request: Request) => void };

/** Asks WeChat who its user is. Only the code that answers this very request is taken. */
export async function getWechatAuthCode(request: Request): Promise<void> {
  trackBinding('点击微信绑定');
  const installed = await (wechat?.isWXAppInstalled() ?? Promise.resolve(false)).catch(() => null);
  if (installed === null) return fail('获取微信安装状态失败');
  if (!wechat || !installed) return fail('未安装微信或当前微信版本较低');
  const state = Math.random().toString(36).slice(2);
  const answer = await wechat.sendAuthRequest('snsapi_userinfo', state).catch(() => null);
  if (answer?.code && answer.state === state) request.callback?.(answer.code, request);
  else fail('微信身份信息获取失败，请检查微信是否登录', '绑定微信失败');
}
