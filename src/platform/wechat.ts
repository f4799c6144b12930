import { requireOptionalNativeModule } from 'expo';

type ShareContent = {
  title: string;
  description: string;
  thumbImageUrl: string;
  /** 0 for a chat, 1 for the moments. */
  scene: 0 | 1;
};

type WechatSdk = {
  registerApp(appId: string, universalLink: string): Promise<boolean>;
  shareVideo(content: ShareContent & { videoUrl: string }): Promise<unknown>;
  shareWebpage(content: ShareContent & { webpageUrl: string }): Promise<unknown>;
  sendAuthRequest(scope: string, state: string): Promise<{ code: string }>;
};

/** The WeChat open SDK; a share is settled once WeChat has taken it. Null where the build has none, as in browsers. */
export const wechat = requireOptionalNativeModule<WechatSdk>('WeChat');
