/*
 * Checks which message the code field shows, and whether it counts as invalid, for combinations of
 * refusal and "sent" props.
 */
import { render, screen } from '@testing-library/react-native';

import { AnimatedInputOTP } from './AnimatedInputOTP';

// Without `error` the other texts stay silent, as the last row shows.
test.each([
  [{ error: 'refused', errorlbl: 'Code does not match' }, 'Code does not match'],
  [{ error: 'refused', errorlbl: 'Code does not match', errMsg: '123' }, 'Code does not match'],
  [{ error: 'refused', errorlbl: 'Code does not match', errMsg: '' }, 'This field is required!'],
  [{ error: 'refused', errorlbl: 'Code does not match', codelbl: true }, 'Code sent!'],
  [{ error: '', errorlbl: 'Code does not match', errMsg: '' }, undefined],
])('%j says %s', (props, message) => {
  render(<AnimatedInputOTP label="Code" {...props} />);
  expect(screen.queryByRole('alert')?.props.children).toBe(message);
  // A code just sent lifts the invalid state although `error` is still passed.
  expect(screen.getByLabelText('Code').props['aria-invalid']).toBe(
    Boolean(props.error) && !('codelbl' in props),
  );
});
