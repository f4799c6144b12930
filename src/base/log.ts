/*
 * Prints only in development, and only if `LogEnable` is set.
 */
import { appConfigJson } from './config';

export function Log(label: string, ...values: unknown[]): void {
  if (appConfigJson.LogEnable && __DEV__) console.log(label, ...values);
}
