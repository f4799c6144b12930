export { singleImageResponse } from '#/helpers/media';
export { morvaneTrack } from '#/services/tracking';
export { handleException } from './utils/handleException';
