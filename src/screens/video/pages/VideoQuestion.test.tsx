/*
 * Checks that an answer the server has accepted marks the post, even when the question is
 * unmounted before it has slid away. The server is a held one, so the test decides when the reply
 * comes.
 */
import '#/base/installGlobals';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { heldServer } from '#/api/heldServer';
import { appStore } from '#/stores';
import { VideoPagesStore } from './VideoPagesStore';
import { VideoQuestion } from './VideoQuestion';

afterEach(() => jest.useRealTimers());

test('a question that was answered doesn’t come again, though the user swiped on at once', async () => {
  jest.useFakeTimers({ advanceTimers: true });
  const server = heldServer();
  appStore.setClient(server.client);
  appStore.setMutationClient(server.client);
  const pages = new VideoPagesStore();
  const selection_array = [{ Value: 'A', Text: '是' }];
  const question = { id: 5, description: '？', answer: 'A', selection_array };
  pages.addSource([{ id: 1, video: { id: 2, question } }]);
  const [post] = pages.dataSource;

  const { unmount } = render(<VideoQuestion media={post} onShow={() => {}} />);
  fireEvent.press(screen.getByText('是'));
  expect(server.sent[0].variables).toEqual({ id: 5, answer: 'A' });
  // The reply starts the wait of one second; the unmount that follows falls within it.
  await act(() => server.sent[0].answer({ data: { answerQuestion: 1 } }));
  unmount();
  // Enough for that second and the slide of 900 ms after it.
  act(() => jest.advanceTimersByTime(3000));
  expect(post.answered).toBe(true);
});
