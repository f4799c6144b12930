export { AppUtil } from './AppUtil';
