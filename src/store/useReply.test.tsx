import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { configureStore } from '@reduxjs/toolkit';
import { act, render } from '@testing-library/react-native';
import { Provider, useDispatch, useSelector } from 'react-redux';

import { showAlert } from '../platform/alert';
import { slot, type RequestState } from './reducers';
import { steps } from './request';
import { useFailure } from './useFailure';
import { useReply } from './useReply';

jest.mock('../platform/alert');

const types = steps('test/types/SEND');
const Stack = createStackNavigator();
const acted = jest.fn();
const container = createNavigationContainerRef<ParamListBase>();
let store: ReturnType<typeof createStore>;

const createStore = () =>
  configureStore({ reducer: { sent: slot<{ id: number }>(types, { resets: ['reset'] }) } });

function Form({ name }: { name: string }) {
  const sent = useSelector((state: { sent: RequestState<{ id: number }> }) => state.sent);
  const dispatch = useDispatch();
  useReply(sent, ({ id }) => acted(name, id));
  useFailure(sent.error, () => dispatch({ type: 'reset' }));
  return null;
}

function App() {
  return (
    <Provider store={store}>
      <NavigationContainer ref={container}>
        <Stack.Navigator>
          <Stack.Screen name="First">{() => <Form name="First" />}</Stack.Screen>
          <Stack.Screen name="Second">{() => <Form name="Second" />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>
  );
}

const start = () => act(async () => store.dispatch({ type: types.start }));
const reply = (id: number) => act(async () => store.dispatch({ type: types.success, data: { id } }));
const fail = (message: string) => act(async () => store.dispatch({ type: types.failed, error: { message } }));
const open = (name: string) => act(async () => container.navigate(name));
const goBack = () => act(async () => container.goBack());

beforeEach(() => {
  acted.mockReset();
  store = createStore();
});

it('acts once on a reply that the screen asked for, and not on one from before', async () => {
  store.dispatch({ type: types.success, data: { id: 1 } });
  render(<App />);
  await start();
  await reply(2);
  expect(acted.mock.calls).toEqual([['First', 2]]);
  await start();
  await reply(2);
  expect(acted).toHaveBeenCalledTimes(2);
});

it('leaves a reply to the screen that asked, and keeps it until that one is in front', async () => {
  render(<App />);
  await start();
  await open('Second');
  await reply(1);
  expect(acted).not.toHaveBeenCalled();
  await goBack();
  expect(acted.mock.calls).toEqual([['First', 1]]);

  await open('Second');
  await start();
  await reply(2);
  await goBack();
  expect(acted.mock.calls).toEqual([
    ['First', 1],
    ['Second', 2],
  ]);
});

it('reports a failure once, on the screen in front, and none from before', async () => {
  store.dispatch({ type: types.failed, error: { message: 'Old' } });
  render(<App />);
  await open('Second');
  await fail('New');
  await goBack();
  expect(jest.mocked(showAlert).mock.calls).toEqual([['Error!', '"New"']]);
  expect(store.getState().sent.error).toEqual({});
});
