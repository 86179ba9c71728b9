import { AppState } from 'react-native';

/** Whether another app is in front, or another tab: nobody sees what the screen tells. */
export const isBehind = () => AppState.currentState === 'background';
