import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { Layer } from '../../platform/Layer';
import { CloseButton } from '../CloseButton';
import { Colors } from '../Colors';
import { ZoomablePicture } from './ZoomablePicture';

interface ImageViewerProps {
  visible?: boolean;
  /** the picture's address */
  image: string;
  onClose: () => void;
}

/** Shows one picture over the whole screen. */
export function ImageViewer({ visible, image, onClose }: ImageViewerProps) {
  if (!visible) return null;
  return (
    <Layer label="Picture" onBack={onClose}>
      <GestureHandlerRootView style={styles.layer}>
        {image !== '' && <ZoomablePicture uri={image} onSwipeDown={onClose} />}
        <CloseButton
          size={30}
          color={Colors.white}
          backgroundColor="rgba(0, 0, 0, 0.4)"
          top={50}
          right={20}
          onPress={onClose}
        />
      </GestureHandlerRootView>
    </Layer>
  );
}

const styles = StyleSheet.create({ layer: { flex: 1, backgroundColor: Colors.black } });
