import { protect } from '#/helpers/url';
import { localServer } from '#/platform/localServer';
import { contact } from './contact';

/** The maker's own site: usage reports, upload signatures, links that leave the app. */
export const siteRoot = protect(localServer ?? contact.site);

/** What the addresses of the web pages inside the app begin with; they go on with "/#/". */
export const webRoot = `${siteRoot}/h5`;
