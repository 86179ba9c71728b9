import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { noteTap } from './doubleTap';

/** Wraps the app, and keeps stray taps from it. */
export function TapGuard({ children }: { children: ReactNode }) {
  return (
    <View
      style={styles.fill}
      onStartShouldSetResponderCapture={({ nativeEvent: { target, pageX, pageY } }) =>
        noteTap({ target, at: { x: pageX, y: pageY } })
      }
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
