export { loadDrawFeedAd } from './loadDrawFeedAd';
export { MvDrawFeed } from './MvDrawFeed';
export { MvFeed } from './MvFeed';
