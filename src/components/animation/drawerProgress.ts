/** How far the drawer is open, from 0 to 1. */
export { useDrawerProgress } from '@react-navigation/drawer';
