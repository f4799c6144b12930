export type NetInfo = { type: string; isInternetReachable: boolean };

/** A browser tells only whether it is online; that counts as Wi-Fi. */
const read = (): NetInfo => ({
  type: navigator.onLine ? 'wifi' : 'none',
  isInternetReachable: navigator.onLine,
});

export const fetchNetInfo = async (): Promise<NetInfo> => read();
export const onNetInfo = (listener: (state: NetInfo) => void): void => {
  for (const name of ['online', 'offline']) window.addEventListener(name, () => listener(read()));
};
export const firstNetInfo: Partial<NetInfo> = read();
