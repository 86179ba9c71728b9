import { FloatingDate, type DateFieldProps } from './FloatingDate';

export function AnimatedInputDate(props: DateFieldProps) {
  return <FloatingDate {...props} />;
}
