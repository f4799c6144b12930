import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './webPage.types';

// Pages post to their own window; this leads it here.
const bridge = 'window.postMessage = (text) => window.ReactNativeWebView.postMessage(text); true';

export function WebPage({ uri, onLoad, onMessage, ref }: WebPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    send: (text) => view.current?.injectJavaScript(`window.receiveMessage(${JSON.stringify(text)}); true`),
  }));
  return (
    <WebView
      ref={view}
      source={{ uri }}
      showsVerticalScrollIndicator={false}
      onLoadEnd={() => {
        if (onMessage) view.current?.injectJavaScript(bridge);
        onLoad?.();
      }}
      onMessage={onMessage && ((event) => onMessage(event.nativeEvent.data))}
    />
  );
}
