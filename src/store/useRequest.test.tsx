import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { configureStore } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react-native';
import { StrictMode, useEffect, useLayoutEffect, useState } from 'react';
import { Provider } from 'react-redux';

import { useSecrecy } from '../forms/sight';
import { useForm } from '../forms/useForm';
import { NavigationService } from '../navigation/NavigationService';
import type { Route } from '../navigation/routes';
import { showAlert } from '../platform/alert';
import { deeds, useIsSending } from './deeds';
import { Intent, type Outcome } from './request';
import { outcomeUnknown } from './unknownOutcome';
import { useRequest, type Question, type Reactions } from './useRequest';

jest.mock('../platform/alert');
jest.mock('../api/RestApi');

const Stack = createStackNavigator();
const container = createNavigationContainerRef<ParamListBase>();
const questions: Record<string, Question<[], number>> = {};
const forms: Record<
  string,
  { text: string; password: string; enter: (text: string) => void; isLocked: boolean }
> = {};
const reactions: Record<string, Reactions<number>> = {};
const reacted = jest.fn();
const done = jest.fn();
type Later = Outcome<number> | Intent<number>;
let waiting: ((later?: Later) => void)[] = [];

const request = () => new Promise<Later | undefined>((resolve) => waiting.push(resolve));

function Screen({ name }: { name: string }) {
  const { set, values, field } = useForm({ text: '', password: '' });
  const isLocked = useIsSending();
  useSecrecy(field('password').ref, true);
  const question = useRequest(request, {
    onReply: (reply) => reacted(name, reply),
    ...reactions[name],
  });
  useEffect(() => {
    questions[name] = question;
    forms[name] = { ...values, enter: (text) => set({ text, password: 'secret' }), isLocked };
  });
  return null;
}

/** In development the framework mounts everything twice. */
const TwiceMounted = ({ name }: { name: string }) => (
  <StrictMode>
    <Screen name={name} />
  </StrictMode>
);

let takeOut = () => {};
let onTakenOut = () => {};

/** A screen that was left is taken out once it has slid away. */
function Leaving() {
  const [isLeft, setIsLeft] = useState(false);
  useEffect(() => {
    takeOut = () => setIsLeft(true);
  }, []);
  useLayoutEffect(() => {
    if (isLeft) onTakenOut();
  }, [isLeft]);
  return isLeft ? null : <Screen name="Leaving" />;
}

const enter = (name: string, text: string) => act(async () => forms[name]?.enter(text));
const open = (name: string) => act(async () => container.navigate(name));
const goBack = () => act(async () => container.goBack());
const ask = (name: string) => act(async () => void questions[name]?.ask());
const arrive = (index: number, later?: Later) => act(async () => waiting[index]?.(later));

beforeEach(() => {
  reacted.mockReset();
  done.mockReset();
  jest.mocked(showAlert).mockReset();
  waiting = [];
  for (const name in reactions) delete reactions[name];
  render(
    <Provider store={configureStore({ reducer: () => ({}) })}>
      <NavigationContainer ref={container}>
        <Stack.Navigator>
          <Stack.Screen name="First">{() => <TwiceMounted name="First" />}</Stack.Screen>
          <Stack.Screen name="Summary">{() => <TwiceMounted name="Summary" />}</Stack.Screen>
          <Stack.Screen name="Second">{() => <TwiceMounted name="Second" />}</Stack.Screen>
          <Stack.Screen name="Leaving" component={Leaving} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
});

it('hands each screen its own newest answer, once, when it is in front', async () => {
  await ask('First');
  await ask('First');
  await open('Second');
  await ask('Second');
  await arrive(1, { reply: 1 });
  await arrive(2, { reply: 2 });
  await arrive(0, { reply: 0 });
  expect(reacted.mock.calls).toEqual([['Second', 2]]);
  await goBack();
  expect(reacted.mock.calls).toEqual([
    ['Second', 2],
    ['First', 1],
  ]);
  expect(questions.First).toMatchObject({ isBusy: false, reply: 1 });
});

it('says nothing of a question that was left or called off, unless it was for good', async () => {
  await open('Second');
  await ask('Second');
  await ask('Second');
  await goBack();
  await ask('First');
  await act(async () => questions.First?.cancel());
  await arrive(0, { reply: 1 });
  await arrive(2, { error: { message: 'No' } });
  expect(showAlert).not.toHaveBeenCalled();
  await arrive(1, { reply: 1, done });
  expect(done).toHaveBeenCalledTimes(1);
  expect(reacted).not.toHaveBeenCalled();
});

it('tells what was done for good at once, whatever screen covers the one that asked', async () => {
  await ask('First');
  await open('Second');
  await arrive(0, { reply: 1, done });
  expect(done).toHaveBeenCalledTimes(1);
  await goBack();
  await ask('First');
  await arrive(1, { reply: 2, done });
  expect(done).toHaveBeenCalledTimes(1);
  expect(reacted.mock.calls).toEqual([['First', 2]]);
});

it('tells what was done for good just before its screen is taken out, or just after', async () => {
  const turn = () => new Promise((resolve) => setTimeout(resolve, 50));
  for (const isBefore of [true, false]) {
    await open('Leaving');
    await ask('Leaving');
    // Else all that React has to do would be done at once.
    Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
    const answer = () => waiting.shift()?.({ reply: 1, done });
    onTakenOut = isBefore ? () => {} : answer;
    if (isBefore) answer();
    for (let step = 0; step < 5; step++) await null;
    takeOut();
    await turn();
    Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
    expect(done).toHaveBeenCalledTimes(isBefore ? 1 : 2);
    await goBack();
  }
});

it('empties all that led to what is done, also when its screen has gone, and but passwords where nobody knows', async () => {
  await enter('First', 'Ana');
  await open('Second');
  await enter('Second', 'passport');
  await ask('Second');
  await arrive(0, { error: { message: 'No' }, done });
  await ask('Second');
  await arrive(1, { reply: 1, done, isAside: true });
  expect(forms).toMatchObject({ First: { text: 'Ana' }, Second: { text: 'passport', password: 'secret' } });
  await ask('Second');
  await arrive(2, { error: outcomeUnknown({ message: 'Look first' }), done });
  expect(forms).toMatchObject({ First: { text: 'Ana' }, Second: { text: 'passport', password: '' } });

  await ask('Second');
  await goBack();
  await arrive(3, { reply: 1, done });
  expect(forms.First?.text).toBe('');
  await ask('First');
  await enter('First', 'Cora');
  await arrive(4, { reply: 1, done });
  expect(forms.First?.text).toBe('Cora');
});

it('takes the steps away from who has gone back before it was done, unless something was begun anew', async () => {
  NavigationService.setTopLevelNavigator(container.current);
  const openScreens = () => container.getRootState()?.routes.map(({ name }) => name);
  const receipt = (): Route => ['TabsWithDrawer'];
  await enter('First', 'Ana');
  await open('Second');
  await open('Summary');
  await ask('Summary');
  await goBack();
  await arrive(0, { reply: 1, done: receipt });
  expect(openScreens()).toEqual(['First']);

  await enter('First', 'Ana');
  await open('Summary');
  await ask('Summary');
  await goBack();
  await enter('First', 'Ben');
  await open('Second');
  await arrive(1, { reply: 1, done: receipt });
  expect(openScreens()).toEqual(['First', 'Second']);
  expect(forms.First?.text).toBe('Ben');

  // A step that is covered when it is done can't be gone on with.
  await ask('Second');
  await open('Summary');
  const covered = container.getRootState()?.routes[0]?.key;
  await arrive(2, { reply: 1, done });
  expect(openScreens()).toEqual(['First', 'Summary']);
  expect(container.getRootState()?.routes[0]?.key).not.toBe(covered);
});

it('places what is for good as late as it is handed over, and locks its screen until it has ended', async () => {
  let end = (_outcome: Outcome<number>) => {};
  const place = jest.fn(async (screen?: string) => {
    const endDeed = deeds.begin({ message: 'Nobody knows' }, screen);
    const outcome = await new Promise<Outcome<number>>((resolve) => (end = resolve));
    endDeed({ is: 'done' }, true);
    return outcome;
  });
  await ask('First');
  expect(forms.First?.isLocked).toBe(false);
  await arrive(0, new Intent(place));
  expect(place).toHaveBeenCalledTimes(1);
  expect(forms.First?.isLocked).toBe(true);
  await act(async () => end({ reply: 1, done }));
  expect(forms.First?.isLocked).toBe(false);
  expect(reacted.mock.calls).toEqual([['First', 1]]);
});

it('tells a failure by the common alert, but for a refusal that the screen shows, and names a late one', async () => {
  await ask('First');
  await arrive(0, { error: { message: 'No' } });
  reactions.First = { showsRefusal: true };
  await ask('First');
  await arrive(1, { error: { message: 'Wrong code' } });
  expect(questions.First?.refusal).toEqual({ message: 'Wrong code' });
  await ask('First');
  expect(questions.First?.refusal).toBeUndefined();
  await arrive(2, { error: { message: 'Offline', kind: 'unanswered' } });
  await ask('First');
  await open('Second');
  await arrive(3, {
    error: { message: 'Closed' },
    done,
    deed: { words: { service: 'Water bill' }, begun: 0 },
  });
  expect(jest.mocked(showAlert).mock.calls).toEqual([
    ['Error!', '"No"'],
    ['Error!', '"Offline"'],
    ['Error!', 'Water bill\nJan 1, 8:00:00 AM\n\n"Closed"'],
  ]);
});
