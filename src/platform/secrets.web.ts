/** Browsers have no protected storage: secrets stand apart from the other entries. */
const entry = (key: string) => `secret.${key}`;

export const readSecret = async (key: string): Promise<string | null> => localStorage.getItem(entry(key));
export const writeSecret = async (key: string, value: string): Promise<void> =>
  localStorage.setItem(entry(key), value);
export const removeSecret = async (key: string): Promise<void> => localStorage.removeItem(entry(key));
