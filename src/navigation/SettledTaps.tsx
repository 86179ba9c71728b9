import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { HeldTaps } from './HeldTaps';
import { useIsSettled } from './useIsSettled';

/** Holds buttons that move money or lead away from a receipt. They take no tap until their screen has settled. */
export const SettledTaps = (props: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <HeldTaps {...props} isHeld={!useIsSettled()} />
);
