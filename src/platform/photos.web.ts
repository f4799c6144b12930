import type { AlbumItem, PhotoAccess } from './photos';

/** Browsers ask for each file, and show no album. */
export const photoAccess = async (): Promise<PhotoAccess> => 'granted';
export const requestPhotoAccess = photoAccess;
export const newestItems = async (_count: number): Promise<AlbumItem[]> => [];
export const readQrCode = async (_uri: string): Promise<string | undefined> => undefined;
export const readVideoTag = readQrCode;
