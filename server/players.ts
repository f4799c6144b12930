import type { Socket } from 'socket.io';
import type { User } from './state';

type Player = { user: User; origin: string };

/** Who is connected for battles. */
export const players = new Map<Socket, Player>();

export const isConnected = (user: User) => [...players.values()].some((player) => player.user === user);

/** Sends an event to a player, on whatever connections he has. Addresses in it begin with the player's origin. */
export function tellPlayer(user: User, event: string, data?: (player: Player) => unknown) {
  for (const [socket, player] of players) if (player.user === user) socket.emit(event, data?.(player));
}
