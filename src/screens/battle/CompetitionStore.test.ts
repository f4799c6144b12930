/*
 * Runs CompetitionStore from the search for a rival to the end of a battle, with fake timers, a
 * fake socket and a fake game client. A test opens a store, speaks for the server through
 * `mockWire.hear` and lets time pass. What the store sends is read from `mockWire.sent`, and its
 * messages from `told`. `quit`, `find` and `winner` decide how the server answers.
 */
import { EventEmitter } from 'node:events';
import type { ApolloClient } from '@apollo/client';
import { act, renderHook } from '@testing-library/react-native';
import '#/base/installGlobals';
import { appStore, userStore } from '#/stores';
import { CompetitionStore } from './CompetitionStore';
import { useSettlement } from './useSettlement';

/**
 * The two directions are kept apart: `hear` calls the listeners that the store has set, while
 * `emit` is overridden and only records what the store sends.
 */
class Wire extends EventEmitter {
  /** What the app has sent. */
  sent: [event: string, payload: unknown][] = [];
  /** What it has yet to send, as it isn't connected. */
  sendBuffer: unknown[] = [];
  /**
   * The connection's manager. As in socket.io, `reconnect` and `reconnect_failed` are its events,
   * not the socket's.
   */
  io = new EventEmitter();
  connected = true;
  active = true;
  hear = (event: string, payload?: unknown) => super.emit(event, payload);
  override emit = (event: string, payload?: unknown) => {
    this.sent.push([event, payload]);
    return true;
  };
  connect = jest.fn(() => (this.active = true));
  disconnect = () => (this.active = false);
}
let mockWire: Wire;
// Jest lifts this call above the imports and lets it use outer variables only if their names begin
// with `mock`. The wire is read when `io` is called, after beforeEach has made it.
jest.mock('socket.io-client', () => ({ io: () => mockWire }));

const announcement = { id: 5, user: { id: 1, name: '小明' }, rival: { id: 2, name: '小红' } };
const robot = { id: 6, robot_odds: 0.4, rival: { id: 900, name: '智多星' } };
const never = new Promise<never>(() => {});

/** Who has won, by the server. */
let winner: { id: number } | null;
/** Answers the two questions of the fallback. */
let quit: () => Promise<boolean>;
let find: () => Promise<typeof robot>;
const told = jest.fn();

function open() {
  const store = new CompetitionStore();
  store.makeSocket();
  return store;
}
const tellOwnScore = (score: number) => mockWire.hear('game.5.scores', [{ user_id: 1, score }]);
/**
 * The async form also lets promises settle between the timers, which the faked answers need.
 */
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  jest.useFakeTimers();
  told.mockClear();
  globalThis.Toast = { show: told };
  mockWire = new Wire();
  userStore.setMe({ id: 1, name: '小明', token: 'secret' });
  quit = async () => true;
  find = async () => robot;
  appStore.setGameClient({
    mutate: async ({ mutation }: { mutation: { definitions: { name: { value: string } }[] } }) => {
      // Mutations are told apart by how their names begin; one that is neither End nor Quit gets
      // the robot.
      const { value } = mutation.definitions[0].name;
      if (value.startsWith('End')) return { data: { endGame: { status: 'END', winner } } };
      return value.startsWith('Quit')
        ? { data: { quitMatch: await quit() } }
        : { data: { matchRobot: await find() } };
    },
  } as unknown as ApolloClient);
});
afterEach(() => jest.useRealTimers());

test('a rival who is announced in time stops the search; his score only rises', async () => {
  const store = open();
  store.matchGame();
  // One millisecond before the search for a person is given up.
  await pass(6999);
  mockWire.hear('game.new.game', announcement);
  await pass(20_000);
  expect([store.rival.name, store.isRobot, store.matching]).toEqual(['小红', false, false]);
  // The own entry of 99 is passed over, and the 20 that follows doesn't lower the rival's 30.
  for (const score of [30, 20])
    mockWire.hear('game.5.scores', [
      { user_id: 1, score: 99 },
      { user_id: 2, score },
    ]);
  expect(store.score).toEqual([0, 30]);
  mockWire.hear('game.5.leave');
  expect(store.isLeaving).toBe(true);
});

/**
 * Each `set` breaks one of the two answers. A request that fails shows its own message, one that
 * stays silent or refuses shows the general one.
 */
const failures: [what: string, set: () => void, text: string][] = [
  ['no answer to the quitting', () => (quit = () => never), '匹配失败'],
  ['a refusal without an announcement', () => (quit = async () => false), '匹配失败'],
  ['a failed quitting', () => (quit = () => Promise.reject(new Error('请先登录'))), '请先登录'],
  ['no answer about the robot', () => (find = () => never), '匹配失败'],
  ['no robot', () => (find = () => Promise.reject(new Error('上一场游戏未结束'))), '上一场游戏未结束'],
];
test.each(failures)(
  '%s ends the search with a message, and the next one finds somebody',
  async (_, set, text) => {
    const store = open();
    set();
    store.matchGame();
    // Covers the seven seconds of searching and the waits for the answers after it.
    await pass(18_000);
    expect(store.matching).toBe(false);
    expect(told.mock.calls).toEqual([[{ content: text, duration: 3000 }]]);
    quit = async () => true;
    find = async () => robot;
    store.matchGame();
    await pass(7000);
    expect([store.rival.name, store.isRobot, store.robotOdds]).toEqual(['智多星', true, 0.4]);
  },
);

test('when the server refuses to let go, its announcement still counts', async () => {
  const store = open();
  quit = async () => false;
  store.matchGame();
  // The refusal came at 7 seconds; two seconds later the store must still be listening.
  await pass(9000);
  mockWire.hear('game.new.game', announcement);
  await pass(5000);
  expect(store.rival.name).toBe('小红');
  expect(told).not.toHaveBeenCalled();
});

test('ten cancelled searches leave nothing behind; a robot that comes after the page has closed is dropped', async () => {
  const store = open();
  for (let i = 0; i < 10; i++) {
    store.matchGame();
    store.cancelMatch();
  }
  expect(mockWire.listenerCount('game.new.game')).toBe(1);
  expect(jest.getTimerCount()).toBe(0);
  // Gets the resolver of the pending request, so the test can let the robot come after the player
  // has left.
  let come = (_: typeof robot) => {};
  find = () => new Promise((done) => (come = done));
  store.matchGame();
  await pass(7000);
  expect(store.robotRequested).toBe(true);
  store.leaveGame();
  come(robot);
  await pass(1);
  expect(store.matched).toBe(false);
});

test.each([
  [{ id: 1 }, 'victory'],
  [{ id: 2 }, 'defeat'],
  [{ id: 0 }, 'draw'],
  [null, 'draw'],
])('when the server calls %p the winner, the result is a %s', async (who, result) => {
  winner = who;
  const store = open();
  store.matchGame();
  mockWire.hear('game.new.game', announcement);
  // The hook is given a victory in all four cases, so the other results can only come from the
  // server's winner, compared with user 1.
  const settlement = renderHook(() => useSettlement(store, 'victory'));
  await act(() => pass(1));
  expect(settlement.result.current).toMatchObject({ settled: true, result });
});

test('once the connection is back, the own total is sent again, and no search', async () => {
  const store = open();
  store.matchGame();
  mockWire.io.emit('reconnect');
  // Still a single entry after the reconnect: the search is not sent twice.
  expect(mockWire.sent).toEqual([['game.match.player', 1]]);
  mockWire.hear('game.new.game', announcement);
  store.calculateScore(10);
  store.calculateScore(20);
  mockWire.sent = [];
  mockWire.io.emit('reconnect');
  // The sum of 10 and 20 is sent, not the last gain, so sending it again can't count anything
  // double.
  expect(mockWire.sent).toEqual([['game.submit.score', { game_id: 5, user_id: 1, score: 30 }]]);
});

test('a search that never went out doesn’t begin while the robot is on its way, or plays', async () => {
  const store = open();
  quit = () => never;
  store.matchGame();
  // Socket.io sends its buffer once connected. If the search stayed in it, the server would start
  // looking for a person while the robot is being fetched.
  mockWire.sendBuffer = ['game.match.player'];
  await pass(7000);
  expect([store.matching, mockWire.sendBuffer]).toEqual([true, []]);
});

test('a connection that was given up is opened again by the next search, the next total and the end', () => {
  const store = open();
  // Forgets the calls made while opening, so that only those of the search count.
  mockWire.connect.mockClear();
  store.matchGame();
  expect(mockWire.connect).not.toHaveBeenCalled();
  // Two of these are passed without their store, so they have to be bound to it.
  for (const act of [store.matchGame, () => store.calculateScore(10), store.gameOver]) {
    mockWire.connected = false;
    mockWire.connect.mockClear();
    mockWire.io.emit('reconnect_failed');
    act();
    expect(mockWire.connect).toHaveBeenCalledTimes(1);
  }
});

test.each([
  ['the server has heard the last total', 3000, () => tellOwnScore(12)],
  ['8 seconds have passed', 8000, () => {}],
  ['the player leaves', 3000, (store: CompetitionStore) => store.leaveGame()],
])('without a connection the end is told once %s', async (_, after, happens) => {
  const store = open();
  store.matchGame();
  mockWire.hear('game.new.game', announcement);
  mockWire.connected = false;
  store.calculateScore(12);
  const ended = jest.fn();
  store.gameOver().then(ended);
  await pass(2000);
  // An echo of 0 is not the total of 12 and must not end the wait.
  tellOwnScore(0);
  // Stops 1 ms short of the moment in the table: 2000 + 3000 - 2001 = 2999.
  await pass(after - 2001);
  expect(ended).not.toHaveBeenCalled();
  happens(store);
  await pass(1);
  expect(ended).toHaveBeenCalled();
});
