import { requireOptionalNativeModule } from 'expo';

type Request = {
  appId: string;
  /** Where Alipay returns to. */
  appScheme: string;
};

type AlipayEntry = { AlipayAuth(request: Request): Promise<string> };
const native = requireOptionalNativeModule<AlipayEntry>('AlipayEntryModule');

/** Asks Alipay for a code that stands for its user. Fails where Alipay is missing, as in browsers. */
export const AlipayAuth = async (request: Request): Promise<string> => {
  if (!native) throw new Error('No Alipay');
  return native.AlipayAuth(request);
};
