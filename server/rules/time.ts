/** Days, hours and texts are Beijing time, wherever the server runs. */
const ZONE = 8 * 3_600_000;
export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** The day as a running number; "today" begins at 00:00. */
export const dayOf = (time = Date.now()) => Math.floor((time + ZONE) / DAY);
export const startOfDay = (day = dayOf()) => day * DAY - ZONE;

/** 2024-03-04 05:06:07 */
export const timeText = (time: number) => new Date(time + ZONE).toISOString().slice(0, 19).replace('T', ' ');
/** 2024-03-04 */
export const dateText = (time: number) => timeText(time).slice(0, 10);

export function timeAgo(time: number) {
  const passed = Date.now() - time;
  if (passed < MINUTE) return '刚刚';
  if (passed < HOUR) return `${Math.floor(passed / MINUTE)}分钟前`;
  if (passed < DAY) return `${Math.floor(passed / HOUR)}小时前`;
  if (passed < 30 * DAY) return `${Math.floor(passed / DAY)}天前`;
  return dateText(time);
}
