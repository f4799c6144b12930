import { CombinedGraphQLErrors } from '@apollo/client/errors';

export type ServerError = { message: string; code?: string | number; extensions?: Record<string, unknown> };

/** The errors that the server gave in its answer; none for a failed transport. */
export const serverErrors = (error: unknown): readonly ServerError[] =>
  CombinedGraphQLErrors.is(error) ? error.errors : [];

export const errorCode = (error?: ServerError | null): number | undefined => {
  const code = error?.code ?? error?.extensions?.code;
  return code === undefined ? undefined : Number(code);
};
