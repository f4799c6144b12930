/** Whether a text can be an account: a mobile number, or an address for mail as payment accounts have it. */
export const accountRegular = (text: string): boolean =>
  /^(1\d{10}|[^\s@]+@[^\s@.]+(\.[^\s@.]+)+)$/.test(text);

/** A mobile number as accounts have it, also where a phone has filled in "+86 138 0000 0001". Other texts stay. */
export function plainNumber(text: string): string {
  const [, number = text] = /^(?:\+86)?(1\d{10})$/.exec(text.replace(/[^\w+@]/g, '')) ?? [];
  return number;
}
