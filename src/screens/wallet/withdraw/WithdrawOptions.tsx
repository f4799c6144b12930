/*
 * Lays out the offers below the platform picker: the binding row, the total withdrawn, the daily
 * and activity amounts and the rule of the chosen one. One elapsed time is computed for both lists
 * and passed down to the cards, so their countdowns run in step. The platform chosen in the store
 * decides whether amounts or the JD Finance notice appear.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/base/Text';
import { MvImage } from '#/components/base/MvImage';
import { Awaited } from './Awaited';
import { BindRow } from './BindRow';
import { defaultWithdrawOptions } from './defaultWithdrawOptions';
import { JdExplanation } from './JdExplanation';
import { SectionTitle } from './SectionTitle';
import { useSinceRead } from './useSinceRead';
import { WithdrawOptionItem } from './WithdrawOptionItem';
import { WithdrawRuleBox } from './WithdrawRuleBox';
import type { WithdrawInfo, WithdrawStore, WithdrawUser } from './WithdrawStore';

type Props = {
  store: WithdrawStore;
  user: WithdrawUser | null;
  /** Known before the offers are. */
  wallet?: WithdrawUser['wallet'];
  refetch: () => void;
};

const none: WithdrawInfo[] = [];

/** How much: the daily amounts, those of activities, and what the chosen one asks for. */
export const WithdrawOptions = observer(function WithdrawOptions(props: Props) {
  const { store, user, wallet, refetch } = props;
  // Without a user the default offers fill the grid. Once a user is known, a missing list means no
  // offers, and the defaults must not come back.
  const daily = user ? (user.withdrawInfo ?? none) : defaultWithdrawOptions;
  const activities = user?.inviteWithdrawInfo ?? none;
  const elapsed = useSinceRead([...daily, ...activities], refetch);
  // Type and amount together form the key, so within one grid no two offers may share both.
  const grid = (options: WithdrawInfo[]) => (
    <View style={styles.grid}>
      {options.map((option) => (
        <WithdrawOptionItem
          key={`${option.type} ${option.amount}`}
          data={option}
          store={store}
          elapsed={elapsed}
        />
      ))}
    </View>
  );

  // The total waits while the wallet or its amount is undefined. A null wallet or a null amount
  // counts as known and shows 0.
  return (
    <View style={[styles.block, { backgroundColor: Theme.backgroundColor }]}>
      <BindRow store={store} wallet={wallet} />
      <SectionTitle title="日常提现">
        <Awaited value={wallet === null || wallet?.total_withdraw_amount} size={font(13)}>
          <Text style={[styles.total, { color: Theme.textColor }]}>
            总提现:{wallet?.total_withdraw_amount ?? 0}元
          </Text>
        </Awaited>
      </SectionTitle>
      {store.withdrawType === 'jdjr' ? (
        <JdWithdrawNotice />
      ) : (
        <>
          {grid(daily)}
          {activities.length > 0 && (
            <>
              <SectionTitle title="活动提现" />
              {grid(activities)}
            </>
          )}
          <WithdrawRuleBox store={store} user={user} />
        </>
      )}
    </View>
  );
});

/**
 * The 30 subtracted are the block's side paddings of 15 each, so the picture fills the content
 * width. If that comes to 330, the height is 330 × 509 / 1030, about 163.
 */
const width = Device.width - pixel(30);

const JdWithdrawNotice = () => (
  <>
    <MvImage source={{ uri: cdnUri('bg_jd_withdraw.png') }} width={width} height={(width * 509) / 1030} />
    <JdExplanation />
  </>
);

const styles = StyleSheet.create({
  block: { paddingHorizontal: pixel(15) },
  total: { fontSize: font(13) },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: pixel(12) },
});
