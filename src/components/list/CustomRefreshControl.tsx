import { useEffect, useRef, useState } from 'react';
import type { RefreshControlProps } from 'react-native';
import { isTooFast } from '#/api/errors';
import { refusalText } from '#/helpers/errors';
import { RefreshControl } from '#/platform/refreshControl';
import { useStores } from '#/stores';

type Props = Omit<RefreshControlProps, 'refreshing' | 'onRefresh'> & {
  /** Changes nothing: it knows by itself. */
  refreshing?: boolean;
  onRefresh?: () => unknown;
  /** Called after every refresh, however it ended. */
  reset?: () => void;
};

/** Pull to refresh, for lists of a screen's own. Without internet, or when it fails, it says so and leaves the list alone. */
export function CustomRefreshControl({ onRefresh, reset, ...props }: Props) {
  const { deviceStore } = useStores();
  const [refreshing, setRefreshing] = useState(false);
  /** A list without rows gives way while it is read, and then says itself why there are still none. */
  const stands = useRef(false);
  useEffect(() => {
    stands.current = true;
    return () => {
      stands.current = false;
    };
  }, []);

  const refresh = async () => {
    if (!deviceStore.netInfo.isInternetReachable) return Toast.show({ content: '网络错误,请检查网络连接' });
    if (!onRefresh) return;
    setRefreshing(true);
    try {
      // Queries answer their failures. One beside data is of a part: the list has been read.
      const answer = (await onRefresh()) as { data?: unknown; error?: unknown } | undefined;
      if (answer?.error && !answer.data) throw answer.error;
    } catch (error) {
      Log('onRefresh error', error);
      if (stands.current && !isTooFast(error))
        Toast.show({ content: refusalText(error, '刷新失败，请稍后再试') });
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
