import { fireEvent, render, screen } from '@testing-library/react-native';
import { Profiler } from 'react';

import type { Country } from '../../countries';
import { SightContext } from '../../forms/sight';
import { useForm } from '../../forms/useForm';
import { manilaTime } from '../../manila';
import { required, validators } from '../../validators';
import { Button } from '../Button';
import { diallingCode } from '../Options/choices';
import { AnimatedInput } from './AnimatedInput';
import { AnimatedInputDate } from './AnimatedInputDate';
import { InputDropdown } from './InputDropdown';
import { InputField } from './InputField';

const countries: Country[] = [
  { name: { common: 'Japan' }, cca2: 'JP', flag: 'JP-flag', idd: { root: '+8', suffixes: ['1'] } },
  { name: { common: 'Philippines' }, cca2: 'PH', flag: 'PH-flag', idd: { root: '+6', suffixes: ['3'] } },
];

interface Transfer {
  name: string;
  amount: string;
  purpose: string;
  country: Country | undefined;
  birthday: Date | undefined;
}

const blank: Transfer = { name: '', amount: '', purpose: '', country: undefined, birthday: undefined };

function TransferForm({
  onSend,
  onDraw,
}: {
  onSend: (transfer: Transfer) => void;
  onDraw?: (field: string) => void;
}) {
  const { values, field, passes } = useForm(blank);
  const { name, amount, purpose, country, birthday } = values;
  const rules = {
    name: required(name),
    amount: [required(amount), Number(amount) > 500 && 'Insufficient balance'],
    purpose: required(purpose),
    country: required(country),
    birthday: required(birthday),
  };
  const draw = (id: string) => onDraw?.(id);
  return (
    <>
      <Profiler id="name" onRender={draw}>
        <AnimatedInput {...field('name')} label="Name" />
      </Profiler>
      <Profiler id="amount" onRender={draw}>
        <AnimatedInput {...field('amount')} label="Amount" filter={validators.amount} />
      </Profiler>
      <Profiler id="purpose" onRender={draw}>
        <InputDropdown {...field('purpose')} label="Purpose" options={['Gift', 'Rent']} />
      </Profiler>
      <InputDropdown
        {...field('country')}
        label="Country"
        hasFlag
        value={country && `${country.flag} ${diallingCode(country)}`}
        options={countries}
      />
      <Profiler id="birthday" onRender={draw}>
        <AnimatedInputDate {...field('birthday')} label="Birth Date" />
      </Profiler>
      <Button label="Send" onPress={() => passes(rules) && onSend(values)} />
    </>
  );
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

function choose(label: string, option: string | RegExp) {
  fireEvent.press(screen.getByLabelText(label));
  fireEvent.press(screen.getByRole('radio', { name: option }));
}

const turnWheel = (date: Date) =>
  fireEvent(screen.getByTestId('wheel'), 'change', { nativeEvent: { timestamp: date.getTime() } });

test('a form hands on exactly what was entered', () => {
  const onSend = jest.fn();
  render(<TransferForm onSend={onSend} />);

  press('Send');
  expect(screen.getAllByText('This field is required.')).toHaveLength(5);
  expect(onSend).not.toHaveBeenCalled();

  fireEvent.changeText(screen.getByLabelText('Name'), 'Ana');
  fireEvent.changeText(screen.getByLabelText('Amount'), '1,000.505');
  choose('Purpose', 'Rent');
  choose('Country', /Philippines/);
  expect(screen.getByText('PH-flag +63')).toBeOnTheScreen();
  press('Birth Date');
  turnWheel(new Date(1990, 2, 7, 23, 30));
  press('SET DATE');
  expect(screen.getByText('March 07, 1990')).toBeOnTheScreen();

  press('Send');
  expect(screen.getByText('Insufficient balance')).toBeOnTheScreen();
  expect(screen.queryByText('This field is required.')).toBeNull();

  fireEvent.changeText(screen.getByLabelText('Amount'), '500');
  press('Send');
  expect(onSend).toHaveBeenCalledWith({
    name: 'Ana',
    amount: '500',
    purpose: 'Rent',
    country: countries[1],
    birthday: manilaTime('1990-03-07T12:00:00'),
  });
});

test('what comes around a copied text is not handed on, but a word may follow a blank', () => {
  const onChangeText = jest.fn();
  render(<AnimatedInput label="Name" value="" onChangeText={onChangeText} />);
  fireEvent.changeText(screen.getByLabelText('Name'), ' \u202AAna \u202C');
  expect(onChangeText).toHaveBeenLastCalledWith('Ana');
  screen.rerender(<AnimatedInput label="Name" value="Ana" onChangeText={onChangeText} />);
  expect(screen.getByLabelText('Name')).toHaveProp('value', ' Ana ');
  screen.rerender(<AnimatedInput label="Name" value="Ana" onChangeText={onChangeText} secureTextEntry />);
  fireEvent.changeText(screen.getByLabelText('Name'), ' Ana ');
  expect(onChangeText).toHaveBeenLastCalledWith(' Ana ');
});

test('a sheet asks for its missing options, tells why there are none, and ticks one of two that have the same name', () => {
  const ids = [{ name: 'Passport' }, { name: 'Passport' }];
  const reload = jest.fn();
  const idField = { label: 'ID', value: ids[1], reload, onChangeText: jest.fn() };
  render(<InputDropdown {...idField} />);
  fireEvent.press(screen.getByLabelText('ID'));
  expect(reload).toHaveBeenCalledTimes(1);
  screen.rerender(<InputDropdown {...idField} failure="Closed" />);
  expect(screen.getByText('Closed')).toBeOnTheScreen();
  screen.rerender(<InputDropdown {...idField} options={ids} />);
  const [first, second] = screen.getAllByRole('radio');
  expect(first).not.toBeChecked();
  expect(second).toBeChecked();
});

test('an iPhone keeps a password masked under the text that its eye shows, and so never empties it', () => {
  render(<InputField label="Password" value="secret" hasPassword />);
  const texts = () =>
    screen.getAllByDisplayValue('secret').map(({ props }) => props.secureTextEntry ?? false);
  expect(texts()).toEqual([true]);
  press('Show');
  expect(texts()).toEqual([true, false]);
  press('Hide');
  expect(texts()).toEqual([true]);
});

test('a form brings its first wrong field into sight, also where nothing is typed', () => {
  const bringIntoSight = jest.fn();
  render(
    <SightContext value={bringIntoSight}>
      <TransferForm onSend={() => {}} />
    </SightContext>,
  );
  press('Send');
  expect(bringIntoSight).not.toHaveBeenCalled();
  fireEvent.changeText(screen.getByLabelText('Name'), 'Ana');
  fireEvent.changeText(screen.getByLabelText('Amount'), '1');
  press('Send');
  expect(bringIntoSight).toHaveBeenCalledTimes(1);
});

test('a keystroke redraws its own field only', () => {
  const drawn: string[] = [];
  render(<TransferForm onSend={() => {}} onDraw={(field) => drawn.push(field)} />);
  drawn.length = 0;
  fireEvent.changeText(screen.getByLabelText('Name'), 'A');
  fireEvent.changeText(screen.getByLabelText('Amount'), '1');
  expect(drawn).toEqual(['name', 'amount']);
});

test('a field shows and calls its newest properties, though its value is the same', () => {
  const [older, newer] = [jest.fn(), jest.fn()];
  render(<AnimatedInput label="Code" value="1" onChangeText={older} />);
  screen.rerender(<AnimatedInput label="Control Number" value="1" onChangeText={newer} />);
  fireEvent.changeText(screen.getByLabelText('Control Number'), '12');
  expect(newer).toHaveBeenCalledWith('12');
  expect(older).not.toHaveBeenCalled();
});
