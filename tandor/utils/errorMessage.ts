import { messageOf } from '#/helpers/errors';
import { handleException } from './handleException';

/** A failure's own words, or `otherwise` when it has none. */
export const errorMessage = (error: unknown, otherwise = '请求失败'): string => messageOf(error) ?? otherwise;

/** Tells the user why something failed. */
export function tellFailure(error: unknown, otherwise: string): void {
  Toast.show({ content: handleException({ error: errorMessage(error, otherwise) }) || otherwise });
}
