import { Text, type TextProps } from 'react-native';

import { useHeading } from '../navigation/headings';

interface HeadingProps extends TextProps {
  /** where the children are more than a text */
  name?: string;
}

/** Says which screen this is, or which step. Whoever hears the app goes on from here when it comes. */
export function Heading({ name, ...text }: HeadingProps) {
  const { children } = text;
  const ref = useHeading<Text>(name ?? (typeof children === 'string' ? children : ''));
  return <Text role="heading" {...text} ref={ref} />;
}
