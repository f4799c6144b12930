import type { ComponentProps } from 'react';
import { MediaPreview } from './MediaPreview';

/** The cover of a video post. */
export const PostItem = ({ video }: { video?: ComponentProps<typeof MediaPreview>['media'] }) => (
  <MediaPreview media={video ?? {}} isVideo />
);
