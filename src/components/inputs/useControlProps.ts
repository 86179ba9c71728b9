import { useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** What a field gives its control: its place in the box, and what a screen reader says of it. */
export interface ControlProps {
  style: StyleProp<ViewStyle>;
  'aria-label': string;
  'aria-invalid': boolean;
  'aria-describedby': string | undefined;
  accessibilityHint: string | undefined;
}

/** Whether a control is in use: typed into, or open. Its box shows it. */
export interface Use {
  isActive: boolean;
  setIsActive: (isActive: boolean) => void;
}

/** Names a field's control by its label, and ties it to the message under the field. */
export function useControlProps(label: string, message: string | undefined, isInvalid: boolean) {
  const messageId = useId();
  const controlProps: Omit<ControlProps, 'style'> = {
    'aria-label': label,
    'aria-invalid': isInvalid,
    'aria-describedby': message ? messageId : undefined,
    accessibilityHint: message,
  };
  return { messageId, controlProps };
}
