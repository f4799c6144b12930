import type { Ref } from 'react';

export type WebPageHandle = {
  /** Hands a text to the page's `receiveMessage`. */
  send(text: string): void;
};

export type WebPageProps = {
  uri: string;
  /** The page has loaded and can be sent to. */
  onLoad?: () => void;
  /** What the page posts. Without it the page has no way back. */
  onMessage?: (text: string) => void;
  ref?: Ref<WebPageHandle>;
};
