import type { IncomingMessage } from 'node:http';
import { db, type User } from '../state';
import { forbidden, refuse } from './errors';

/** Who calls, which the token alone says, and how he reached this server. */
export type Caller = { user: User | null; token: string | null; device: string | null; origin: string };

const header = (request: IncomingMessage, name: string) => request.headers[name]?.toString() || null;

export const originOf = (request: IncomingMessage) => `http://${request.headers.host ?? 'localhost'}`;

export const bearer = (authorization: string | null | undefined) =>
  /^Bearer (\S+)$/.exec(authorization ?? '')?.[1] ?? null;

export const userOfToken = (token: string | null) => (token && db.tokens.get(token)) || null;

export function callerOf(request: IncomingMessage): Caller {
  const token = bearer(header(request, 'authorization')) ?? header(request, 'token');
  const user = userOfToken(token);
  if (user) checkEnabled(user);
  return { user, token: user && token, device: header(request, 'uniqueid'), origin: originOf(request) };
}

export function checkEnabled(user: User) {
  if (user.disabled) throw refuse('您的账号已被停用，如有疑问请加官方QQ群', 10110);
  return user;
}

export function signedIn({ user }: Caller): User {
  if (!user) throw refuse('请先登录');
  return user;
}

/** The caller, who may name no user but himself. */
export function oneself(caller: Caller, id?: number | string | null): User {
  const user = signedIn(caller);
  if (id != null && Number(id) !== user.id) throw forbidden();
  return user;
}

export const isAdmin = ({ role }: User) => role === 'ROOT_USER' || role === 'EDITOR_USER';

/** The address of a file of this server; others stay as they are. */
export const address = (path: string, { origin }: { origin: string }) =>
  path.startsWith('/') ? origin + path : path;

/** Answers a field to its owner alone. */
export const ownerOnly =
  <Value>(read: (user: User, caller: Caller) => Value) =>
  (user: User, _: unknown, caller: Caller) =>
    caller.user === user ? read(user, caller) : undefined;
