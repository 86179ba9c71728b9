import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo, TextInput } from 'react-native';

import { Heading } from '../components/Heading';
import { featureStack } from '../components/stack/featureStack';
import { useSteps } from '../components/useSteps';

function Transfer() {
  const [step, go] = useState<'form' | 'summary' | 'proof'>('form');
  const { page } = useSteps(
    {
      form: { show: ({ onNext }) => <TextInput accessibilityLabel="Amount" onSubmitEditing={onNext} /> },
      summary: { show: ({ onNext }) => <Heading onPress={onNext}>Transaction Summary</Heading> },
      proof: { show: () => <Heading>Proof</Heading> },
    },
    [step, go],
  );
  return page;
}
const Receipt = () => <Heading>Sent</Heading>;
const Summary = () => <Heading>Summary</Heading>;

const Stack = featureStack({
  Transfer: { title: 'Send Money', screen: async () => ({ default: Transfer }) },
  Receipt: { headerShown: false, screen: async () => ({ default: Receipt }) },
  Summary: { title: 'Send Money', screen: async () => ({ default: Summary }) },
});

const read = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');

/** The headings to which a phone's reader was taken. */
async function told() {
  await act(async () => jest.advanceTimersByTime(1000));
  return read.mock.calls.splice(0).map(([heading]) => heading);
}
const heading = (children: string) => ({ props: { children } });

it('takes a reader to what is new: a screen, a step under the same title, a screen that comes back', async () => {
  jest.useFakeTimers();
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  render(
    <NavigationContainer ref={navigation}>
      <Stack />
    </NavigationContainer>,
  );
  const amount = await screen.findByLabelText('Amount');
  expect(await told()).toMatchObject([heading('Send Money')]);
  fireEvent(amount, 'submitEditing');
  expect(await told()).toMatchObject([heading('Transaction Summary')]);
  fireEvent.press(screen.getByText('Transaction Summary'));
  expect(await told()).toMatchObject([heading('Proof')]);
  await act(async () => navigation.navigate('Receipt'));
  expect(await told()).toMatchObject([heading('Sent')]);
  // Its header has the title of a screen further down.
  await act(async () => navigation.navigate('Summary'));
  expect(await told()).toMatchObject([heading('Summary')]);

  for (const name of ['Sent', 'Send Money']) {
    await act(async () => navigation.goBack());
    expect(await told()).toMatchObject([heading(name)]);
  }

  // Whoever types is left alone.
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(expect.anything());
  await act(async () => navigation.navigate('Receipt'));
  expect(await told()).toEqual([]);
});
