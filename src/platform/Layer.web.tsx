import { Modal } from 'react-native';

import { useReducedMotion } from '../components/animation/animated';
import { useIsInFront } from '../navigation/useIsInFront';
import type { LayerProps } from './Layer';
import { useHardwareBack } from './useHardwareBack';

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
