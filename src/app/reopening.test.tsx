import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { AnimatedInput } from '../components/inputs/AnimatedInput';
import { AnimatedInputDate } from '../components/inputs/AnimatedInputDate';
import { PhotoField } from '../components/inputs/PhotoField';
import { TransactionPassword } from '../components/inputs/TransactionPassword';
import { TextLink } from '../components/TextLink';
import { Form } from '../forms/Form';
import { useForm } from '../forms/useForm';
import { useKept } from '../forms/useKept';
import { NavigationService } from '../navigation/NavigationService';
import { pickPicture, type PickedPicture } from '../platform/pickPicture';
import { returnedPicture } from '../platform/returnedPicture';
import { deeds } from '../store/deeds';
import * as session from '../store/session';
import { recallPlace, useReopening } from './reopening';

const mockTexts = new Map<string, string>();

jest.mock('../platform/storage', () => ({
  storage: {
    room: Infinity,
    read: async (name: string) => mockTexts.get(name),
    write: async (name: string, text: string) => mockTexts.set(name, text),
  },
}));
jest.mock('../platform/pickPicture');
jest.mock('../platform/returnedPicture');

const written = () => [...mockTexts.values()].join();

const Stack = createStackNavigator();

function App() {
  const navigation = useNavigationContainerRef();
  return (
    <NavigationContainer
      ref={navigation}
      initialState={useReopening()}
      onReady={() => NavigationService.setTopLevelNavigator(navigation)}
    >
      <Stack.Navigator>
        <Stack.Screen name="Home">{() => null}</Stack.Screen>
        <Stack.Screen name="CashInNavigator" component={Deposit} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

interface Slip {
  amount: string;
  date: Date | undefined;
  slip: PickedPicture | undefined;
  transpass: string;
}

const blank: Slip = { amount: '', date: new Date(2026, 0, 2), slip: undefined, transpass: '' };

const card = new Form({ number: '4111' }, { isPrivate: true });

function Deposit() {
  const { field } = useForm(blank);
  useForm(card);
  const [currency, setCurrency] = useKept('currency', 'PHP');
  return (
    <>
      <TextLink onPress={() => setCurrency('SGD')}>{`In ${currency}`}</TextLink>
      <AnimatedInput {...field('amount')} label="Amount" />
      <AnimatedInputDate {...field('date')} label="Date" icon="calendar" format="YYYY/MM/DD" />
      <TransactionPassword {...field('transpass')} />
      <PhotoField {...field('slip')} label="Slip" />
    </>
  );
}

async function start() {
  AppState.currentState = 'active';
  await recallPlace();
  render(<App />);
  await act(async () => {});
}

/** The phone's word to the app that it goes behind another, or comes back. */
let tell: (state: AppStateStatus) => void;

beforeEach(() => {
  const listeners = new Set<typeof tell>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  });
  tell = (state) => {
    AppState.currentState = state;
    listeners.forEach((listener) => listener(state));
  };
});

async function openDeposit() {
  await start();
  await act(async () => NavigationService.navigate('CashInNavigator'));
  fireEvent.changeText(screen.getByLabelText('Amount'), '500');
  fireEvent.changeText(screen.getByLabelText('Transaction Password'), 'secret');
}

it('begins at Home once a member came back, something was sent since, or somebody else is there', async () => {
  const leavings = [
    () => {
      tell('background');
      tell('active');
    },
    () => {
      tell('background');
      deeds.begin({ message: 'Nobody knows.' })({ is: 'done' }, true);
    },
    () => {
      tell('background');
      jest.spyOn(session, 'currentMember').mockReturnValue('VLM2');
    },
  ];
  for (const leave of leavings) {
    await openDeposit();
    leave();
    cleanup();
    await start();
    expect(screen.queryByLabelText('Amount')).toBeNull();
    cleanup();
  }
});

it('opens again, with what was typed, where the phone has closed the app behind another one', async () => {
  await openDeposit();
  fireEvent.press(screen.getByText('In PHP'));
  tell('background');
  cleanup();
  // The next starts are cut off, too, before they have opened anything: one was left at once, one a little later.
  await recallPlace();
  expect(written()).toContain('500');
  AppState.currentState = 'active';
  await recallPlace();
  expect(written()).not.toContain('500');
  tell('background');
  expect(written()).toContain('500');
  await start();
  expect(screen.getByLabelText('Amount')).toHaveProp('value', '500');
  expect(screen.getByText('In SGD')).toBeOnTheScreen();
});

it('opens again, with what was entered, where the phone has closed the app behind the gallery', async () => {
  await openDeposit();
  jest.mocked(pickPicture).mockReturnValue(new Promise(() => {}));
  fireEvent.press(screen.getByRole('button', { name: 'Slip' }));
  tell('background');
  expect(written()).not.toMatch(/secret|4111/);

  cleanup();
  jest.mocked(returnedPicture).mockResolvedValue({ uri: 'file://1', name: 'Photo', type: 'image/jpeg' });
  await start();
  expect(screen.getByLabelText('Amount')).toHaveProp('value', '500');
  expect(screen.getByLabelText('Transaction Password')).toHaveProp('value', '');
  expect(screen.getByText('2026/01/02')).toBeOnTheScreen();
  expect(screen.getByText('Photo')).toBeOnTheScreen();

  cleanup();
  await start();
  expect(screen.queryByLabelText('Amount')).toBeNull();
});
