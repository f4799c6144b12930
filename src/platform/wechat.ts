import { requireOptionalNativeModule } from 'expo';

/** 0 for a chat, 1 for the moments. */
type Scene = { scene: 0 | 1 };
type ShareContent = Scene & { title: string; description: string; thumbImageUrl: string };

/** What is `unknown` may be anything, also nothing, and may come late or never. */
type WechatSdk = {
  isWXAppInstalled(): Promise<boolean>;
  registerApp(appId: string, universalLink: string): unknown;
  shareVideo(content: ShareContent & { videoUrl: string }): unknown;
  shareWebpage(content: ShareContent & { webpageUrl: string }): unknown;
  shareImage(
    content: Scene & { imageUrl: string; type?: 'imageFile'; title?: string; description?: string },
  ): unknown;
  sendAuthRequest(scope: string, state: string): Promise<{ code: string; state: string }>;
};

/**
 * The WeChat open SDK. A share fails at once where WeChat is missing or too old. Null where the build has none, as in
 * browsers.
 */
export const wechat = requireOptionalNativeModule<WechatSdk>('WeChat');

/** What the user reads when it has refused at once. */
export const wechatMissing = '未安装微信或当前微信版本较低';
