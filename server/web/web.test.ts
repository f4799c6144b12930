/*
 * Tests the web server from outside, over HTTP and socket.io, against one server started for them
 * all. It runs in this process, so tests also reach into `db` and the environment directly to
 * prepare a case or look up an id. `connect` opens a listening client with a given token, and its
 * `events` gives what has arrived since it was last asked. As the state is shared, what one test
 * changes can be seen by those after it.
 */
import assert from 'node:assert/strict';
import { networkInterfaces } from 'node:os';
import { after, before, test } from 'node:test';
import { io, type Socket } from 'socket.io-client';
import { db } from '../state';
import { startForTests } from '../testing';

let server: Awaited<ReturnType<typeof startForTests>>;
const sockets: Socket[] = [];
before(async () => {
  server = await startForTests();
});
after(() => {
  // Clients try to reconnect by themselves, so they are closed before the server goes.
  for (const socket of sockets) socket.close();
  return server.stop();
});

function connect(token = '') {
  const socket = io(server.url, { transports: ['websocket'] });
  sockets.push(socket);
  const received: { channel: string; event: string; data: unknown }[] = [];
  socket.on('event', (event) => received.push(event));
  const subscribe = async (channel: string, kind: string): Promise<boolean> =>
    (
      await socket.emitWithAck('subscribe', {
        channel,
        kind,
        auth: { headers: { Authorization: `Bearer ${token}` } },
      })
    ).ok;
  /** Events come in order, so an answered call means that all before it have arrived. */
  const events = async () => {
    // The channel doesn't matter; the call is made for its answer alone.
    await socket.emitWithAck('unsubscribe', { channel: 'none' });
    // Empties the very array that the handler pushes to, so the next call gives only newer events.
    return received.splice(0);
  };
  return { socket, subscribe, events };
}

test('channels let in whom they are for', async () => {
  const [ming, editor] = [await server.signIn('13800000001'), await server.signIn('13800000002')];
  // Takes the second and third user; Ming, who is user 2, has to be among them for the cases
  // below.
  const chat = db.chats.add({ users: [...db.users.values()].slice(1, 3), read: new Map() });
  // Besides strangers, the table covers the right user asking with the wrong kind, a chat that
  // doesn't exist and a name that no pattern knows.
  const cases: [token: string, channel: string, kind: string, allowed: boolean][] = [
    ['', 'notice', 'public', true],
    ['', 'App.Notice.huawei', 'public', true],
    ['', 'App.User.2', 'private', false],
    [editor, 'App.User.2', 'private', false],
    [ming, 'App.User.2', 'public', false],
    [ming, 'App.User.2', 'private', true],
    [ming, `chat.${chat.id}`, 'presence', true],
    [await server.newDevice('stranger'), `chat.${chat.id}`, 'presence', false],
    [ming, 'chat.999', 'presence', false],
    ['', 'anything', 'public', false],
  ];
  for (const [token, channel, kind, allowed] of cases)
    assert.equal(await connect(token).subscribe(channel, kind), allowed, `${channel} ${kind}`);
});

test('what is no text opens no channel, and ends nothing', async () => {
  const { socket, subscribe } = connect();
  // Making a text of this throws, since its `toString` is no function. It survives the trip as
  // JSON, so the server meets the same thing.
  const odd = { toString: 1 };
  assert.equal(await subscribe(odd as unknown as string, 'public'), false);
  // Nothing is asserted here: the answer itself shows that the handler got to its end.
  await socket.emitWithAck('subscribe', { channel: 'chat.1', auth: { headers: { Authorization: odd } } });
  await socket.emitWithAck('unsubscribe', { channel: odd });
  // The same connection must still work after all the odd input.
  assert.equal(await subscribe('notice', 'public'), true);
});

test('this computer alone is let in, by either address of localhost', async () => {
  const { port } = new URL(server.url);
  for (const { address, scopeid } of Object.values(networkInterfaces()).flatMap((all) => all ?? [])) {
    // Addresses with a scope need a zone in the URL, so they are skipped. IPv4 addresses have no
    // `scopeid` and `::1` has 0, so both stay.
    if (scopeid) continue;
    // A URL needs brackets around IPv6: `::1` becomes `[::1]`.
    const host = address.includes(':') ? `[${address}]` : address;
    // Any answer counts as let in, whatever its status, as fetch rejects only when no answer
    // comes.
    const enters = await fetch(`http://${host}:${port}/api/user`).then(
      () => true,
      () => false,
    );
    assert.equal(enters, ['127.0.0.1', '::1'].includes(address), address);
  }
});

test('pages of other origins change nothing here', async () => {
  const reset = async (Origin: string) =>
    (await fetch(`${server.url}/dev/reset`, { method: 'POST', headers: { Origin } })).status;
  // The calls run in the order of the list: the foreign origin gets 403, then the server's own
  // gets 200.
  assert.deepEqual([await reset('http://elsewhere.test'), await reset(server.url)], [403, 200]);
});

test('a like reaches its author at once, until his token ends', async () => {
  const [ming, editor] = [await server.signIn('13800000001'), await server.signIn('13800000002')];
  // Needs a question by user 2, who is Ming, because the like is expected on his channel.
  const [{ id }] = db.questions.list(({ user, status }) => user?.id === 2 && status === 1);
  const author = connect(ming);
  await author.subscribe('App.User.2', 'private');
  const like = `mutation { toggleLike(id: ${id}, type: questions) { isLiked } }`;
  await server.get(like, editor);
  assert.deepEqual(await author.events(), [
    {
      channel: 'App.User.2',
      event: '.Morvane\\Tandor\\Events\\NewLike',
      data: { title: '收到新的赞', content: '小编赞了你的题目' },
    },
  ]);
  // Sent with a newly made token, while the author's connection stays open with the one it
  // subscribed with.
  const change = 'mutation { updateUserPassword(old_password: "123456", new_password: "secret1") { id } }';
  await server.get(change, await server.signIn('13800000001'));
  // The mutation toggles: the call above set the like, this one takes it back and the next sets it
  // again. So there is a new like that would have been heard if the old token still counted.
  await server.get(like, editor);
  await server.get(like, editor);
  assert.deepEqual(await author.events(), []);
});

test('members see each other come and go once, however many connections they have', async () => {
  const [first, second] = ['first', 'second'];
  const [watcher, guest] = [await server.newDevice(first), await server.newDevice(second)];
  // Finds the users behind the two tokens, as a chat holds the user records themselves.
  const users = [watcher, guest].flatMap((token) => db.tokens.get(token) ?? []);
  const channel = `chat.${db.chats.add({ users, read: new Map() }).id}`;
  const watching = connect(watcher);
  await watching.subscribe(channel, 'presence');
  // Two connections with one token are one member of the chat.
  const [phone, tablet] = [connect(guest), connect(guest)];
  for (const { subscribe } of [phone, tablet]) await subscribe(channel, 'presence');
  // A single event: the guest's second connection adds none, and the watcher isn't told of its own
  // arrival.
  assert.deepEqual(
    (await watching.events()).map(({ event }) => event),
    ['joining'],
  );
  await phone.socket.emitWithAck('unsubscribe', { channel });
  // The tablet is still listening, so the guest hasn't left yet.
  assert.deepEqual(await watching.events(), []);
  await tablet.socket.emitWithAck('unsubscribe', { channel });
  assert.deepEqual(
    (await watching.events()).map(({ event }) => event),
    ['leaving'],
  );
});

test('files are found inside their folders only, in parts where asked', async () => {
  const status = async (path: string, headers: Record<string, string> = {}) =>
    (await fetch(server.url + path, { headers })).status;
  // The slashes are encoded because fetch would resolve a plain `../` itself, and the server would
  // get a harmless path.
  assert.equal(await status('/assets/%2e%2e%2fmain.ts'), 404);
  assert.equal(await status('/assets/..%2f..%2fpackage.json'), 404);
  // `%ff` can't be decoded as UTF-8, so the request itself is bad, not just its target unknown.
  assert.equal(await status('/%ff'), 400);
  assert.equal(await status('/unknown.js'), 404);
  // A picture that doesn't exist is still answered with an image that has content.
  const missing = await fetch(`${server.url}/assets/not/drawn/yet.png`);
  assert.equal(missing.headers.get('content-type'), 'image/png');
  assert.equal((await missing.arrayBuffer()).byteLength > 0, true);
  // Both ends of a range count: 2-5 are the bytes 2, 3, 4 and 5, hence the length of 4 below.
  const part = await fetch(`${server.url}/h5/style.css`, { headers: { Range: 'bytes=2-5' } });
  assert.equal(part.status, 206);
  assert.match(part.headers.get('content-range') ?? '', /^bytes 2-5\//);
  assert.equal((await part.text()).length, 4);
  // A range that starts behind the end of the file can't be met.
  assert.equal(await status('/h5/style.css', { Range: 'bytes=999999-' }), 416);
});

test('an uploaded video takes one signature and comes back whole, whatever it is called', async () => {
  const sign = async () => (await fetch(`${server.url}/api/signature/vod-velquo`)).text();
  const signature = await sign();
  // Starts as an MP4 file does, with four bytes of length and then `ftyp`.
  const content = Buffer.from('\0\0\0\x18ftypisom and so on');
  const upload = (signature: string, content: Buffer<ArrayBuffer>) => {
    const form = new FormData();
    for (const [name, value] of Object.entries({ signature, width: '720', height: '1280', duration: '12' }))
      form.set(name, value);
    // Name and type both claim HTML, so only the content shows that this is a video.
    form.set('file', new File([content], 'clip.html', { type: 'text/html' }));
    return fetch(`${server.url}/upload`, { method: 'POST', body: form });
  };
  const { video_id, video_url } = (await (await upload(signature, content)).json()) as Record<string, string>;
  // The signature was used up by the first upload.
  assert.equal((await upload(signature, content)).status, 403);
  // Takes a fresh signature, so that the 400 is about the content and not about a used one.
  assert.equal((await upload(await sign(), Buffer.from('<script>alert(1)</script>'))).status, 400);
  const served = await fetch(video_url);
  const { 'content-type': type, 'x-content-type-options': sniffing } = Object.fromEntries(served.headers);
  // With `nosniff` a browser keeps to the given type and doesn't guess another from the content.
  assert.deepEqual([type, sniffing], ['video/mp4', 'nosniff']);
  assert.deepEqual(Buffer.from(await served.arrayBuffer()), content);
  // Sends the address of some other video on purpose; the answer must carry the one from the
  // upload.
  const register = (token: string) =>
    fetch(`${server.url}/api/video?from=qcvod&api_token=${token}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ fileId: video_id, videoUrl: 'https://elsewhere.example/other.mp4' }),
    });
  assert.equal((await register('')).status, 401);
  const video = (await (await register(await server.newDevice('uploader'))).json()) as {
    url: string;
    width: number;
  };
  // The width was sent as the text '720' in the upload form and comes back as a number.
  assert.deepEqual([video.url, video.width], [video_url, 720]);
});

test('maintenance closes the back end with its text', async (context) => {
  // The server is already running, so the variable has to be read while it answers.
  process.env.MAINTENANCE = '服务器升级中';
  // Runs even if an assertion fails. The variable is deleted because setting it to undefined would
  // leave the text 'undefined'.
  context.after(() => delete process.env.MAINTENANCE);
  const answer = await fetch(`${server.url}/api/user`);
  assert.deepEqual([answer.status, await answer.text()], [503, '服务器升级中']);
  assert.equal((await fetch(`${server.url}/gql`, { method: 'POST' })).status, 503);
});
