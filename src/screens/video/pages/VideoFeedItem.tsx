/*
 * Fills one page of the video list with a post or with an ad. The choice is made when the page
 * mounts and kept in state; a foreign ad that fails clears it, and the page falls back to its own
 * post. An ad from the own stock is a post too and runs through the same VideoPage. There one
 * playback object serves both the player and the text over it, and the question or movie card
 * reports back when it shows, so that the text can give way.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MovieCard } from 'tandor/tandor_components/video-linked-movie/MovieCard';
import { DrawFeedAd } from '#/ads/DrawFeedAd';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { adViewTrack, track } from '#/services/tracking';
import { adStore, appStore } from '#/stores';
import { usePlayback } from './usePlayback';
import { VideoContent } from './VideoContent';
import { useVideoPages } from './VideoPageContext';
import type { ShownPost } from './VideoPagesStore';
import { VideoPlayer } from './VideoPlayer';
import { VideoQuestion } from './VideoQuestion';
import { VideoSideBar } from './VideoSideBar';
import { useAdWatchReward } from './watchReward';

type Props = { media: ShownPost; index: number; onProgress?: (seconds: number) => void };

/** What fills an ad slot: a foreign ad, one of the maker's own posts, or the post that stands there anyway. */
function adFor({ is_ad, ad_type }: ShownPost, isFeed: boolean): 'foreign' | ShownPost | null {
  // iPhones show ads in the feed alone.
  if (Device.IOS && !isFeed) return null;
  const { isLimitShowAdCount, uuidTodayShowTTDrawFeedAdCount, maxShowTTDrawFeedAdCount } = adStore;
  // The count matters only while the limit is switched on. With a maximum of 10, the tenth ad
  // shown is the last. The limit holds back own ads as well as foreign ones, since it is checked
  // before the type.
  const isEnough = isLimitShowAdCount && uuidTodayShowTTDrawFeedAdCount >= maxShowTTDrawFeedAdCount;
  if (!is_ad || !appStore.adEnable || isEnough) return null;
  if (ad_type !== 'mvk') return 'foreign';
  // With three posts the index is 0, 1 or 2. An empty stock gives index 0 and thus undefined,
  // which becomes null, so the slot shows its normal post.
  const own = adStore.qnbDrawFeeds;
  // Like every page it notes for itself that it has been watched.
  return (own[Math.floor(Math.random() * own.length)] as ShownPost | undefined) ?? null;
}

/** One page: a video with what lies over it, or an ad. */
export const VideoFeedItem = observer(function VideoFeedItem({ media, index, onProgress }: Props) {
  const { store, isFeed } = useVideoPages();
  // The pick is random, so it must not be repeated on each render, or the ad could change while it
  // is being watched. The tracking sits here to go along with the choice, not with every render.
  const [ad, setAd] = useState(() => {
    const chosen = adFor(media, isFeed);
    if (chosen && chosen !== 'foreign') adViewTrack({ name: 'QuenbyDrawFeed广告' });
    return chosen;
  });
  // Hooks may not be called conditionally, so the condition goes in as the argument: it holds only
  // for a page with an ad that is the one in view, and ends when a failed ad is cleared.
  useAdWatchReward(!!ad && index === store.viewableItemIndex);
  return (
    <View style={[styles.page, { height: store.viewportHeight }]}>
      {ad === 'foreign' ? (
        <AdVideoPage onError={() => setAd(null)} />
      ) : (
        <VideoPage media={ad ?? media} index={index} onProgress={onProgress} />
      )}
    </View>
  );
});

/** Texts and tabs stand on it, whatever the page shows. */
const Shade = ({ height }: { height: number }) => (
  <LinearGradient style={[styles.shade, { height }]} colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.55)']} />
);

/**
 * Outside of the feed the hint takes no touches, so a tap on it reaches the ad beneath. Its image
 * keeps the ratio 104 to 59: 20 high makes about 35 wide.
 */
function AdVideoPage({ onError }: { onError: () => void }) {
  const { isFeed } = useVideoPages();
  return (
    <>
      <DrawFeedAd onError={onError} />
      {isFeed ? (
        <Shade height={Device.bottomInset + pixel(90)} />
      ) : (
        <View style={styles.hint}>
          <MvImage source={{ uri: cdnUri('bg_video_click_tips.png') }} width={(20 * 104) / 59} height={20} />
          <MvText style={styles.hintText}>戳一戳，获取更多奖励</MvText>
        </View>
      )}
    </>
  );
}

const VideoPage = observer(function VideoPage({ media, index, onProgress }: Props) {
  const { store, isFeed } = useVideoPages();
  const playback = usePlayback(media, index);
  const [covered, setCovered] = useState<'question' | 'movie' | null>(null);
  const { video, movie } = media;
  // Nothing lies over the first video before the user has moved the list.
  const inView = index === store.viewableItemIndex;
  // A movie rules out the question, so at most one of the two lies over the page and a single
  // covered state is enough for both.
  const asks = isFeed && !movie && !media.answered && !!video?.question;
  // The room below texts and side bar is larger in the feed and wherever a movie card appears.
  const foot = Device.bottomInset + pixel(isFeed || movie ? 80 : 30);

  // The text outside of the feed may be long.
  const [textHeight, setTextHeight] = useState(0);

  const openMovie = () => {
    if (movie) Helper.rootNavigate('Movie', { movie });
    track({ category: '视频', action: '点击', name: '跳转长视频' });
  };
  // Later siblings lie on top, so the order matters: blurred cover, mask, player, shade, then
  // texts and cards. The shade grows with the text outside of the feed: a text 200 high asks for
  // 300 above the foot, and pixel(120) is the least. In the feed the height is not measured and
  // stays 0, so that minimum applies.
  return (
    <>
      {!!video?.cover && (
        <MvImage source={{ uri: video.cover }} style={[styles.fill, styles.blurred]} blurRadius={4} />
      )}
      <View style={[styles.fill, styles.mask]} />
      {!!video && <VideoPlayer media={media} index={index} {...playback} onProgress={onProgress} />}
      <Shade height={foot + Math.max(pixel(120), 1.5 * textHeight)} />
      <View
        style={[styles.content, { bottom: foot }]}
        onLayout={({ nativeEvent: { layout } }) => isFeed || setTextHeight(layout.height)}
      >
        <VideoContent media={media} covered={covered} touch={playback.touch} />
      </View>
      <View style={[styles.side, { bottom: foot }]}>
        <VideoSideBar media={media} />
      </View>
      {inView && asks && (
        <VideoQuestion media={media} onShow={(shown) => setCovered(shown ? 'question' : null)} />
      )}
      {inView && movie && (
        <MovieCard
          movie={movie}
          viewportHeight={store.viewportHeight}
          marginBottom={Device.bottomInset + (isFeed ? 126 : 75)}
          atOnce={!isFeed}
          onPress={openMovie}
          onShow={(shown) => setCovered(shown ? 'movie' : null)}
        />
      )}
    </>
  );
});

/**
 * The page clips its overflow, which cuts off the rim of the enlarged cover. The content box takes
 * no touches itself but leaves them to its children, so a long text can scroll while taps beside
 * it reach the video.
 */
const styles = StyleSheet.create({
  page: { width: '100%', overflow: 'hidden', backgroundColor: '#000' },
  fill: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
  // Its edges fade.
  blurred: { transform: [{ scale: 1.05 }] },
  mask: { backgroundColor: 'rgba(0,0,0,0.1)', pointerEvents: 'none' },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'none' },
  content: { position: 'absolute', left: pixel(15), right: pixel(90), pointerEvents: 'box-none' },
  side: { position: 'absolute', right: pixel(15) },
  hint: {
    position: 'absolute',
    right: pixel(15),
    bottom: Device.bottomInset + pixel(75),
    flexDirection: 'row',
    alignItems: 'center',
    pointerEvents: 'none',
  },
  hintText: { marginHorizontal: pixel(10), color: '#C0CBD4', fontSize: pixel(12) },
});
