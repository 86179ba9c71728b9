import { FloatingInput, type TextFieldProps } from './FloatingInput';

/** A field without an icon. */
export function AnimatedInput2(props: Omit<TextFieldProps, 'icon'>) {
  return <FloatingInput {...props} />;
}
