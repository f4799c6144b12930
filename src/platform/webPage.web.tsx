import { useImperativeHandle, useRef } from 'react';
import type { WebPageProps } from './webPage.types';

type Page = Omit<Window, 'postMessage'> & {
  receiveMessage?: (text: string) => void;
  postMessage: (text: string) => void;
};

/** Only pages of this origin can be talked with; any other is just shown. */
export function WebPage({ uri, onLoad, onMessage, ref }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const page = (): Page | null => {
    try {
      const window = frame.current?.contentWindow;
      return window?.document ? (window as unknown as Page) : null;
    } catch {
      return null;
    }
  };
  useImperativeHandle(ref, () => ({ send: (text) => page()?.receiveMessage?.(text) }));
  const loaded = () => {
    const window = page();
    if (window && onMessage) window.postMessage = onMessage;
    onLoad?.();
  };
  return (
    <iframe
      ref={frame}
      src={uri}
      title="网页"
      onLoad={loaded}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
}
