import { fireEvent, render, screen } from '@testing-library/react-native';

import { useForm } from '../../forms/useForm';
import { answerAlert, shownAlert } from '../../platform/alert';
import { pickPicture } from '../../platform/pickPicture';
import { required } from '../../validators';
import { Button } from '../Button';
import { PhotoField } from './PhotoField';
import { photoPasses } from './photoPasses';

jest.mock('../../platform/pickPicture');

const photo = (type: string, name = 'slip') => ({ uri: 'file://photo', name, type });

interface Form {
  slip: ReturnType<typeof photo> | undefined;
}

const empty: Form = { slip: undefined };

function SlipForm({ onSend }: { onSend: (address: string) => void }) {
  const { values, field, passes } = useForm(empty);
  const { slip } = values;
  function onSubmit() {
    const hasSlip = photoPasses(slip);
    if (passes({ slip: required(slip) }) && hasSlip) onSend(slip.uri);
  }
  return (
    <>
      <PhotoField {...field('slip')} label="Upload Slip" />
      <Button label="Send" onPress={onSubmit} />
    </>
  );
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

async function choose(picked: ReturnType<typeof photo> | undefined, shown: string) {
  jest.mocked(pickPicture).mockResolvedValueOnce(picked);
  press('Upload Slip');
  await screen.findByText(shown);
}

test('a form asks for a photo, refuses one that no server reads, and hands on the chosen one', async () => {
  const onSend = jest.fn();
  render(<SlipForm onSend={onSend} />);
  press('Send');
  expect(screen.getByText('This field is required.')).toBeOnTheScreen();

  await choose(photo('image/gif', 'slip.gif'), 'slip.gif');
  expect(screen.queryByText('This field is required.')).toBeNull();
  press('Send');
  expect(shownAlert()?.message).toBe('Invalid File Format, Only JPG/JPEG/PNG are accepted');
  answerAlert();

  press('Remove Image');
  press('Send');
  expect(shownAlert()).toBeUndefined();
  expect(screen.getByText('This field is required.')).toBeOnTheScreen();

  await choose(photo('image/png', 'slip.png'), 'slip.png');
  await choose(undefined, 'slip.png');
  expect(onSend).not.toHaveBeenCalled();
  press('Send');
  expect(onSend).toHaveBeenCalledWith('file://photo');
});

test.each([
  ['image/jpg', 'slip', true],
  ['image/png', 'slip.gif', true],
  ['image/heic', 'slip.jpg', false],
  ['', 'SLIP.JPEG', true],
  ['', 'slip.gif', false],
  ['', '', false],
])('type "%s" with the name "%s": %s', (type, name, isAccepted) => {
  expect(photoPasses(photo(type, name))).toBe(isAccepted);
  answerAlert();
});
