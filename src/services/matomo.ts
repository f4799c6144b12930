import { sign } from '#/api/encode';
import { Config } from '#/base/config';

type Event = { category: string; action: string; name?: string; value: number | string };

let tracker: { url: string; siteId: number } | undefined;
let user = '';
const dimensions: Record<number, string> = {};

/** The analytics service. Silent until it is started, which needs the user's consent. */
export const matomo = {
  start(url: string, siteId: number): void {
    tracker = { url, siteId };
  },
  setUser(id: string): void {
    user = id;
  },
  setDimension(index: number, value: string): void {
    dimensions[index] = value;
  },
  send({ category, action, name, value }: Event): void {
    if (!tracker) return;
    const query = new URLSearchParams({
      idsite: String(tracker.siteId),
      rec: '1',
      apiv: '1',
      send_image: '0',
      rand: String(Math.random()).slice(2),
      // The service knows a visitor by 16 hexadecimal digits. The device's own id would open his account.
      ...(Device.UUID && { _id: sign(Device.UUID).slice(0, 16) }),
      url: `https://${Config.PackageName}/${category}`,
      e_c: category,
      e_a: action,
      e_v: String(value),
      ...(name && { e_n: name }),
      ...(user && { uid: user }),
      ...Object.fromEntries(Object.entries(dimensions).map(([i, value]) => [`dimension${i}`, value])),
    });
    // Android names no type of itself.
    const headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
    fetch(tracker.url, { method: 'POST', headers, body: query }).catch((error) =>
      Log('analytics', error.message),
    );
  },
};
