import { configureStore } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { LOGOUT } from './reducers';
import { request, steps } from './request';
import { useIsRunning } from './running';
import { sessionMiddleware } from './session';
import { makeUseActions } from './useActions';

const answers: (() => void)[] = [];
const wallet = (name: string) =>
  request({
    types: steps(name),
    fields: () => ({}),
    via: () => new Promise<object>((resolve) => answers.push(() => resolve({}))),
  });
const useActions = makeUseActions({ pay: wallet('PAY'), send: wallet('SEND') });

it('tells which request runs until its last start has ended, or its member has left', async () => {
  const store = configureStore({
    reducer: { login: () => ({ session: {}, isLoggedIn: true }) },
    middleware: (defaults) => defaults().concat(sessionMiddleware),
  });
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const open = () =>
    renderHook(
      () => {
        const { pay, send } = useActions();
        return { pay, running: [useIsRunning(pay), useIsRunning(send)] };
      },
      { wrapper },
    ).result;

  const first = open();
  const start = () => act(async () => void first.current.pay());
  const answer = () => act(async () => answers.shift()?.());
  await start();
  await start();
  await answer();
  expect(first.current.running).toEqual([true, false]);
  await answer();
  expect(first.current.running).toEqual([false, false]);

  await start();
  store.dispatch({ type: LOGOUT });
  const next = open();
  expect(next.current.running).toEqual([false, false]);
  await act(async () => void next.current.pay());
  await answer();
  expect(next.current.running).toEqual([true, false]);
  await answer();
  expect(next.current.running).toEqual([false, false]);
});
