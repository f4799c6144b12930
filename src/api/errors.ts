import { CombinedGraphQLErrors, ServerError as HttpError } from '@apollo/client/errors';
import { handleException } from '#/helpers/errors';

export type ServerError = { message: string; code?: string | number; extensions?: Record<string, unknown> };

// Users are told the first error alone. It may be without words.
CombinedGraphQLErrors.formatMessage = ([first]) => first.message;

/** The errors that the server gave in its answer; none for a failed transport. */
export const serverErrors = (error: unknown): readonly ServerError[] =>
  CombinedGraphQLErrors.is(error) ? error.errors : [];

/** Servers word a refusal as they like, but for this: whoever has no session reads of "登录". */
export const asksToSignIn = (error: unknown): boolean =>
  [error, ...serverErrors(error)].some((each) => handleException({ error: each }).includes('登录'));

/** The statuses of a user who taps too fast, which each client tells by itself. */
export const isTooFast = (error: unknown): boolean =>
  HttpError.is(error) && [403, 503].includes(error.statusCode);

/**
 * A write whose answer never came: the connection broke, and nobody knows whether the server has done it. What it
 * refused, in its answer or by an HTTP status, it hasn't done.
 */
export const isLost = (error: unknown): boolean =>
  error instanceof Error &&
  serverErrors(error).length === 0 &&
  !(HttpError.is(error) && (error.statusCode < 500 || error.statusCode === 503));

/**
 * Whether the server has said no to a write of somebody who is signed in. If an answer to the same write got lost
 * before, that one had most likely arrived, whatever the words.
 */
export const isRefusal = (error: unknown): boolean => !(error instanceof Error) && !asksToSignIn(error);

export const errorCode = (error?: ServerError | null): number | undefined => {
  const code = error?.code ?? error?.extensions?.code;
  return code === undefined ? undefined : Number(code);
};
