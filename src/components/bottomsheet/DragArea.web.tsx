import type { ReactElement } from 'react';
import { View, type GestureResponderHandlers, type ViewStyle } from 'react-native';

interface DragAreaProps {
  drag: GestureResponderHandlers;
  children: ReactElement;
}

export const DragArea = ({ drag, children }: DragAreaProps) => (
  <View {...drag} style={area}>
    {children}
  </View>
);

// The browser's own ways with a drag would end this one.
const area: ViewStyle & Record<'userSelect' | 'touchAction', string> = {
  userSelect: 'none',
  touchAction: 'none',
};
