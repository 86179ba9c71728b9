import type { ReactElement } from 'react';
import { View, type GestureResponderHandlers, type ViewStyle } from 'react-native';

interface DragAreaProps {
  gesture: GestureResponderHandlers;
  children: ReactElement;
}

export const DragArea = ({ gesture, children }: DragAreaProps) => (
  <View {...gesture} style={area}>
    {children}
  </View>
);

// The browser's own ways with a drag would end this one.
const area: ViewStyle & Record<'userSelect' | 'touchAction', string> = {
  userSelect: 'none',
  touchAction: 'none',
};
