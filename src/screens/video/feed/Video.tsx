/*
 * Ties the shared feed store to the screen: it decides when the first posts are asked for, when a
 * failed load is tried again and when watched seconds are sent off. The pager draws the store's
 * pages and answers through callbacks that write the progress into the store or call its bound
 * methods. While there are no posts, the curtain takes their place and shows how the loading
 * stands.
 */
import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, AppState, StyleSheet, View } from 'react-native';
import { FocusAwareStatusBar } from '#/components/base/FocusAwareStatusBar';
import { MvImage } from '#/components/base/MvImage';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import type { CommentOverlayHandle } from '#/components/comment/CommentOverlay';
import { useGuidance } from '#/components/guidance/useGuidance';
import { VideoGuidance } from '#/components/guidance/views';
import { useBackOnline } from '#/hooks/useBackOnline';
import { useDetainment } from '#/hooks/useDetainment';
import { useInFront } from '#/hooks/useInFront';
import { useStores } from '#/stores';
import { VideoPager } from '../pages/VideoPager';
import { shortVideoStore as store } from './ShortVideoStore';

/** The second tab: short videos without end. */
export const Video = observer(function Video() {
  const { appStore, userStore } = useStores();
  const comments = useRef<CommentOverlayHandle>(null);
  useDetainment(useNavigation(), () => {
    // Read before hiding, so that the answer still tells whether there were comments to close.
    const open = !!comments.current?.visible;
    if (open) comments.current?.hideComment();
    return open;
  });

  const inFront = useInFront();
  // All tabs stand from the start; no video loads before this one is opened.
  const [opened, setOpened] = useState(inFront);
  // Setting state while rendering makes React render again at once, and the check on opened ends
  // that after one turn. It never goes back to false, so the pager stays mounted when another tab
  // comes to the front.
  if (inFront && !opened) setOpened(true);

  const { isError, pages } = store;
  const isEmpty = pages.dataSource.length === 0;
  // A failed load sets isError and so turns this false. Without that an empty feed would go on
  // asking by itself when the network is down; from there on it takes again or the retry button.
  const asks = appStore.launched && isEmpty && !isError;
  // biome-ignore lint/correctness/useExhaustiveDependencies: who signs in meanwhile gets a feed of his own
  useEffect(() => {
    // The store may have begun a load of its own for a new user. That does not double the request,
    // as load returns at once while isLoadMore is set.
    if (asks) store.load();
  }, [asks, userStore.me.id]);
  const again = () => store.isError && store.load();
  useBackOnline(again);

  const pays = appStore.withdrawEnable && userStore.login && !isEmpty;
  // It points at the ring that fills up.
  useGuidance(pays, {
    guidanceKey: 'Video',
    GuidanceView: VideoGuidance,
    dismissEnabled: true,
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: as it comes and goes
  useEffect(() => {
    if (!inFront) return;
    again();
    // Serves as the cleanup of the effect, so the seconds are sent when the screen leaves the
    // front or is unmounted.
    return store.reportWatchDuration;
  }, [inFront]);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      // The report turns 0 into 1 second, so without this check going to the background with
      // nothing watched would still count as a second.
      if (state === 'background' && store.watchDuration > 0) store.reportWatchDuration();
    });
    return () => subscription.remove();
  }, []);

  return (
    <View style={styles.page} testID="video-feed">
      <FocusAwareStatusBar barStyle="light-content" />
      {opened && (
        <VideoPager
          ref={comments}
          store={pages}
          isFeed
          isPost
          onPage={store.reportWatchDuration}
          onRest={store.rest}
          onProgress={(seconds) => {
            // watchDuration is kept out of what MobX observes, so this can run often without
            // drawing anything anew.
            store.watchDuration = seconds;
          }}
          pays={pays}
          hasMore={!isEmpty}
          onRetry={isError ? store.load : undefined}
          empty={<Curtain />}
        />
      )}
    </View>
  );
});

/** Stands before the first video. */
const Curtain = observer(function Curtain() {
  // load can be taken off the store since its methods are bound. isError keeps its old value
  // during a new try, which is why the text and button also wait for isLoadMore to end.
  const { isError, isFinish, isLoadMore, load, pages } = store;
  return (
    <View style={[styles.curtain, { height: pages.viewportHeight }]}>
      <MvImage source={{ uri: cdnUri('bg_curtain.png') }} style={StyleSheet.absoluteFill} />
      {isLoadMore && <ActivityIndicator size="large" color="rgba(255,255,255,0.8)" />}
      {!isLoadMore && (isError || isFinish) && (
        <>
          <MvText style={styles.text}>{isError ? '视频没有加载出来，请检查网络' : '暂时没有新的视频'}</MvText>
          <TouchFeedback style={styles.button} onPress={load}>
            <MvText style={styles.buttonText}>重新加载</MvText>
          </TouchFeedback>
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#131C1C' },
  curtain: { alignItems: 'center', justifyContent: 'center' },
  text: { color: 'rgba(255,255,255,0.9)', fontSize: font(14) },
  button: {
    marginTop: pixel(15),
    paddingHorizontal: pixel(20),
    paddingVertical: pixel(9),
    borderWidth: 1,
    borderColor: 'rgba(255,255,255,0.9)',
    borderRadius: pixel(20),
  },
  buttonText: { color: '#FFF', fontSize: font(14) },
});
