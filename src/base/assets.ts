import { Config } from './config';

/** The address of a picture in the remote asset folder. */
export const cdnUri = (path: string): string => `${Config.AssetsRoot}/${path}`;
