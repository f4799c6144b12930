import { observer } from 'mobx-react-lite';
import { type ReactElement, type Ref, useEffect, useImperativeHandle, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommentOverlay, type CommentOverlayHandle } from '#/components/comment/CommentOverlay';
import { PageList } from '#/components/list/PageList';
import { requireSignIn } from '#/helpers/requireSignIn';
import { useInFront } from '#/hooks/useInFront';
import { VideoFeedItem } from './VideoFeedItem';
import { VideoListFooter } from './VideoListFooter';
import { likeTarget, VideoPageContext, type VideoPages } from './VideoPageContext';
import { VideoRewardProgress } from './VideoRewardProgress';

type Props = Omit<VideoPages, 'showComment'> & {
  ref?: Ref<CommentOverlayHandle>;
  /** The list has come to rest on this page. */
  onRest?: (index: number) => void;
  onPage?: (index: number) => void;
  /** Where the video in view has come to, in seconds. */
  onProgress?: (seconds: number) => void;
  /** Watching fills the ring, and the ring pays. */
  pays: boolean;
  hasMore: boolean;
  /** Asks again for what didn't come. */
  onRetry?: () => void;
  empty?: ReactElement;
};

/** Videos that follow one another under the finger, with the comments of the one in view. */
export const VideoPager = observer(function VideoPager(props: Props) {
  const { ref, store, isFeed, isPost, pays, hasMore, onRetry, empty } = props;
  const { onPage, onRest, onProgress } = props;
  const comments = useRef<CommentOverlayHandle>(null);
  useImperativeHandle(ref, () => ({
    showComment: () => comments.current?.showComment(),
    hideComment: () => comments.current?.hideComment(),
    get visible() {
      return comments.current?.visible ?? false;
    },
  }));
  const inFront = useInFront();
  useEffect(() => {
    if (!inFront) comments.current?.hideComment();
  }, [inFront]);

  const pages = useMemo(
    () => ({
      store,
      isFeed,
      isPost,
      showComment: () => (!isFeed || requireSignIn()) && comments.current?.showComment(),
    }),
    [store, isFeed, isPost],
  );
  const target = store.shown && likeTarget(store.shown, isPost);

  return (
    <VideoPageContext.Provider value={pages}>
      <View
        style={styles.page}
        // Browsers tell of a screen that is covered, Android of one that makes room for the keyboard.
        onLayout={({ nativeEvent: { layout } }) => {
          if (layout.height > 480 && !comments.current?.visible) store.setViewportHeight(layout.height);
        }}
      >
        <PageList
          items={store.dataSource}
          keyOf={({ key }) => key}
          height={store.viewportHeight}
          firstIndex={store.index}
          renderPage={(media, index) => <VideoFeedItem media={media} index={index} onProgress={onProgress} />}
          onPage={(index) => {
            onPage?.(index);
            store.show(index);
          }}
          onRest={onRest}
          footer={hasMore ? <VideoListFooter onRetry={onRetry} /> : undefined}
          empty={empty}
        />
        {pays && (
          <View style={styles.ring}>
            <VideoRewardProgress />
          </View>
        )}
        {target?.media && <CommentOverlay ref={comments} media={target.media} commentType={target.type} />}
      </View>
    </VideoPageContext.Provider>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#131C1C' },
  ring: { position: 'absolute', right: pixel(15), bottom: pixel(415) + Device.bottomInset },
});
