import type { ReactElement } from 'react';
import { GestureDetector, type PanGesture } from 'react-native-gesture-handler';

interface DragAreaProps {
  drag: PanGesture;
  children: ReactElement;
}

/** Where a drag moves the sheet. */
export const DragArea = ({ drag, children }: DragAreaProps) => (
  <GestureDetector gesture={drag}>{children}</GestureDetector>
);
