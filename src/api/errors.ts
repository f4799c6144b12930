import { CombinedGraphQLErrors, ServerError as HttpError } from '@apollo/client/errors';

export type ServerError = { message: string; code?: string | number; extensions?: Record<string, unknown> };

// Users are told the first error alone. It may be without words.
CombinedGraphQLErrors.formatMessage = ([first]) => first.message;

/** The errors that the server gave in its answer; none for a failed transport. */
export const serverErrors = (error: unknown): readonly ServerError[] =>
  CombinedGraphQLErrors.is(error) ? error.errors : [];

/** The statuses of a user who taps too fast, which each client tells by itself. */
export const isTooFast = (error: unknown): boolean =>
  HttpError.is(error) && [403, 503].includes(error.statusCode);

export const errorCode = (error?: ServerError | null): number | undefined => {
  const code = error?.code ?? error?.extensions?.code;
  return code === undefined ? undefined : Number(code);
};
