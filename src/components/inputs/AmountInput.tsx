import { validators } from '../../validators';
import { AnimatedInput } from './AnimatedInput';
import type { TextFieldProps } from './FloatingInput';

interface AmountInputProps extends TextFieldProps {
  onChangeText: (amount: string) => void;
}

/** Takes an amount of money: of all that is typed or pasted, digits and two decimals remain. */
export function AmountInput({ onChangeText, ...props }: AmountInputProps) {
  return (
    <AnimatedInput
      icon="amount"
      keyboardType="decimal-pad"
      {...props}
      onChangeText={validators.setNumberWith2Dec(onChangeText)}
    />
  );
}
