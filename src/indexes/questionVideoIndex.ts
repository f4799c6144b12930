/** A question's video plays in the same player as any other. */
export { Player as QuestionVideoPlayer } from '#/components/video/Player';
export { VideoControl as QuestionVideoControl } from '#/components/video/VideoControl';
export { VideoStatus as QuestionVideoStatus } from '#/components/video/VideoStatus';
export { VideoStore as QuestionVideoStore } from '#/components/video/VideoStore';
/** Its `isFullScreen` holds while a video fills the screen. */
export { deviceStore as FullScreenStore } from '#/stores';
