import { useState } from 'react';
import { Platform, RefreshControl, type RefreshControlProps } from 'react-native';

import type { RefreshButtonProps } from './RefreshButton';

interface PullToRefreshProps
  extends RefreshButtonProps, Omit<RefreshControlProps, 'refreshing' | 'onRefresh'> {}

/**
 * The `refreshControl` of a list. An iPhone pushes the list down while this turns, from under the finger of a member
 * who hasn't pulled it: there it turns only from a pull to the answer.
 */
export function PullToRefresh({ isRefreshing, onRefresh, ...control }: PullToRefreshProps) {
  const [isPulled, setIsPulled] = useState(false);
  if (isPulled && !isRefreshing) setIsPulled(false);
  return (
    <RefreshControl
      {...control}
      refreshing={isRefreshing && (isPulled || Platform.OS !== 'ios')}
      onRefresh={() => {
        onRefresh();
        setIsPulled(true);
      }}
    />
  );
}
