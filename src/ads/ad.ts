/*
 * Starts native ads and hands their results and events back to JavaScript. Splash and video ads go
 * through `kind`, which gives each module its own starter and listener table; the caller gets a
 * handle with a promise and a way to subscribe. Loading ahead goes through `prepare`, which
 * captures failures instead of passing them on.
 */
import { exceptionCapture } from '#/helpers/errors';
import { DrawFeed, Feed, Stream, TxFeed } from './AdViews';
import { type AdModules, adModule, type Provider, type Slot, type Subscription } from './nativeAds';

type Payload = Record<string, unknown> | undefined;
type VideoModule = 'SplashAd' | 'FullScreenVideo' | 'RewardVideo';

/** A started ad. Of several listeners for one event, over all ads of a kind, the latest gets it. */
export type AdHandle = {
  result: Promise<unknown>;
  subscribe(type: string, callback: (payload: Payload) => void): Subscription | undefined;
};

function kind<Name extends VideoModule>(name: Name) {
  // Belongs to the kind, not to one ad: subscribing to a type on a new handle also cuts off the
  // listener of an earlier ad of that kind.
  const listeners = new Map<string, Subscription>();
  return (start: (native: AdModules[Name]) => unknown): AdHandle => {
    const native = adModule(name);
    // Being async turns a missing module, or a throw inside `start`, into a rejected `result`. The
    // caller still gets a handle and has to deal with that rejection.
    const play = async () => {
      if (!native) throw new Error(`${name} is not part of this build`);
      return start(native);
    };
    return {
      result: play(),
      // Call this right after the start, which has already been made by then. Without the native
      // module it returns undefined and listens to nothing.
      subscribe(type, callback) {
        listeners.get(type)?.remove();
        // For example 'SplashAd-onAdClose'.
        const event = `${name}-${type}`;
        const listener = native?.addListener(event, (payload) => {
          Log(event, payload);
          callback(payload as Payload);
        });
        if (listener) listeners.set(type, listener);
        return listener;
      },
    };
  };
}

const splash = kind('SplashAd');
const fullVideo = kind('FullScreenVideo');
const rewardVideo = kind('RewardVideo');

/** Prepares ads. Nobody waits for that, and a failure keeps no start from going on. */
const prepare = async (call: (native: AdModules['AdManager']) => unknown): Promise<unknown> => {
  const native = adModule('AdManager');
  const [, answer] = await exceptionCapture(async () => native && call(native));
  return answer;
};

/** The only way to the app's native ad side. */
export const ad = {
  init: (options: Parameters<AdModules['AdManager']['init']>[0]) => prepare((native) => native.init(options)),
  loadFeedAd: (slot: Slot) => prepare((native) => native.loadFeedAd(slot)),
  // Elsewhere than on Android this gives undefined and no promise, so await it rather than
  // chaining `then`.
  loadDrawFeedAd: (slot: Slot) =>
    Device.Android ? prepare((native) => native.loadDrawFeedAd(slot)) : undefined,
  startSplash: ({
    provider = '头条',
    anim = 'default',
    ...slot
  }: Slot & { provider?: Provider; anim?: string }) =>
    splash((native) => native.loadSplashAd({ ...slot, provider, anim })),
  startFullVideo: ({ orientation = 'VERTICAL', ...slot }: Slot & { orientation?: string }) =>
    fullVideo((native) => native.startAd({ ...slot, orientation })),
  startRewardVideo: (options: Slot & { provider: Provider }) =>
    rewardVideo((native) => native.startAd(options)),
  DrawFeed,
  Feed,
  Stream,
  TxFeed,
};

export default { ad };
