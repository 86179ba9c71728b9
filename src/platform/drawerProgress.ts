/** How far the drawer is open, from 0 to 1. */
export { useDrawerProgress } from '@react-navigation/drawer';

/** Closed, the drawer is nothing for a screen reader or the Tab key. */
export function drawerPresence(progress: number) {
  'worklet';
  return { display: progress > 0 ? 'flex' : 'none' } as const;
}
