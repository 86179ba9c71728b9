import { Fragment, useEffect } from 'react';
import { Modal } from 'react-native';

import { readOn } from '../platform/screenReader.web';
import { useHardwareBack } from '../platform/useHardwareBack';
import { OpacityAnimated } from './animation/OpacityAnimated';
import type { LayerProps } from './Layer';
import { useLayerInFront } from './useLayerInFront';

/**
 * The browser's modal would answer Escape beside the screen beneath; here only the newest listener does. One that fades
 * in by itself takes the focus when it has: away from a sheet that was opened over it meanwhile.
 */
export function Layer({ label, onShow, onBack, animationType = 'fade', isAlert, children }: LayerProps) {
  const isInFront = useLayerInFront(isAlert);
  useHardwareBack(() => {
    onBack();
    return true;
  }, isInFront);
  useEffect(() => readOn, []);
  const Content = animationType === 'fade' ? FadingIn : Fragment;
  return (
    <Modal transparent visible={isInFront} animationType="none" aria-label={label} onShow={onShow}>
      <Content>{children}</Content>
    </Modal>
  );
}

const FadingIn = OpacityAnimated(Fragment, 200);
