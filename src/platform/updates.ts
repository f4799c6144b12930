import { checkForUpdateAsync, fetchUpdateAsync, isEnabled, reloadAsync } from 'expo-updates';
import { AppState } from 'react-native';

async function look() {
  if ((await checkForUpdateAsync()).isAvailable && (await fetchUpdateAsync()).isNew) await reloadAsync();
}

/** Looks for newer logic at start and whenever the app comes to the front, and restarts with it at once. */
export function followUpdates(): void {
  if (__DEV__ || !isEnabled) return;
  const quietly = () => look().catch((error) => console.info('logic update', error.message));
  quietly();
  AppState.addEventListener('change', (state) => state === 'active' && quietly());
}
