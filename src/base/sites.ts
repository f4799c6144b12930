import { protect } from '#/helpers/url';
import { localServer } from '#/platform/localServer';
import { contact } from './contact';

const site = (own?: string) => protect(localServer ?? (own || contact.site));

/** The maker's own site: links that leave the app. */
export const siteRoot = site();

// The others may have hosts of their own.
export const reportRoot = site(process.env.EXPO_PUBLIC_REPORT_SITE);
export const signatureRoot = site(process.env.EXPO_PUBLIC_SIGNATURE_SITE);

/** What the addresses of the web pages inside the app begin with; they go on with "/#/". */
export const webRoot = localServer
  ? `${localServer}/h5`
  : protect(process.env.EXPO_PUBLIC_WEB_ROOT || `${contact.site}/h5`);
