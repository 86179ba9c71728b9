import { useDrawerStatus } from '@react-navigation/drawer';
import { StatusBar, type StatusBarProps } from 'react-native';

/** Gives the phone's status bar the drawer's look while the drawer is open. */
export function DrawerStatusBar(props: StatusBarProps) {
  return useDrawerStatus() === 'open' ? <StatusBar {...props} /> : null;
}
