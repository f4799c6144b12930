/*
 * Checks that a video comes back from the background as it was, playing or paused. A plain object
 * whose play and pause only set a flag stands in for the player of expo-video.
 */
import '#/base/installGlobals';
import { act, render } from '@testing-library/react-native';
import { useVideoPlayer } from 'expo-video';
import { AppState, type AppStateStatus } from 'react-native';
import { Surface, useVideo } from './Surface';

const player = {
  playing: false,
  addListener: () => ({ remove() {} }),
  play() {
    player.playing = true;
  },
  pause() {
    player.playing = false;
  },
};
jest.mock('expo-video', () => ({ VideoView: 'VideoView', useVideoPlayer: jest.fn() }));

const Video = ({ paused }: { paused: boolean }) => <Surface video={useVideo('/film.mp4', { paused })} />;

test.each([false, true])('after a look at another app a video is as it was; paused: %s', (paused) => {
  jest.mocked(useVideoPlayer).mockReturnValue(player as never);
  // Must come before the render, so that the listeners added there are recorded for `tell` to
  // call.
  const listen = jest.spyOn(AppState, 'addEventListener');
  render(<Video paused={paused} />);
  const tell = (state: AppStateStatus) =>
    act(() => {
      for (const [, told] of listen.mock.calls) told(state);
    });

  tell('background');
  // Phones do this by themselves.
  player.pause();
  tell('active');
  expect(player.playing).toBe(!paused);
});
