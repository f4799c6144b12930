/*
 * These tests drive the shared watchReward store, first through the hook that counts ad time and
 * then through the ring that claims a full reward. The store is a module singleton, so its seconds
 * would carry over from one test to the next unless they were reset.
 */
import '#/base/installGlobals';
import { act, render, renderHook, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { heldServer } from '#/api/heldServer';
import { InFrontContext } from '#/hooks/useInFront';
import { appStore } from '#/stores';
import { VideoRewardProgress } from './VideoRewardProgress';
import { useAdWatchReward, watchReward } from './watchReward';

beforeEach(() => watchReward.reset());

test('an ad page pays half a minute at most, however often one comes back', () => {
  jest.useFakeTimers();
  // The wrapper reads this variable afresh on each render, so a change to it takes effect at the
  // next rerender.
  let inFront = true;
  const wrapper = ({ children }: PropsWithChildren) => (
    <InFrontContext value={inFront}>{children}</InFrontContext>
  );
  const { rerender, unmount } = renderHook(useAdWatchReward, { initialProps: true, wrapper });
  // 10.4 seconds give ten full ticks. The started eleventh is lost when the timer is cleared.
  jest.advanceTimersByTime(10_400);
  rerender(false);
  jest.advanceTimersByTime(5000);
  inFront = false;
  rerender(true);
  jest.advanceTimersByTime(5000);
  expect(watchReward.rewardProgress).toBe(10);
  inFront = true;
  rerender(true);
  jest.advanceTimersByTime(60_000);
  expect(watchReward.rewardProgress).toBe(30);
  unmount();
  jest.useRealTimers();
});

test('a full ring is claimed once, though another list of videos lies below, and says how it went', async () => {
  const server = heldServer();
  appStore.setRewardClient(server.client);
  appStore.setClient(server.client);
  // The ring is overfull before anything mounts. The claim empties it to 0 and does not keep the
  // 15 left over.
  watchReward.add(45);
  render(
    <>
      <VideoRewardProgress />
      <InFrontContext value={false}>
        <VideoRewardProgress />
      </InFrontContext>
    </>,
  );
  const claims = () => server.sent.filter(({ name }) => name === 'RewardMutation');
  expect(claims()).toMatchObject([{ variables: { reason: 'VIDEO_PLAY_REWARD' } }]);
  expect(watchReward.rewardProgress).toBe(0);
  // The server may have paid.
  await act(() => claims()[0].answer(new Error('Network request failed')));
  expect(screen.queryByText('领取失败')).toBeNull();

  // 29.9 stays under the limit of 30, and the 0.2 that follows makes 30.1 and brings the second
  // claim.
  act(() => watchReward.add(29.9));
  expect(claims()).toHaveLength(1);
  act(() => watchReward.add(0.2));
  await act(() => claims()[1].answer({ errors: [{ message: '系统繁忙' }] }));
  screen.getByText('领取失败');

  act(() => watchReward.add(30));
  const reward = { __typename: 'Reward', gold: 10, ticket: 0, contribute: 0 };
  await act(() => claims()[2].answer({ data: { reward } }));
  screen.getByText('+10智慧点');
});
