/*
 * Ties socket connections to users and hands what they send to the rules of battle. A connection
 * without a valid token is told so and closed; others enter `players`, where one user may have
 * several. When his last one goes, a goodbye makes him leave at once, while a loss starts a timer
 * in `places`, which his return cancels.
 */
import type { Server as HttpServer } from 'node:http';
import { Server, type Socket } from 'socket.io';
import { isConnected, players } from '../players';
import { catchUp, leave, PATIENCE, quitMatch, submitScore } from '../rules/battles';
import { originOf, userOfToken } from '../rules/caller';
import { hasBlocked } from '../rules/ties';
import { SECOND } from '../rules/time';
import { findRival } from '../sample/rivals';
import { db, type User } from '../state';
import { textOf } from './http';

/** Who has lost his connection, and when his place is given up. */
const places = new Map<User, NodeJS.Timeout>();

function greet(socket: Socket, user: User) {
  // Asked before `players.set`, after which everybody would count as back.
  const isBack = isConnected(user) || places.has(user);
  players.set(socket, { user, origin: originOf(socket.request) });
  clearTimeout(places.get(user));
  places.delete(user);
  if (isBack) return catchUp(user);
  for (const [other, player] of players)
    if (player.user !== user && !hasBlocked(player.user, user))
      other.emit('game.user.onlined', `${user.name}上线了，快来PK吧`);
}

function part(socket: Socket, user: User, onPurpose: boolean) {
  players.delete(socket);
  // Another connection of the same user is still open, so he hasn't gone.
  if (isConnected(user)) return;
  if (onPurpose) return leave(user);
  const giveUp = () => {
    places.delete(user);
    leave(user);
  };
  // `unref` keeps a waiting timer from holding up the end of the process.
  places.set(user, setTimeout(giveUp, PATIENCE).unref());
}

/** The connection on which people find rivals and fight. */
export function openBattles(http: HttpServer) {
  const server = new Server(http, {
    path: '/ws',
    transports: ['websocket'],
    cors: { origin: '*' },
    // A silent connection is noticed while its player can still come back.
    pingInterval: 4 * SECOND,
    pingTimeout: 4 * SECOND,
  });
  server.on('connection', (socket) => {
    const user = userOfToken(String(socket.handshake.query.api_token));
    if (!user || user.disabled) {
      socket.emit('game.auth.failed');
      socket.disconnect(true);
      return;
    }
    greet(socket, user);
    socket.on('game.match.player', () => findRival(user));
    socket.on('game.match.quit', () => quitMatch(user));
    socket.on('game.submit.score', (sent) => {
      const battle = db.battles.get(Number(textOf(sent?.game_id)));
      // The user is that of the connection, so a `user_id` in the message has no effect.
      if (battle?.players.includes(user)) submitScore(user, battle, sent.score);
    });
    // Socket.io gives this reason when the client itself calls `disconnect()`; a closed transport
    // or a missed ping counts as a loss.
    socket.on('disconnect', (reason) => part(socket, user, reason === 'client namespace disconnect'));
  });
  return server;
}
