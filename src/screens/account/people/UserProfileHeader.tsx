/*
 * Draws the top of a person's page: picture, gender mark, counts, buttons, name, introduction,
 * medals and title. Much of it depends on two questions: is this the signed-in user, and has the
 * server's record arrived? The first chooses between the edit button and the follow and message
 * buttons; the second holds back the counts and the follow button until there is something to show
 * in them. The sort order belongs to the caller: the header displays it and calls switchOrder.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { PictureGround } from '#/components/base/PictureGround';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import { avatarOf } from '#/components/social/avatar';
import { FollowButton } from '#/components/social/FollowButton';
import { getUserTitle, isOfficialUser, plainTitle } from '#/components/social/userTitle';
import { useStores } from '#/stores';
import { isKnown, type Person } from './person';

type Props = {
  user: Person;
  /** Counts questions, not posts. */
  isQuestion?: boolean;
  /**
   * Adds the line with the number of questions and the order switch; without it, the two props
   * below have no effect.
   */
  hasQuestion?: boolean;
  /**
   * True shows 热门 in the secondary colour; false or missing shows 最新.
   */
  orderByHot?: boolean;
  switchOrder?: () => void;
};

/** Who somebody is, above what he has written. */
export const UserProfileHeader = observer(function UserProfileHeader(props: Props) {
  const { user, isQuestion, hasQuestion, orderByHot, switchOrder } = props;
  const { me } = useStores().userStore;
  // Compared as text, so a number and its string form match. For the user himself the picture is
  // taken from the store and not from the record passed in.
  const isMe = String(me.id) === String(user.id);
  // May be null or missing before the record arrives, hence the optional reads below. The
  // introduction falls back with || and not ??, so that an empty one gets the stock sentence too.
  const { profile } = user;
  // The title's line is drawn only when this differs from plainTitle.
  const title = getUserTitle(user);
  const ink = { color: Theme.defaultTextColor };
  const grey = { color: Theme.textColor };

  return (
    <View style={[styles.header, { borderColor: Theme.cardColor }]}>
      <View style={styles.top}>
        <View>
          <MvImage source={avatarOf(isMe ? me : user)} size={pixel(90)} round />
          <Gender isWoman={Boolean(user.gender)} />
        </View>
        <View style={styles.side}>
          {isKnown(user) && (
            <View style={styles.counts}>
              {isQuestion ? (
                <Count label="题目" count={profile?.questions_count} />
              ) : (
                <Count label="动态" count={profile?.posts_count} />
              )}
              <Count label="关注" count={user.follow_users_count} />
              <Count label="粉丝" count={user.followers_count} />
            </View>
          )}
          {isMe ? <EditButton user={user} /> : <Contact user={user} />}
        </View>
      </View>
      <View style={styles.line}>
        <MvText style={[styles.name, ink]}>{user.name}</MvText>
        {isOfficialUser(user) && <MvImage source={{ uri: cdnUri('ic_user_admin.png') }} size={pixel(15)} />}
      </View>
      <MvText style={[styles.text, grey]} numberOfLines={2}>
        {profile?.introduction || '这个人很神秘，什么介绍都没有'}
      </MvText>
      <Medals user={user} />
      {title !== plainTitle && (
        <View style={styles.line}>
          <MvImage source={{ uri: cdnUri('ic_user_title.png') }} size={pixel(16)} />
          <MvText style={[styles.text, ink]}>{title}</MvText>
        </View>
      )}
      {hasQuestion && (
        <View style={[styles.line, styles.order]}>
          <MvText style={[styles.text, grey]}>{profile?.questions_count ?? 0}道题目</MvText>
          <TouchFeedback style={styles.switch} onPress={switchOrder} testID="order">
            <MvText style={[styles.text, orderByHot ? { color: Theme.secondaryColor } : ink]}>
              {orderByHot ? '热门' : '最新'}
            </MvText>
          </TouchFeedback>
        </View>
      )}
    </View>
  );
});

/**
 * The header turns the gender into a boolean: 1 gives the girl's picture and tint, while 0, null
 * and a missing value give the boy's.
 */
const Gender = ({ isWoman }: { isWoman: boolean }) => (
  <View style={[styles.gender, { backgroundColor: isWoman ? '#FFEAEF' : '#E6F2FF' }]}>
    <MvImage
      source={{ uri: cdnUri(isWoman ? 'ic_user_profile_girl.png' : 'ic_user_profile_boy.png') }}
      size={pixel(14)}
    />
  </View>
);

/**
 * Each count takes an equal share of the row through flex, so three of them stand in thirds
 * whatever the length of their numbers.
 */
const Count = observer(function Count({ label, count }: { label: string; count?: number | null }) {
  return (
    <View style={styles.count}>
      <MvText style={[styles.number, { color: Theme.defaultTextColor }]}>
        {Helper.unitTenThousand(count)}
      </MvText>
      <MvText style={[styles.small, { color: Theme.textColor }]}>{label}</MvText>
    </View>
  );
});

/**
 * Gives a button its size and background but handles no press: that is done by the TouchFeedback
 * around it or, for following, by the FollowButton inside it.
 */
const OnPicture = ({ picture, children }: { picture: string; children: ReactNode }) => (
  <PictureGround source={{ uri: cdnUri(picture) }} style={styles.button}>
    {children}
  </PictureGround>
);

/**
 * The person goes along as a param, because the edit screen falls back on it while its own query
 * has no answer.
 */
function EditButton({ user }: { user: Person }) {
  const navigation = useNavigation();
  return (
    <TouchFeedback style={styles.buttons} onPress={() => navigation.navigate('EditProfile', { user })}>
      <OnPicture picture="bt_user_edit.png">
        <MvText style={styles.buttonText}>编辑资料</MvText>
      </OnPicture>
    </TouchFeedback>
  );
}

/**
 * The follow button needs followed_user_status, which the person made from a route lacks, so it
 * waits for isKnown. The message button needs no such field and appears at once, unless
 * Config.AppStore rules it out.
 */
function Contact({ user }: { user: Person }) {
  return (
    <View style={styles.buttons}>
      {isKnown(user) && (
        <OnPicture picture="bg_follow_user.png">
          <FollowButton
            id={user.id}
            followedStatus={user.followed_user_status}
            style={styles.follow}
            titleStyle={styles.buttonText}
          />
        </OnPicture>
      )}
      {Config.AppStore !== 'huawei' && (
        <TouchFeedback authenticated onPress={() => Helper.rootNavigate('Chat', { user })}>
          <OnPicture picture="bg_user_message.png">
            <MvText style={styles.buttonText}>私信</MvText>
          </OnPicture>
        </TouchFeedback>
      )}
    </View>
  );
}

/**
 * Runs a query of its own by the user's id, so the rest of the header doesn't wait for it: the
 * line stands there at once and the icons join it when the data arrives. The whole line is one
 * button leading to the medal screen.
 */
const Medals = observer(function Medals({ user }: { user: Person }) {
  const navigation = useNavigation();
  // The list and its entries may both be null. The !! below makes a real boolean of owned, which
  // React renders as nothing when false; a bare 0 would be rendered as text, which React Native
  // refuses outside a text component.
  const { data } = useQueryMiddleware({ query: GQL.MedalsQuery, variables: { user_id: user.id } });
  return (
    <TouchFeedback style={styles.line} onPress={() => navigation.navigate('Medal', { user })} testID="medals">
      <MvImage source={{ uri: cdnUri('ic_medal.png') }} size={pixel(16)} />
      <MvText style={[styles.text, { color: Theme.defaultTextColor }]}>ta的勋章</MvText>
      {data?.medals?.map(
        (medal) =>
          !!medal?.owned && <MvImage key={medal.id} source={{ uri: medal.done_icon_url }} size={pixel(18)} />,
      )}
      <SvgIcon name={SvgPath.right} size={pixel(11)} color="#C1C1C1" />
    </TouchFeedback>
  );
});

/**
 * On a screen 375 wide a button is 105 by 35, and two of them take 210.
 */
const buttonWidth = 0.28 * Device.width;

/**
 * The follow style fills its picture and is transparent, so that the picture shows through. The
 * gender mark is placed absolutely in the corner of the view around the avatar, and its radius of
 * 12 is half its side, which makes it a circle.
 */
const styles = StyleSheet.create({
  header: { gap: pixel(10), padding: pixel(15), borderBottomWidth: pixel(6) },
  top: { flexDirection: 'row', alignItems: 'center', gap: pixel(15) },
  gender: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: pixel(24),
    height: pixel(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: pixel(12),
  },
  side: { flex: 1, gap: pixel(12) },
  counts: { flexDirection: 'row' },
  count: { flex: 1, alignItems: 'center', gap: pixel(3) },
  number: { fontSize: font(18), fontWeight: 'bold' },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly' },
  button: { width: buttonWidth, height: buttonWidth / 3, alignItems: 'center', justifyContent: 'center' },
  buttonText: { color: '#FFF', fontSize: font(14) },
  follow: { width: '100%', height: '100%', backgroundColor: 'transparent' },
  line: { flexDirection: 'row', alignItems: 'center', gap: pixel(6) },
  name: { fontSize: font(19), fontWeight: 'bold' },
  text: { fontSize: font(13), lineHeight: font(19) },
  small: { fontSize: font(12) },
  order: { justifyContent: 'space-between' },
  switch: { paddingVertical: pixel(4), paddingLeft: pixel(20) },
});
