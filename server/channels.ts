import type { Socket } from 'socket.io';
import type { User } from './state';

type Opener = { token: string; user: User };
/** Who is connected for news, with his private and presence channels and who opened them. */
export const listeners = new Map<Socket, Map<string, Opener>>();

export function sendEvent(channel: string, event: string, data: unknown) {
  for (const socket of listeners.keys())
    if (socket.rooms.has(channel)) socket.emit('event', { channel, event, data });
}

export type News = 'WithdrawalDone' | 'NewMedal' | 'NewLike' | 'NewFollow' | 'NewComment' | 'NewAudit';

/** Shows a user a banner, wherever he is in the app. */
export function sendBanner(user: User, event: News, title: string, content: string) {
  sendEvent(`App.User.${user.id}`, `.Morvane\\Tandor\\Events\\${event}`, { title, content });
}

/** Shows everybody that there is a new official notice. */
export function sendNotice(title: string, content: string) {
  const channels = new Set([...listeners.keys()].flatMap(({ rooms }) => [...rooms]));
  for (const channel of channels)
    if (channel.startsWith('App.Notice.')) sendEvent(channel, 'NewNotice', { title, content });
}

export const isPresent = (user: User, channel: string) =>
  [...listeners.values()].some((own) => own.get(channel)?.user === user);

/** The members of a chat see each other come and go, however many connections each of them has. */
function announce(channel: string, event: 'joining' | 'leaving', user: User) {
  if (channel.startsWith('chat.') && !isPresent(user, channel))
    sendEvent(channel, event, { id: user.id, name: user.name });
}

export function join(socket: Socket, channel: string, opener?: Opener) {
  if (opener) {
    announce(channel, 'joining', opener.user);
    listeners.get(socket)?.set(channel, opener);
  }
  socket.join(channel);
}

export function leave(socket: Socket, channel: string) {
  socket.leave(channel);
  const own = listeners.get(socket);
  const user = own?.get(channel)?.user;
  own?.delete(channel);
  if (user) announce(channel, 'leaving', user);
}

/** Ends the channels that this token opened, or all that needed one. */
export function endChannels(token?: string) {
  for (const [socket, own] of listeners)
    for (const [channel, { token: used }] of own) if (!token || used === token) leave(socket, channel);
}

/** Ends a channel for somebody who may no longer listen. */
export function endChannel(user: User, channel: string) {
  for (const [socket, own] of listeners) if (own.get(channel)?.user === user) leave(socket, channel);
}
