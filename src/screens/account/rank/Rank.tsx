/*
 * Shows the rankings as tabs on a panel over a background picture. Each tab runs its own query and
 * hands the result to RankTab, together with a function that writes a user's figure with its unit.
 * The income ranking appears only while withdrawEnable is on; today's answers are there either
 * way.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { MvImage } from '#/components/base/MvImage';
import { PageContainer } from '#/components/layout/PageContainer';
import { ScrollTab } from '#/components/list/ScrollTab';
import { ScrollTabView, TabPage } from '#/components/list/ScrollTabView';
import { useStores } from '#/stores';
import { RankTab } from './RankTab';

/**
 * A missing sum leaves only the unit, not "null" or "undefined".
 */
const IncomeRankTab = () => (
  <RankTab
    ranking={useQueryMiddleware({ query: GQL.UserWithdrawRankQuery })}
    figureOf={({ transaction_sum_amount }) => `${transaction_sum_amount ?? ''}元`}
  />
);

const AnswerRankTab = () => (
  <RankTab
    ranking={useQueryMiddleware({ query: GQL.UserCorrectRankQuery })}
    figureOf={({ profile }) => `${profile?.answers_count_today ?? ''}题`}
  />
);

const active = '#EA6D27';

export const Rank = observer(function Rank() {
  const { withdrawEnable } = useStores().appStore;
  const ground = Theme.backgroundColor;
  // The key changes with the switch, so the tabs are mounted anew with the right number of pages.
  // With a single tab left, the underline takes the panel's own colour and can't be seen.
  return (
    <PageContainer title="排行榜" white>
      <MvImage source={{ uri: cdnUri('bg_rank.jpg') }} style={styles.picture} />
      <View style={[styles.panel, { backgroundColor: ground }]}>
        <ScrollTabView
          // Its pages are counted once.
          key={String(withdrawEnable)}
          renderTabBar={(bar) => (
            <ScrollTab
              {...bar}
              underLineColor={withdrawEnable ? active : ground}
              activeTextStyle={{ color: active }}
            />
          )}
        >
          {withdrawEnable && (
            <TabPage tabLabel="累计收入排名">
              <IncomeRankTab />
            </TabPage>
          )}
          <TabPage tabLabel="今日答题排名">
            <AnswerRankTab />
          </TabPage>
        </ScrollTabView>
      </View>
    </PageContainer>
  );
});

/**
 * On a width of 375 the picture is 768 high and the panel begins 165 down, covering the rest of
 * it. The hidden overflow lets the rounded corners cut the lists too.
 */
const styles = StyleSheet.create({
  picture: { position: 'absolute', width: Device.width, height: (Device.width * 2304) / 1125 },
  panel: {
    flex: 1,
    // The cup stays in sight.
    marginTop: 0.44 * Device.width,
    overflow: 'hidden',
    borderTopLeftRadius: pixel(16),
    borderTopRightRadius: pixel(16),
  },
});
