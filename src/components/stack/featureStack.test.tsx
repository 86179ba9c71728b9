import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { featureStack } from './featureStack';

it('asks once more for a screen that a browser misses, and then for no other', async () => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'web');
  const page = async () => ({ default: () => null });
  const [near, far] = [jest.fn(page), jest.fn(page)];
  const gone = jest.fn(() => Promise.reject(new Error('404')));
  const Stack = featureStack({
    Menu: { screen: page },
    Near: { screen: near },
    Gone: { screen: gone },
    Far: { screen: far },
  });
  render(<Stack />, { wrapper: NavigationContainer });
  await act(() => jest.advanceTimersByTimeAsync(600_000));
  expect([near, gone, far].map(({ mock }) => mock.calls.length)).toEqual([1, 2, 0]);
});
