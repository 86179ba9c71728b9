import { StyleSheet } from 'react-native';

import { Button, type ButtonProps } from '../Button';

/** The small button of the dialogs, pale unless it is the best of several answers. */
export function DialogButton({ isPale = true, style, ...button }: ButtonProps) {
  return <Button {...button} isPale={isPale} style={[styles.box, style]} />;
}

const styles = StyleSheet.create({
  box: { minWidth: 100, height: 46, paddingHorizontal: 16 },
});
