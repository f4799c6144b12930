/*
 * Gathers the helpers as named exports and one flat default object.
 */
import { AppUtil } from './AppUtil';
import { CheckUpdate } from './CheckUpdate';
import { Share } from './Share';

export { AppUtil, CheckUpdate, Share };
export default { CheckUpdate, ...AppUtil, ...Share };
