import type { Ref } from 'react';

export type WebPageHandle = {
  /** Reaches the page as a message event. */
  post(text: string): void;
};

/** Only the origin of `uri` is talked with, wherever the page may have gone meanwhile. */
export type WebPageProps = {
  uri: string;
  /** What the page's `receiveMessage` gets after each load. */
  greeting?: () => string;
  /** What the page posts. Without it the page has no way back. */
  onMessage?: (text: string) => void;
  /** Where the page has come to, also within itself. */
  onAddress?: (address: string) => void;
  onLoad: () => void;
  onError: () => void;
  ref?: Ref<WebPageHandle>;
};
