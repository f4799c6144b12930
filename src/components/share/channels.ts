import type { ShareChannel } from './share';

/** The share targets as the sheets call them. */
export const channels: Record<string, ShareChannel> = {
  微信: 'wechat',
  朋友圈: 'wechatMoments',
  微博: 'weibo',
  qq: 'qq',
};

/** Their row in a sheet. */
export const channelOptions = Object.entries(channels).map(([name, icon]) => ({ name, icon }));
