import { StyleSheet } from 'react-native';

import { Button, type ButtonProps } from '../Button';

/** The small pale button of the dialogs. */
export function DialogButton({ style, ...button }: ButtonProps) {
  return <Button {...button} isPale style={[styles.box, style]} />;
}

const styles = StyleSheet.create({
  box: { minWidth: 100, height: 46, paddingHorizontal: 16 },
});
