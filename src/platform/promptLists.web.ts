import { InteractionManager } from 'react-native';

/**
 * Lists take in rows and notice their end in the browser's idle time, of which a page with a playing video has
 * hardly any: they would wait for seconds. With a deadline, in ms, a timer serves them.
 */
export const fillListsPromptly = (): void => InteractionManager.setDeadline(16);
