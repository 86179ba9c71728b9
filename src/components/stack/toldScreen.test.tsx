import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import type { GestureResponderEvent } from 'react-native';

import { NavigationService } from '../../navigation/NavigationService';
import { isStray } from '../../platform/strayTap';
import { deeds } from '../../store/deeds';
import { shownEnds } from '../../store/shownEnds';
import { toldScreen } from './toldScreen';

jest.useFakeTimers();

it.each([
  ['a notice, if its page was left before it was drawn', true],
  ['its page alone', false],
])('leaves what was done to be told by %s', async (_, isLeft) => {
  const Stack = createStackNavigator();
  const container = createNavigationContainerRef<Record<string, undefined>>();
  let load = (_: { default: ComponentType }) => {};
  const Receipt = toldScreen(() => new Promise((resolve) => (load = resolve)));
  render(
    <NavigationContainer ref={container} onReady={() => NavigationService.setTopLevelNavigator(container)}>
      <Stack.Navigator>
        <Stack.Screen name="Form" component={toldScreen(async () => ({ default: () => null }))} />
        <Stack.Screen name="Receipt" component={Receipt} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => {});
  deeds.list = [];
  shownEnds.show(deeds.begin({})({ is: 'done' }, true));
  await act(async () => container.navigate('Receipt'));
  if (isLeft) await act(async () => container.goBack());
  await act(async () => load({ default: () => null }));
  await act(async () => jest.advanceTimersByTime(0));
  expect(shownEnds.untold()).toHaveLength(isLeft ? 1 : 0);
});

it('takes no tap for a moment that was meant for what has opened it', async () => {
  const box = { left: 0, right: 390, top: 740, bottom: 800 };
  const tap = () => {
    const currentTarget = { getBoundingClientRect: () => box };
    const nativeEvent = { pageX: 195, pageY: 760, timestamp: performance.now() };
    return { currentTarget, nativeEvent } as unknown as GestureResponderEvent;
  };
  expect(isStray(tap())).toBe(false);
  jest.advanceTimersByTime(600);
  const Screen = toldScreen(async () => ({ default: () => null }));
  render(<Screen />);
  await act(async () => {});
  jest.advanceTimersByTime(100);
  expect(isStray(tap())).toBe(true);
  jest.advanceTimersByTime(400);
  expect(isStray(tap())).toBe(false);
});
