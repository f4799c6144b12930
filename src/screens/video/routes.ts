import type { RouteGroup } from '#/navigation/routeParams';
import { Placeholder } from '#/screens/Placeholder';

export const videoRoutes = {
  VideoPost: { component: Placeholder, params: { trackName: '视频动态' }, path: 'videoPost/:medium' },
  Movie: { component: Placeholder, params: { trackName: '电影详情页' } },
  MovieSearch: { component: Placeholder, params: { trackName: '电影搜索' } },
} satisfies RouteGroup;
