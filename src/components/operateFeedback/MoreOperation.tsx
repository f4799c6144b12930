/*
 * Offers share targets and other actions for a post, and carries out the one chosen. The Chinese
 * names are both the labels on screen and the keys by which pictures, channels and actions are
 * found, so a renamed label has to change in all of these places. A choice comes back from
 * `SheetOptions` as an option, and its name alone picks the action.
 */
import { observer } from 'mobx-react-lite';
import type { ReportableEnum } from '#/api/types';
import { copyLink, postLink } from '#/components/share/links';
import { type ShareChannel, share } from '#/components/share/share';
import { notInterested } from '#/components/social/notInterested';
import { useStores } from '#/stores';
import { SheetOptions } from './ShareSheet/SheetOptions';
import { useReport } from './useReport';

const pictures = {
  微信好友: 'ic_wechat.png',
  朋友圈: 'ic_wechat_moment.png',
  QQ好友: 'ic_qq.png',
  微博: 'ic_weibo.png',
  举报: 'ic_more_report.png',
  不感兴趣: 'ic_video_more_dislike.png',
  复制链接: 'ic_video_more_link.png',
  出题: 'ic_video_more_contribute.png',
};
type Name = keyof typeof pictures;

const channels: Partial<Record<Name, ShareChannel>> = {
  微信好友: 'wechat',
  朋友圈: 'wechatMoments',
  QQ好友: 'qq',
  微博: 'weibo',
};
/**
 * String keys keep the order they are written in, so the first two are the WeChat targets; the iOS
 * row relies on that.
 */
const targets = Object.keys(channels) as Name[];

const option = (name: Name) => ({ name, icon: { uri: cdnUri(pictures[name]) } });

type Props = {
  target: { id: number; description?: string | null; user?: { id: number } | null };
  options?: Name[];
  type?: ReportableEnum;
  /** Closes the sheet that this lies in. */
  onPressIn: () => void;
  contribute?: () => void;
  /** Other apps hand it over; nothing here deletes. */
  deleteCallback?: () => void;
};

/** What can be done with a video post besides watching it: the content of a sheet. */
export const MoreOperation = observer(function MoreOperation(props: Props) {
  const { target, options = ['不感兴趣', '举报'], type = 'POST', onPressIn, contribute } = props;
  const { adEnable } = useStores().appStore;
  const report = useReport({ target, type });

  // `contribute` runs with the sheet left open. For the others the sheet closes first, then the
  // action starts; reporting opens a further sheet of its own. The last branch needs a user, and
  // without one the choice does no more than close.
  const choose = (name: Name) => {
    if (name === '出题') return contribute?.();
    onPressIn();
    const channel = channels[name];
    if (channel) share(channel, postLink(target), { target, type: 'Post' });
    else if (name === '举报') report();
    else if (name === '复制链接') copyLink(postLink(target));
    else if (target.user) notInterested(target.user.id);
  };

  // With `adEnable` on iOS and the default options this gives two rows: 微信好友, 朋友圈 and below them
  // 不感兴趣, 举报. Without `adEnable` the second row stands alone.
  const shown = [...(adEnable ? [Device.IOS ? targets.slice(0, 2) : targets] : []), options];
  return (
    <SheetOptions
      options={shown.map((names) => names.map(option))}
      select={({ name }) => choose(name as Name)}
      close={onPressIn}
    />
  );
});
