import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';

import type { Containing } from '../api/documents';
import { LOGIN_COMPLETE } from '../modules/login/types';
import type { ChatThread } from '../modules/members/chats';
import { notify } from '../platform/notifications';
import { LOGOUT } from '../store/reducers';
import { createStore } from './store';
import { useChatNotifications } from './useChatNotifications';

let threads: ChatThread[] = [];
let follower: { regcode: string; look: () => void } | undefined;
const marked: unknown[] = [];

const mockDocuments = {
  watch(_: string, { contains }: Containing, onChange: (found: ChatThread[]) => void) {
    follower = { regcode: contains, look: () => act(() => onChange([...threads])) };
    return () => {
      follower = undefined;
    };
  },
  find: async () => [...threads],
  update: async (...mark: unknown[]) => {
    marked.push(mark);
    throw new Error('offline');
  },
};
jest.mock('../api/documents', () => ({
  get documents() {
    return mockDocuments;
  },
}));
jest.mock('../platform/notifications', () => ({ notify: jest.fn() }));

let changeAppState = (_: AppStateStatus) => {};

function start() {
  jest.useFakeTimers();
  jest.mocked(notify).mockResolvedValue(undefined);
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = listener;
    return { remove: () => {} };
  });
  const store = createStore();
  renderHook(useChatNotifications, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  return {
    signIn: (REGCODE: string) => act(() => store.dispatch({ type: LOGIN_COMPLETE, data: { REGCODE } })),
    signOut: () => act(() => store.dispatch({ type: LOGOUT })),
  };
}

const told = () => jest.mocked(notify).mock.calls.splice(0);
const thread = (
  threadId: string,
  last_message_by: string,
  last_chat_date: number,
  notif?: number,
): ChatThread => ({
  threadId,
  members: ['ANA', 'JOSE'],
  last_chat_date,
  last_message_by,
  last_message: `${threadId}, ${last_chat_date}`,
  count: 1,
  notif,
  sender_regcode: 'JOSE',
  sender_name: 'Jose',
  receiver_regcode: 'ANA',
  receiver_name: 'Ana',
});

it('tells of each new message once, in front and in the background, even if its mark cannot be written', async () => {
  start().signIn('ANA');
  threads = [
    thread('old', 'JOSE', 1),
    thread('own', 'ANA', 2),
    thread('seen', 'JOSE', 3, 0),
    thread('new', 'JOSE', 4, 1),
  ];
  follower?.look();
  expect(told()).toEqual([
    ['Jose', 'new, 4'],
    ['Jose', 'old, 1'],
  ]);
  expect(marked).toEqual([
    ['Thread', 'new', { notif: 0 }],
    ['Thread', 'old', { notif: 0 }],
  ]);

  changeAppState('background');
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(told()).toEqual([]);
  threads = [thread('old', 'JOSE', 5, 1)];
  await act(() => jest.advanceTimersByTimeAsync(4000));
  follower?.look();
  expect(told()).toEqual([['Jose', 'old, 5']]);

  changeAppState('active');
  threads = [thread('old', 'JOSE', 6, 1)];
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(told()).toEqual([]);
});

it('follows only the member who is signed in', async () => {
  const { signIn, signOut } = start();
  expect(follower).toBeUndefined();
  signIn('ANA');
  threads = [thread('late', 'JOSE', 1)];
  changeAppState('background');
  jest.advanceTimersByTime(2000);
  signOut();
  expect(follower).toBeUndefined();
  signIn('JOSE');
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(told()).toEqual([]);
  expect(follower?.regcode).toBe('JOSE');
  threads = [thread('reply', 'ANA', 1)];
  follower?.look();
  expect(told()).toEqual([['Ana', 'reply, 1']]);
});
