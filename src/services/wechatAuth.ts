import { wechat } from '#/platform/wechat';
import { userStore } from '#/stores/userStore';
import { track } from './tracking';

export const trackBinding = (action: string) => track({ category: '提现', action, name: action });

function fail(content: string, step = content): void {
  Toast.show({ content });
  trackBinding(step);
}

export const wechatRefused = '微信身份信息获取失败，请检查微信是否登录';

type Refusal = 'unanswered' | 'missing' | 'refused';

/** Asks WeChat who its user is. Only the code that answers this very request is taken. */
export async function askWechat(): Promise<{ code: string } | { refusal: Refusal }> {
  const installed = await (wechat?.isWXAppInstalled() ?? Promise.resolve(false)).catch(() => null);
  if (installed === null) return { refusal: 'unanswered' };
  if (!wechat || !installed) return { refusal: 'missing' };
  const state = Math.random().toString(36).slice(2);
  const answer = await wechat.sendAuthRequest('snsapi_userinfo', state).catch(() => null);
  return answer?.code && answer.state === state ? { code: answer.code } : { refusal: 'refused' };
}

/** Another app or a slow line may take its time: what comes then is for the one who asked, or for nobody. */
export function forSameUser<Answer>(goOn: (answer: Answer) => void): (answer: Answer) => void {
  const { id } = userStore.me;
  return (answer) => {
    if (userStore.me.id === id) goOn(answer);
  };
}

type Request = { callback?: (code: string, request: Request) => void };

/** The same for a screen: it tells the user and the statistics how it went. */
export async function getWechatAuthCode(request: Request): Promise<void> {
  trackBinding('点击微信绑定');
  const take = forSameUser((code: string) => request.callback?.(code, request));
  const answer = await askWechat();
  if ('code' in answer) take(answer.code);
  else if (answer.refusal === 'unanswered') fail('获取微信安装状态失败');
  else if (answer.refusal === 'missing') fail('未安装微信或当前微信版本较低');
  else fail(wechatRefused, '绑定微信失败');
}
