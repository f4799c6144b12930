/*
 * Opens the ways to share, report and download, behind SignedIn because they deal with the server.
 * The sheets are mounted along with their buttons and opened through refs, while MoreOperation
 * goes through `overlays` and needs no place on the page. Whatever is chosen in a share sheet only
 * comes out as a toast of its name.
 */
import { useRef } from 'react';
import { Image } from 'react-native';
import { TandorShareSheet } from 'tandor/tandor_components/share-sheet/TandorShareSheet';
import { MvButton } from '#/components/base/MvButton';
import { DownLoadProgress } from '#/components/operateFeedback/DownLoadProgress';
import { MoreOperation } from '#/components/operateFeedback/MoreOperation';
import { SharePosterSheet } from '#/components/operateFeedback/SharePosterSheet/SharePosterSheet';
import {
  type ShareOption,
  ShareSheet,
  type SheetHandle,
} from '#/components/operateFeedback/ShareSheet/ShareSheet';
import { useReport } from '#/components/operateFeedback/useReport';
import { overlays } from '#/overlay/overlays';
import { Case } from './Case';
import { SignedIn } from './SignedIn';

/**
 * Here the icons are names; in `more` the last one is a picture by address, so both forms of
 * ShareOption get drawn.
 */
const row: ShareOption[] = [
  { name: '微信', icon: 'wechat' },
  { name: '朋友圈', icon: 'wechatMoments' },
  { name: 'QQ', icon: 'qq' },
  { name: '微博', icon: 'weibo' },
];
/**
 * Passed together with `row` as [row, more], which makes two rows; a flat list makes one.
 */
const more: ShareOption[] = [
  { name: '复制链接', icon: 'link' },
  { name: '长图分享', icon: 'poster' },
  { name: '出题', icon: { uri: cdnUri('ic_contribute.png') } },
];
/**
 * Needs nothing but a name, so it serves as `select` for the sheets and is also called by hand in
 * showMore.
 */
const tell = ({ name }: { name: string }) => Toast.show({ content: name });
/**
 * A function and not an element: the poster sheet gets it as a prop and decides when to draw it.
 */
const poster = () => (
  <Image source={{ uri: cdnUri('bg_share_card1.png') }} style={{ width: 270, height: 480 }} />
);
/**
 * The target is a made-up video with just the fields given here.
 */
const showMore = () =>
  overlays.show({
    kind: 'pull',
    // `close` comes from the overlay and goes in as onPressIn, so that the operations can take
    // down the layer they stand on.
    draw: (close) => (
      <MoreOperation
        target={{ id: 1, description: '一个视频', user: { id: 7 } }}
        options={['不感兴趣', '举报', '复制链接', '出题']}
        onPressIn={close}
        contribute={() => tell({ name: '出题' })}
      />
    ),
  });

export const Shares = () => {
  // Null until SignedIn draws its children and the sheet mounts, hence the optional calls in the
  // buttons. Each sheet needs a ref of its own, or a button would open another one.
  const one = useRef<SheetHandle>(null);
  const two = useRef<SheetHandle>(null);
  const library = useRef<SheetHandle>(null);
  const withPoster = useRef<SheetHandle>(null);
  // A hook, so it is called here at the top and not in the button. It therefore runs even while
  // SignedIn still shows its loading view.
  const report = useReport({ target: { id: 2 }, type: 'QUESTION' });
  return (
    <SignedIn>
      <Case name="ShareSheet: one row, two rows with a title, the library's">
        <MvButton text="一行" onPress={() => one.current?.showModal()} />
        <MvButton text="两行" onPress={() => two.current?.showModal()} />
        <MvButton text="资料库" onPress={() => library.current?.showModal()} />
        <ShareSheet ref={one} options={row} select={tell} />
        <ShareSheet ref={two} options={[row, more]} select={tell} title="分享给朋友" />
        <TandorShareSheet ref={library} options={[...row, { name: '举报', icon: 'report' }]} select={tell} />
      </Case>
      <Case name="SharePosterSheet, MoreOperation, useReport">
        <MvButton text="海报" onPress={() => withPoster.current?.showModal()} />
        <MvButton text="更多" onPress={showMore} />
        <MvButton text="举报" onPress={report} />
        <SharePosterSheet ref={withPoster} poster={poster} />
      </Case>
      <Case name="DownLoadProgress: a download, a store page">
        <DownLoadProgress
          appInfo={{ name: 'poster', downLoadUrl: cdnUri('bg_share_card1.png') }}
          style={{ width: 150, backgroundColor: '#FECE4D' }}
        />
        <DownLoadProgress appInfo={{ name: 'x', appId: 'com.example' }} style={{ width: 150 }} />
      </Case>
    </SignedIn>
  );
};
