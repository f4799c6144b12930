/*
 * Tests the battle's clock with fake timers and a real CompetitionStore, while sound and socket
 * are mocked. `battle` starts a clock on two questions worth 10 and 20; time then moves only by
 * `pass` or by setting the system time.
 */
import '#/base/installGlobals';
import { playSound } from '#/services/playSound';
import { BattleClock, type BattleQuestion } from './BattleClock';
import { CompetitionStore } from './CompetitionStore';

jest.mock('#/services/playSound', () => ({ playSound: jest.fn() }));
jest.mock('socket.io-client', () => ({ io: jest.fn() }));

const questions = [10, 20].map((gold, id) => ({ id, gold }) as BattleQuestion);
const sounds = () => jest.mocked(playSound).mock.calls.map(([file]) => file);

function battle({ isRobot = false, random = 0.9 } = {}) {
  // 0.9 is above ROBOT_PAUSE, so the robot answers at the first tick it may, and its answer then
  // scores.
  jest.spyOn(Math, 'random').mockReturnValue(random);
  const store = new CompetitionStore();
  Object.assign(store, { isRobot });
  const onEnd = jest.fn();
  const clock = new BattleClock(store, questions, onEnd);
  const stop = clock.start();
  const pass = (seconds: number) => jest.advanceTimersByTime(seconds * 1000);
  return { store, clock, onEnd, stop, pass };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(playSound).mockClear();
});
afterEach(() => jest.useRealTimers());

test('a question shows 10 to 0 and gives way on the eleventh second', () => {
  const { clock, onEnd, pass } = battle();
  pass(10);
  expect([clock.index, clock.count]).toEqual([0, 0]);
  pass(1);
  expect([clock.index, clock.count]).toEqual([1, 10]);
  expect(sounds()).toEqual(['count_down.mp3', 'load_question.mp3']);
  pass(10);
  expect(onEnd).not.toHaveBeenCalled();
  // Each question takes 11 ticks, so the end comes at 22 seconds. By now 26 have passed, and it is
  // still told once.
  pass(5);
  expect(onEnd.mock.calls).toEqual([['draw']]);
});

test('what a sleeping phone has missed is made up at once and in silence, the robot included', () => {
  const { store, clock, onEnd, pass } = battle({ isRobot: true });
  pass(1);
  // Moves the time of day without running timers. At 14.5 seconds 14 ticks are due: 11 use up the
  // first question, 3 bring the second down to 7.
  jest.setSystemTime(Date.now() + 12_500);
  pass(1);
  expect([clock.index, clock.count]).toEqual([1, 7]);
  expect(store.score).toEqual([0, 30]);
  expect(sounds()).toEqual([]);
  jest.setSystemTime(Date.now() + 600_000);
  pass(1);
  expect(onEnd.mock.calls).toEqual([['defeat']]);
});

test('the robot answers once a question, not in its first two seconds, and never against a person', () => {
  const robot = battle({ isRobot: true });
  robot.pass(2);
  // The count has only now come down to 8, so the third tick is the first at which the robot may
  // answer.
  expect(robot.store.score[1]).toBe(0);
  robot.pass(1);
  expect(robot.store.score[1]).toBe(10);
  robot.pass(7);
  expect(robot.store.score[1]).toBe(10);
  robot.stop();
  robot.pass(20);
  expect(robot.store.score[1]).toBe(10);

  const person = battle();
  person.pass(22);
  expect(person.store.score[1]).toBe(0);
});
