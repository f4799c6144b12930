import { exceptionCapture } from '#/helpers/errors';
import { wechat, wechatMissing } from '#/platform/wechat';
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
  if (!wechat) return { refusal: 'missing' };
  const [unanswered, installed] = await exceptionCapture(async () => wechat?.isWXAppInstalled());
  if (unanswered) return { refusal: 'unanswered' };
  if (!installed) return { refusal: 'missing' };
  const state = Math.random().toString(36).slice(2);
  const [, answer] = await exceptionCapture(async () => wechat?.sendAuthRequest('snsapi_userinfo', state));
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
  else if (answer.refusal === 'missing') fail(wechatMissing);
  else fail(wechatRefused, '绑定微信失败');
}
