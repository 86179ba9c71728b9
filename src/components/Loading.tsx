import {
  ActivityIndicator,
  StyleSheet,
  View,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import Animated, { useAnimatedStyle } from './animation/animated';
import { useAnimatedNumber } from './animation/useAnimatedNumber';
import { centred } from './boxes';
import { Colors } from './Colors';

interface LoadingProps {
  isLoading?: boolean;
  /** the spinner's colour */
  color?: string;
  customStyle?: StyleProp<ViewStyle>;
  onLayout?: ViewProps['onLayout'];
}

/** Lies over the whole of its parent while something is under way. */
export function Loading({ isLoading, ...layer }: LoadingProps) {
  return isLoading ? <Layer {...layer} /> : null;
}

function Layer({ color = 'white', customStyle, onLayout }: Omit<LoadingProps, 'isLoading'>) {
  // What takes only a moment goes by without a flash.
  const opacity = useAnimatedNumber(1, 400);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <View style={[styles.layer, customStyle]} onLayout={onLayout}>
      <Animated.View style={[styles.badge, fade]}>
        <ActivityIndicator size="large" color={color} aria-label="Loading" />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 5, ...centred },
  badge: {
    marginBottom: 120,
    padding: 20,
    borderRadius: 100,
    backgroundColor: Colors.colorPrimary,
    boxShadow: '0 8px 24px rgba(0, 83, 160, 0.3)',
  },
});
