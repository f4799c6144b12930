const addressLike =
  /(?:(?:[a-z]{3,9}:(?:\/\/)?)(?:[-;:&=+$,\w]+@)?[a-z0-9.-]+|(?:www\.|[-;:&=+$,\w]+@)[a-z0-9.-]+)(?:\/[+~%/.\w-]*)?\??[-+=&;%@.\w]*#?\w*/gi;

export const extractURLFromContent = (text: string): string | null =>
  /\bhttps?:\/\/\S*/i.exec(text)?.[0] ?? null;

export const getURLsFromString = (text: string): string[] => text.match(addressLike) ?? [];

/** The query of an address, not decoded. A key that comes several times gives a list. */
export function parseQuery(address: string): Record<string, string | string[]> {
  const query: Record<string, string | string[]> = {};
  for (const [, key, rest] of address.matchAll(/[?&]([^=&#]+)=([^&#]*)/g)) {
    const value = rest.split('=')[0];
    const before = query[key];
    query[key] = before?.length ? [before, value].flat() : value;
  }
  return query;
}

const formats = ['mp3', 'mp4', 'avi', 'mov', 'rmvb', 'm3u8'];

export const validate = {
  validateUrlProtocol: (address?: string | null): boolean => /^https?:\/(?!.*:)/.test(address ?? ''),
  validateVideoFormat: (address?: string | null): boolean =>
    formats.includes((address ?? '').split('.').pop()?.toLowerCase() ?? ''),
  validateVideoSource: (address?: string | null): boolean =>
    validate.validateUrlProtocol(address) && validate.validateVideoFormat(address),
};

const privateHost =
  /^\w+:\/\/(localhost|\[[\da-f:]+\]|(127|10)(\.\d+){3}|(192\.168|172\.(1[6-9]|2\d|3[01]))(\.\d+){2}|[^.:/@]+|[^:/@]+\.local)([:/]|$)/i;

/** Plain addresses stand only for hosts of a private network; any other is reached encrypted. */
export const protect = (address: string): string =>
  privateHost.test(address) ? address : address.replace(/^(http|ws):/i, '$1s:');
