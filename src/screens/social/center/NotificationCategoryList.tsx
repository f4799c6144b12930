/*
 * Draws one row for each kind of notification from a fixed table, and a press opens the list of
 * that kind. The parent passes in the unread counts, so nothing is fetched here. Adding a kind
 * means adding an entry whose count is a field of UnreadCount and whose route the navigator knows.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { Badge } from '#/components/layout/Badge';
import type { UnreadCount } from './unreadCount';

/**
 * as const keeps count and route as literal types, so the lookup in unreadCount and the call to
 * navigate are checked by the compiler. The route is also the key and the test id, so it must not
 * repeat.
 */
const rows = [
  { label: '系统通知', picture: 'ic_notification_system.png', count: 'system', route: 'SystemNotification' },
  { label: '官方公告', picture: 'ic_official_notice.png', count: 'notice', route: 'OfficialNotice' },
  { label: '评论', picture: 'ic_notification_comment.png', count: 'comment', route: 'CommentNotification' },
  { label: '粉丝', picture: 'ic_notification_follow.png', count: 'fans', route: 'FansNotification' },
  { label: '赞', picture: 'ic_notification_like.png', count: 'like', route: 'LikeNotification' },
] as const;

/** The ways to the lists of what happened, each with what waits there. */
export const NotificationCategoryList = observer(function NotificationCategoryList(props: {
  unreadCount: UnreadCount;
}) {
  const navigation = useNavigation();
  // SystemNotification is the one row with authenticated set to false. At the end of a row a count
  // of 3 shows a badge, while 0 or a missing count shows the arrow instead.
  return (
    <ScrollView style={{ backgroundColor: Theme.lightBorder }}>
      {rows.map(({ label, picture, count, route }) => (
        <TouchFeedback
          key={route}
          style={[styles.row, { backgroundColor: Theme.backgroundColor, borderColor: Theme.borderColor }]}
          authenticated={route !== 'SystemNotification'}
          navigation={navigation}
          onPress={() => navigation.navigate(route)}
          testID={route}
        >
          <MvImage source={{ uri: cdnUri(picture) }} size={pixel(48)} round />
          <MvText style={[styles.label, { color: Theme.defaultTextColor }]}>{label}</MvText>
          {props.unreadCount[count] ? (
            <Badge count={props.unreadCount[count]} />
          ) : (
            <SvgIcon name={SvgPath.right} size={pixel(16)} color={Theme.textColor} />
          )}
        </TouchFeedback>
      ))}
    </ScrollView>
  );
});

/**
 * The label takes the free width, which pushes the badge or arrow to the right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: pixel(15),
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  label: { flex: 1, marginLeft: pixel(12), fontSize: font(16) },
});
