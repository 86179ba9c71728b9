import { fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';

import { CancelConfirmation } from './CancelConfirmation';

it('takes Back as "No" in a question, so that it confirms nothing', () => {
  const yes = jest.fn();
  const no = jest.fn();
  render(<CancelConfirmation visible message="Do you want to proceed?" onClose={yes} onReturn={no} />);
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  expect(no).toHaveBeenCalledTimes(1);
  expect(yes).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole('button', { name: 'Yes' }));
  expect(yes).toHaveBeenCalledTimes(1);
});
