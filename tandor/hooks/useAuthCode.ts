import { useState } from 'react';
import { exceptionCapture } from '#/helpers/errors';
import { GQL } from '../gql';
import type { sendVerifyCodeMutationVariables } from '../operations.gen';
import { appStore } from '../stores';
import { useCountDown } from './appHooks';

/** Ms until one can ask for another code. */
const wait = 59_000;

/** Has a code sent to a phone. `countDown` tells the seconds until the next one, and is empty when it may go. */
export function useAuthCode() {
  const [loading, setLoading] = useState(false);
  const [count, setCount] = useState(0);
  const { seconds, isEnd } = useCountDown({ count });

  const fetchAuthCode = async (
    phone: string,
    action: sendVerifyCodeMutationVariables['action'] = 'USER_LOGIN',
  ): Promise<void> => {
    setLoading(true);
    const [error, result] = await exceptionCapture(() =>
      appStore.client.mutate({
        mutation: GQL.sendVerifyCodeMutation,
        variables: { phone, action },
        // The code is for the phone's owner alone, and no answer that holds it may stay here.
        fetchPolicy: 'no-cache',
      }),
    );
    setLoading(false);
    if (error || !result.data?.sendVerifyCode) Toast.show({ content: '获取验证码失败' });
    // The fraction tells one wait from the next.
    else setCount((before) => (before === wait ? wait + 0.1 : wait));
  };
  return { fetchAuthCode, loading, countDown: isEnd ? '' : seconds };
}
