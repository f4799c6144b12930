/*
 * Shows a person's page in two tabs, questions and posts, with a menu for reporting and blocking.
 * User makes a minimal person out of the route's params and mounts UserHome with it. UserHome
 * queries the full record and, once that is there, gives it to both tabs in place of the minimal
 * one.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { TabPage } from '#/components/list/ScrollTabView';
import { TabbedPage } from '#/components/list/TabbedPage';
import { ActionSheet } from '#/components/operateFeedback/ActionSheet';
import { blacksHandler } from '#/components/social/blacksHandler';
import { useBackOnline } from '#/hooks/useBackOnline';
import type { ScreenProps } from '#/navigation/routeParams';
import { useStores } from '#/stores';
import type { Person } from './person';
import { userHomeStore } from './UserHomeStore';
import { UserPostsTab } from './UserPostsTab';
import { UserQuestionsTab } from './UserQuestionsTab';

/** Somebody's page. It may be asked to show another person while it is open. */
export function User({ route }: ScreenProps<'User'>) {
  const { id, name, avatar } = route.params.user;
  // The key is the id, so another person gets a fresh mount with no state left over from the one
  // before.
  return <UserHome key={String(id)} given={{ id: Number(id), name: name ?? '', avatar }} />;
}

const UserHome = observer(function UserHome({ given }: { given: Person }) {
  const { data, loading, refetch } = useQueryMiddleware({
    query: GQL.UserQuery,
    variables: { id: given.id },
  });
  // When the hook fires, the query is repeated only if it has brought nothing so far; a failed
  // repeat is swallowed and leaves the page as it was.
  useBackOnline(() => void (data || refetch().catch(() => null)));
  // Fills the shared store with the stored ids. Without void the effect would return a promise,
  // which React would take for a cleanup function.
  useEffect(() => void userHomeStore.recallCache(), []);
  const known = data?.user;
  const userInfo = known ?? given;
  return (
    <TabbedPage loading={loading && !data} rightView={<More id={given.id} known={known} />}>
      <TabPage tabLabel="出题">
        <UserQuestionsTab userInfo={userInfo} />
      </TabPage>
      <TabPage tabLabel="动态">
        <UserPostsTab userInfo={userInfo} />
      </TabPage>
    </TabbedPage>
  );
});

/** Reporting and blocking: nobody does that to himself. */
const More = observer(function More({ id, known }: { id: number; known?: Person | null }) {
  const { me } = useStores().userStore;
  // Compared as text, so 7 and '7' are the same person.
  if (String(me.id) === String(id)) return null;

  const report = () => Helper.rootNavigate('Report', { reportable_id: id, reportable_type: 'USER' });
  const choices = [
    { name: '举报', act: report },
    {
      name: known?.is_black_user ? '移除黑名单' : '加入黑名单',
      // Until the record arrives the id alone is passed, and the label above reads 加入黑名单.
      act: () => blacksHandler({ user: known ?? { id } }),
    },
  ];
  return (
    <TouchFeedback
      style={styles.more}
      authenticated
      onPress={() => ActionSheet.show({ data: choices, callback: ({ act }) => act() })}
      accessibilityLabel="更多"
    >
      <SvgIcon name={SvgPath.moreVertical} size={pixel(18)} color={Theme.defaultTextColor} />
    </TouchFeedback>
  );
});

const styles = StyleSheet.create({
  more: { width: pixel(48), height: pixel(48), alignItems: 'center', justifyContent: 'center' },
});
