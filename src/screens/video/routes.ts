import { lazy } from '#/helpers/lazy';
import type { RouteGroup } from '#/navigation/routeParams';
import { Placeholder } from '#/screens/Placeholder';

const VideoPost = lazy(() => import('./post/VideoPost').then((m) => ({ default: m.VideoPost })));

export const videoRoutes = {
  VideoPost: { component: VideoPost, params: { trackName: '视频动态' }, path: 'videoPost/:medium' },
  Movie: { component: Placeholder, params: { trackName: '电影详情页' } },
  MovieSearch: { component: Placeholder, params: { trackName: '电影搜索' } },
} satisfies RouteGroup;
