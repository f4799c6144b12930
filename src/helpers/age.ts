/** Full years since a birthday like "1995年4月23日"; nothing when it isn't known or hasn't come yet. */
export function ageFrom(birthday?: string | null, today = new Date()): number | undefined {
  const [, year, month, day] = /^(\d{4})\D+(\d{1,2})\D+(\d{1,2})/.exec(birthday ?? '')?.map(Number) ?? [];
  if (!year) return;
  const toCome = today.getMonth() + 1 - month || today.getDate() - day;
  const age = today.getFullYear() - year - (toCome < 0 ? 1 : 0);
  return age < 0 ? undefined : age;
}
