/*
 * Asks once per mount, and only with a token, whether the user qualifies, and keeps the guidance
 * off until the answer is there.
 */
import { useEffect, useState } from 'react';
import { GQL } from '#/api/gql';
import { queryMiddleware } from '#/api/middleware';
import { ClickWithdrawGuidance } from '#/components/guidance/ClickWithdrawGuidance';
import { useGuidance } from '#/components/guidance/useGuidance';

async function mayWithdrawFirst(): Promise<boolean> {
  const { data } = await queryMiddleware({ query: GQL.MeGuidanceQuery });
  const { wallet, profile } = data?.me ?? {};
  // A wallet that is missing gives undefined, not 0, and so no guidance. Nine answers are too few,
  // ten are enough.
  return wallet?.total_withdraw_amount === 0 && (profile?.answers_count ?? 0) > 9;
}

/** Shows the button to whoever may withdraw and never has. */
export function useFirstWithdrawGuidance(): void {
  const [suits, setSuits] = useState(false);
  useEffect(() => {
    if (TOKEN) mayWithdrawFirst().then(setSuits);
  }, []);
  useGuidance(suits, {
    guidanceKey: 'ClickWithdraw',
    GuidanceView: ClickWithdrawGuidance,
    dismissEnabled: true,
  });
}
