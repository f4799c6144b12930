import { useState } from 'react';
import type { RefreshControlProps } from 'react-native';
import { RefreshControl } from '#/platform/refreshControl';
import { useStores } from '#/stores';

type Props = Omit<RefreshControlProps, 'refreshing' | 'onRefresh'> & {
  onRefresh?: () => unknown;
  /** Called after every refresh, however it ended. */
  reset?: () => void;
};

/** Pull to refresh, for lists of a screen's own. Without internet it says so and leaves the list alone. */
export function CustomRefreshControl({ onRefresh, reset, ...props }: Props) {
  const { deviceStore } = useStores();
  const [refreshing, setRefreshing] = useState(false);

  const refresh = async () => {
    if (!deviceStore.netInfo.isInternetReachable) return Toast.show({ content: '网络错误,请检查网络连接' });
    if (!onRefresh) return;
    setRefreshing(true);
    try {
      await onRefresh();
    } catch (error) {
      Log('onRefresh error', error);
    }
    setRefreshing(false);
    reset?.();
  };

  return (
    <RefreshControl
      tintColor="#FFCC80"
      colors={[Theme.primaryColor, '#FFCC80']}
      progressBackgroundColor={Theme.backgroundColor}
      {...props}
      refreshing={refreshing}
      onRefresh={refresh}
    />
  );
}
