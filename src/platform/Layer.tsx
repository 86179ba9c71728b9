import type { ReactNode } from 'react';
import { Modal } from 'react-native';

import { useReducedMotion } from '../components/animation/animated';
import { useIsInFront } from '../navigation/useIsInFront';

export interface LayerProps {
  /** what the layer is called by screen readers */
  label: string;
  /** Back, which belongs to the layer alone while it is shown */
  onBack: () => void;
  animationType?: 'none' | 'fade' | 'slide';
  children: ReactNode;
}

/**
 * Lies over the whole screen while it is mounted. A receipt that opens meanwhile hides it, together with the screen
 * to which it belongs.
 */
export function Layer({ label, onBack, animationType = 'fade', children }: LayerProps) {
  return (
    <Modal
      transparent
      visible={useIsInFront()}
      statusBarTranslucent
      navigationBarTranslucent
      animationType={useReducedMotion() ? 'none' : animationType}
      aria-label={label}
      onRequestClose={onBack}
    >
      {children}
    </Modal>
  );
}
