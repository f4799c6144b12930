export const two = (n: number): string => String(n).padStart(2, '0');

/** Keeps a short text on one line: between Chinese characters any line may break. */
export const unbroken = (text?: string | null): string => [...(text ?? '')].join('\u2060');

/** A user's points as money: "0.0", "10", "99+". */
export function exchangeMoney(user?: { gold?: number | null; exchange_rate?: number | null } | null): string {
  const value = (user?.gold || 1) / (user?.exchange_rate || 600);
  if (value >= 100) return '99+';
  return value >= 10 ? String(Math.round(value)) : value.toFixed(1);
}

export const goldExchange = (gold: number, rate = 500): number => Number((gold / rate).toFixed(2));

/** A short count: 12000 gives "1.2w". */
export function count(value: number | string): string | number {
  const n = Number(value);
  if (n >= 10000) return `${Number((n / 10000).toFixed(1))}w`;
  return n > 0 ? n.toFixed(0) : 0;
}

/** A count for sentences: 12000 gives "1.2万". */
export function unitTenThousand(value?: number | string | null): string {
  const n = Number(value) || 0;
  return n >= 10000 ? `${Number((n / 10000).toFixed(1))}万` : String(n);
}

/** A share of a whole with one decimal: "33.3%". */
export function getPercent(part: unknown, whole: unknown): string {
  const percent = typeof part === 'number' && typeof whole === 'number' ? (part / whole) * 100 : 0;
  return percent && Number.isFinite(percent) ? `${percent.toFixed(1)}%` : '暂无统计';
}

/** Seconds as "01:05", with the hours in front when there are any. */
export function moment(seconds: number): string {
  const whole = Math.trunc(seconds);
  const hours = Math.floor(whole / 3600);
  const rest = `${two(Math.floor((whole % 3600) / 60))}:${two(whole % 60)}`;
  return hours > 0 ? `${two(hours)}:${rest}` : rest;
}

export const dataFormat = (seconds?: number | null): string => moment(Math.max(0, seconds || 0));

/** The local time as "2024-03-04 05:06:07". */
export function getFormatDate(date = new Date()): string {
  const day = [date.getFullYear(), two(date.getMonth() + 1), two(date.getDate())].join('-');
  return `${day} ${[date.getHours(), date.getMinutes(), date.getSeconds()].map(two).join(':')}`;
}

/** The time in China as "2024-03-04 05:06:07", wherever the phone is. */
export const chinaTime = (at = Date.now()): string =>
  new Date(at + 8 * 3_600_000).toISOString().slice(0, 19).replace('T', ' ');
