import { GQL } from '#/api/gql';
import { queryMiddleware } from '#/api/middleware';
import { modalStore } from '#/stores';

/** Leads to the binding of Alipay; whoever has no number and password yet gets these first. */
export async function checkAccount(): Promise<void> {
  const { data } = await queryMiddleware({ query: GQL.MeAutoLoginInfoQuery });
  if (!data?.me) return Toast.show({ content: '获取账号信息失败，请检查网络' });
  const { auto_uuid_user, auto_phone_user, account } = data.me;
  if (!auto_uuid_user && !auto_phone_user) return Helper.rootNavigate('AlipayVerification');
  modalStore.showErrorDialog({
    title: '您还未完善账号信息',
    hideButtonName: '去完善',
    hideAction: () => Helper.rootNavigate('SetLoginInfo', { phone: auto_phone_user ? account : null }),
  });
}
