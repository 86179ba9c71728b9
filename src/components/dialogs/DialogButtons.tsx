import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { moment } from '../../navigation/useIsReadable';
import { useOnlyAnswer } from '../../platform/enterKey';

/** The answers to a dialog, side by side where they fit, else one below the other. */
export function DialogButtons({ children }: { children: ReactNode }) {
  const [isStack, setIsStack] = useState(false);
  return (
    <View
      ref={useOnlyAnswer(moment)}
      style={[styles.buttons, isStack && styles.stack]}
      // Two lines of buttons are higher than any one.
      onLayout={({ nativeEvent }) => setIsStack((was) => was || nativeEvent.layout.height > 100)}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  stack: { flexDirection: 'column', flexWrap: 'nowrap' },
});
