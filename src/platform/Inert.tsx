import { useEffect, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

interface InertProps {
  /** What lies within takes neither touches nor typing. */
  isOn?: boolean;
  children: ReactNode;
}

export function Inert({ isOn = false, children }: InertProps) {
  // Whoever types has the keyboard open, whatever touches do.
  useEffect(() => {
    if (isOn) Keyboard.dismiss();
  }, [isOn]);
  return <View style={[styles.fill, isOn && styles.untouchable]}>{children}</View>;
}

const styles = StyleSheet.create({
  fill: { flexGrow: 1, flexShrink: 1 },
  untouchable: { pointerEvents: 'none' },
});
