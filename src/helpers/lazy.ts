// biome-ignore lint/style/noRestrictedImports: the one place that may
import { type ComponentType, createElement, lazy as once } from 'react';
import { loadSharedCode } from '#/platform/sharedCode';

/** What a component throws whose code didn't come. Whoever catches it says when it may be asked for again. */
export class NotLoaded extends Error {
  constructor(
    cause: unknown,
    readonly forget: () => void,
  ) {
    super(`Network error: ${cause}`);
  }
}

const pauses = [300, 1500];

async function tryAgain<Module>(load: () => Promise<Module>): Promise<Module> {
  for (const pause of pauses) {
    try {
      return await load();
    } catch {
      await new Promise((done) => setTimeout(done, pause));
    }
  }
  return load();
}

/** Like React's own, a component whose code arrives when it first shows. But a lost request isn't the end. */
export const lazy = ((load: () => Promise<{ default: ComponentType }>) => {
  const begin = () =>
    once(() =>
      tryAgain(() => loadSharedCode().then(load)).catch((error) => {
        throw new NotLoaded(error, () => {
          current = begin();
        });
      }),
    );
  let current = begin();
  return (props: object) => createElement(current, props);
}) as unknown as typeof once;
