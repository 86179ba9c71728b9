import type { ReactElement } from 'react';
import { View, type GestureResponderHandlers } from 'react-native';

interface DragAreaProps {
  drag: GestureResponderHandlers;
  children: ReactElement;
}

export const DragArea = ({ drag, children }: DragAreaProps) => <View {...drag}>{children}</View>;
