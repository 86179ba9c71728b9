import { AppState } from 'react-native';

/** Calls back when the system may soon end the app. */
export function onLeavingForeground(callback: () => void) {
  const listener = AppState.addEventListener('change', (state) => state !== 'active' && callback());
  return () => listener.remove();
}
