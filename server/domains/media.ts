/*
 * Turns the stored paths of pictures and videos into full addresses, built for the origin through
 * which the caller came, and serves the same address under the several field names of the schema.
 */
import { address } from '../rules/caller';
import type { Resolvers } from '../schema.gen';
import type { Picture, Video } from '../state';

type Caller = { origin: string };
const file = ({ path }: Picture | Video, _: unknown, caller: Caller) => address(path, caller);
/**
 * A video without a cover passes its empty value on instead of an address.
 */
const cover = (video: Video, _: unknown, caller: Caller) => video.cover && address(video.cover, caller);

export const media: Resolvers = {
  Image: { path: file, url: file, thumbnail: file },
  VideoFile: {
    url: file,
    path: file,
    cover,
    cover_url: cover,
    rotate: () => 0,
    info: (video, _, caller) => ({
      width: video.width,
      height: video.height,
      rotate: 0,
      covers: video.cover ? [address(video.cover, caller)] : [],
    }),
  },
};
