import { useEffect, useRef } from 'react';
import { Text, type TextProps } from 'react-native';

import { announce } from '../platform/screenReader';

interface LiveTextProps extends Omit<TextProps, 'children'> {
  /** Without it, only changes are told. */
  role?: 'alert' | 'status';
  children?: string | number;
}

/** A text that appears, or changes, by itself: a screen reader tells it at once. */
export function LiveText({ role, ...text }: LiveTextProps) {
  const words = text['aria-label'] ?? String(text.children);
  const told = useRef(role ? undefined : words);
  useEffect(() => {
    if (words && words !== told.current) announce(words);
    told.current = words;
  }, [words]);
  return <Text role={role} {...text} />;
}
