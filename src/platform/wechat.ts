import { requireOptionalNativeModule } from 'expo';

/** 0 for a chat, 1 for the moments. */
type Scene = { scene: 0 | 1 };
type ShareContent = Scene & { title: string; description: string; thumbImageUrl: string };

type WechatSdk = {
  isWXAppInstalled(): Promise<boolean>;
  registerApp(appId: string, universalLink: string): Promise<boolean>;
  shareVideo(content: ShareContent & { videoUrl: string }): Promise<unknown>;
  shareWebpage(content: ShareContent & { webpageUrl: string }): Promise<unknown>;
  shareImage(content: Scene & { imageUrl: string; title?: string; description?: string }): Promise<unknown>;
  sendAuthRequest(scope: string, state: string): Promise<{ code: string; state: string }>;
};

/** The WeChat open SDK; a share is settled once WeChat has taken it. Null where the build has none, as in browsers. */
export const wechat = requireOptionalNativeModule<WechatSdk>('WeChat');
