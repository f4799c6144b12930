import { AppUtil } from 'norvo-app-utils';
import { isLost } from '#/api/errors';
import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import { inTime } from '#/helpers/clock';
import { exceptionCapture } from '#/helpers/errors';
import { track } from '#/services/tracking';
import { userStore } from '#/stores';
import { deviceIdentified } from '#/stores/deviceId';
import { whenBackOnline } from '#/stores/deviceStore';

const trackOutcome = (name: string) => track({ category: '用户行为', action: name, name });

/** Ms in which the user may allow the phone to tell its number. */
const numberTime = 30_000;

/** Signs this device in without asking anything. `callback` learns whether the account was made for it. */
export async function autoSignIn({
  callback,
}: {
  callback?: (autoCreated: boolean) => void;
} = {}): Promise<void> {
  const { me } = userStore;
  // Whoever keeps his number to himself is known by his device.
  const [, phone] = await exceptionCapture(async () => inTime(AppUtil.getPhoneNumber(), numberTime));
  await deviceIdentified;
  const uuid = Device.UUID;
  const account = (phone || '').slice(-11) || null;
  // Whoever signs in while this is under way stays.
  if (userStore.me !== me) return;
  if (!account && !uuid) return Helper.rootNavigate('Login');

  mutateMiddleware({
    mutation: GQL.AutoSignInMutation,
    variables: { account, uuid },
    onCompleted({ data }) {
      const user = data?.autoSignIn;
      if (!user?.token || userStore.me !== me) return;
      userStore.signIn(user);
      const autoCreated = Boolean(user.auto_uuid_user || user.auto_phone_user);
      Toast.show({ content: autoCreated ? '领取奖励成功，快去提现吧' : '欢迎回家，继续享受答题吧' });
      trackOutcome('点击红包登录成功');
      callback?.(autoCreated);
    },
    onFailure(error) {
      if (isLost(error)) whenBackOnline(() => userStore.me === me && autoSignIn({ callback }));
    },
    onError() {
      Helper.rootNavigate('Login');
      trackOutcome('静默注册失败，未获取到UUID');
    },
  });
}
