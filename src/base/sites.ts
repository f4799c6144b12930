import { protect } from '#/helpers/url';
import { localServer } from '#/platform/localServer';

/** The maker's own site: usage reports, upload signatures, links that leave the app. */
export const siteRoot = protect(localServer ?? process.env.EXPO_PUBLIC_SITE ?? 'https://www.velquo.example');

/** What the addresses of the web pages inside the app begin with; they go on with "/#/". */
export const webRoot = `${siteRoot}/h5`;
