import { useState, type ReactNode } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors } from '../../../components/Colors';

/** A page that moves up over its top, which follows at half the speed. */
export function ParallaxPage({ top, children }: { top: ReactNode; children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  const [offset] = useState(() => new Animated.Value(0));
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
      useNativeDriver: Platform.OS !== 'web',
    }),
  );
  return (
    <Animated.ScrollView
      scrollEventThrottle={16}
      onScroll={onScroll}
      keyboardShouldPersistTaps="handled"
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <Animated.View style={[styles.top, { transform: [{ translateY: Animated.divide(offset, 2) }] }]}>
        {top}
      </Animated.View>
      <View style={[styles.sheet, { paddingBottom: bottom + 24 }]}>{children}</View>
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1 },
  top: { height: 300, overflow: 'hidden', backgroundColor: '#333' },
  sheet: { flexGrow: 1, gap: 8, padding: 20, backgroundColor: Colors.white },
});
