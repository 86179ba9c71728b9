import { Fragment, type ReactNode } from 'react';
import { Modal, Platform } from 'react-native';

import { useReducedMotion } from './animation/animated';
import { OpacityAnimated } from './animation/OpacityAnimated';
import { useLayerInFront } from './useLayerInFront';

export interface LayerProps {
  /** what the layer is called by screen readers */
  label: string;
  onShow?: () => void;
  /** Back, which belongs to the layer alone while it is shown */
  onBack: () => void;
  animationType?: 'none' | 'fade';
  isAlert?: boolean;
  children: ReactNode;
}

/**
 * Lies over the whole screen while it is mounted. A receipt that opens meanwhile takes it away, together with the
 * screen to which it belongs.
 *
 * While a layer still moves, an iPhone opens no other. One that is closed under another leaves an empty one behind,
 * which takes all touches for good. So there they come and go at once, and only their content fades in. And they are
 * taken out, not hidden: that closes the uppermost first.
 */
export function Layer({ label, onShow, onBack, animationType = 'fade', isAlert, children }: LayerProps) {
  const isMotionReduced = useReducedMotion();
  if (!useLayerInFront(isAlert)) return null;
  const Content = isIphone && animationType === 'fade' ? FadingIn : Fragment;
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={isIphone || isMotionReduced ? 'none' : animationType}
      aria-label={label}
      onShow={onShow}
      onRequestClose={onBack}
    >
      <Content>{children}</Content>
    </Modal>
  );
}

const isIphone = Platform.OS === 'ios';
const FadingIn = OpacityAnimated(Fragment, 200);
