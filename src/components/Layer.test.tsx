import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text, type ModalProps } from 'react-native';

import { answerAlert, showAlert } from '../platform/alert';
import { Layer } from './Layer';

const mockShown = jest.fn();
jest.mock('react-native/Libraries/Modal/Modal', () => ({
  __esModule: true,
  default({ animationType, visible = true, children }: ModalProps) {
    mockShown({ animationType, visible });
    return children;
  },
}));

const Dialog = () => (
  <Layer label="Amount" onBack={() => {}}>
    <Layer label="Select Bank" onBack={() => {}}>
      <Text>Bank of Luzon</Text>
    </Layer>
  </Layer>
);
const Receipt = () => null;

it('leaves no iPhone with a layer that moves, or that is hidden under another', async () => {
  const Stack = createStackNavigator();
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Dialog" component={Dialog} />
        <Stack.Screen name="Receipt" component={Receipt} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(screen.getByText('Bank of Luzon')).toBeOnTheScreen();
  await act(async () => navigation.navigate('Receipt'));
  expect(screen.queryByText('Bank of Luzon', { includeHiddenElements: true })).toBeNull();
  for (const [modal] of mockShown.mock.calls) expect(modal).toEqual({ animationType: 'none', visible: true });
});

it('lays nothing over an alert that has still to be answered', async () => {
  showAlert('Please check', 'We could not confirm whether the account was created.');
  render(<Dialog />);
  expect(screen.queryByText('Bank of Luzon')).toBeNull();
  await act(async () => answerAlert());
  expect(screen.getByText('Bank of Luzon')).toBeOnTheScreen();
});
