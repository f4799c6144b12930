/*
 * Frames the withdrawal panel as a page without the standard navigation bar, runs the page's
 * set-up hooks and reports the visit once per mount.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { PageContainer } from '#/components/layout/PageContainer';
import { morvaneTrack } from '#/services/tracking';
import { useStores } from '#/stores';
import { useFirstWithdrawGuidance } from './useFirstWithdrawGuidance';
import { useInitModule } from './useInitModule';
import { WithdrawPanel } from './WithdrawPanel';

/** The wallet: wisdom points become money. */
export const Withdraw = observer(function Withdraw() {
  const { me } = useStores().userStore;
  useInitModule();
  useFirstWithdrawGuidance();
  useEffect(() => morvaneTrack('页面访问', '进入', '提现页'), []);
  // The user's id as key remounts the panel when the account changes, so no choice made by one
  // user survives.
  return (
    <PageContainer hiddenNavBar>
      <WithdrawPanel key={me.id} />
    </PageContainer>
  );
});
