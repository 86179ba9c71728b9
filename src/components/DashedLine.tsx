import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors } from './Colors';

interface DashedLineProps {
  axis?: 'horizontal' | 'vertical';
  dashGap?: number;
  /** along the line */
  dashLength?: number;
  /** across the line */
  dashThickness?: number;
  dashColor?: string;
  dashStyle?: StyleProp<ViewStyle>;
  /** Its size decides the number of dashes. */
  style?: StyleProp<ViewStyle>;
  showDot?: boolean;
}

export function DashedLine({
  axis = 'horizontal',
  dashGap = 2,
  dashLength = 4,
  dashThickness = 2,
  dashColor = '#000',
  dashStyle,
  style,
  showDot,
}: DashedLineProps) {
  const [length, setLength] = useState(0);
  const isHorizontal = axis === 'horizontal';
  const count = Math.ceil(length / (dashGap + dashLength));
  const dash: ViewStyle = isHorizontal
    ? { width: dashLength, height: dashThickness, marginRight: dashGap }
    : { width: dashThickness, height: dashLength, marginBottom: dashGap };

  return (
    <View
      style={[isHorizontal && styles.row, style]}
      onLayout={({ nativeEvent: { layout } }) => setLength(isHorizontal ? layout.width : layout.height)}
    >
      {Array.from({ length: count }, (_, index) => (
        <View key={index} style={[styles.dash, dash, { backgroundColor: dashColor }, dashStyle]} />
      ))}
      {showDot && <View style={[styles.dot, { left: (count * 6 - 0.5) / 2 }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  dash: { flexShrink: 0 },
  dot: {
    position: 'absolute',
    top: -2,
    zIndex: 2,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: Colors.text7,
  },
});
