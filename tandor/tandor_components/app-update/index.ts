import { CheckUpdate } from 'norvo-app-utils';

/** The update check at start; whoever asks for its result tells the user himself. */
export const checkUpdate = (check: Parameters<typeof CheckUpdate>[0]): Promise<void> =>
  CheckUpdate({ checkResult() {}, ...check });
