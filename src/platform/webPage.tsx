import { useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './webPage.types';

const originOf = (address: string) => {
  try {
    return new URL(address).origin;
  } catch {
    return null;
  }
};

// Old phones have old browsers: these scripts keep to what those know.

/** Pages post to their own window; this leads it here. What isn't a text would throw on Android. */
const bridge = 'window.postMessage = (text) => window.ReactNativeWebView.postMessage(String(text))';

export function WebPage({ uri, greeting, onMessage, onAddress, onLoad, onError, ref }: WebPageProps) {
  const view = useRef<WebView>(null);
  const origin = originOf(uri);
  // Compared in the page itself: when the script runs, another one may be there.
  const run = (script: string) =>
    view.current?.injectJavaScript(`if (location.origin === ${JSON.stringify(origin)}) { ${script} } true`);
  useImperativeHandle(ref, () => ({
    // Pages listen where the view's own `postMessage` speaks.
    post(text) {
      const listener = Platform.OS === 'android' ? 'document' : 'window';
      run(`${listener}.dispatchEvent(new MessageEvent('message', { data: ${JSON.stringify(text)} }))`);
    },
  }));
  const loaded = () => {
    if (onMessage) run(bridge);
    if (greeting) run(`if (window.receiveMessage) window.receiveMessage(${JSON.stringify(greeting())})`);
    onLoad();
  };
  return (
    <WebView
      ref={view}
      source={{ uri }}
      showsVerticalScrollIndicator={false}
      onLoad={loaded}
      onError={onError}
      onHttpError={onError}
      onNavigationStateChange={({ url }) => onAddress?.(url)}
      onMessage={
        onMessage && (({ nativeEvent: { url, data } }) => originOf(url) === origin && onMessage(data))
      }
    />
  );
}
