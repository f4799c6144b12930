/*
 * Shows two tabs of accounts, those the user follows and those who follow him, and starts on the
 * second if the route asks for followers. Each tab runs its own paged query for the signed-in user
 * and draws its rows with the same item component.
 */
import { useEffect } from 'react';
import { GQL } from '#/api/gql';
import { QueryList } from '#/components/list/QueryList';
import { TabPage } from '#/components/list/ScrollTabView';
import { TabbedPage } from '#/components/list/TabbedPage';
import { usePagedQuery } from '#/components/list/usePagedQuery';
import { useInFront } from '#/hooks/useInFront';
import type { ScreenProps } from '#/navigation/routeParams';
import { userStore } from '#/stores';
import { UserFollowItem } from './UserFollowItem';

/** Whom the user follows, and who follows him. */
export const Society = ({ route }: ScreenProps<'Society'>) => (
  <TabbedPage initialPage={route.params?.follower ? 1 : 0}>
    <TabPage tabLabel="关注">
      <FollowingList />
    </TabPage>
    <TabPage tabLabel="粉丝">
      <FollowerList />
    </TabPage>
  </TabbedPage>
);

/**
 * A function, so the user's id is read when a list renders and not once when the module loads.
 */
const own = () => ({ filter: 'users' as const, user_id: Number(userStore.me.id) });

// Accounts may have gone.
const isFollowing = ({ follow_user }: { follow_user: unknown }) => Boolean(follow_user);
const hasFollower = ({ user }: { user: unknown }) => Boolean(user);

function FollowingList() {
  const follows = usePagedQuery({
    query: GQL.FollowsQuery,
    variables: own(),
    page: (data) => data.follows,
    keep: isFollowing,
  });
  const inFront = useInFront();
  // Whom he follows back on the other tab, or on somebody's page, belongs here.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each time the user comes back
  useEffect(() => {
    // Runs on mount too if the list is in front then. Leaving the front changes the flag as well,
    // but reads nothing.
    if (inFront) follows.reread();
  }, [inFront]);
  return (
    <QueryList queryResult={follows} renderItem={({ item }) => <UserFollowItem user={item.follow_user} />} />
  );
}

/**
 * Unlike the other list, this one has no reread of its own on coming to the front.
 */
function FollowerList() {
  const followers = usePagedQuery({
    query: GQL.FollowersQuery,
    variables: own(),
    page: (data) => data.followers,
    keep: hasFollower,
  });
  return <QueryList queryResult={followers} renderItem={({ item }) => <UserFollowItem user={item.user} />} />;
}
