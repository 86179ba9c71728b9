import { fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';

import { deeds } from '../../store/deeds';
import { shownEnds } from '../../store/shownEnds';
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

it('closes by Back at once, unless it tells what was done, and nobody can have read it', () => {
  jest.useFakeTimers();
  const close = jest.fn();
  render(<CancelConfirmation visible message="Sucessfully converted!!" onClose={close} />);
  const goBack = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  goBack();
  expect(close).toHaveBeenCalledTimes(1);
  shownEnds.openPage();
  shownEnds.show(deeds.begin({})({ is: 'done' }, true));
  goBack();
  expect(close).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(1500);
  goBack();
  expect(close).toHaveBeenCalledTimes(2);
});
