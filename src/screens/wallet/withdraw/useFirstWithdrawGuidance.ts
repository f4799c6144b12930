import { useEffect } from 'react';
import { GQL } from '#/api/gql';
import { queryMiddleware } from '#/api/middleware';
import { beginnerGuidance } from '#/components/guidance/beginnerGuidance';
import { ClickWithdrawGuidance } from '#/components/guidance/ClickWithdrawGuidance';

async function guide(): Promise<void> {
  const { data } = await queryMiddleware({ query: GQL.MeGuidanceQuery });
  const { wallet, profile } = data?.me ?? {};
  if (wallet?.total_withdraw_amount !== 0 || (profile?.answers_count ?? 0) <= 9) return;
  beginnerGuidance({
    guidanceKey: 'ClickWithdraw',
    GuidanceView: ClickWithdrawGuidance,
    dismissEnabled: true,
  });
}

/** Shows the button to whoever may withdraw and never has. */
export function useFirstWithdrawGuidance(): void {
  useEffect(() => {
    if (TOKEN) guide();
  }, []);
}
