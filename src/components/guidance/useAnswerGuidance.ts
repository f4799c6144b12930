import { useGuidance } from './useGuidance';
import { AnswerGuidance, AnswerWithdrawGuidance } from './views';

/** The two guidances of the answer screens, each at the moment from which it may show. */
export function useAnswerGuidance(may: {
  canShowWithdrawGuidance: boolean;
  canShowGoldGuidance: boolean;
}): void {
  useGuidance(may.canShowWithdrawGuidance, {
    guidanceKey: 'AnswerWithdraw',
    GuidanceView: AnswerWithdrawGuidance,
    dismissEnabled: true,
  });
  useGuidance(may.canShowGoldGuidance, {
    guidanceKey: 'Answer',
    GuidanceView: AnswerGuidance,
    dismissEnabled: true,
  });
}
