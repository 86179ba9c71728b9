import { NavigationContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';

/** Whether the screen around is the one that the member sees. What stands in none can't be covered by another. */
export function useIsInFront() {
  const screen = useContext(NavigationContext);
  return useSyncExternalStore(
    (onChange) => {
      const stops = [screen?.addListener('focus', onChange), screen?.addListener('blur', onChange)];
      return () => stops.forEach((stop) => stop?.());
    },
    () => screen?.isFocused() ?? true,
  );
}
