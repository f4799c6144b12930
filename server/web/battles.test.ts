/*
 * Plays battles over real sockets and GraphQL calls against a server in this same process, so that
 * the tests can also read and change `db` and `players` directly. `player` signs an account in,
 * connects it and records what it hears; `battle` builds on that and takes two of them into a
 * started game. Time is moved by replacing `Date.now`, which leaves real timers as they are.
 * Battles, challengers and sockets are cleared before each test, but users, ties, tokens and
 * progress carry over to the next one.
 */
import assert from 'node:assert/strict';
import { after, before, beforeEach, mock, test } from 'node:test';
import { io, type Socket } from 'socket.io-client';
import { players } from '../players';
import { setTie } from '../rules/ties';
import { db, type User } from '../state';
import { startForTests } from '../testing';

/**
 * Kept before anything replaces it, so that `later` can count from the real time and the hook
 * below can bring it back.
 */
const clock = Date.now;
let server: Awaited<ReturnType<typeof startForTests>>;
const sockets: Socket[] = [];
before(async () => {
  server = await startForTests();
});
after(() => {
  for (const socket of sockets) socket.disconnect();
  return server.stop();
});
beforeEach(() => {
  // `splice(0)` empties the list as it hands the sockets over, so the next test starts with a list
  // of its own.
  for (const socket of sockets.splice(0)) socket.disconnect();
  mock.method(Date, 'now', clock);
  db.battles.clear();
  db.challengers.clear();
});

/**
 * Looks every 10 ms and fails after 5000. It counts its own pauses and not the clock, so a moved
 * `Date.now` doesn't cut it short. The condition's source text in the message tells which wait has
 * failed.
 */
const until = async (happened: () => boolean) => {
  for (let wait = 0; !happened(); wait += 10) {
    assert.ok(wait < 5000, `${happened} hasn't happened`);
    await new Promise((done) => setTimeout(done, 10));
  }
};
/**
 * Calls don't add up, as each counts from the real time: `later(88)` and then `later(176)` is 176
 * seconds ahead, not 264.
 */
const later = (seconds: number) => mock.method(Date, 'now', () => clock() + seconds * 1000);

/** A player at his phone, with what he hears. */
async function player(account: string) {
  const token = await server.signIn(account);
  // `forceNew` gives each player a connection of his own. Without reconnection a dropped one stays
  // down until the test itself connects it again.
  const socket = io(`${server.url}?api_token=${token}`, {
    path: '/ws',
    transports: ['websocket'],
    forceNew: true,
    reconnection: false,
  });
  sockets.push(socket);
  // biome-ignore lint/suspicious/noExplicitAny: tests read what they asked for.
  const heard: [event: string, data: any][] = [];
  // Greetings depend on who else happens to be connected, so they stay out of the record that
  // tests compare. Listening starts before the wait for `connect`, or what the server sends on
  // joining could be missed.
  socket.onAny((event, data) => event !== 'game.user.onlined' && heard.push([event, data]));
  await new Promise<void>((done) => socket.on('connect', done));
  // Searches what has been heard already too, so an event that came before the call counts. It
  // gives the first one of that name, not the latest.
  const hears = async (event: string, patience = 2000) => {
    for (let wait = 0; wait < patience; wait += 10) {
      const found = heard.find(([name]) => name === event);
      if (found) return found[1];
      await new Promise((done) => setTimeout(done, 10));
    }
    assert.fail(`${event} hasn't come; heard ${heard.map(([name]) => name)}`);
  };
  const get = (query: string) => server.get(query, token);
  const refusal = (query: string) => server.refusal(query, token);
  const { id } = (await get('{ me { id } }')).me;
  return { id, socket, heard, hears, get, refusal };
}

async function battle() {
  const ming = await player('13800000001');
  const fei = await player('13800000004');
  // Asking twice must not lead to two games: the first test checks that just one event has come.
  ming.socket.emit('game.match.player', 1);
  ming.socket.emit('game.match.player', 1);
  fei.socket.emit('game.match.player', 1);
  const { id } = await ming.hears('game.new.game');
  await fei.hears('game.new.game');
  // The hook has cleared `db.battles`, so the first one is this one. `worth` is the gold of all
  // its questions together, the bound that the first test steps over by one.
  const worth = [...db.battles.values()][0].questions.reduce((sum, { gold }) => sum + gold, 0);
  // The same `user_id` is sent for both players, because the server goes by the user of the
  // connection.
  const score = (who: typeof ming, score: number) =>
    who.socket.emit('game.submit.score', { game_id: id, user_id: 1, score });
  const end = (who: typeof ming) =>
    who.get(
      `mutation { endGame(game_id: ${id}) { status winner { id } data { scores { user_id score } } } }`,
    );
  // Only the text of the operation, so that a test can expect either its answer or its refusal.
  const reward = (who: typeof ming) => `mutation { gameReward(game_id: ${id}, user_id: ${who.id}) { gold } }`;
  return { ming, fei, id, worth, score, end, reward };
}

test('two who wait are matched; both see the same scores and the same end, and are paid once', async () => {
  const { ming, fei, id, worth, score, end, reward } = await battle();
  assert.equal(ming.heard.length, 1);
  assert.deepEqual(ming.heard, fei.heard);
  const questions = `{ gameQuestions(game_id: ${id}) { id } }`;
  assert.deepEqual(await ming.get(questions), await fei.get(questions));
  // A third player, who isn't in this battle, can't read its questions.
  assert.equal(await (await player('13800000003')).refusal(questions), '这不是您的对战');

  // Ming's score has to stay 30 after a lower one, one above what all questions are worth, and a
  // fraction.
  for (const total of [30, 20, worth + 1, 1.5]) score(ming, total);
  score(fei, 50);
  const scores = [
    { user_id: ming.id, score: 30 },
    { user_id: fei.id, score: 50 },
  ];
  await fei.hears(`game.${id}.scores`);
  // One player's end isn't that of the battle: it goes on, and pays nothing, until the other has
  // ended too.
  assert.equal((await end(ming)).endGame.status, 'PLAYING');
  assert.equal(await ming.refusal(reward(ming)), '对战还没有结束哦');
  // Who is done may go, and play again.
  ming.socket.disconnect();
  // Ming has ended before he went, so his goodbye costs him nothing: his score still stands here
  // and he is paid below.
  const { endGame } = await end(fei);
  assert.deepEqual(endGame, { status: 'END', winner: { id: fei.id }, data: { scores } });
  const over = await fei.hears(`game.${id}.over`);
  assert.equal(over.status, -1);
  assert.equal(over.winner.id, fei.id);
  assert.equal(fei.heard.at(-1)?.[0], `game.${id}.over`);

  // Between people the result decides and not the score: the winner with 50 gets 100, the loser
  // with 30 gets 10.
  assert.equal((await fei.get(reward(fei))).gameReward.gold, 100);
  assert.equal((await ming.get(reward(ming))).gameReward.gold, 10);
  assert.equal(await fei.refusal(reward(fei)), '奖励已经领取过了');
  // Progress carries over between tests, so these exact values need this test to come before the
  // others that play.
  const { medals } = await fei.get(`{ medals(user_id: ${fei.id}) { name_cn progress } }`);
  assert.equal(medals.find((medal: { name_cn: string }) => medal.name_cn === '独孤求败').progress, 0.1);
  const { tasks } = await ming.get('{ tasks { name assignment_progress } }');
  assert.equal(tasks.find((task: { name: string }) => task.name === '答题PK').assignment_progress, 1);
});

test('nobody meets whom he has blocked, or hears that he is there', async () => {
  const ming = await player('13800000001');
  const block = setTie('block', db.users.get(ming.id) as User, 'users', 5, true);
  // `heard` leaves greetings out, so they are caught by a listener of their own.
  const greetings: string[] = [];
  ming.socket.on('game.user.onlined', (text) => greetings.push(text));
  const [fei, editor] = [await player('13800000004'), await player('13800000002')];
  // The block was set on user 5 before Fei had signed in; this makes sure that he is the one.
  assert.equal(fei.id, 5);
  for (const { socket } of [ming, fei, editor]) socket.emit('game.match.player', 1);
  const { user, rival } = await ming.hears('game.new.game');
  // Fei searches as well, but Ming must get the editor, whom he hasn't blocked.
  assert.deepEqual([user.id, rival.id], [ming.id, editor.id]);
  // Both came after Ming, yet only the editor's arrival may reach him.
  assert.deepEqual(greetings, ['小编上线了，快来PK吧']);
  // Ties outlive the hook, and later tests match these two again.
  block.since = null;
});

test('who closes his connection has lost and must wait; the other one plays again at once', async () => {
  const { ming, fei, id, score, reward } = await battle();
  score(ming, 30);
  await fei.hears(`game.${id}.scores`);
  // A goodbye on purpose: the server lets him leave at once and keeps no place for him.
  ming.socket.disconnect();
  await fei.hears(`game.${id}.leave`);
  assert.equal((await fei.hears(`game.${id}.over`)).winner.id, fei.id);
  assert.equal(await ming.refusal(reward(ming)), '中途离场，没有奖励');
  const state = (who: typeof ming) =>
    who.get(`{ userGame(user_id: ${who.id}) { online_status in_game { surplus_ms } } }`);
  const { online_status, in_game } = (await state(ming)).userGame;
  assert.equal(online_status, 'PLAYING_STATUS');
  // Hardly any time has passed, so nearly all of the 88 seconds are left; the lower bound gives a
  // slow run 8 seconds.
  assert.ok(in_game.surplus_ms > 80_000 && in_game.surplus_ms <= 88_000);
  assert.equal(await ming.refusal('mutation { matchRobot { id } }'), '上一场游戏未结束，请稍后再试');
  assert.equal((await state(fei)).userGame.in_game, null);
  // One second more than the 88 that could be left at most.
  later(89);
  assert.equal((await state(ming)).userGame.in_game, null);
});

test('a lost connection keeps its place, and learns what it has missed', async () => {
  const { ming, fei, id, score } = await battle();
  // Closes the transport below the socket, so the server gets no goodbye and keeps his place.
  ming.socket.io.engine.close();
  score(fei, 50);
  await fei.hears(`game.${id}.scores`);
  const back = await player('13800000001');
  // The scores were sent while he was away, so he can only have them from the catching up when he
  // returns.
  const scores = await back.hears(`game.${id}.scores`);
  assert.equal(scores.find((one: { user_id: number }) => one.user_id === fei.id).score, 50);
  // The return came in time, so Fei must not have been told of any leaving.
  assert.ok(!fei.heard.some(([event]) => event.endsWith('.leave')));
});

test('nobody meets whose phone has gone during his search; in development nobody plays for an account', async () => {
  const [ming, fei] = [await player('13800000001'), await player('13800000004')];
  const search = async (who: typeof ming) => {
    who.socket.emit('game.match.player', 1);
    // The server has to have noted one search before the test goes on, or the order of the two
    // would be left to chance.
    await until(() => db.challengers.has(db.users.get(who.id) as User));
  };
  await search(ming);
  ming.socket.io.engine.close();
  // Only Fei's connection is left. If he searched before the server had noticed the loss, Ming
  // would still count as present.
  await until(() => players.size === 1);
  await search(fei);
  // Both are still waiting: Ming keeps his search but isn't matched while he can't be reached.
  assert.equal(db.challengers.size, 2);
  // He was away for a moment only.
  ming.socket.connect();
  await Promise.all([ming, fei].map((who) => who.hears('game.new.game')));
  db.battles.clear();
  // `hears` gives the first event of a name, so the game from above has to go before the next one
  // is awaited.
  fei.heard.length = 0;

  // All but one could be somebody's.
  const [free, ...others] = db.users.list(({ phone, avatar }) => !phone && !!avatar);
  // A token marks a user as somebody's account. `free` gets none here and has to be the rival
  // below.
  for (const other of others) db.tokens.set(`of ${other.id}`, other);
  db.challengers.clear();
  db.challenges.set(db.users.get(fei.id) as User, 1);
  await search(fei);
  assert.equal((await fei.hears('game.new.game', 4000)).rival.id, free.id);
});

test('the robot keeps nobody waiting before its questions are asked for, and pays when their time is over', async () => {
  const ming = await player('13800000001');
  const find = 'mutation { matchRobot { id robot_odds rival { id name } } }';
  ming.socket.emit('game.match.player', 1);
  assert.equal((await ming.get('mutation { quitMatch }')).quitMatch, true);
  // Asked for twice: as long as its questions haven't been read, a game with the robot doesn't
  // stand in the way of a new one. Once they have been, the same call is refused below.
  await ming.get(find);
  const { id, rival } = (await ming.get(find)).matchRobot;
  // The robot has a name and an id, but is no user in the store.
  assert.ok(!db.users.has(rival.id));
  const { gameQuestions } = await ming.get(`{ gameQuestions(game_id: ${id}) { gold } }`);
  assert.equal(gameQuestions.length, 8);
  assert.equal(await ming.refusal(find), '上一场游戏未结束，请稍后再试');
  ming.socket.emit('game.submit.score', { game_id: id, score: 40 });
  await ming.hears(`game.${id}.scores`);
  const reward = `mutation { gameReward(game_id: ${id}, user_id: ${ming.id}) { gold } }`;
  assert.equal(await ming.refusal(reward), '对战还没有结束哦');
  // Nobody calls `endGame` here: the time alone ends the battle. Against the robot the score
  // itself is paid, 40 for 40.
  later(88);
  assert.equal((await ming.get(reward)).gameReward.gold, 40);
  await ming.get(find);
});

test('who plays the robot may lose his connection, and is paid for the score that the server knows', async () => {
  // The first round tells the server a score after the connection is gone and is paid 40; the
  // second tells none and gets 10.
  for (const [round, { told, gold }] of [{ told: 40, gold: 40 }, { gold: 10 }].entries()) {
    const ming = await player('13800000001');
    const { id } = (await ming.get('mutation { matchRobot { id } }')).matchRobot;
    await ming.get(`{ gameQuestions(game_id: ${id}) { id } }`);
    ming.socket.disconnect();
    // The server handles the goodbye a little later, so the test waits until the battle itself
    // shows it.
    await until(() => !!db.battles.get(id)?.left);
    // The second battle starts with the clock already 88 seconds ahead, so its end needs 176 from
    // the real time.
    later(88 * (round + 1));
    // The socket is gone, so the score goes by GraphQL.
    if (told) await ming.get(`mutation { receiveGameScore(game_id: ${id}, score: ${told}) { id } }`);
    const reward = `mutation { gameReward(game_id: ${id}, user_id: ${ming.id}) { gold } }`;
    assert.equal((await ming.get(reward)).gameReward.gold, gold);
  }
});

test('a connection without a valid token is refused', async () => {
  const socket = io(`${server.url}?api_token=wrong`, {
    path: '/ws',
    transports: ['websocket'],
    forceNew: true,
    reconnection: false,
  });
  sockets.push(socket);
  const happens = (event: string) => new Promise<void>((done) => socket.on(event, () => done()));
  // Both listeners are in place before the wait, because the server disconnects right after it has
  // sent the event.
  await Promise.all([happens('game.auth.failed'), happens('disconnect')]);
});
