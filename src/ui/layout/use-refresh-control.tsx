import { useState } from 'react';
import { RefreshControl } from 'react-native';
import { Palette } from '../tokens/design-tokens';

/**
 * Pull to refresh, as the `refreshControl` of a list. It spins until the promise settles. Browsers don't support it.
 */
export function useRefreshControl(onRefresh?: () => Promise<unknown>) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  if (!onRefresh) return undefined;
  const end = () => setIsRefreshing(false);
  const refresh = () => {
    setIsRefreshing(true);
    onRefresh().then(end, end);
  };
  return (
    <RefreshControl
      refreshing={isRefreshing}
      onRefresh={refresh}
      tintColor={Palette.accent}
      colors={[Palette.accent]}
    />
  );
}
