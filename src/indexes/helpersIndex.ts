export { exceptionCapture } from '#/helpers/errors';
export {
  count,
  dataFormat,
  getFormatDate,
  goldExchange,
  moment,
  unitTenThousand,
} from '#/helpers/format';
export { ResponseMedia } from '#/helpers/media';
export { getNetInfoStatus } from '#/helpers/netInfo';
export { mergeProperty, syncGetter } from '#/helpers/record';
export { extractURLFromContent, getURLsFromString, parseQuery, validate } from '#/helpers/url';
export { contrastVersion } from '#/helpers/version';
