import { Button, type ButtonProps } from './Button';

/** A button that may do without a text. */
export function IconButton({ logo = 'add', ...button }: ButtonProps) {
  return <Button {...button} logo={logo} />;
}
