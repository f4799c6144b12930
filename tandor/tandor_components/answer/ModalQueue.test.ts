/*
 * Drives the shared dialog queue through pushes and close events. Showing an entry here only
 * records its name, so `opened` holds the order of opening.
 */
import { events } from '#/base/events';
import { ModalQueue } from './ModalQueue';

const opened: string[] = [];
const entry = (name: string) => ({ name, show: () => void opened.push(name) });

// The queue is a single object shared by the tests, so entries and listeners must not outlast one.
beforeEach(() => {
  ModalQueue.clear();
  opened.length = 0;
});

test('a dialog opens when those before it have gone', () => {
  for (const name of ['A', 'B', 'C']) ModalQueue.push(entry(name));
  expect(opened).toEqual(['A']);
  // A's listener ends itself at the first close, so the second cannot take B off the queue.
  events.emit('AClose');
  // Some dialogs tell it twice.
  events.emit('AClose');
  expect(opened).toEqual(['A', 'B']);
  events.emit('BClose');
  events.emit('CClose');
  expect(opened).toEqual(['A', 'B', 'C']);
  expect(ModalQueue.isEmpty()).toBe(true);
});

test('the close of a dialog whose queue was left opens nothing', () => {
  ModalQueue.push(entry('A'));
  ModalQueue.push(entry('B'));
  ModalQueue.clear();
  events.emit('AClose');
  expect(opened).toEqual(['A']);
});
