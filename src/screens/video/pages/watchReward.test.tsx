import '#/base/installGlobals';
import { act, render, renderHook, screen } from '@testing-library/react-native';
import { heldServer } from '#/api/heldServer';
import { appStore } from '#/stores';
import { VideoRewardProgress } from './VideoRewardProgress';
import { useAdWatchReward, watchReward } from './watchReward';

beforeEach(() => watchReward.reset());

test('an ad page pays half a minute at most, however often one comes back', () => {
  jest.useFakeTimers();
  const { rerender, unmount } = renderHook(useAdWatchReward, { initialProps: true });
  jest.advanceTimersByTime(10_400);
  rerender(false);
  jest.advanceTimersByTime(5000);
  expect(watchReward.rewardProgress).toBe(10);
  rerender(true);
  jest.advanceTimersByTime(60_000);
  expect(watchReward.rewardProgress).toBe(30);
  unmount();
  jest.useRealTimers();
});

test('a full ring is claimed once, and says how it went', async () => {
  const server = heldServer();
  appStore.setRewardClient(server.client);
  appStore.setClient(server.client);
  watchReward.add(45);
  render(<VideoRewardProgress />);
  expect(server.sent.map(({ variables }) => variables)).toEqual([{ reason: 'VIDEO_PLAY_REWARD' }]);
  expect(watchReward.rewardProgress).toBe(0);
  await act(() => server.sent[0].answer(new Error('Network request failed')));
  screen.getByText('领取失败');

  act(() => watchReward.add(29.9));
  expect(server.sent).toHaveLength(1);
  act(() => watchReward.add(0.2));
  const reward = { __typename: 'Reward', gold: 10, ticket: 0, contribute: 0 };
  await act(() => server.sent[1].answer({ data: { reward } }));
  screen.getByText('+10智慧点');
});
