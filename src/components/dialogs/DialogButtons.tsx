import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { moment } from '../../navigation/useIsReadable';
import { useOnlyAnswer } from '../../platform/enterKey';

/** The answers to a dialog, side by side where they fit. */
export function DialogButtons({ children }: { children: ReactNode }) {
  return (
    <View ref={useOnlyAnswer(moment)} style={styles.buttons}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
});
