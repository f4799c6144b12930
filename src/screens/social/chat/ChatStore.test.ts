/*
 * Drives ChatStore against a simulated server kept in a few shared variables. The store's reads
 * are answered page by page from an array of messages, and a flag makes them fail. Writes are
 * answered by each test itself, which lets it delay, refuse or lose an answer. A new message
 * reaches the store by itself only if a test hands it to the captured live handler; otherwise the
 * store has to read it. Most checks compare the store's ids with the server's, which shows gaps,
 * duplicates and wrong order at once.
 */
import '#/base/installGlobals';
import { mutateMiddleware, queryMiddleware } from '#/api/middleware';
import { appStore, userStore } from '#/stores';
import { ChatStore } from './ChatStore';

jest.mock('#/api/middleware');
jest.mock('#/services/tracking');

const [me, friend] = [
  { id: 1, name: '小明' },
  { id: 2, name: '小红' },
];
/** What the server holds, newest first. */
let stored: { id: number; body: { text: string }; user: typeof me; created_at: string }[];
let failing: boolean;
/** Brings a message to whoever is in the chat. */
let hear: (event: object) => void;

/**
 * Ids are consecutive and the newest goes in front: three messages on an empty server give 3, 2,
 * 1. No live event is raised here.
 */
const say = (count: number, user = friend) => {
  for (let i = 0; i < count; i++) {
    const id = stored.length + 1;
    stored.unshift({ id, body: { text: `${id}` }, user, created_at: `time ${id}` });
  }
};
/**
 * A timer fires after the promise callbacks already queued, so reads that the mock answers at once
 * have gone through by then.
 */
const settled = () => new Promise((done) => setTimeout(done));
const ids = (store: ChatStore) => store.messagesData.map(({ _id }) => _id);
const all = () => stored.map(({ id }) => id);

beforeEach(() => {
  stored = [];
  failing = false;
  userStore.setMe(me);
  const channel = {
    listen(_: string, handler: typeof hear) {
      hear = handler;
      return channel;
    },
    // Does nothing, so joining doesn't start a catch-up; the tests call it when they need it.
    subscribed() {},
  };
  appStore.setEcho({ join: () => channel, leave() {} } as never);
  // Set anew before each test, which also undoes a test's own replacement. With 25 messages, page
  // 2 of 10 is slice 10 to 20 and has more, as 25 > 20; page 3 holds the last five.
  jest.mocked(queryMiddleware).mockImplementation(async ({ variables }) => {
    const { page = 1, count = 10 } = (variables ?? {}) as { page?: number; count?: number };
    if (failing) return { error: { message: 'Network request failed' } };
    const data = stored.slice((page - 1) * count, page * count);
    const messages = {
      data,
      paginatorInfo: { currentPage: page, hasMorePages: stored.length > page * count },
    };
    return { data: { messages }, error: null } as never;
  });
});

async function enter() {
  // A known chat id spares the store the write that would create the chat.
  const store = new ChatStore({ me, friend, chatId: 7 });
  store.open();
  await settled();
  return store;
}

test('three hundred messages are read without gap or repetition, though more come meanwhile', async () => {
  say(300);
  const store = await enter();
  for (let tries = 0; store.status !== 'finished' && tries < 60; tries++) {
    // Nobody listens to these: the connection is down.
    if (tries % 4 === 0) say(13);
    // The second call must change nothing, as the first has already set the status to `loadMore`.
    // New messages shift the pages: after the first 13, page 2 holds 303 to 294, of which three
    // are new. The next fetch finds that page fully known and goes on to page 3.
    store.fetchMessages();
    store.fetchMessages();
    await settled();
  }
  expect(store.status).toBe('finished');
  expect(store.startTime).toBe('time 1');
  // Loading older pages leaves a gap at the newest end, which this closes.
  await store.catchUp();
  expect(ids(store)).toEqual(all());
});

test('what came while nobody listened is all there, though the connection is shaky and the other writes on', async () => {
  say(10);
  const store = await enter();
  say(25);
  let pages = 0;
  const read = jest.mocked(queryMiddleware).getMockImplementation();
  jest.mocked(queryMiddleware).mockImplementation(async (asked) => {
    // Only the second read fails, so the first catch-up gets one page and must add nothing of it.
    failing = ++pages === 2;
    return read?.(asked) as never;
  });
  await store.catchUp();
  const catchingUp = store.catchUp();
  say(1);
  const [{ id, body }] = stored;
  // Number 36 arrives live before the second catch-up has read anything. It must not count as the
  // point up to which all is known: that stays 10, so reading goes on to the page with 16 to 7.
  // Stopping at 36 would leave a gap.
  hear({ message: { id, body, user: friend } });
  await catchingUp;
  expect(ids(store)).toEqual(all());
});

test('a chat that could not be read is read once the network is back', async () => {
  say(5);
  failing = true;
  const store = await enter();
  expect(store.status).toBe('error');
  failing = false;
  await store.catchUp();
  // With nothing loaded, catching up just starts a normal fetch and doesn't wait for it.
  await settled();
  expect(ids(store)).toEqual(all());
});

test('a page that failed can be asked for again', async () => {
  say(15);
  const store = await enter();
  failing = true;
  store.fetchMessages();
  await settled();
  expect([store.status, ids(store).length]).toEqual(['error', 10]);
  failing = false;
  // Ten messages are known, so the retry asks for page 2 again and gets 5 to 1.
  store.fetchMessages();
  await settled();
  expect(ids(store)).toEqual(all());
});

test('a sent message takes its place among what came meanwhile; a refused one goes, unless more was typed', async () => {
  const store = await enter();
  const sent: Parameters<typeof mutateMiddleware>[0][] = [];
  // Keeps each write unanswered until the test calls its handlers.
  jest.mocked(mutateMiddleware).mockImplementation((write) => void sent.push(write as never));
  const write = async (text: string) => {
    store.changText(text);
    store.sendMessage();
    await settled();
  };
  await write('1');
  say(1, me);
  say(1);
  await store.catchUp();
  // The catch-up has already brought this message under its id 1. The answer removes the
  // provisional entry and must not add a second one.
  sent[0].onCompleted?.({ data: { sendMessage: stored[1] } });
  await settled();
  expect(ids(store)).toEqual(all());

  await write('a');
  await write('b');
  for (const number of [1, 2]) {
    // The count shows that `b` is not sent before `a` has its answer. After both are refused, `a`
    // is back in the field and `b` waits behind it.
    expect(sent).toHaveLength(number + 1);
    sent[number].onFailure?.({ message: '' } as never);
    await settled();
  }
  expect(ids(store)).toEqual(all());
  expect(store.textMessage).toBe('a');
  // The second waits until the first has gone.
  store.sendMessage();
  await settled();
  sent[3].onCompleted?.({ data: { sendMessage: { id: 3 } } as never });
  await settled();
  expect(store.textMessage).toBe('b');
});

test('a message whose answer got lost stands once, also when nobody could tell at first', async () => {
  say(1, me);
  const store = await enter();
  // The server stores the message but its answer is lost; `offline` decides whether the store can
  // then read the list to find out.
  const lose = async (text: string, offline: boolean) => {
    jest.mocked(mutateMiddleware).mockImplementationOnce(({ onFailure }) => {
      say(1, me);
      stored[0].body.text = text;
      failing = offline;
      onFailure?.(new Error('Network request failed'));
    });
    store.changText(text);
    await store.sendMessage();
  };
  // What he said before doesn't count for it.
  await lose('1', false);
  expect([store.textMessage, ids(store)]).toEqual(['', all()]);

  await lose('在吗', true);
  expect(store.textMessage).toBe('在吗');
  // Still unreadable, so the text must come back without being written again. Once reading works,
  // the next attempt finds the stored message and takes its id.
  await store.sendMessage();
  expect(store.textMessage).toBe('在吗');
  failing = false;
  await store.sendMessage();
  expect([store.textMessage, ids(store)]).toEqual(['', all()]);

  // The server needn't say what it has taken.
  jest.mocked(mutateMiddleware).mockImplementationOnce(({ onCompleted }) => {
    say(1, me);
    stored[0].body.text = '好';
    onCompleted?.({ data: { sendMessage: null } as never });
  });
  store.changText('好');
  await store.sendMessage();
  expect([store.textMessage, ids(store)]).toEqual(['', all()]);
});

test('what still waits when its writer has gone is not sent by whoever comes next', async () => {
  const store = await enter();
  const sent: Parameters<typeof mutateMiddleware>[0][] = [];
  jest.mocked(mutateMiddleware).mockImplementation((write) => void sent.push(write as never));
  for (const text of ['一', '二']) {
    store.changText(text);
    store.sendMessage();
  }
  await settled();
  userStore.signOut();
  userStore.setMe(friend);
  // This answer frees the queue. The second text then finds another user signed in and is dropped
  // before any write.
  sent[0].onFailure?.(new Error('Network request failed'));
  await settled();
  expect(sent).toHaveLength(1);
});

test('a chat that came too late is not entered', async () => {
  let answer: ((answer: object) => void) | undefined;
  jest.mocked(mutateMiddleware).mockImplementation(({ onCompleted }) => {
    answer = onCompleted as typeof answer;
  });
  const store = new ChatStore({ me, friend });
  store.open();
  store.leaveChatRoom();
  // Forgets the calls recorded so far but keeps the implementation, so the last check counts only
  // what follows.
  jest.mocked(queryMiddleware).mockClear();
  answer?.({ data: { createChat: { id: 9 } } });
  await settled();
  expect(store.chatId).toBe(0);
  expect(queryMiddleware).not.toHaveBeenCalled();
});

test.each([
  ['a chat that the server does not make', 0, { createChat: null }, '建立聊天失败'],
  ['a message that the server does not take', 7, { sendMessage: null }, '发送失败'],
])('%s is told, and the text comes back', async (_, chatId, data, told) => {
  const toast = jest.spyOn(Toast, 'show');
  jest
    .mocked(mutateMiddleware)
    .mockImplementationOnce(({ onCompleted }) => onCompleted?.({ data: data as never }));
  // With id 0 the one mocked answer goes to creating the chat; with 7 it goes to the message.
  const store = new ChatStore({ me, friend, chatId });
  store.changText('在吗');
  await store.sendMessage();
  expect(toast).toHaveBeenCalledWith({ content: told });
  expect([store.textMessage, store.messagesData]).toEqual(['在吗', []]);
});
