/*
 * Lays out the user's tab as a scrolling page: the cover header, a card of figures and shortcuts,
 * then a card of menu rows. One user object from useShownUser feeds the header, the figures, the
 * withdrawable amount and the Medal screen. Count, Shortcut and MenuRow draw their own look and
 * pass everything else on to TouchFeedback, so a press goes from there to the navigate call given
 * here. The withdrawEnable switch decides whether the wallet and the medals are offered at all.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FocusAwareStatusBar } from '#/components/base/FocusAwareStatusBar';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { RewardAnimation } from '#/components/base/RewardAnimation';
import { TouchFeedback, type TouchFeedbackProps } from '#/components/base/TouchFeedback';
import { useDetainment } from '#/hooks/useDetainment';
import { useStores } from '#/stores';
import { MenuArrow } from './MenuArrow';
import { ProfileHeader } from './ProfileHeader';
import { UnreadNotificationBadge } from './UnreadNotificationBadge';
import { useShownUser } from './useShownUser';

/** The last tab: the user's home in the app, and the way to everything that is his. */
export const Profile = observer(function Profile() {
  // Read inside the observer, so the page follows a change of the switch. When it is off, the
  // medal shortcut and the wallet row are not drawn, and the three remaining shortcuts share the
  // width, since each cell has flex 1.
  const { withdrawEnable } = useStores().appStore;
  const navigation = useNavigation();
  useDetainment(navigation);
  // There is an object here even before the server has answered or when nobody is signed in, so
  // the page needs no loading state. Single figures may still be missing, which is why Count takes
  // null and undefined.
  const user = useShownUser();
  // Built on each render because the colour comes from Theme; in the style sheet below, made once
  // at load, it would stay as it was then. The first card nests this array before styles.first,
  // and the later style wins: its top margin is 24, not 12.
  const card = [styles.card, { backgroundColor: Theme.backgroundColor }];
  const { navigate } = navigation;

  return (
    <View style={[styles.page, { backgroundColor: Theme.cardColor }]} testID="profile">
      <FocusAwareStatusBar barStyle="dark-content" />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <ProfileHeader user={user} />
        <View style={[card, styles.first]}>
          <View style={styles.row}>
            <Count label="等级" count={user.level?.level} onPress={() => navigate('GradeDescription')} />
            <Count
              label="关注"
              count={user.follow_users_count}
              checkNetwork
              onPress={() => navigate('Society')}
            />
            <Count
              label="粉丝"
              count={user.followers_count}
              checkNetwork
              onPress={() => navigate('Society', { follower: true })}
            />
          </View>
          <View style={[styles.line, { backgroundColor: Theme.borderColor }]} />
          <View style={styles.row}>
            <Shortcut name="publish" label="我的发布" checkNetwork onPress={() => navigate('MyPublish')} />
            <Shortcut name="like" label="我的点赞" onPress={() => navigate('MyLikes')} />
            <Shortcut name="log" label="答题记录" onPress={() => navigate('History')} />
            {withdrawEnable && (
              <Shortcut name="medal" label="我的勋章" onPress={() => navigate('Medal', { user })} />
            )}
          </View>
        </View>
        <View style={card}>
          {withdrawEnable && (
            <MenuRow
              picture="velquo/ic_my_wallet.png"
              label="我的钱包"
              checkNetwork
              onPress={() => navigate('Withdraw')}
            >
              <MvText style={[styles.money, { color: Theme.primaryColor }]}>
                可提现：{Helper.exchangeMoney(user)}元
              </MvText>
              <RewardAnimation size={pixel(25)} />
            </MenuRow>
          )}
          <MenuRow
            picture="velquo/ic_my_notification.png"
            label="消息通知"
            onPress={() => navigate('Notification')}
          >
            <UnreadNotificationBadge />
          </MenuRow>
          <MenuRow picture="ic_my_order.png" label="我的账单" onPress={() => navigate('Bill')} />
          <MenuRow
            picture="velquo/ic_my_favorite.png"
            label="我的收藏"
            onPress={() => navigate('Favorites')}
          />
          <MenuRow
            picture="velquo/ic_my_feedback.png"
            label="反馈与帮助"
            onPress={() => navigate('Feedback')}
          />
          <MenuRow
            picture="velquo/ic_my_settings.png"
            label="设置"
            authenticated={false}
            onPress={() => navigate('Setting')}
          />
        </View>
      </ScrollView>
    </View>
  );
});

/**
 * What the three kinds of entry share. The label is drawn by the entry itself, and the other props
 * reach TouchFeedback through the spread.
 */
type Way = Pick<TouchFeedbackProps, 'onPress' | 'checkNetwork' | 'authenticated'> & { label: string };

/**
 * A missing count shows as 0, so the line keeps its shape while figures are still unknown.
 */
const Count = observer(function Count({ label, count, ...way }: Way & { count?: number | null }) {
  // The order matters: authenticated stands before the spread, so it is the default and a caller
  // can still turn it off. The settings row does so with authenticated={false}; placed after the
  // spread, it would override that.
  return (
    <TouchFeedback style={styles.cell} authenticated {...way}>
      <MvText style={[styles.count, { color: Theme.defaultTextColor }]}>{count || 0}</MvText>
      <MvText style={[styles.small, { color: Theme.textColor }]}>{label}</MvText>
    </TouchFeedback>
  );
});

/**
 * The name becomes part of the picture's path: "like" loads velquo/ic_my_like.png. A new shortcut
 * therefore needs a picture that follows this pattern.
 */
const Shortcut = observer(function Shortcut({ label, name, ...way }: Way & { name: string }) {
  return (
    <TouchFeedback style={styles.cell} authenticated {...way}>
      <MvImage source={{ uri: cdnUri(`velquo/ic_my_${name}.png`) }} size={pixel(40)} />
      <MvText style={[styles.small, { color: Theme.defaultTextColor }]}>{label}</MvText>
    </TouchFeedback>
  );
});

/**
 * Unlike Shortcut, a row takes the whole path of its picture, since ic_my_order.png is not under
 * velquo/ as the others are.
 */
type RowProps = Way & { picture: string; children?: ReactNode };

/**
 * The arrow is a default for children, so a row that passes its own content loses it. The wallet
 * row shows the amount and the animation instead; the notification row passes the badge, which
 * draws the arrow itself when nothing is unread.
 */
const MenuRow = observer(function MenuRow({ label, picture, children = <MenuArrow />, ...way }: RowProps) {
  return (
    <TouchFeedback style={styles.menuRow} authenticated {...way}>
      <MvImage source={{ uri: cdnUri(picture) }} size={pixel(22)} />
      <MvText style={[styles.label, { color: Theme.defaultTextColor }]}>{label}</MvText>
      {children}
    </TouchFeedback>
  );
});

/**
 * Only sizes and layout belong here; colours are added in render. In a menu row the label's flex 1
 * takes the free width and pushes the children to the right edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: pixel(20) },
  card: { marginTop: pixel(12), marginHorizontal: pixel(15), borderRadius: pixel(12) },
  first: { marginTop: pixel(24) },
  row: { flexDirection: 'row', paddingVertical: pixel(16) },
  line: { height: StyleSheet.hairlineWidth, marginHorizontal: pixel(15) },
  cell: { flex: 1, alignItems: 'center', gap: pixel(6) },
  count: { fontSize: font(20), fontWeight: 'bold' },
  small: { fontSize: font(12) },
  menuRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: pixel(12),
    height: pixel(52),
    paddingHorizontal: pixel(15),
  },
  label: { flex: 1, fontSize: font(15) },
  money: { fontSize: font(13) },
});
