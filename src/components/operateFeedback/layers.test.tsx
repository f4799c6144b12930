/*
 * Runs sheets and pop-ups through the real `OverlayHost` to check that layers of different sorts
 * close independently. Fake timers come before the host is rendered, and `settle` lets the closing
 * run its course.
 */
import '#/base/installGlobals';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { OverlayHost } from '#/overlay/OverlayHost';
import { ActionSheet } from './ActionSheet';
import { PopOverlay } from './PopOverlay';

beforeEach(() => {
  jest.useFakeTimers();
  render(<OverlayHost />);
});
afterEach(() => jest.useRealTimers());

const settle = () => act(() => jest.advanceTimersByTime(1000));

test('of two sheets each closes itself, and the choice is told when its sheet has gone', () => {
  const chosen = jest.fn();
  const report = { name: '举报', id: 7 };
  act(() => {
    ActionSheet.show({ data: [report], callback: chosen });
    ActionSheet.show({ data: [{ name: '拍照' }] });
  });
  settle();
  // The other sheet lies over this one, so the query has to include hidden elements.
  fireEvent.press(screen.getByText('举报', { includeHiddenElements: true }));
  expect(chosen).not.toHaveBeenCalled();
  settle();
  expect(chosen.mock.calls).toEqual([[report]]);
  expect(screen.queryByText('举报')).toBeNull();
  expect(screen.getByText('拍照')).toBeTruthy();

  // The pressed sheet has already gone, so this closes the one that is left.
  act(ActionSheet.hide);
  settle();
  expect(screen.queryByText('请选择')).toBeNull();
});

test('closing the newest sheet leaves the pop-up over it alone', () => {
  act(() => {
    ActionSheet.show({ data: [] });
    PopOverlay({ content: '退出登录？', rightContent: '' });
    // Closes the newest sheet, although the pop-up is the newest layer of all.
    ActionSheet.hide();
  });
  settle();
  expect(screen.queryByText('请选择')).toBeNull();
  fireEvent.press(screen.getByText('确定'));
  settle();
  expect(screen.queryByText('退出登录？')).toBeNull();
});
