/** Whether a text can be an account: a mobile number, or an address for mail as payment accounts have it. */
export const accountRegular = (text: string): boolean =>
  /^(1\d{10}|[^\s@]+@[^\s@.]+(\.[^\s@.]+)+)$/.test(text);
