/*
 * Claims a reward against stubbed clients and a stubbed ad module, and checks that the dialog's
 * entry reaches `modalStore` while the video is still pending.
 */
import '#/base/installGlobals';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { appStore, modalStore } from '#/stores';
import type { CompetitionStore } from './CompetitionStore';
import { useBattleReward } from './useBattleReward';

/**
 * This promise never settles, so a claim that waited for the video would time out. Jest lifts
 * `jest.mock` above this line and lets its factory use outer variables only if their names begin
 * with `mock`.
 */
const mockStartAd = jest.fn(() => new Promise(() => {}));
jest.mock('#/ads/nativeAds', () => ({ adModule: () => ({ startAd: mockStartAd }), adView: () => null }));

test('a battle tells its reward, though the phone never says that the video has ended', async () => {
  Object.assign(globalThis, { TOKEN: 'his' });
  // Off Android `playVideo` returns at once and `startAd` would not be called.
  Device.Android = true;
  const reward = { gold: 20 };
  appStore.setClient({ query: async () => ({}) } as never);
  appStore.setGameClient({ mutate: async () => ({ data: { gameReward: reward } }) } as never);
  const store = { gameId: { game_id: 5 }, me: { id: 1 } } as CompetitionStore;
  const { result } = renderHook(() => useBattleReward(store, '领取成功'));
  act(() => result.current.claim());
  await waitFor(() => expect(modalStore.RewardDialog).toEqual([{ reward, title: '领取成功' }]));
  expect(mockStartAd).toHaveBeenCalledTimes(1);
});
