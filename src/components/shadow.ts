import { Platform, StyleSheet, type ViewStyle } from 'react-native';

import { Colors } from './Colors';

/** Lifts a white card off a white ground. Android 8 draws no shadows: there a thin line parts the two. */
export const shadow = (boxShadow: string): ViewStyle =>
  Platform.OS === 'android' && Platform.Version < 28
    ? { borderWidth: StyleSheet.hairlineWidth, borderColor: Colors.border3 }
    : { boxShadow };
