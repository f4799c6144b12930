import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';
import { WebPage } from './webPage';
import type { WebPageHandle } from './webPage.types';

type Events = Record<string, (event: unknown) => void>;
let mockView: Events;
/** The page in the view: scripts run in it. */
let mockPage: { origin: string; received: string[] };

jest.mock('react-native-webview', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  const { runInNewContext } = jest.requireActual('node:vm');
  const injectJavaScript = (script: string) => {
    const receive = (text: string) => mockPage.received.push(String(text));
    runInNewContext(script, {
      location: { origin: mockPage.origin },
      window: { receiveMessage: receive, dispatchEvent: receive },
      MessageEvent: function (this: object, _: string, { data }: { data: string }) {
        this.toString = () => data;
      },
    });
  };
  const WebView = ({ ref, ...events }: Events & { ref: unknown }) => {
    mockView = events;
    useImperativeHandle(ref, () => ({ injectJavaScript }));
    return null;
  };
  return { WebView };
});

const own = 'https://www.velquo.example';
const text = '{"name":"\'\\"\\n小明</script>"}';

test.each([
  [own, true],
  [`${own}.evil.example`, false],
  ['http://www.velquo.example', false],
  ['null', false],
])('the app talks with a page of %s: %s', (origin, talks) => {
  mockPage = { origin, received: [] };
  const heard = jest.fn();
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
  expect(mockPage.received).toEqual(talks ? [text, 'goBack'] : []);

  // Android names the sender's origin, iOS his address.
  for (const url of [origin, `${origin}/h5/#/`]) mockView.onMessage({ nativeEvent: { url, data: text } });
  expect(heard).toHaveBeenCalledTimes(talks ? 2 : 0);
});
