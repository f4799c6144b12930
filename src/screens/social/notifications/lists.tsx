/*
 * Holds the five list screens for notifications and notices. Each of them passes a paged query and
 * a way to draw a row to `ReadingList`, which shows the pages and has the unread counters
 * refreshed. Four share one query and differ by the type they ask for; the notices have their own.
 */
import { observer } from 'mobx-react-lite';
import { type ReactElement, useEffect } from 'react';
import { GQL } from '#/api/gql';
import type { NotificationType } from '#/api/types';
import { refreshUnread } from '#/api/unread';
import { ListFooter } from '#/components/layout/ListFooter';
import { PageContainer } from '#/components/layout/PageContainer';
import { QueryList } from '#/components/list/QueryList';
import { type PagedQuery, usePagedQuery } from '#/components/list/usePagedQuery';
import { FansNotificationItem } from './FansNotificationItem';
import { OfficialNoticeItem } from './OfficialNoticeItem';
import type { NotificationRecord } from './record';
import { CommentNotificationItem, isKnownLike, LikeNotificationItem } from './SocialNotificationItem';
import { SystemNotificationItem } from './SystemNotificationItem';

/**
 * `Row` ties the query's rows to the function that draws them. `plain` leaves out the tinted
 * background.
 */
type ListProps<Row> = {
  title: string;
  result: PagedQuery<Row>;
  draw: (row: Row) => ReactElement;
  plain?: boolean;
};

/** Showing a list marks it as read: the counters are asked for then, and once more when it closes. */
const ReadingList = observer(function ReadingList<Row>({ title, result, draw, plain }: ListProps<Row>) {
  // Turns true once, when the first data arrives. The effect hangs on this flag and not on the
  // data, so that loading further pages doesn't ask for the counters again.
  const isRead = result.data !== undefined;
  useEffect(() => {
    if (isRead) refreshUnread();
  }, [isRead]);
  // Returns `refreshUnread` as the cleanup without calling it, so it runs when the screen
  // unmounts, even if no data ever came.
  useEffect(() => refreshUnread, []);
  return (
    <PageContainer title={title} white contentViewStyle={!plain && { backgroundColor: Theme.lightBorder }}>
      <QueryList
        queryResult={result}
        onEndReachedThreshold={0.3}
        renderItem={({ item }) => draw(item)}
        ListFooterComponent={() => <ListFooter finished />}
      />
    </PageContainer>
  );
});

/**
 * `keep` picks the rows to show from what the server sent; without it no filter is passed on.
 */
const useNotifications = (type: NotificationType, keep?: (notification: NotificationRecord) => boolean) =>
  usePagedQuery({
    query: GQL.NotificationsQuery,
    variables: { type },
    page: (data) => data.notifications,
    keep,
  });

/**
 * `UserFollowItem` draws nothing without a user, so such records are dropped before they become
 * empty rows.
 */
const hasFollower = ({ user }: NotificationRecord) => Boolean(user);

type Item = (props: { notification: NotificationRecord }) => ReactElement | null;
/**
 * Makes a fresh function at each drawing of the screen, but `Row` stays the same component, so
 * React can keep the mounted rows.
 */
const drawn = (Row: Item) => (notification: NotificationRecord) => <Row notification={notification} />;

export const SystemNotification = () => (
  <ReadingList
    title="系统通知"
    result={useNotifications('GROUP_OTHERS')}
    draw={drawn(SystemNotificationItem)}
  />
);
export const CommentNotification = () => (
  <ReadingList
    title="评论"
    result={useNotifications('GROUP_COMMENT')}
    draw={drawn(CommentNotificationItem)}
  />
);
export const FansNotification = () => (
  <ReadingList
    title="粉丝"
    result={useNotifications('USER_FOLLOWED', hasFollower)}
    draw={drawn(FansNotificationItem)}
    plain
  />
);
export const LikeNotification = () => (
  <ReadingList
    title="赞"
    result={useNotifications('GROUP_LIKES', isKnownLike)}
    draw={drawn(LikeNotificationItem)}
  />
);
export const OfficialNotice = () => (
  <ReadingList
    title="官方公告"
    result={usePagedQuery({ query: GQL.NoticesQuery, page: (data) => data.notices })}
    draw={(notice) => <OfficialNoticeItem notice={notice} />}
  />
);
