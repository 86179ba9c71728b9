import { StyleSheet } from 'react-native';

import { Button, type ButtonProps } from '../Button';
import { Colors } from '../Colors';

/** The small pale button of the dialogs. */
export function DialogButton({ style, labelStyle, ...button }: ButtonProps) {
  return (
    <Button
      {...button}
      color={Colors.colorPrimary}
      style={[styles.box, style]}
      labelStyle={[styles.label, labelStyle]}
    />
  );
}

const styles = StyleSheet.create({
  box: { minWidth: 100, height: 46, paddingHorizontal: 16, backgroundColor: Colors.colorPrimary2 },
  label: { color: Colors.colorPrimary },
});
