type View = { nativeRef?: { current?: HTMLVideoElement | null } } | null;

/**
 * Browsers load a video only when it plays, complain when a pause comes before the first picture, and hold
 * on to the file of a video that has left the page: a few dozen of them, and no further one plays.
 */
export function adoptVideoView(view: unknown): () => void {
  const video = (view as View)?.nativeRef?.current;
  if (!video) return () => {};
  video.preload = 'auto';
  const play = video.play.bind(video);
  video.play = () => play().catch(() => {});
  return () => {
    video.removeAttribute('src');
    video.load();
  };
}
