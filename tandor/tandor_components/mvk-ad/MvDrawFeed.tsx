/*
 * Takes one promotion from the shared `drawFeedStore` when mounted, loading first if none waits,
 * and shows it as a full-screen item. Apps found on the device are skipped and their ids noted.
 * The host is told once whether a promotion was found, and later of presses and downloads.
 * Background, video and overlay are stacked in that order.
 */
import { AppUtil } from 'norvo-app-utils/AppUtil';
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { MvImage } from '#/components/base/MvImage';
import type { Action, ReportTo } from './AppDownloadButton';
import { DrawFeedOverlay } from './DrawFeedOverlay';
import { DrawFeedVideo } from './DrawFeedVideo';
import { drawFeedStore, type PromotionFeed } from './drawFeedStore';
import { loadDrawFeedAd } from './loadDrawFeedAd';

type Props = {
  /** It is the current item of its feed. */
  isFocus?: boolean;
  /**
   * A mount calls either this or `onShow`, never both, and neither if it is gone before the search
   * ends.
   */
  onError?: ReportTo;
  onShow?: ReportTo;
  onClick?: ReportTo;
  onDownloaded?: ReportTo;
};

// iPhones don't tell.
const isInstalled = (appId: string) =>
  new Promise<boolean>((resolve) => (Device.IOS ? resolve(false) : AppUtil.isInstalled(appId, resolve)));

/** The next promotion of an app that the device lacks. */
async function nextFeed(): Promise<PromotionFeed | undefined> {
  // A failed load doesn't throw but leaves the list empty, so the loop is skipped and the result
  // is undefined.
  if (drawFeedStore.drawFeeds.length === 0) await loadDrawFeedAd();
  while (drawFeedStore.drawFeeds.length > 0) {
    const [feed, ...rest] = drawFeedStore.drawFeeds;
    // Taken off the list before the wait below, so that another item searching at the same time
    // can't pick the same one.
    drawFeedStore.setDrawFeeds(rest);
    const { appId } = feed.appInfo;
    if (!(await isInstalled(appId))) return feed;
    // The device has this app, so its promotion is dropped and the next one tried. When the list
    // runs out, nothing is loaded a second time.
    drawFeedStore.setPackageName(appId);
  }
}

const report: Action = ({ event, ...what }) => event?.(what);

/** A full-screen video among others that promotes an app of the maker. Its host hears what becomes of it. */
export function MvDrawFeed(props: Props) {
  const { isFocus = false, onClick, onDownloaded } = props;
  // Undefined while searching, null when nothing was found.
  const [feed, setFeed] = useState<PromotionFeed | null>();
  const latest = useRef(props);
  // The search ends long after the first render; the ref gives it the callbacks of the newest one.
  latest.current = props;

  useEffect(() => {
    // The search can't be cancelled, so this flag keeps a late result from setting state or
    // reporting after unmount.
    let gone = false;
    nextFeed().then((found) => {
      if (gone) return;
      setFeed(found ?? null);
      const { onShow, onError } = latest.current;
      if (found) report({ event: onShow, content: '加载广告成功', data: found });
      else report({ event: onError, content: '没有广告，请检查是否有相匹配的广告' });
    });
    return () => {
      gone = true;
    };
  }, []);

  // Both cases show a black page of screen height; only the search has a spinner.
  if (!feed)
    return (
      <View style={styles.waiting}>
        {feed === undefined && <ActivityIndicator size="large" color="rgba(255,255,255,0.9)" />}
      </View>
    );
  return (
    <View style={styles.item}>
      {!!feed.video?.cover && (
        <>
          <MvImage source={{ uri: feed.video.cover }} style={styles.fill} blurRadius={4} />
          <View style={[styles.fill, styles.mask]} />
        </>
      )}
      <DrawFeedVideo media={feed} isFocus={isFocus} />
      <DrawFeedOverlay drawFeed={feed} onAction={report} onClick={onClick} onDownloaded={onDownloaded} />
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: {
    height: Device.height,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#000',
  },
  item: { flex: 1, overflow: 'hidden', backgroundColor: '#000' },
  fill: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
  mask: { backgroundColor: 'rgba(0,0,0,0.1)' },
});
