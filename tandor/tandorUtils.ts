/** Everything of the library for outside callers. The library's own files import each other. */
export { exceptionCapture } from '#/helpers/errors';
export { count, getFormatDate, goldExchange, moment } from '#/helpers/format';
export { ResponseMedia } from '#/helpers/media';
export { getNetInfoStatus } from '#/helpers/netInfo';
export { mergeProperty } from '#/helpers/record';
export { extractURLFromContent, getURLsFromString, parseQuery, validate } from '#/helpers/url';
export { contrastVersion } from '#/helpers/version';
export { device } from './records/device';
export * from './records/sizeUnits';
export { theme } from './records/theme';
export * from './stores';
export * from './tandorHooks';
export * from './tandorUtilsIndex';
export * from './utils/navigationService';
export { imagePicker, videoPicker } from './utils/pickers';
