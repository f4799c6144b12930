/*
 * Shows one of the user's posts through AuthoredItem, with a pill in the corner for the state of
 * its import. The post's video and the spider's status together give three states: failed, still
 * without a video, and done. A post can be opened only once it has its video, and only a failed
 * one offers a retry, which goes to retryCollectPost along with the list's refresh.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { UserSpidersQuery } from '#/api/types';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { AuthoredItem } from '#/components/social/AuthoredItem';
import { UserGenderAgeTag, UserLevelTag } from '#/components/social/UserTags';
import { retryCollectPost } from './retryCollectPost';

export type Post = NonNullable<UserSpidersQuery['posts']>['data'][number];
type Props = { post: Post; open: () => void; refresh: () => void };

/**
 * The video counts for more than the status: a post that has one is never failed, whatever its
 * spider says. A post with neither video nor spider isn't failed either and shows as waiting.
 */
const failed = ({ spider, video }: Post) => !video && spider?.status === 'FAILED_STATUS';

/** A post of the user's own, with how its import went. */
export const SpiderPostItem = observer(function SpiderPostItem({ post, open, refresh }: Props) {
  const { video, spider, user } = post;
  // Without a video, both item and onPress are left undefined, so there is nothing to open. A
  // failed post carries the spider's remark in red after its text.
  return (
    <AuthoredItem
      author={user}
      avatarSize={pixel(42)}
      tags={
        <>
          <UserGenderAgeTag user={user} />
          <UserLevelTag user={user} />
        </>
      }
      corner={<ImportState post={post} refresh={refresh} />}
      text={post.content}
      textEnd={failed(post) && <MvText style={{ color: Theme.themeRed }}>({spider?.remark})</MvText>}
      media={video}
      createdAt={post.created_at}
      item={video ? post : undefined}
      onPress={video ? open : undefined}
    />
  );
});

const ImportState = observer(function ImportState({ post, refresh }: Omit<Props, 'open'>) {
  const { video, spider } = post;
  const pill = [styles.pill, { backgroundColor: Theme.cardColor }];
  // Failure has to be tested first, since a failed post has no video either and would otherwise
  // fall into the waiting case below and lose its retry.
  if (failed(post))
    return (
      <TouchFeedback style={pill} onPress={() => retryCollectPost(spider?.source_url ?? '', refresh)}>
        <MvText style={[styles.text, { color: Theme.themeRed }]}>重试</MvText>
      </TouchFeedback>
    );
  // No video and no failure: the pill only tells the remark and can't be pressed.
  if (!video)
    return (
      <TouchFeedback style={pill} disabled>
        <MvText style={[styles.text, { color: Theme.textColor }]} numberOfLines={1}>
          {spider?.remark}
        </MvText>
      </TouchFeedback>
    );
  // An empty remark becomes "发布成功" through ||, but the reward uses ??, so a reward of 0 stays 0
  // and only a missing one shows as 10.
  return (
    <View style={pill}>
      <MvText style={[styles.text, { color: Theme.weixin }]} numberOfLines={1}>
        {spider?.remark || '发布成功'}
      </MvText>
      <MvText style={[styles.text, { color: Theme.textColor }]}>{' | '}</MvText>
      <MvText style={[styles.text, { color: Theme.themeRed }]}>奖励{spider?.reward ?? 10}</MvText>
      <MvImage source={{ uri: cdnUri('reward/ic_gold.png') }} size={pixel(14)} style={styles.coin} />
    </View>
  );
});

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    height: pixel(26),
    paddingHorizontal: pixel(10),
    borderRadius: pixel(13),
  },
  text: { fontSize: font(11) },
  coin: { marginLeft: pixel(3) },
});
