/*
 * Lets connections listen to named channels, each a socket.io room of the same name. `subscribe`
 * checks a request against the table and notes private and presence channels in `opened`; a
 * disconnect and the functions that end channels undo this through `unsubscribe`. Who is present
 * is read from `opened`, so the order of noting and announcing matters. `openChannels` has to come
 * first: until then, events go nowhere.
 */
import type { Server as HttpServer } from 'node:http';
import { Server, type Socket } from 'socket.io';
import { bearer, userOfToken } from '../rules/caller';
import { db, type User } from '../state';

type Kind = 'public' | 'private' | 'presence';

/** Who may listen where. The number in a name is that of a user or a chat. */
const channels: [name: RegExp, kind: Kind, allows: (user: User | null, id: number) => boolean][] = [
  [/^notice$/, 'public', () => true],
  [/^App\.Notice\.[\w-]+$/, 'public', () => true],
  [/^App\.User\.(\d+)$/, 'private', (user, id) => user?.id === id],
  [/^chat\.(\d+)$/, 'presence', (user, id) => !!user && !!db.chats.get(id)?.users.includes(user)],
];

/** The private and presence channels of each connection, with the token that opened them. */
const opened = new Map<Socket, Map<string, { token: string; user: User }>>();
let server: Server | undefined;

export function sendEvent(channel: string, event: string, data: unknown) {
  // Events share the one socket.io name `event`; the channel and the event's own name travel
  // inside.
  server?.to(channel).emit('event', { channel, event, data });
}

export type News = 'WithdrawalDone' | 'NewMedal' | 'NewLike' | 'NewFollow' | 'NewComment' | 'NewAudit';

/** Shows a user a banner, wherever he is in the app. */
export function sendBanner(user: User, event: News, title: string, content: string) {
  sendEvent(`App.User.${user.id}`, `.Morvane\\Tandor\\Events\\${event}`, { title, content });
}

/** Shows everybody that there is a new official notice. */
export function sendNotice(title: string, content: string) {
  // Socket.io keeps a room for each connection's own id too, hence the look at the name.
  for (const channel of server?.of('/').adapter.rooms.keys() ?? [])
    if (channel.startsWith('App.Notice.')) sendEvent(channel, 'NewNotice', { title, content });
}

/**
 * With several connections, one that has the channel open is enough.
 */
export const isPresent = (user: User, channel: string) =>
  [...opened.values()].some((own) => own.get(channel)?.user === user);

type Asked = { channel?: unknown; kind?: unknown; auth?: { headers?: { Authorization?: string } } };

function subscribe(socket: Socket, { channel, kind, auth }: Asked) {
  const name = String(channel);
  const token = bearer(auth?.headers?.Authorization);
  const known = userOfToken(token);
  // A disabled user counts as not signed in: public channels stay open to him, the others don't.
  const user = known?.disabled ? null : known;
  // Name and kind have to fit the same row: `chat.7` asked for as `public` is refused. Without a
  // number in the pattern the id is NaN, which those rows don't look at.
  const allowed = channels.some(([pattern, ownKind, allows]) => {
    const match = pattern.exec(name);
    return match && kind === ownKind && allows(user, Number(match[1]));
  });
  if (!allowed) return { ok: false, message: '没有权限' };
  // Public channels aren't noted, so they stay joined when a token ends.
  if (token && user && kind !== 'public') {
    // Comes before the entry, which would make him present already, and before the join, so he
    // doesn't hear of his own arrival.
    if (kind === 'presence' && !isPresent(user, name)) announce(name, 'joining', user);
    opened.get(socket)?.set(name, { token, user });
  }
  socket.join(name);
  return { ok: true, message: '' };
}

function unsubscribe(socket: Socket, channel: string) {
  socket.leave(channel);
  const own = opened.get(socket);
  // Read before the entry is deleted, while presence is asked after it: if a second connection has
  // the same chat open, no leaving is announced.
  const user = own?.get(channel)?.user;
  own?.delete(channel);
  if (user && channel.startsWith('chat.') && !isPresent(user, channel)) announce(channel, 'leaving', user);
}

const announce = (channel: string, event: 'joining' | 'leaving', { id, name }: User) =>
  sendEvent(channel, event, { id, name });

/** Ends the channels that this token opened, or all that needed one. */
export function endChannels(token?: string) {
  // `unsubscribe` deletes from the map that is being gone through; a Map allows this and still
  // visits the rest.
  for (const [socket, own] of opened)
    for (const [channel, { token: used }] of own) if (!token || used === token) unsubscribe(socket, channel);
}

/** Ends a channel for somebody who may no longer listen. */
export function endChannel(user: User, channel: string) {
  for (const [socket, own] of opened) if (own.get(channel)?.user === user) unsubscribe(socket, channel);
}

/**
 * A client may send no callback, or something else in its place.
 */
function reply(acknowledge: unknown, answer: { ok: boolean; message: string }) {
  if (typeof acknowledge === 'function') acknowledge(answer);
}

export function openChannels(http: HttpServer) {
  server = new Server(http, { cors: { origin: '*' } });
  server.on('connection', (socket) => {
    // Has to be there before the first request, as `subscribe` notes channels only in a map that
    // exists.
    opened.set(socket, new Map());
    socket.on('subscribe', (asked, acknowledge) => reply(acknowledge, subscribe(socket, asked ?? {})));
    socket.on('unsubscribe', (asked, acknowledge) => {
      unsubscribe(socket, String(asked?.channel));
      reply(acknowledge, { ok: true, message: '' });
    });
    socket.on('disconnect', () => {
      // One by one while the entry still exists, so that chats hear of the leaving.
      for (const channel of opened.get(socket)?.keys() ?? []) unsubscribe(socket, channel);
      opened.delete(socket);
    });
  });
  return server;
}
