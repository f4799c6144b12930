/*
 * Reads one movie by the id it was opened with and hands the result to the player above and the
 * two tabs below. Until the answer is there, the movie from the route lends its name to the first
 * tab and its id to the comments. The page also tells the shared PlayerStore whether it is in
 * front, and gives the player a function, made once for this id, to call before it is destroyed.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GQL } from '#/api/gql';
import { useQueryMiddleware } from '#/api/middleware';
import { FocusAwareStatusBar } from '#/components/base/FocusAwareStatusBar';
import { BackButton } from '#/components/layout/BackButton';
import { EmptyView } from '#/components/layout/EmptyView';
import { LoadingAnimation } from '#/components/layout/LoadingAnimation';
import { ScrollTab } from '#/components/list/ScrollTab';
import { ScrollTabView, TabPage } from '#/components/list/ScrollTabView';
import { useInFront } from '#/hooks/useInFront';
import { useStatusBarHeight } from '#/hooks/useStatusBarHeight';
import type { ScreenProps } from '#/navigation/routeParams';
import { track } from '#/services/tracking';
import { MovieComments } from './MovieComments';
import { MovieInfo } from './MovieInfo';
import { MoviePlayer } from './player/MoviePlayer';
import { PlayerStore } from './player/PlayerStore';
import { watchProgressOf } from './watchProgressOf';

type Params = ScreenProps<'Movie'>['route']['params'];

/** A movie with its episodes, what there is to know of it, and what people say. */
export const Movie = ({ route: { params } }: ScreenProps<'Movie'>) => (
  // Each is read anew, also when it comes again: only the server knows where it was left.
  <MoviePage key={params.movie.id} opened={params.movie} />
);

const MoviePage = observer(function MoviePage({ opened }: { opened: Params['movie'] }) {
  const { id } = opened;
  const { data, loading, error, refetch } = useQueryMiddleware({
    query: GQL.MovieQuery,
    variables: { movie_id: String(id) },
  });
  // Whoever signs in meanwhile goes on watching while it is read for him.
  const shown = useRef(data?.movie);
  // Keeps the last movie when data becomes empty during another read, so the player is not left
  // without one. It cannot be a different movie's, because the key on MoviePage gives every id a
  // page and a ref of its own.
  shown.current = data?.movie ?? shown.current;
  const movie = shown.current;
  // The initializer runs on the first render only, so the player gets the same function each time.
  // The id cannot change beneath it, again because of the key.
  const [saveProgress] = useState(() => watchProgressOf(id));
  const top = useStatusBarHeight();
  const inFront = useInFront();
  useEffect(() => PlayerStore.setInFront(inFront), [inFront]);

  const content = () => {
    // Reached only when there is no movie to fall back on: a later read that fails leaves the tabs
    // as they are. An error offers to load again, while an answer without a movie just says that
    // it doesn't exist or was deleted.
    if (!movie && !loading)
      return (
        <EmptyView
          type={error ? 'error' : 'empty'}
          description={error ? undefined : '视频不存在或已删除'}
          showReload={!!error}
          reloadAction={() => refetch()}
        />
      );
    // The tabs are drawn while the movie still loads, so MovieInfo has to cope with none. Pages
    // count from 0, so page 1 is the comments, the only tab whose opening is tracked.
    return (
      <ScrollTabView
        onChangeTab={(page) =>
          page === 1 && track({ category: '电影', action: '点击评论', name: '点击查看电影评论' })
        }
        renderTabBar={(bar) => (
          <ScrollTab
            {...bar}
            style={styles.tabs}
            tabWidth={Device.width / 5}
            underlineWidth={Device.width / 12}
            underlineHeight={pixel(3)}
            underLineColor={Theme.theme}
            activeTextStyle={styles.active}
          />
        )}
      >
        <TabPage tabLabel="视频">
          <MovieInfo movie={movie} name={opened.name} />
        </TabPage>
        <TabPage tabLabel="讨论">
          <MovieComments movie={movie ?? opened} />
        </TabPage>
      </ScrollTabView>
    );
  };

  // The back button follows the player so that it is drawn over it. Both use the same top, as
  // padding and as offset, which keeps them clear of the status bar.
  return (
    <View style={[styles.page, { backgroundColor: Theme.backgroundColor }]}>
      <FocusAwareStatusBar barStyle="light-content" />
      <View>
        <MoviePlayer movie={movie} onBeforeDestroy={saveProgress} style={{ paddingTop: top }}>
          {loading && <LoadingAnimation size={0.3 * Device.width} />}
        </MoviePlayer>
        <View style={[styles.back, { top }]}>
          <BackButton color="#FFF" />
        </View>
      </View>
      {content()}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  back: { position: 'absolute', left: 0 },
  tabs: { height: pixel(44) },
  active: { fontSize: font(18), fontWeight: 'bold' },
});
