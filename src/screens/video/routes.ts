/*
 * Declares the video screens for the navigator, each wrapped in a lazy import.
 */
import { lazy } from '#/helpers/lazy';
import type { RouteGroup } from '#/navigation/routeParams';

/**
 * The screens are named exports, so each import is reshaped into a module with a default export,
 * which lazy loading works with.
 */
const VideoPost = lazy(() => import('./post/VideoPost').then((m) => ({ default: m.VideoPost })));
const Movie = lazy(() => import('./movie/Movie').then((m) => ({ default: m.Movie })));
const MovieSearch = lazy(() =>
  import('./movie/search/MovieSearch').then((m) => ({ default: m.MovieSearch })),
);

/**
 * With satisfies the entries are checked against RouteGroup, yet the object keeps its exact keys
 * and param types.
 */
export const videoRoutes = {
  VideoPost: { component: VideoPost, params: { trackName: '视频动态' }, path: 'videoPost/:medium' },
  Movie: { component: Movie, params: { trackName: '电影详情页' } },
  MovieSearch: { component: MovieSearch, params: { trackName: '电影搜索' } },
} satisfies RouteGroup;
