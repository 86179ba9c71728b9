import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { Pressable } from '../platform/Pressable';
import { Colors } from './Colors';
import type { RefreshButtonProps } from './RefreshButton';

/** A browser can't pull a list down: this stands beside it. */
export function RefreshButton({ isRefreshing, onRefresh, color = Colors.colorPrimary }: RefreshButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label="Refresh"
      aria-busy={isRefreshing}
      style={styles.button}
      onPress={onRefresh}
    >
      {isRefreshing ? (
        <ActivityIndicator size="small" color={color} aria-label="Loading" />
      ) : (
        <MaterialIcons name="refresh" size={24} color={color} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
});
