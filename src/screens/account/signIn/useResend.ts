import { useState } from 'react';
import { GQL } from '#/api/gql';
import { mutateMiddleware } from '#/api/middleware';
import type { VerificationAction } from '#/api/types';
import { useCountDown } from '#/hooks/useCountDown';

const wait = 60;

/** Sends a code again, once in a while. `label` says when that is. */
export function useResend(account: string, action: VerificationAction, time?: number | null) {
  const [from, setFrom] = useState({ seconds: (time || wait) - 1, sent: 0 });
  // The fraction tells two waits of the same length apart.
  const { subTime } = useCountDown({ expirationTime: from.seconds * 1000 + from.sent / 1000 });
  const [sending, setSending] = useState(false);
  const left = Math.floor(subTime / 1000);
  const waits = left > 0;
  const begins = sending || (from.sent > 0 && left === wait);

  const resend = () => {
    if (waits || sending) return;
    setSending(true);
    mutateMiddleware({
      mutation: GQL.SendVerificationCodeMutation,
      variables: { account, action },
      onCompleted: () => {
        setSending(false);
        setFrom(({ sent }) => ({ seconds: wait, sent: sent + 1 }));
      },
      onError: () => setSending(false),
      onFailed: () => setSending(false),
    });
  };
  const again = '重新获取验证码';
  const counted = (seconds: number) => `${seconds}s后重新发送`;
  // A sign-in counts from the tap on, a new password from the first second after the code has gone.
  const beginning = action === 'USER_LOGIN' ? counted(wait) : again;
  return {
    resend,
    waits: waits || sending,
    label: begins ? beginning : waits ? counted(left) : again,
  };
}
