import { requireOptionalNativeModule } from 'expo';

type QQSdk = { login(): Promise<{ access_token: string; openid: string }> };

/** The sign-in of the QQ open SDK. Null where the build has none, as in browsers. */
export const qq = requireOptionalNativeModule<QQSdk>('QQ');
