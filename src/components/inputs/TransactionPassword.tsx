import { AnimatedInputAccSetting } from './AnimatedInputAccSetting';
import type { TextFieldProps } from './FloatingInput';

/** Takes the password that approves a money move, which the member can have shown. */
export function TransactionPassword(field: Omit<TextFieldProps, 'label'>) {
  return <AnimatedInputAccSetting icon="translock" {...field} label="Transaction Password" hasPassword />;
}
