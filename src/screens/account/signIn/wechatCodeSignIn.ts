import { GQL } from '#/api/gql';
import { deviceReady } from '#/base/device';
import { exceptionCapture } from '#/helpers/errors';
import { Loading } from '#/overlay/Loading';
import { request } from '#/services/request';
import { appStore } from '#/stores';
import type { Me } from '#/stores/me';

type Authorised = { data?: { user?: { id: number; api_token: string } } } | null;

/** Exchanges WeChat's code for the user that belongs to it, with his token. */
export async function wechatCodeSignIn(code: string, onUser: (user: Me) => void): Promise<void> {
  await deviceReady;
  const body = new FormData();
  body.append('code', code);
  body.append('uuid', Device.UUID);
  if (Device.IOS) body.append('platform', 'DRMQ');
  await request<Authorised>({
    initialUrl: `${Config.QueryServer}/api/v1/wechat/app/auth`,
    options: { method: 'POST', headers: { os: Device.OS }, body },
    onCompleted: (answer) => void loadWechatUser(answer?.data?.user, onUser),
    // A failed call has been told already; a refusal is the server's text.
    onError: (reason) => typeof reason === 'string' && Toast.show({ content: reason }),
  });
}

async function loadWechatUser(
  authorised: { id: number; api_token: string } | undefined,
  onUser: (user: Me) => void,
): Promise<void> {
  if (!authorised) return Toast.show({ content: '微信登录失败，请稍后再试' });
  Loading.show();
  const [error, answer] = await exceptionCapture(() =>
    appStore.client.query({ query: GQL.WechatUserInfoQuery, variables: { id: authorised.id } }),
  );
  Loading.hide();
  if (error) return Toast.show({ content: Helper.handleException({ error }) });
  onUser({ ...answer?.data?.user, token: authorised.api_token });
}
