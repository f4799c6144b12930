/*
 * Runs the hook on a fake player to check when the music shared by several pages stops, and that a
 * player which fails to start does no harm.
 */
import '#/base/installGlobals';
import { renderHook, waitFor } from '@testing-library/react-native';
import { createAudioPlayer } from 'expo-audio';
import { useMusic } from './useMusic';

/** The phone's player: taken off the system's list it plays on, and once released it can't be used. */
const player = {
  sounds: false,
  addListener() {},
  play: jest.fn(() => {
    player.sounds = true;
  }),
  pause() {
    player.sounds = false;
  },
  remove() {},
  release: jest.fn(),
};
jest.mock('expo-audio', () => ({ createAudioPlayer: jest.fn() }));

// Forgets the calls of the test before, so that an earlier `release` can't satisfy the next
// expectation.
beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(createAudioPlayer).mockReturnValue(player as never);
});

test('the music ends with the last page of a battle', async () => {
  // Two mounted hooks stand for two pages: the count goes to 2, then 1, and only at 0 may the
  // music stop. That happens 300 ms later, hence the `waitFor`.
  const matching = renderHook(useMusic);
  const battle = renderHook(useMusic);
  matching.unmount();
  expect(player.sounds).toBe(true);
  battle.unmount();
  await waitFor(() => expect(player.release).toHaveBeenCalled());
  expect(player.sounds).toBe(false);
});

test('a battle during a call goes on without music', () => {
  // Only the first `play` throws; the hook must survive it and the player must be released
  // straight away.
  player.play.mockImplementationOnce(() => {
    throw new Error('The session is taken');
  });
  renderHook(useMusic);
  expect(player.release).toHaveBeenCalled();
});
