import { configureStore } from '@reduxjs/toolkit';

import { storage } from '../platform/storage';
import { createSavedState, createStorageEngine } from './savedState';

jest.mock('../platform/storage', () => ({
  storage: { room: 100, read: jest.fn(), write: jest.fn(), setAside: jest.fn() },
}));

const write = jest.mocked(storage.write);

function createApp() {
  const savedState = createSavedState<{ counter: { value: number } }>('key', 1000, (state) => state);
  const store = configureStore({
    reducer: (state = { counter: { value: 0 } }, { type }) =>
      type === 'add' ? { counter: { value: state.counter.value + 1 } } : state,
    middleware: (defaults) => defaults().concat(savedState.middleware),
  });
  return { store, savedState };
}

beforeEach(() => {
  jest.useFakeTimers();
  write.mockReset().mockResolvedValue(undefined);
  jest.mocked(storage.read).mockReset().mockResolvedValue(undefined);
  jest.mocked(storage.setAside).mockReset().mockResolvedValue(undefined);
});
afterEach(() => jest.useRealTimers());

it('writes once after a pause, with the newest state', async () => {
  const { store, savedState } = createApp();
  await savedState.load(store);
  for (let i = 0; i < 10; i++) {
    store.dispatch({ type: 'add' });
    await jest.advanceTimersByTimeAsync(100);
  }
  expect(write).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  expect(write.mock.calls).toEqual([['key', '{"counter":{"value":10}}']]);
});

it('writes at once what still waits when the app may end, and nothing twice', async () => {
  const { store, savedState } = createApp();
  await savedState.load(store);
  store.dispatch({ type: 'add' });
  await savedState.flush();
  await savedState.flush();
  await jest.advanceTimersByTimeAsync(2000);
  expect(write.mock.calls).toEqual([['key', '{"counter":{"value":1}}']]);
});

it('leaves out a value that finds no room, and nothing else', async () => {
  await createStorageEngine('key').save({ bills: { list: 'x'.repeat(100), last: 1 }, login: { code: 'A' } });
  expect(write).toHaveBeenCalledWith('key', '{"bills":{"last":1},"login":{"code":"A"}}');
});

it('writes nothing over a document that has not been read yet', async () => {
  const { store, savedState } = createApp();
  store.dispatch({ type: 'add' });
  await savedState.flush();
  await jest.advanceTimersByTimeAsync(2000);
  expect(write).not.toHaveBeenCalled();
});

it('writes nothing over what a phone did not let it read', async () => {
  jest.mocked(storage.read).mockRejectedValue(new Error('locked'));
  const { store, savedState } = createApp();
  await expect(savedState.load(store)).rejects.toThrow('locked');
  store.dispatch({ type: 'add' });
  await jest.advanceTimersByTimeAsync(2000);
  expect(write).not.toHaveBeenCalled();
  expect(storage.setAside).not.toHaveBeenCalled();
});

it('writes nothing when only what it leaves out has changed', async () => {
  const engine = createStorageEngine('key');
  await engine.save({ home: { tab: 1 } });
  await engine.save({ home: { tab: 1 } });
  expect(write).toHaveBeenCalledTimes(1);
});

it('writes down again what was so before a write that is still under way', async () => {
  const engine = createStorageEngine('key');
  const before = { report: { underway: {} } };
  await engine.save(before);
  engine.save({ report: { underway: { payment: 1 } } });
  await engine.save(before);
  expect(write).toHaveBeenLastCalledWith('key', JSON.stringify(before));
});

it('starts from the initial state when the document is damaged, and sets it aside', async () => {
  jest.mocked(storage.read).mockResolvedValue('{"counter":');
  const { store, savedState } = createApp();
  await savedState.load(store);
  expect(store.getState()).toEqual({ counter: { value: 0 } });
  expect(storage.setAside).toHaveBeenCalledWith('key');
});
