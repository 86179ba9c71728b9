/*
 * Puts a search picture at the right end of the shared text field.
 */
import { StyleSheet, View } from 'react-native';

import { Picture } from '../Picture';
import { FloatingInput, type TextFieldProps } from './FloatingInput';

/** A field to search by. */
export function AnimatedInput1(props: TextFieldProps) {
  // The wrapper takes no touches, so a tap on the picture reaches the field beneath it.
  const search = (
    <View style={styles.search}>
      <Picture name="search" style={styles.picture} />
    </View>
  );
  return <FloatingInput {...props} accessory={search} />;
}

const styles = StyleSheet.create({
  search: { marginRight: 10, pointerEvents: 'none' },
  picture: { width: 22, height: 22 },
});
