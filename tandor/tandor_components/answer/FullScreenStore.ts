import { observable } from 'mobx';

/** Whether a question's video fills the screen. The answer screens then hide everything else. */
export const FullScreenStore = observable({ isFullScreen: false });
