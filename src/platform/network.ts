import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';

export type NetInfo = { type: string; isInternetReachable: boolean };

const read = (state: NetworkState): NetInfo => ({
  type: (state.type ?? 'none').toLowerCase(),
  // Android's own test of what can be reached fails where its address is blocked, as in China.
  isInternetReachable: state.isConnected ?? false,
});

export const fetchNetInfo = async (): Promise<NetInfo> => read(await getNetworkStateAsync());
/** Tells the state now and at every change. Of itself the system tells only changes. */
export const onNetInfo = (listener: (state: NetInfo) => void): void => {
  addNetworkStateListener((state) => listener(read(state)));
  fetchNetInfo().then(listener, () => {});
};
/** What is known before the first report. */
export const firstNetInfo: Partial<NetInfo> = {};
