/*
 * Plays a video in a loop from its path; muted turns the volume to 0 and fills the surface instead
 * of fitting within it.
 */
import { Surface, useVideo } from '#/components/video/Surface';

/** A video from the phone, playing. */
export function LocalVideo({ path, muted }: { path: string; muted?: boolean }) {
  const video = useVideo(path, { paused: false, loop: true, volume: muted ? 0 : 1 });
  return <Surface video={video} fit={muted ? 'cover' : 'contain'} />;
}
