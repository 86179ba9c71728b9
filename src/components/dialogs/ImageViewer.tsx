import { StyleSheet } from 'react-native';

import { GestureRoot } from '../../platform/GestureRoot';
import { CloseButton } from '../CloseButton';
import { Colors } from '../Colors';
import { Layer } from '../Layer';
import { lazyScreen } from '../stack/lazyScreen';

interface ImageViewerProps {
  visible?: boolean;
  /** the picture's address */
  image: string;
  onClose: () => void;
}

const ZoomablePicture = lazyScreen(() => import('./ZoomablePicture'));

/** Shows one picture over the whole screen. */
export function ImageViewer({ visible, image, onClose }: ImageViewerProps) {
  if (!visible) return null;
  return (
    <Layer label="Picture" onBack={onClose}>
      <GestureRoot style={styles.layer}>
        {image !== '' && <ZoomablePicture uri={image} onSwipeDown={onClose} />}
        <CloseButton
          size={30}
          color={Colors.white}
          backgroundColor="rgba(0, 0, 0, 0.4)"
          top={50}
          right={20}
          onPress={onClose}
        />
      </GestureRoot>
    </Layer>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1, backgroundColor: Colors.black } });
