/*
 * Puts the user's account history into tabs, each with its own paged list. The withdrawals tab is
 * there only while the app store enables withdrawing, and as an observer the screen follows that
 * switch while open.
 */
import { observer } from 'mobx-react-lite';
import { PageContainer } from '#/components/layout/PageContainer';
import { ScrollTab } from '#/components/list/ScrollTab';
import { ScrollTabView, TabPage } from '#/components/list/ScrollTabView';
import type { ScreenProps } from '#/navigation/routeParams';
import { useStores } from '#/stores';
import { ContributeList, GoldList, WithdrawList } from './lists';

/** What came and went: withdrawals, wisdom and contribution points. */
export const Bill = observer(function Bill({ route }: ScreenProps<'Bill'>) {
  const { appStore, userStore } = useStores();
  // The user id is the key, so a change of account remounts the tabs and no list keeps the rows of
  // the user before.
  return (
    <PageContainer title="我的账单" white>
      <ScrollTabView
        key={userStore.me.id}
        initialPage={route.params?.initialPage}
        renderTabBar={(bar) => (
          <ScrollTab {...bar} underlineWidth={pixel(20)} underLineColor={Theme.primaryColor} />
        )}
      >
        {appStore.withdrawEnable && (
          <TabPage tabLabel="提现">
            <WithdrawList />
          </TabPage>
        )}
        <TabPage tabLabel="明细">
          <GoldList />
        </TabPage>
        <TabPage tabLabel="贡献">
          <ContributeList />
        </TabPage>
      </ScrollTabView>
    </PageContainer>
  );
});
