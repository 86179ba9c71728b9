import { storage } from '../platform/storage';
import { savedState, store } from './store';
import { markUnderway } from './underway';

jest.mock('../platform/storage', () => ({
  storage: { room: Infinity, read: async () => undefined, write: jest.fn(async () => {}) },
}));

const lastWritten = () => jest.mocked(storage.write).mock.lastCall?.[1];

it('writes down at once that money moves, and that it has: timers stand still behind another app', async () => {
  jest.useFakeTimers();
  await savedState.load(store);
  const end = markUnderway(store.dispatch, { message: 'Nobody knows.' });
  expect(lastWritten()).toContain('Nobody knows.');
  end(true);
  expect(lastWritten()).not.toContain('Nobody knows.');
});
