/*
 * Shows a list of posts in a swipeable pager and fetches more posts of the same author as the end
 * draws near. The screen only frames the list. The inner component owns a pages store, filled once
 * from the route params and then page by page from the server. Each page shown reports its index,
 * which decides whether to load further. Refs hold what an unfinished request must read at its
 * current value, while state holds what the pager has to draw.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { queryMiddleware } from '#/api/middleware';
import { FocusAwareStatusBar } from '#/components/base/FocusAwareStatusBar';
import { MvText } from '#/components/base/MvText';
import { TouchFeedback } from '#/components/base/TouchFeedback';
import { SvgIcon, SvgPath } from '#/components/icons/iconSet';
import type { ScreenProps } from '#/navigation/routeParams';
import { userStore } from '#/stores';
import { VideoPager } from '../pages/VideoPager';
import { VideoPagesStore } from '../pages/VideoPagesStore';

type Props = ScreenProps<'VideoPost'>;

/** So many pages before the end the next ones are asked for. */
const ahead = 3;

/** Swipes through posts that another screen hands over, beginning at one of them. */
export const VideoPost = observer(function VideoPost({ navigation, route: { params } }: Props) {
  return (
    <View style={styles.page}>
      <FocusAwareStatusBar barStyle="light-content" />
      <Posts key={serialOf(params.medium)} {...params} />
      <TouchFeedback style={styles.back} onPress={() => navigation.goBack()} accessibilityLabel="返回">
        <View style={styles.arrow}>
          <SvgIcon name={SvgPath.left} size={pixel(20)} color="#FFF" />
        </View>
      </TouchFeedback>
    </View>
  );
});

/**
 * Numbers are tied to the identity of the array, not its content. The first array gets 1 and keeps
 * it over rerenders, and a second array gets 2, which changes the key and remounts the list. The
 * map is weak, so it does not keep old arrays in memory.
 */
const serials = new WeakMap<object, number>();
let last = 0;
/** Asked for other posts, an open screen starts anew. */
function serialOf(medium: object = {}): number {
  const known = serials.get(medium) ?? ++last;
  serials.set(medium, known);
  return known;
}

const Posts = observer(function Posts({
  medium = [],
  index = 0,
  isPost = false,
  paginatorInfo,
}: Props['route']['params']) {
  // The initialiser runs once per mount, so later params reach the store only through a new key.
  // Empty entries are dropped before they get there.
  const [store] = useState(() => {
    const pages = new VideoPagesStore(index);
    pages.addSource(medium.filter(Boolean));
    return pages;
  });
  // The first post decides whose further posts are fetched. Without an author there is nothing to
  // ask for, so hasMore starts out false.
  const [author] = useState(medium[0]?.user?.id);
  const [hasMore, setHasMore] = useState(!!paginatorInfo?.hasMorePages && author !== undefined);
  // The last page that arrived. It goes up only after a success: handed over at 2, it asks for 3,
  // and a failure leaves it at 2 so that 3 is asked for again.
  const page = useRef(paginatorInfo?.currentPage ?? 1);
  // This is a ref because a second call may come before the next render, when state would still
  // hold its old value.
  const loading = useRef(false);
  const [failed, setFailed] = useState(false);
  const closed = useRef(false);

  const loadMore = async () => {
    if (loading.current || !hasMore || author === undefined) return;
    loading.current = true;
    const variables = { user_id: author, page: page.current + 1 };
    const { data } = await queryMiddleware({ query: GQL.UserPostsQuery, variables });
    loading.current = false;
    // The screen may have closed during the wait, and then neither the state nor the store is
    // touched.
    if (closed.current) return;
    // A page that failed is asked for again at the next video.
    setFailed(!data?.posts);
    if (!data?.posts) return;
    page.current++;
    // Posts without a video cannot be played here, so a page may add fewer entries than the server
    // sent.
    store.addSource(data.posts.data.filter(({ video }) => video));
    setHasMore(!!data.posts.paginatorInfo.hasMorePages);
  };

  // With ten posts loaded, index 6 leaves 4 and does nothing, while index 7 leaves 3 and loads.
  const loadAhead = (shown: number) => store.dataSource.length - shown <= ahead && loadMore();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the first page, and the end
  useEffect(() => {
    // The starting post may already be near the end, before any swipe has reported a page.
    loadAhead(index);
    return () => {
      closed.current = true;
    };
  }, []);

  // Who signs in here may have liked these posts before.
  const { id: viewer } = userStore.me;
  const [firstViewer] = useState(viewer);
  const shown = store.shown?.id;
  useEffect(() => {
    // After a change of user, this runs again for each post swiped to, since the shown id is a
    // dependency too.
    if (viewer !== firstViewer && shown) queryMiddleware({ query: GQL.PostQuery, variables: { id: shown } });
  }, [viewer, firstViewer, shown]);

  if (!store.shown)
    return (
      <View style={styles.gone}>
        <MvText style={styles.text}>视频不存在或已删除</MvText>
      </View>
    );
  // Watching pays only when more than one post was handed over and they are not the user's own. A
  // retry is offered only after a failed page.
  return (
    <VideoPager
      store={store}
      isFeed={false}
      isPost={isPost}
      pays={medium.length > 1 && author !== userStore.me.id}
      hasMore={hasMore}
      onRetry={failed ? loadMore : undefined}
      onPage={loadAhead}
    />
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#131C1C' },
  back: {
    position: 'absolute',
    top: 48,
    left: 15,
    width: 50,
    height: 50,
    justifyContent: 'center',
  },
  // Seen on bright videos too.
  arrow: {
    alignSelf: 'flex-start',
    padding: pixel(8),
    borderRadius: pixel(18),
    backgroundColor: 'rgba(0,0,0,0.25)',
  },
  gone: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { color: 'rgba(255,255,255,0.8)', fontSize: font(14) },
});
