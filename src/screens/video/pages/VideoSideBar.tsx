/*
 * Stacks the buttons beside a video: its author, the heart, the comments, the sheet with more
 * options and, in the feed, the one for adding a question. Whether likes and comments belong to
 * the post or to its video is settled once by `likeTarget`, and both the heart and the comment
 * count use that result. The sheet hands back the chosen option, and `select` tells by its name
 * what to do. `contribute` serves both the sheet and the feed's own button.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { TandorShareSheet } from 'tandor/tandor_components/share-sheet/TandorShareSheet';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import type { SheetHandle } from '#/components/operateFeedback/ShareSheet/ShareSheet';
import { useReport } from '#/components/operateFeedback/useReport';
import { channelOptions, channels } from '#/components/share/channels';
import { copyLink, postLink } from '#/components/share/links';
import { share } from '#/components/share/share';
import { avatarOf } from '#/components/social/avatar';
import { mayAuthor } from '#/components/social/mayAuthor';
import { notInterested } from '#/components/social/notInterested';
import { reportUserActionData } from '#/services/tracking';
import { LikeButton } from './LikeButton';
import { likeTarget, useVideoPages } from './VideoPageContext';
import type { ShownPost } from './VideoPagesStore';

const option = (name: string, icon: string) => ({ name, icon: { uri: cdnUri(icon) } });
/**
 * `select` compares these names as they stand: a changed text here needs the same change there, or
 * its option does nothing but close the sheet.
 */
const actions = [
  option('不感兴趣', 'ic_video_more_dislike.png'),
  option('举报', 'ic_more_report.png'),
  option('复制链接', 'ic_video_more_link.png'),
  option('出题', 'ic_video_more_contribute.png'),
];

/** What one can do with a video besides watching it. */
export const VideoSideBar = observer(function VideoSideBar({ media }: { media: ShownPost }) {
  const { isFeed, isPost, showComment } = useVideoPages();
  const { user, video } = media;
  const sheet = useRef<SheetHandle>(null);
  const report = useReport({ target: media, type: 'POST' });
  const target = likeTarget(media, isPost);

  const openAuthor = () => {
    if (!user) return;
    Helper.rootNavigate('User', { user });
    // Only the feed reports that the author was opened.
    if (isFeed) reportUserActionData({ input: { post_id: media.id, is_click_author: true } });
  };
  // False means only that the user may not author. A video that already has a question gets a
  // toast and still returns true.
  const contribute = () => {
    if (!mayAuthor()) return false;
    if (video?.question) Toast.show({ content: '该视频已有题目了哦，试试其他视频吧' });
    else Helper.rootNavigate('Contribute', { isVideoQuestion: true, video });
    return true;
  };
  const select = ({ name }: { name: string }) => {
    // When authoring is refused the sheet stays open; otherwise `contribute` has done its work,
    // and none of the branches below match this name.
    if (name === '出题' && !contribute()) return;
    sheet.current?.hideModal();
    // Without a user there is nobody to name, and only the sheet closes.
    if (name === '不感兴趣') user && notInterested(user.id);
    else if (name === '举报') report();
    else if (name === '复制链接') copyLink(postLink(media));
    else if (name in channels) share(channels[name], postLink(media), { target: media, type: 'Post' });
  };
  // Outside of the feed that store takes no shares to other apps.
  const rows = !isFeed && Config.isHuawei ? [actions] : [channelOptions, actions];

  return (
    <View style={styles.bar}>
      {user && (
        <TouchFeedback onPress={openAuthor} accessibilityLabel={user.name ?? ''}>
          <MvImage source={avatarOf(user)} size={pixel(40)} round style={styles.avatar} />
        </TouchFeedback>
      )}
      <LikeButton {...target} />
      <Entry
        icon="ic_comment.png"
        text={Helper.unitTenThousand(target.media?.count_comments)}
        label="评论"
        onPress={showComment}
      />
      <Entry
        icon="ic_more_options.png"
        text={isFeed ? '更多' : undefined}
        label="更多"
        onPress={() => sheet.current?.showModal()}
      />
      {isFeed && <Entry icon="video/ic_video_contribute.png" text="出题" onPress={contribute} />}
      <TandorShareSheet ref={sheet} options={rows} select={select} />
    </View>
  );
});

type EntryProps = { icon: string; text?: string; label?: string; onPress: () => void };
/**
 * The label falls back to the text, so an entry without text has to bring its own. Undefined
 * leaves the text out altogether, as for the options button outside of the feed.
 */
const Entry = ({ icon, text, label = text, onPress }: EntryProps) => (
  <TouchFeedback style={styles.entry} onPress={onPress} waitTime={500} accessibilityLabel={label}>
    <MvImage source={{ uri: cdnUri(icon) }} size={pixel(34)} fast />
    {text !== undefined && (
      <MvText shadowText style={styles.text}>
        {text}
      </MvText>
    )}
  </TouchFeedback>
);

const styles = StyleSheet.create({
  bar: { alignItems: 'center', gap: pixel(12) },
  avatar: { borderWidth: 1, borderColor: '#FFF' },
  entry: { alignItems: 'center', minWidth: pixel(40) },
  text: { marginTop: pixel(5), color: 'rgba(255,255,255,0.8)', fontSize: font(12), textAlign: 'center' },
});
