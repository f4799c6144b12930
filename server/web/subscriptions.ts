/*
 * Lets clients listen to channels over socket.io. A `subscribe` message is checked against the
 * table of channels, by name, kind and the user behind the token sent along, and only then handed
 * to `join`. What each connection listens to is kept in `listeners`, shared with the channels
 * module, from connection to disconnect.
 */
import type { Server as HttpServer } from 'node:http';
import { Server, type Socket } from 'socket.io';
import { join, leave, listeners } from '../channels';
import { bearer, userOfToken } from '../rules/caller';
import { db, type User } from '../state';
import { textOf } from './http';

type Kind = 'public' | 'private' | 'presence';

/** Who may listen where. The number in a name is that of a user or a chat. */
const channels: [name: RegExp, kind: Kind, allows: (user: User | null, id: number) => boolean][] = [
  [/^notice$/, 'public', () => true],
  [/^App\.Notice\.[\w-]+$/, 'public', () => true],
  [/^App\.User\.(\d+)$/, 'private', (user, id) => user?.id === id],
  [/^chat\.(\d+)$/, 'presence', (user, id) => !!user && !!db.chats.get(id)?.users.includes(user)],
];

type Asked = { channel?: unknown; kind?: unknown; auth?: { headers?: { Authorization?: unknown } } };

function subscribe(socket: Socket, { channel, kind, auth }: Asked) {
  const name = textOf(channel);
  const token = bearer(textOf(auth?.headers?.Authorization));
  const known = userOfToken(token);
  // A disabled user counts as nobody, and so can still hear public channels.
  const user = known?.disabled ? null : known;
  const allowed = channels.some(([pattern, ownKind, allows]) => {
    // The kind must fit as well as the name: `App.User.2` asked for as public is refused even to
    // user 2. Names without a number give NaN, which the public rules ignore.
    const match = pattern.exec(name);
    return match && kind === ownKind && allows(user, Number(match[1]));
  });
  if (!allowed) return { ok: false, message: '没有权限' };
  join(socket, name, token && user && kind !== 'public' ? { token, user } : undefined);
  return { ok: true, message: '' };
}

function reply(acknowledge: unknown, answer: { ok: boolean; message: string }) {
  // A client may send no callback, or something else in its place.
  if (typeof acknowledge === 'function') acknowledge(answer);
}

/** The connection on which the app hears what is new. */
export function openChannels(http: HttpServer) {
  const server = new Server(http, { cors: { origin: '*' } });
  server.on('connection', (socket) => {
    listeners.set(socket, new Map());
    // `asked` may be missing or null, which couldn't be taken apart into fields.
    socket.on('subscribe', (asked, acknowledge) => reply(acknowledge, subscribe(socket, asked ?? {})));
    socket.on('unsubscribe', (asked, acknowledge) => {
      leave(socket, textOf(asked?.channel));
      reply(acknowledge, { ok: true, message: '' });
    });
    socket.on('disconnect', () => {
      // The channel names are in the entry, so they are left before it is deleted.
      for (const channel of listeners.get(socket)?.keys() ?? []) leave(socket, channel);
      listeners.delete(socket);
    });
  });
  return server;
}
