import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet } from 'react-native';

import { Pressable } from '../platform/Pressable';
import { centred } from './boxes';

interface CloseButtonProps {
  size: number;
  color: string;
  /** where the icon stands, from its parent's top right corner */
  top: number;
  right: number;
  /** a disc behind the icon, for places where anything may lie beneath */
  backgroundColor?: string;
  onPress: () => void;
}

const touchSize = 44;

export function CloseButton({ size, color, top, right, backgroundColor, onPress }: CloseButtonProps) {
  const room = (touchSize - size) / 2;
  const place = { top: top - room, right: right - room, backgroundColor };
  return (
    <Pressable role="button" aria-label="Dismiss" style={[styles.touchArea, place]} onPress={onPress}>
      <MaterialIcons name="close" size={size} color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  touchArea: {
    position: 'absolute',
    zIndex: 1,
    width: touchSize,
    height: touchSize,
    borderRadius: touchSize / 2,
    ...centred,
  },
});
