/*
 * Shows the invitation activity of the signed-in user. The outer component loads the invitation
 * record and stands in with a loading or error page until there is one; the inner one can then
 * rely on it. From the record the invite code goes to the share bar and the share overlay, the
 * slogan to the clipboard, and the whole of it to the stage and today cards. A further button
 * fetches a guide post and opens it in the video screen.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { queryMiddleware, useQueryMiddleware } from '#/api/middleware';
import { FocusAwareStatusBar } from '#/components/base/FocusAwareStatusBar';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { PictureGround } from '#/components/base/PictureGround';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { BackButton } from '#/components/layout/BackButton';
import { PageContainer } from '#/components/layout/PageContainer';
import { useStatusBarHeight } from '#/hooks/useStatusBarHeight';
import { writeClipboard } from '#/services/clipboard';
import { morvaneTrack, track } from '#/services/tracking';
import { useStores } from '#/stores';
import { type InvitationRecord, StageCard, TipsCard, TodayCard } from './cards';
import { InviteShareBar } from './InviteShareBar';
import { InviteShareOverlay } from './InviteShareOverlay';

/** The post that explains how to invite. */
const guidePost = 131403;

/**
 * The post comes from the cache when it is there, so later presses needn't wait for the server.
 * Without a post nothing opens. The viewer takes a list, hence the array of one.
 */
async function openGuide() {
  const { data } = await queryMiddleware({
    query: GQL.PostQuery,
    variables: { id: guidePost },
    options: { fetchPolicy: 'cache-first' },
  });
  if (data?.post) Helper.rootNavigate('VideoPost', { medium: [data.post], isPost: true });
}

/**
 * A missing or empty slogan skips the clipboard and ends in the same failure message as a write
 * that didn't succeed.
 */
async function copySlogan(slogan?: string | null) {
  const copied = !!slogan && (await writeClipboard(slogan));
  Toast.show({ content: copied ? '邀请口令已复制到剪切板' : '复制失败，请稍后再试' });
}

/** The invitation activity: one's code, what friends bring, and the ways to win more of them. */
export const Invite = observer(function Invite() {
  const { me } = useStores().userStore;
  const { data, loading, refetch } = useQueryMiddleware({
    query: GQL.UserInvitationQuery,
    variables: { user_id: me.id ?? '' },
  });
  // The empty list of dependencies reports the visit once per mount, whether or not the record
  // ever arrives.
  useEffect(() => morvaneTrack('邀请', '展示', '邀请活动页', 1), []);

  const invitation = data?.userInvitation;
  // No record and no loading counts as an error, which covers a failed request as well as an
  // answer without an invitation; the page then offers to ask again. Once a record is there, a
  // later load doesn't take the page away.
  if (!invitation)
    return <PageContainer title="邀请好友" white loading={loading} error={!loading} refetch={refetch} />;
  return <InvitePage invitation={invitation} />;
});

const InvitePage = observer(function InvitePage({ invitation }: { invitation: InvitationRecord }) {
  // The back button is placed absolutely, so it must be moved below the status bar by hand.
  const top = useStatusBarHeight();
  const { invite_code: inviteCode } = invitation;
  const invite = () => {
    InviteShareOverlay.show({ inviteCode });
    track({ category: '邀请', action: '点击邀请好友按钮', name: '点击邀请好友按钮' });
  };
  // The share bar and the back button are outside the scroll view and stay put while the cards
  // move; the back button comes last so that it lies on top. A missing code is drawn as zeros, but
  // the share bar and overlay get the value as it is. The note on the first invitation's bonus
  // shows while the success count is zero or absent.
  return (
    <View style={styles.page}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        <PictureGround source={{ uri: cdnUri('bg_invite.png') }} style={styles.ground}>
          <MvText style={styles.caption}>我的邀请码</MvText>
          <View style={styles.codeRow}>
            <MvText style={styles.code}>{inviteCode || '000000'}</MvText>
            <TouchFeedback style={styles.copy} onPress={() => copySlogan(invitation.invite_slogan)}>
              <MvText style={styles.copyText}>复制</MvText>
            </TouchFeedback>
          </View>
          <TouchFeedback onPress={invite}>
            <PictureGround source={{ uri: cdnUri('bt_invite.png') }} style={styles.button}>
              <MvText style={styles.buttonText}>
                邀请好友{invitation.invitations_success_count ? '' : '（首邀得立得1元）'}
              </MvText>
            </PictureGround>
          </TouchFeedback>
          <StageCard invitation={invitation} />
          <TodayCard invitation={invitation} />
          <TipsCard />
          {/* It goes with the head: over the cards it would cover their links. */}
          <TouchFeedback style={styles.guide} onPress={openGuide} accessibilityLabel="邀请技巧">
            <MvImage
              source={{ uri: cdnUri('ic_invite_skill.png') }}
              width={pixel(92)}
              height={pixel(32)}
              resizeMode="stretch"
            />
          </TouchFeedback>
        </PictureGround>
      </ScrollView>
      <InviteShareBar inviteCode={inviteCode} />
      <View style={[styles.back, { top }]}>
        <View style={styles.shade} />
        <BackButton color="#FFF" />
      </View>
    </View>
  );
});

const { width } = Device;
/**
 * The height follows from the picture's proportions: on a screen 375 wide the button is 300 wide
 * and 300 * 168 / 900 = 56 high.
 */
const buttonWidth = 0.8 * width;
/**
 * Scales with the width like the ground picture, so that the caption keeps its place on it: at a
 * width of 375 this is 937.5 * 155 / 732, about 198.5.
 */
const headerTop = (2.5 * width * 155) / 732;

/**
 * The ground has a least height, not a fixed one, so it can grow when the cards need more room.
 * The guide button hangs on the same header offset as the caption and must move with it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FF9A5A' },
  ground: {
    width,
    minHeight: 2.5 * width,
    alignItems: 'center',
    paddingTop: headerTop,
    paddingBottom: pixel(20),
  },
  caption: { color: '#FFF', fontSize: font(14) },
  codeRow: { flexDirection: 'row', alignItems: 'center', marginVertical: pixel(8) },
  code: { color: '#FFF', fontSize: font(30), fontWeight: 'bold', letterSpacing: 3 },
  copy: {
    marginLeft: pixel(10),
    paddingHorizontal: pixel(12),
    paddingVertical: pixel(5),
    borderRadius: pixel(14),
    backgroundColor: 'rgba(255,255,255,0.9)',
  },
  copyText: { color: '#D8481A', fontSize: font(12) },
  button: {
    width: buttonWidth,
    height: (buttonWidth * 168) / 900,
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonText: { color: '#8E3B00', fontSize: font(17), fontWeight: 'bold' },
  back: { position: 'absolute', left: 0 },
  // The arrow is seen on the light cards too, when they scroll below it.
  shade: {
    position: 'absolute',
    inset: pixel(7),
    borderRadius: pixel(17),
    backgroundColor: 'rgba(0,0,0,0.2)',
  },
  guide: { position: 'absolute', top: headerTop - pixel(40), right: 0 },
});
