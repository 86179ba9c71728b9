import { Modal } from 'react-native';

import { useIsInFront } from '../navigation/useIsInFront';
import { useHardwareBack } from '../platform/useHardwareBack';
import { useReducedMotion } from './animation/animated';
import type { LayerProps } from './Layer';

/** The browser's modal would answer Escape beside the screen beneath; here only the newest listener does. */
export function Layer({ label, onBack, animationType = 'fade', children }: LayerProps) {
  const isInFront = useIsInFront();
  useHardwareBack(() => {
    onBack();
    return true;
  }, isInFront);
  return (
    <Modal
      transparent
      visible={isInFront}
      animationType={useReducedMotion() ? 'none' : animationType}
      aria-label={label}
    >
      {children}
    </Modal>
  );
}
