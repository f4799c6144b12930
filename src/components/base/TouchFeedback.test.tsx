/*
 * Checks when a tap on `TouchFeedback` reaches its action and when a gate diverts it. Three mocks
 * stand for the possible ends of a tap: the action, the sign-in screen and the toast. Each returns
 * its own name, so a test can compare the names collected with the one outcome it expects.
 */
import '#/base/installGlobals';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { overlays } from '#/overlay/overlays';
import { fetchNetInfo } from '#/platform/network';
import { TouchFeedback, type TouchFeedbackProps } from './TouchFeedback';

// Jest hoists this above the imports, so the component is loaded with the fake network.
jest.mock('#/platform/network', () => ({ fetchNetInfo: jest.fn(), onNetInfo() {}, firstNetInfo: {} }));

const action = jest.fn((..._event: unknown[]) => 'action');
const login = jest.fn(() => 'login');
const toast = jest.fn(() => 'toast');
/**
 * Grouped by mock, not by time. Comparing with a one-element list proves both that the right end
 * was reached and that no other was.
 */
const outcomes = () => [action, login, toast].flatMap((mock) => mock.mock.results.map(({ value }) => value));

const Button = (props: TouchFeedbackProps) => (
  <TouchFeedback onPress={action} {...props}>
    <Text>go</Text>
  </TouchFeedback>
);
/**
 * The async `act` lets the promise of the network check settle before the test goes on.
 */
const tap = () => act(async () => void fireEvent.press(screen.getByText('go'), 'event'));

// `clearAllMocks` forgets calls and results but keeps the implementations given above, so the
// mocks still return their names.
beforeEach(() => {
  jest.clearAllMocks();
  Object.assign(globalThis, { Toast: { show: toast }, TOKEN: null });
  Helper.rootNavigate = login;
});

test('taps within the window do nothing, even when the button has changed meanwhile', async () => {
  // The clock stands at 0 for the first two taps, so the second falls into the wait although a
  // rerender came between. At exactly 40 the wait of 40 ms is over: the end of the window is
  // already free.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(0);
  const { rerender } = render(<Button waitTime={40} />);
  await tap();
  rerender(<Button waitTime={40} />);
  await tap();
  expect(action).toHaveBeenCalledTimes(1);
  clock.mockReturnValue(40);
  await tap();
  expect(action).toHaveBeenCalledTimes(2);
  clock.mockRestore();
});

// The clock is real here and the taps follow each other well within the default 1500 ms, so only
// the closing of a dialog can let the second one through. Hiding a busy overlay doesn't end the
// wait; hiding an ordinary one does.
test('whoever has closed a dialog may tap again at once, but not while the first tap is being sent', async () => {
  render(<Button />);
  const open = (busy: boolean) => overlays.show({ animated: false, busy, draw: () => null });
  await tap();
  overlays.hide(open(true));
  await tap();
  expect(action).toHaveBeenCalledTimes(1);
  overlays.hide(open(false));
  await tap();
  expect(action).toHaveBeenCalledTimes(2);
});

// The third row fixes the order of the gates: offline and signed out yields the toast, since the
// network is asked before the session.
test.each([
  { props: { authenticated: true }, token: null, online: true, outcome: 'login' },
  { props: { authenticated: true }, token: 'token', online: true, outcome: 'action' },
  { props: { authenticated: true, checkNetwork: true }, token: null, online: false, outcome: 'toast' },
  { props: { authenticated: true, checkNetwork: true }, token: null, online: true, outcome: 'login' },
  { props: { checkNetwork: true }, token: null, online: true, outcome: 'action' },
])('$props with token $token and online $online: $outcome', async ({ props, token, online, outcome }) => {
  jest.mocked(fetchNetInfo).mockResolvedValue({ type: 'wifi', isInternetReachable: online });
  globalThis.TOKEN = token;
  render(<Button {...props} />);
  await tap();
  expect(outcomes()).toEqual([outcome]);
  // Behind a gate the action gets no event.
  expect(action.mock.calls.flat()).toEqual([]);
});
