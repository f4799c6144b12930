import { useEffect } from 'react';
import { beginnerGuidance } from './beginnerGuidance';
import { AnswerGuidance, AnswerWithdrawGuidance } from './views';

/** The two guidances of the answer screens, each at the moment from which it may show. */
export function useAnswerGuidance(may: {
  canShowWithdrawGuidance: boolean;
  canShowGoldGuidance: boolean;
}): void {
  const { canShowWithdrawGuidance, canShowGoldGuidance } = may;
  useEffect(() => {
    if (!canShowWithdrawGuidance) return;
    beginnerGuidance({
      guidanceKey: 'AnswerWithdraw',
      GuidanceView: AnswerWithdrawGuidance,
      dismissEnabled: true,
    });
  }, [canShowWithdrawGuidance]);
  useEffect(() => {
    if (!canShowGoldGuidance) return;
    beginnerGuidance({ guidanceKey: 'Answer', GuidanceView: AnswerGuidance, dismissEnabled: true });
  }, [canShowGoldGuidance]);
}
