import { askWechat, wechatRefused } from '#/services/wechatAuth';

type Callbacks = {
  onSuccess?: (code: string) => void;
  /** Gets why WeChat couldn't be asked at all. */
  onFailed?: (reason: string) => void;
};

export const unreachable = {
  missing: '请先安装微信客户端在进行登录',
  unanswered: '微信授权发生错误，请更新最新版本微信',
};

/** Asks WeChat who its user is. */
export async function WeChatAuth({ onSuccess, onFailed }: Callbacks): Promise<void> {
  const answer = await askWechat();
  if ('code' in answer) onSuccess?.(answer.code);
  else if (answer.refusal === 'refused') Toast.show({ content: wechatRefused });
  else onFailed?.(unreachable[answer.refusal]);
}
