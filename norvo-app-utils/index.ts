export { AppUtil } from './AppUtil';
export { Share } from './Share';
