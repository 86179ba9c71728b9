import { Modal } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';

import type { LayerProps } from './Layer';
import { useHardwareBack } from './useHardwareBack';

/** The browser's modal would answer Escape beside the screen beneath; here only the newest listener does. */
export function Layer({ label, onBack, animationType = 'fade', children }: LayerProps) {
  useHardwareBack(() => {
    onBack();
    return true;
  });
  return (
    <Modal transparent visible animationType={useReducedMotion() ? 'none' : animationType} aria-label={label}>
      {children}
    </Modal>
  );
}
