import { handleException as textOf } from '#/helpers/errors';

/** What to tell the user about a failure. */
export const handleException = ({ error }: { error: unknown }): string =>
  textOf({ error, maintenance: '服务器维护中，稍等一会儿哦~' });
