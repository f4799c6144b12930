import { protect } from '#/helpers/url';
import { localServer } from '#/platform/localServer';
import { contact } from './contact';

/** An address on the maker's own site, unless the build names another. The local back end serves them all. */
const place = (path: string, own?: string) =>
  protect(localServer ? localServer + path : own || contact.site + path);

/** Links that leave the app. */
export const siteRoot = place('');
export const downloadPage = place('/download', process.env.EXPO_PUBLIC_DOWNLOAD_PAGE);

/** What the addresses of the web pages inside the app begin with; they go on with "/#/". */
export const webRoot = place('/h5', process.env.EXPO_PUBLIC_WEB_ROOT);

export const reportRoot = place('', process.env.EXPO_PUBLIC_REPORT_SITE);
export const signatureRoot = place('', process.env.EXPO_PUBLIC_SIGNATURE_SITE);
export const storageRoot = place('', process.env.EXPO_PUBLIC_STORAGE_SITE);
export const jingdongRoot = place('', process.env.EXPO_PUBLIC_JINGDONG_SITE);
