import { StyleSheet } from 'react-native';

import { LiveText } from './LiveText';

/** Tells whoever hears the app how many a search has found. Where there are none, `EmptyList` says so. */
export function FoundCount({ count = 0 }: { count?: number }) {
  return (
    <LiveText aria-live="polite" style={styles.unseen}>
      {count > 0 ? `${count} found` : ''}
    </LiveText>
  );
}

const styles = StyleSheet.create({ unseen: { position: 'absolute', opacity: 0, pointerEvents: 'none' } });
