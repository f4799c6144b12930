import type { ReactElement } from 'react';

type Position = 'top' | 'center' | 'bottom';

declare global {
  var Device: typeof import('./device').Device;
  /** The colours in force. Read it while drawing, in an observer, so that dark mode reaches the view. */
  var Theme: import('./theme').ThemeColors;
  var font: typeof import('./scale').font;
  var pixel: typeof import('./scale').pixel;
  var Percent: typeof import('./scale').Percent;
  var Config: typeof import('./config').Config;
  /** The signed-in user's session token. */
  var TOKEN: string | null;
  var __: typeof import('./utility');
  var Log: typeof import('./log').Log;
  var isEmpty: typeof import('./isEmpty').isEmpty;
  var Toast: {
    show(props: {
      content?: string | ReactElement;
      position?: Position | null;
      layout?: Position | null;
      duration?: number;
    }): void;
  };
  var Helper: typeof import('#/helpers/helper').Helper;
  var cdnUri: typeof import('./assets').cdnUri;
}
