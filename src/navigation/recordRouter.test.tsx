import { CommonActions, createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from 'react-native';

import { featureStack } from '../components/stack/featureStack';
import { useParams } from './useParams';

function Form() {
  const { biller } = useParams<{ biller: string }>();
  const [account, setAccount] = useState('');
  return <TextInput aria-label={`Account at ${biller}`} value={account} onChangeText={setAccount} />;
}

const Stack = featureStack({
  Billers: { screen: async () => ({ default: () => null }) },
  Form: { screen: async () => ({ default: Form }), title: 'Bills' },
  Summary: { screen: async () => ({ default: () => null }) },
});

it('keeps what was typed for one record, and shows nothing of it with another', async () => {
  const container = createNavigationContainerRef();
  const open = (name: string, params?: object) =>
    act(async () => container.dispatch(CommonActions.navigate(name, params, { pop: true })));
  const account = (biller: string) => screen.getByLabelText(`Account at ${biller}`);
  render(
    <NavigationContainer ref={container}>
      <Stack />
    </NavigationContainer>,
  );
  await act(async () => {});

  await open('Form', { biller: 'Luzon Power' });
  fireEvent.changeText(account('Luzon Power'), '123');
  await open('Summary');
  await open('Form', { title: 'Bills Payment' });
  await open('Form', { biller: 'Luzon Power' });
  expect(account('Luzon Power')).toHaveDisplayValue('123');

  await open('Form', { biller: 'Manila Water' });
  expect(account('Manila Water')).toHaveDisplayValue('');
  expect(container.getRootState()?.routes.map(({ name }) => name)).toEqual(['Billers', 'Form']);
});
