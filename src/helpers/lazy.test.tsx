/*
 * Plays five lost requests against the lazy component to show both layers of repetition. A round
 * inside `lazy` asks three times by itself; when all three fail, the error reaches `Frame`, whose
 * text starts a second round on a press.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Component, type ReactNode, Suspense } from 'react';
import { Text } from 'react-native';
import { lazy, NotLoaded } from './lazy';

class Frame extends Component<{ children: ReactNode }> {
  state: { error?: unknown } = {};
  static getDerivedStateFromError = (error: unknown) => ({ error });
  render() {
    const { error } = this.state;
    if (!error) return <Suspense>{this.props.children}</Suspense>;
    const again = () => {
      // React's own lazy keeps a failure for good, so `forget` must put a new component in place
      // before the state change draws the children again.
      if (error instanceof NotLoaded) error.forget();
      this.setState({ error: undefined });
    };
    return <Text onPress={again}>重新加载</Text>;
  }
}

test('a lost request is repeated, and after some the user can ask again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  let lost = 5;
  const load = jest.fn(async () => {
    if (lost-- > 0) throw new Error('Loading module failed');
    return { default: () => <Text>到了</Text> };
  });
  const Page = lazy(load);
  render(
    <Frame>
      <Page />
    </Frame>,
  );
  fireEvent.press(await screen.findByText('重新加载'));
  await screen.findByText('到了');
  // Three failures in the first round, then two more and the success after the press: 3 + 3 = 6.
  expect(load).toHaveBeenCalledTimes(6);
});
