import { makeClient } from '#/api/clients';
import { GQL } from '#/api/gql';
import { exceptionCapture, refusalText } from '#/helpers/errors';
import { Loading } from '#/overlay/Loading';
import { request } from '#/services/request';
import { forSameUser } from '#/services/wechatAuth';
import { deviceIdentified } from '#/stores/deviceId';
import type { Me } from '#/stores/me';

type Authorised = { data?: { user?: { id: number; api_token: string } } } | null;

const failed = '微信登录失败，请稍后再试';

/** Exchanges WeChat's code for the user that belongs to it, with his token. Whoever signs in meanwhile stays. */
export async function wechatCodeSignIn(code: string, onUser: (user: Me) => void): Promise<void> {
  const take = forSameUser(onUser);
  await deviceIdentified;
  const body = new FormData();
  body.append('code', code);
  body.append('uuid', Device.UUID);
  if (Device.IOS) body.append('platform', 'DRMQ');
  await request<Authorised>({
    initialUrl: `${Config.QueryServer}/api/v1/wechat/app/auth`,
    options: { method: 'POST', headers: { os: Device.OS }, body },
    startLoading: true,
    endLoading: true,
    onCompleted: (answer) => void loadWechatUser(answer?.data?.user, take),
    // A failed call has been told already; a refusal is the server's text, if it has one.
    onError: (reason) => reason instanceof Error || Toast.show({ content: refusalText(reason, failed) }),
  });
}

async function loadWechatUser(
  authorised: { id: number; api_token: string } | undefined,
  onUser: (user: Me) => void,
): Promise<void> {
  if (!authorised) return Toast.show({ content: failed });
  const { id, api_token: token } = authorised;
  Loading.show();
  const [error, answer] = await exceptionCapture(() =>
    // His number and wallet are answered to himself alone.
    makeClient({ id, token }).query({ query: GQL.WechatUserInfoQuery, variables: { id } }),
  );
  Loading.hide();
  if (error) return Toast.show({ content: Helper.handleException({ error }) });
  const user = answer?.data?.user;
  if (!user) return Toast.show({ content: failed });
  onUser({ ...user, token });
}
