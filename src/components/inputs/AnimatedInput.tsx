import { FloatingInput, type TextFieldProps } from './FloatingInput';

export function AnimatedInput(props: TextFieldProps) {
  return <FloatingInput {...props} />;
}
