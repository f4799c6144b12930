/*
 * Tests notifications, chats, groups and blocking through the server's queries, with a few looks
 * and changes straight in the shared state. Before each test the sample is reset and two users
 * sign in anew, so the tests don't build on each other. Most checks compare the unread counters
 * before and after a deed. Since fetching the first page of a list also marks its rows as read,
 * the order of the calls within a test is part of what it checks.
 */
import assert from 'node:assert/strict';
import { after, before, beforeEach, test } from 'node:test';
import { db, type User } from '../state';
import { startForTests } from '../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
let ming: string;
let fei: string;
/**
 * Ids of sample users; the signed-in tokens ming and fei belong to the first and the last.
 */
const [MING, EDITOR, FEI] = [2, 3, 5];

before(async () => {
  server = await startForTests();
});
after(() => server.stop());
// Signing in comes after the reset, so that both tokens belong to the fresh sample.
beforeEach(async () => {
  await fetch(`${server.url}/dev/reset`, { method: 'POST' });
  [ming, fei] = [await server.signIn('13800000001'), await server.signIn('13800000004')];
});

const counters = async (token = ming) => {
  // The empty entry gives unread_notifications_count, the total; the others name the single
  // groups.
  const fields = ['', 'comment_', 'like_', 'user_follow_'].map((name) => `unread_${name}notifications_count`);
  const { me } = await server.get(
    `{ me { ${fields.join(' ')} unread_notices_count unread_messages_count } }`,
    token,
  );
  // Relies on the answer keeping the order of the fields in the query, so a field added above must
  // be added here at the same place.
  const [all, comments, likes, follows, notices, messages] = Object.values<number>(me);
  return { all, comments, likes, follows, notices, messages };
};
/**
 * Also called for its effect alone: it marks the notifications of that type as read. The count of
 * 100 is meant to bring a whole list on one page.
 */
const list = async (type: string, token = ming) =>
  (
    await server.get(
      `{ notifications(type: ${type}, count: 100) {
        data { type data_type data_id data_message data_description data user { name } medal { name_cn } } } }`,
      token,
    )
  ).notifications.data;

test('what others do is told once, counted and read with its list', async () => {
  // Empties the counters of the sample first, as the exact numbers below start from zero.
  for (const group of ['GROUP_COMMENT', 'GROUP_LIKES', 'USER_FOLLOWED', 'GROUP_OTHERS']) await list(group);
  await server.get('{ notices { data { id } } }', ming);
  const start = await counters();
  // Chat messages are part of the total but aren't read by the calls above, so they are all that
  // remains of it.
  assert.deepEqual(
    { ...start, all: start.all - start.messages },
    { ...start, all: 0, comments: 0, likes: 0, follows: 0, notices: 0 },
  );
  const [question] = db.questions.list(({ user, status }) => user?.id === MING && status === 1);
  const like = `mutation { toggleLike(id: ${question.id}, type: questions) { id } }`;
  // The owner's like of his own question must not be told. The other user likes, takes it back and
  // likes again, which must leave one notification and not two.
  for (const token of [ming, fei, fei, fei]) await server.get(like, token);
  await server.get(
    `mutation { createComment(type: questions, id: ${question.id}, content: "妙") { id } }`,
    fei,
  );
  const follow = `mutation { followToggle(type: users, id: ${MING}) { id } }`;
  await server.get(follow, fei);
  await server.get(follow, fei);
  // The three more in the total are one comment, one like and one follow.
  assert.deepEqual(await counters(), { ...start, all: start.all + 3, comments: 1, likes: 1, follows: 1 });
  const [comment] = await list('GROUP_COMMENT');
  assert.deepEqual(comment, {
    type: '评论了你的题目',
    data_type: 'questions',
    data_id: question.id,
    data_message: '妙',
    data_description: question.description,
    data: null,
    user: { name: '阿飞' },
    medal: null,
  });
  // Fetching the comments has read that one alone: the total falls from 3 to 2 above the start,
  // and likes and follows stay unread.
  assert.deepEqual(await counters(), { ...start, all: start.all + 2, likes: 1, follows: 1 });
  await server.get(like, fei);
  assert.equal((await counters()).likes, 0, 'a like taken back is no news');
});

test('the sample shows every kind', async () => {
  const news = await list('GROUP_OTHERS');
  // Sorted before comparing, so the test fixes which kinds there are, each once, but not their
  // order.
  assert.deepEqual(news.map(({ type }: { type: string }) => type).sort(), [
    '2',
    'CURATION',
    'ISSUE_PUBLISHED',
    'LEVEL_UP',
    'LUCKY_DRAW',
    'NEW_MEDAL',
    'OFFICIAL_REWARD',
    'QUESTION_AUDIT',
    'QUESTION_REJECTED',
    'REPORT_SUCCEED',
    'WITHDRAW',
  ]);
  const sizes = [
    (await list('GROUP_COMMENT')).length,
    (await list('GROUP_LIKES')).length,
    (await list('USER_FOLLOWED')).length,
  ];
  assert.deepEqual(sizes, [12, 30, 12]);
  const editor = await server.signIn('13800000002');
  assert.deepEqual(await counters(editor), {
    all: 0,
    comments: 0,
    likes: 0,
    follows: 0,
    notices: 0,
    messages: 0,
  });
});

/**
 * Asks for a chat through "users" with one id, which gives the chat between two. The argument
 * "uids", used further down, makes a group.
 */
const chatWith = async (id: number, token = ming): Promise<number> =>
  (await server.get(`mutation { createChat(users: [${id}]) { id } }`, token)).createChat.id;
const write = (chat: number, text: string) =>
  `mutation { sendMessage(chat_id: ${chat}, body: { text: "${text}" }) { id } }`;

test('two users have one chat, which they alone may read and write', async () => {
  const chat = await chatWith(FEI);
  // Opened from the other side, it must be the same chat.
  assert.equal(await chatWith(MING, fei), chat);
  const before = await counters(fei);
  await server.get(write(chat, ' 在吗 '), ming);
  assert.equal((await counters(fei)).messages, before.messages + 1);
  const { chats } = await server.get(
    '{ chats { data { id unreads_count last_message { body { text } user { name } } } } }',
    fei,
  );
  // The spaces around the text are kept, and listing the chats leaves the message unread; it takes
  // the query of the messages to read it.
  assert.deepEqual(chats.data[0], {
    id: chat,
    unreads_count: 1,
    last_message: { body: { text: ' 在吗 ' }, user: { name: '小明' } },
  });
  const read = `{ messages(chat_id: ${chat}) { data { id } } }`;
  await server.get(read, fei);
  assert.equal((await counters(fei)).messages, 0);

  const editor = await server.signIn('13800000002');
  await server.get(`mutation { addUserBlock(id: ${MING}) { id } }`, fei);
  // Who is no member may neither read nor write; blank or overlong texts are refused, with 2001
  // characters being one too many; the blocked user can't write; and a chat between two needs
  // exactly one other user who exists.
  const refused: [query: string, token: string, message: string][] = [
    [read, editor, '没有权限查看该聊天'],
    [write(chat, '我也来'), editor, '没有权限查看该聊天'],
    [write(chat, '  '), fei, '消息不能为空'],
    [write(chat, '长'.repeat(2001)), fei, '消息不能超过2000字'],
    [write(chat, '还在吗'), ming, '对方已将您加入黑名单'],
    [`mutation { createChat(users: [${MING}]) { id } }`, ming, '参数错误'],
    [`mutation { createChat(users: [${FEI}, ${EDITOR}]) { id } }`, ming, '参数错误'],
    ['mutation { createChat(users: [9999]) { id } }', ming, '内容不存在或已删除'],
  ];
  for (const [query, token, message] of refused) assert.equal(await server.refusal(query, token), message);
  // The refused messages must not have been stored, so the first one is still alone.
  assert.equal(db.messages.list((message) => message.chat.id === chat).length, 1);
});

test('of somebody whom he has blocked, a user hears nothing', async () => {
  const [editor, pest] = [await server.signIn('13800000002'), await server.newDevice('pest')];
  const { id } = db.tokens.get(pest) as User;
  // The group is made before the block, as a blocked user could no longer bring him into one. A
  // single id under "uids" still makes a group.
  const { id: group } = (await server.get(`mutation { createChat(uids: [${MING}]) { id } }`, pest))
    .createChat;
  await server.get(`mutation { addUserBlock(id: ${id}) { id } }`, ming);
  // Taken after the block, so that the comparison at the end covers the deeds alone.
  const start = await counters();
  const [question] = db.questions.list(({ user, status }) => user?.id === MING && status === 1);
  const comment = db.comments.list(({ user, deleted }) => user.id === MING && !deleted)[0];
  const deeds = [
    `toggleLike(id: ${question.id}, type: questions)`,
    `toggleLike(id: ${comment.id}, type: comments)`,
    `createComment(type: questions, id: ${question.id}, content: "妙")`,
    `createComment(comment_id: ${comment.id}, content: "妙")`,
    `followToggle(type: users, id: ${MING})`,
  ];
  for (const deed of deeds) await server.get(`mutation { ${deed} { id } }`, pest);
  assert.equal(await server.refusal(write(group, '在吗'), pest), '对方已将您加入黑名单');
  const invite = `mutation { createChat(uids: [${MING}, ${EDITOR}]) { id users { id } } }`;
  const { createChat } = await server.get(invite, pest);
  // The one who blocked the maker is left out without an error, and the group is made with the
  // rest.
  assert.deepEqual(createChat.users, [{ id }, { id: EDITOR }]);
  const add = `mutation { addParticipantsInGroupChat(chat_id: ${createChat.id}, uids: [${MING}]) { users { id } } }`;
  // Adding him later is passed over in the same way: still two members.
  assert.equal((await server.get(add, pest)).addParticipantsInGroupChat.users.length, 2);
  assert.deepEqual(await counters(), start);
  // The counterproof: the same comment from a user who isn't blocked does count, so the silence
  // before came from the block.
  await server.get(`mutation { ${deeds[2]} { id } }`, editor);
  assert.equal((await counters()).comments, start.comments + 1);
});

test('a group is changed by its maker alone; who was taken out reads nothing more', async () => {
  const { createChat } = await server.get(`mutation { createChat(uids: [${FEI}, ${EDITOR}]) { id } }`, ming);
  const remove = (id: number) =>
    `mutation { removeParticipantsInGroupChat(chat_id: ${createChat.id}, uids: [${id}]) { users { id } } }`;
  // Being a member isn't enough to remove somebody; he didn't make the group.
  assert.equal(await server.refusal(remove(EDITOR), fei), '没有权限');
  await server.get(write(createChat.id, '大家好'), fei);
  // The chat between two must not be mistaken for a group in which both take part.
  assert.notEqual(await chatWith(FEI), createChat.id);
  const { removeParticipantsInGroupChat: chat } = await server.get(remove(FEI), ming);
  assert.deepEqual(chat.users, [{ id: MING }, { id: EDITOR }]);
  assert.equal(await server.refusal(write(createChat.id, '还在'), fei), '没有权限查看该聊天');

  const list = async () => (await server.get('{ chats { data { id } } }', ming)).chats.data.length;
  const before = await list();
  await server.get(`mutation { deleteChat(chat_id: ${createChat.id}) { id } }`, ming);
  assert.equal(await list(), before - 1);
  // A deleted chat is hidden from the list of the one who deleted it until somebody writes in it
  // again.
  await server.get(write(createChat.id, '新消息'), await server.signIn('13800000002'));
  assert.equal(await list(), before);
});

test('a medal and the energy of a new day are told to whom they concern', async () => {
  const user = db.users.get(FEI) as User;
  // Reads the old notifications first.
  await list('GROUP_OTHERS', fei);
  const questions = db.questions.list(({ status }) => status === 1).slice(0, 10);
  // Changes the owner directly in the state, so that no news of an accepted question arises. Ten
  // accepted questions are just the goal of the medal expected below.
  for (const question of questions) question.user = user;
  await counters(fei);
  await fetch(`${server.url}/dev/clock`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ ahead: 86_400_000 }),
  });
  await server.get('{ me { ticket } }', fei);
  await counters(fei);
  const news = await list('GROUP_OTHERS', fei);
  const kinds = news.map(
    ({ type, medal }: { type: string; medal: { name_cn: string } | null }) => medal?.name_cn ?? type,
  );
  assert.deepEqual(kinds.sort(), ['2', '才高八斗']);
});
