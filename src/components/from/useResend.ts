import { useState } from 'react';
import { GQL } from '#/api/gql';
import type { VerificationAction } from '#/api/types';
import { useSend } from '#/api/useSend';
import { useCountDown } from '#/hooks/useCountDown';

const wait = 60;

/** Sends a code again, once in a while. `label` says when that is. */
export function useResend(account: string, action: VerificationAction, time?: number | null) {
  const [from, setFrom] = useState({ seconds: (time || wait) - 1, sent: 0 });
  // The fraction tells two waits of the same length apart.
  const { subTime } = useCountDown({ expirationTime: from.seconds * 1000 + from.sent / 1000 });
  const { send, sending } = useSend({ byVisitors: true });
  const left = Math.floor(subTime / 1000);
  const waits = left > 0;
  const begins = sending || (from.sent > 0 && left === wait);

  const resend = () => {
    if (waits) return;
    send({
      mutation: GQL.SendVerificationCodeMutation,
      variables: { account, action },
      onCompleted: () => setFrom(({ sent }) => ({ seconds: wait, sent: sent + 1 })),
    });
  };
  const again = '重新获取验证码';
  const counted = (seconds: number) => `${seconds}s后重新发送`;
  // Most pages count from the tap on, a new password from the first second after the code has gone.
  const beginning = action === 'RESET_PASSWORD' ? again : counted(wait);
  return {
    resend,
    waits: waits || sending,
    label: begins ? beginning : waits ? counted(left) : again,
  };
}
