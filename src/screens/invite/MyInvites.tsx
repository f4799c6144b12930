/*
 * Shows the user's invitees in three tabs, by status, with a reminder below each list. The screen
 * itself holds the three queries, not the lists, because the tab titles need the numbers before a
 * tab is opened. Each result then goes down to InviteeList, which draws the rows, and an optional
 * label function adds what is special to a tab at the end of the row.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import type { InvitationStatusFilter, InvitationsQuery } from '#/api/types';
import { MvText } from '#/components/base/MvText';
import { PageContainer } from '#/components/layout/PageContainer';
import { QueryList } from '#/components/list/QueryList';
import { ScrollTab } from '#/components/list/ScrollTab';
import { ScrollTabView, TabPage } from '#/components/list/ScrollTabView';
import { type PagedQuery, usePagedQuery } from '#/components/list/usePagedQuery';
import { UserAvatar } from '#/components/social/UserAvatar';

/**
 * Taken from the query's own type, so the rows follow the schema; NonNullable is needed because
 * the field may be null.
 */
type Invitee = NonNullable<InvitationsQuery['invitations']>['data'][number];

/**
 * Each status makes its own variables, so the three lists load and page independently.
 */
const useInvitees = (status: InvitationStatusFilter) =>
  usePagedQuery({
    query: GQL.InvitationsQuery,
    variables: { status },
    page: (data) => data.invitations,
  });

/** Its number comes with the list. */
const heading = (name: string, { data, rows }: PagedQuery<Invitee>) =>
  data ? `${name}(${rows.length})` : name;

/** The people whom the user has brought, and those whom they have brought. */
export const MyInvites = observer(function MyInvites() {
  // The count in a title is the number of rows held by the list, not a total sent by the server.
  // With three rows the first tab reads 有效徒弟(3), and before there is data just 有效徒弟.
  const active = useInvitees('ACTIVE');
  const secondary = useInvitees('SECONDARY_APPRENTICE');
  const waiting = useInvitees('INACTIVE');
  // The bar's own props are spread first, so the style and colours given after them win.
  return (
    <PageContainer title="我的邀请" white>
      <ScrollTabView
        renderTabBar={(bar) => (
          <ScrollTab
            {...bar}
            style={styles.tabs}
            underLineColor={orange}
            underlineHeight={pixel(2)}
            activeTextStyle={{ color: orange }}
            inactiveTextStyle={{ color: Theme.defaultTextColor }}
          />
        )}
      >
        <TabPage tabLabel={heading('有效徒弟', active)}>
          <InviteeList
            invitees={active}
            label={({ reward_amount }) => <MvText style={styles.reward}>{reward_amount}元</MvText>}
          />
        </TabPage>
        <TabPage tabLabel={heading('有效徒孙', secondary)}>
          <InviteeList invitees={secondary} />
        </TabPage>
        <TabPage tabLabel={heading('待激活', waiting)}>
          <InviteeList
            invitees={waiting}
            label={() => <MvText style={[styles.waiting, { color: Theme.defaultTextColor }]}>未提现</MvText>}
          />
        </TabPage>
      </ScrollTabView>
    </PageContainer>
  );
});

/**
 * Without a label, as in the second tab, a row ends after the name and time.
 */
type ListProps = { invitees: PagedQuery<Invitee>; label?: (invitee: Invitee) => React.ReactNode };

const InviteeList = observer(function InviteeList({ invitees, label }: ListProps) {
  // The reminder stands outside QueryList, so it stays in place while the rows scroll.
  return (
    <View style={styles.list}>
      <QueryList
        queryResult={invitees}
        renderItem={({ item }) => (
          <UserAvatar
            user={item.invitedUser}
            size={pixel(42)}
            style={[styles.row, { borderBottomColor: Theme.borderColor }]}
          >
            <View style={styles.texts}>
              <MvText style={[styles.name, { color: Theme.defaultTextColor }]}>
                {item.invitedUser?.name}
              </MvText>
              <MvText style={[styles.time, { color: Theme.grey }]}>{item.invited_in}</MvText>
            </View>
            {label?.(item)}
          </UserAvatar>
        )}
      />
      <MvText style={[styles.rule, { color: Theme.defaultTextColor }]}>
        提现成功的<MvText style={styles.marked}>有效用户</MvText>才能获得邀请收入
      </MvText>
    </View>
  );
});

/**
 * Must stay above styles, which reads it as the module loads. The component higher up may use it
 * because it runs later.
 */
const orange = '#EF964B';

/**
 * The reminder is the lowest thing on the screen, so it carries the bottom inset.
 */
const styles = StyleSheet.create({
  tabs: { height: pixel(44) },
  list: { flex: 1 },
  row: { marginHorizontal: pixel(15), paddingVertical: pixel(12), borderBottomWidth: 0.5 },
  texts: { flex: 1, marginLeft: pixel(10), gap: pixel(4) },
  name: { fontSize: font(15) },
  time: { fontSize: font(12) },
  reward: { color: orange, fontSize: font(15), fontWeight: 'bold' },
  waiting: { fontSize: font(14), fontWeight: 'bold' },
  rule: {
    paddingTop: pixel(12),
    paddingBottom: pixel(12) + Device.bottomInset,
    fontSize: font(13),
    textAlign: 'center',
  },
  marked: { color: '#F2A056' },
});
