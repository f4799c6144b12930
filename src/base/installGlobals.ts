import { Helper } from '#/helpers/helper';
import { cdnUri } from './assets';
import { Config } from './config';
import { Device } from './device';
import { isEmpty } from './isEmpty';
import { Log } from './log';
import { font, Percent, pixel } from './scale';
import { currentTheme } from './theme';
import * as utility from './utility';

/** Must run before any other module of the app loads: they read these while loading. */
export function installGlobals(): void {
  Object.assign(globalThis, {
    Device,
    font,
    Percent,
    pixel,
    Config,
    TOKEN: null,
    __: utility,
    Log,
    isEmpty,
    Toast: { show() {} },
    Helper,
    cdnUri,
  });
  Object.defineProperty(globalThis, 'Theme', { get: currentTheme, configurable: true });
}

installGlobals();
