import { useImperativeHandle, useRef } from 'react';
import type { WebPageProps } from './webPage.types';

type Page = Omit<Window, 'postMessage'> & {
  receiveMessage?: (text: string) => void;
  postMessage: (text: string) => void;
};

function failed(page: Page): boolean {
  const [loading] = page.performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  return loading?.responseStatus >= 400;
}

export function WebPage(props: WebPageProps) {
  const { uri } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  // The page posts long after it has loaded.
  const latest = useRef(props);
  latest.current = props;

  const page = (): Page | null => {
    try {
      const window = frame.current?.contentWindow as unknown as Page | null;
      return window?.location.origin === new URL(uri).origin ? window : null;
    } catch {
      // Browsers hide what is of another origin than the app.
      return null;
    }
  };
  useImperativeHandle(props.ref, () => ({
    post: (data) => page()?.dispatchEvent(new MessageEvent('message', { data })),
  }));
  const loaded = () => {
    const { greeting, onMessage, onLoad, onError } = latest.current;
    const window = page();
    const { origin } = new URL(uri);
    // Beside Expo's dev server the pages are of another origin: then they are only shown.
    if (!window && origin !== location.origin) return onLoad();
    if (!window || failed(window)) return onError();
    if (onMessage) window.postMessage = (text) => page() && latest.current.onMessage?.(text);
    const tellAddress = () => latest.current.onAddress?.(window.location.href);
    window.addEventListener('hashchange', tellAddress);
    tellAddress();
    onLoad();
    // Last, as it may fail.
    if (greeting) window.receiveMessage?.(greeting());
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
