import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedRef, useAnimatedStyle, useScrollOffset } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors } from '../../../components/Colors';

/** A page that moves up over its top, which follows at half the speed. */
export function ParallaxPage({ top, children }: { top: ReactNode; children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  const scroll = useAnimatedRef<Animated.ScrollView>();
  const offset = useScrollOffset(scroll);
  const slow = useAnimatedStyle(() => ({ transform: [{ translateY: offset.value / 2 }] }));
  return (
    <Animated.ScrollView
      ref={scroll}
      keyboardShouldPersistTaps="handled"
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <Animated.View style={[styles.top, slow]}>{top}</Animated.View>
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
