import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { centred } from '../../../components/boxes';
import { Colors } from '../../../components/Colors';
import { RemotePicture } from '../../../components/RemotePicture';

interface PhotoProps {
  /** its address */
  picture?: string;
  style?: StyleProp<ViewStyle>;
  /** lies over the picture */
  children?: ReactNode;
}

/** A lodging's picture, or a bed in its place. */
export function Photo({ picture, style, children }: PhotoProps) {
  return (
    <View style={[styles.box, style]}>
      <MaterialIcons name="hotel" size={48} color={Colors.white} />
      {Boolean(picture) && (
        <RemotePicture picture={{ uri: picture }} style={styles.picture} resizeMode="cover" />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { ...centred, overflow: 'hidden', backgroundColor: Colors.border3 },
  picture: StyleSheet.absoluteFill,
});
