import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, SafeAreaView } from 'react-native-safe-area-context';

import { Colors } from '../../components/Colors';
import { FocusAwareStatusBar } from '../../components/FocusAwareStatusBar';

/** Where a wizard's steps show, and a visitor's other pages, clear of the phone's own bars. */
export function WizardScreen({ children }: { children: ReactNode }) {
  return (
    <SafeAreaView style={styles.screen}>
      <FocusAwareStatusBar barStyle="dark-content" backgroundColor={Colors.white} />
      <SafeAreaInsetsContext value={noInsets}>
        <View style={styles.steps}>{children}</View>
      </SafeAreaInsetsContext>
    </SafeAreaView>
  );
}

const noInsets = { top: 0, right: 0, bottom: 0, left: 0 };

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  steps: { flex: 1 },
});
