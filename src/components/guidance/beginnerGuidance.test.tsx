/*
 * Checks when a guidance shows, what ends it and what is remembered, against the real overlays and
 * a storage that is emptied before each test. Most cases call `beginnerGuidance` directly; the
 * last goes through `useGuidance`, since leaving a page matters there. The bare import stays first
 * because the guidance code reads globals such as `Device` while it loads.
 */
import '#/base/installGlobals';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, waitFor } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { Image, Text } from 'react-native';
import { InFrontContext } from '#/hooks/useInFront';
import { overlays } from '#/overlay/overlays';
import { appStore } from '#/stores';
import { beginnerGuidance, type GuidanceView } from './beginnerGuidance';
import { useGuidance } from './useGuidance';

const View: GuidanceView = ({ onDismiss }) => <Text onPress={onDismiss}>看这里</Text>;
const Pictured: GuidanceView = Object.assign(() => <Text>图</Text>, { pictures: () => ['card.png'] });
const Asking = () => {
  useGuidance(true, { guidanceKey: 'Video', GuidanceView: Pictured });
  return null;
};
const ask = (guidanceKey: string, more = {}) =>
  beginnerGuidance({ guidanceKey, GuidanceView: View, ...more });
const shown = () => overlays.layers.length;
/**
 * Draws the lowest layer by itself, so that a press needs no host for the overlays.
 */
const Layer = () => overlays.layers[0].draw(() => {});
const press = (text: string) => fireEvent.press(render(<Layer />).getByText(text));
const setAds = (on: boolean) =>
  runInAction(() => {
    appStore.adEnable = on;
  });

beforeEach(() => {
  overlays.hide();
  return AsyncStorage.clear();
});

test('a guidance shows until it is ended, and then never again', async () => {
  // With ads off the request returns before it takes its key, so the next one is free to show.
  // Nothing turns ads off again after this test.
  setAds(false);
  await ask('Exam');
  expect(shown()).toBe(0);
  setAds(true);

  // The check inside pins the order: the layer is gone before the action runs.
  const dismissAction = jest.fn(() => expect(shown()).toBe(0));
  // Both read the storage first. Whichever goes on first takes the key with no wait after its
  // check, so the other finds it taken.
  await Promise.all([ask('Exam', { dismissAction }), ask('Exam')]);
  expect(shown()).toBe(1);
  // Going back leaves the layer open: the press below still finds its text.
  expect(overlays.back()).toBe(true);
  press('看这里');
  expect(dismissAction).toHaveBeenCalledTimes(1);
  expect(await AsyncStorage.getItem('BeginnerGuidance_Exam')).toBe('"{}"');

  await ask('Exam');
  expect(shown()).toBe(0);
});

// The skip records both keys, so `InviteTask` counts as ended though it never showed.
test('a skip ends all that it names, without the action of a dismissal', async () => {
  const dismissAction = jest.fn();
  const skipGuidanceKeys = ['Luckdraw', 'InviteTask'];
  await ask('Luckdraw', { skipEnabled: true, skipGuidanceKeys, dismissAction });
  press('跳过引导');
  await ask('InviteTask');
  await ask('Luckdraw');
  expect(shown()).toBe(0);
  expect(dismissAction).not.toHaveBeenCalled();
});

test('a guidance whose pictures got lost waits for the next time', async () => {
  // One rejected fetch gives the key back and records nothing, so the second request can show.
  const prefetch = jest.spyOn(Image, 'prefetch').mockRejectedValueOnce(new Error('lost'));
  await ask('Task', { GuidanceView: Pictured });
  expect(shown()).toBe(0);
  prefetch.mockResolvedValue(true);
  await ask('Task', { GuidanceView: Pictured });
  expect(shown()).toBe(1);
});

test('a guidance whose page was left before its pictures came waits for the return', async () => {
  // The promise swaps in its own `done` at once, which lets the test choose when the picture
  // comes.
  let arrive = (_: boolean) => {};
  jest.spyOn(Image, 'prefetch').mockReturnValueOnce(
    new Promise((done) => {
      arrive = done;
    }),
  );
  const page = (inFront: boolean) => (
    <InFrontContext value={inFront}>
      <Asking />
    </InFrontContext>
  );
  const { rerender } = render(page(true));
  // Lets the storage answer and the fetch begin while the page is still in front.
  await act(async () => {});
  rerender(page(false));
  await act(async () => arrive(true));
  expect(shown()).toBe(0);
  rerender(page(true));
  await waitFor(() => expect(shown()).toBe(1));
});
