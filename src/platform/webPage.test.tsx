/*
 * Runs the scripts that `WebPage` injects in a small imitation of a page, and checks that texts
 * pass both ways only if the page's origin is that of `uri`. The mocked view keeps the event
 * handlers it was given, so the test can fire loads and messages itself. `received` gathers what
 * reaches the page, `heard` what reaches the app.
 */
import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';
import { Platform } from 'react-native';
import { WebPage } from './webPage';
import type { WebPageHandle } from './webPage.types';

type Events = Record<string, (event: unknown) => void>;
/**
 * A mock factory may use outer variables only if their names begin with `mock`.
 */
let mockView: Events;
/** What the scripts in the view's page see. */
let mockPage: Record<string, unknown>;

jest.mock('react-native-webview', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  const { runInNewContext } = jest.requireActual('node:vm');
  const injectJavaScript = (script: string) => runInNewContext(script, mockPage);
  const WebView = ({ ref, ...events }: Events & { ref: unknown }) => {
    mockView = events;
    useImperativeHandle(ref, () => ({ injectJavaScript }));
    return null;
  };
  return { WebView };
});

const own = 'https://www.velquo.example';
/**
 * Both kinds of quotes, a backslash, Chinese and a closing tag: the text must come through the
 * injected script unchanged.
 */
const text = '{"name":"\'\\"\\n小明</script>"}';

test.each([
  ['android', own, true],
  ['ios', own, true],
  ['android', `${own}.evil.example`, false],
  ['ios', 'http://www.velquo.example', false],
  ['ios', 'null', false],
] as const)('on %s the app talks with a page of %s: %s', (os, origin, talks) => {
  jest.replaceProperty(Platform, 'OS', os);
  const received: string[] = [];
  const listener = { dispatchEvent: ({ data }: { data: string }) => received.push(data) };
  const heard = jest.fn();
  // Android names the sender's origin, iOS his address.
  const url = os === 'android' ? origin : `${origin}/h5/#/`;
  const ReactNativeWebView = {
    postMessage(data: unknown) {
      // Stands for Android, where only texts can be posted.
      if (typeof data !== 'string') throw new TypeError('Not a text');
      mockView.onMessage({ nativeEvent: { url, data } });
    },
  };
  const window: Record<string, unknown> = {
    ReactNativeWebView,
    postMessage: ReactNativeWebView.postMessage,
    receiveMessage: (message: string) => received.push(message),
    ...(os === 'ios' && listener),
  };
  // Only the object on which the platform's pages listen can dispatch events; a script that chose
  // the other one would throw.
  mockPage = { location: { origin }, MessageEvent, window, document: os === 'android' ? listener : {} };
  const handle = createRef<WebPageHandle>();
  render(
    <WebPage
      ref={handle}
      uri={`${own}/h5/#/task/luckdraw`}
      greeting={() => text}
      onMessage={heard}
      onLoad={() => {}}
      onError={() => {}}
    />,
  );
  act(() => mockView.onLoad({}));
  handle.current?.post('goBack');
  expect(received).toEqual(talks ? [text, 'goBack'] : []);

  const post = window.postMessage as (message: unknown) => void;
  post(text);
  // On a foreign page the bridge was not installed, so an object would meet the bare `postMessage`
  // and throw. The text above does get through there, and is dropped for the address it came from.
  if (talks) post({ name: 'goBack' });
  expect(heard.mock.calls).toEqual(talks ? [[text], ['[object Object]']] : []);

  // Some pages take nothing.
  delete window.receiveMessage;
  // The script must pass over the absent function; if it called it, the error would surface here.
  act(() => mockView.onLoad({}));
});
