import { checkForUpdateAsync, fetchUpdateAsync, isEnabled, reloadAsync } from 'expo-updates';
import { AppState } from 'react-native';

export type UpdateOutcome = 'newest' | 'installed' | 'ignored';

/** Looks for newer logic and restarts with it at once, if `agree` says so. */
export async function updateNow(agree: () => Promise<boolean>): Promise<UpdateOutcome> {
  if (!(await checkForUpdateAsync()).isAvailable) return 'newest';
  if (!(await agree())) return 'ignored';
  if (!(await fetchUpdateAsync()).isNew) return 'newest';
  await reloadAsync();
  return 'installed';
}

/**
 * Fetches newer logic at start and whenever the app comes to the front. It restarts with it if `mayRestart` says
 * that nobody is in the middle of something; otherwise the next start takes it.
 */
export function followUpdates(mayRestart: () => boolean): void {
  if (__DEV__ || !isEnabled) return;
  const follow = async () => {
    if (!(await checkForUpdateAsync()).isAvailable) return;
    if ((await fetchUpdateAsync()).isNew && mayRestart()) await reloadAsync();
  };
  const quietly = () => follow().catch((error) => console.info('logic update', error.message));
  quietly();
  AppState.addEventListener('change', (state) => state === 'active' && quietly());
}
