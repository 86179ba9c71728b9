import type { ChatThread } from '../modules/members/chats';
import { postInto, postTo } from '../modules/members/writing';
import { documents } from './documents';

jest.mock('./documents', () => ({
  documents: jest.requireActual('./documents.firestore').firestoreDocuments({}, async () => mockClient),
}));
jest.mock('expo-crypto', () => ({ randomUUID: () => 'new' }));

interface Target {
  path: string;
  contains?: string;
}

type Fields = Record<string, unknown>;
type Listener = [Target, (snapshot: object) => void, (error: Error) => void];

/** Firestore's client, as far as the chat asks for it. */
const mockClient = {
  initializeApp: () => ({}),
  getFirestore: () => mockStore,
  collection: (_: object, path: string): Target => ({ path }),
  where: (_field: string, _test: string, contains: string) => contains,
  query: ({ path }: Target, contains: string): Target => ({ path, contains }),
  doc: (_: object, ...path: string[]) => path.join('/'),
  getDocsFromServer: (target: Target) => mockStore.ask(() => mockStore.select(target, false)),
  onSnapshot: (...listener: Listener) => mockStore.listen(listener),
  runTransaction: (_: object, step: (transaction: object) => Promise<void>) => mockStore.transact(step),
};

const mockStore = {
  isOnline: true,
  stored: new Map<string, Fields>(),
  listeners: new Set<Listener>(),

  async ask<Answer>(answer: () => Answer) {
    if (!this.isOnline) throw new Error('The client is offline.');
    return answer();
  },
  select({ path, contains }: Target, fromCache: boolean) {
    const inCollection = ([place]: [string, Fields]) => place.replace(/\/[^/]*$/, '') === path;
    const found = fromCache ? [] : [...this.stored].filter(inCollection);
    const docs = found
      .filter(([, { members }]) => !contains || (Array.isArray(members) && members.includes(contains)))
      .map(([, fields]) => ({ data: () => fields }));
    return { docs, empty: docs.length === 0, metadata: { fromCache } };
  },
  /** Without a network, it tells first what the phone has kept. */
  listen(listener: Listener) {
    this.listeners.add(listener);
    queueMicrotask(() => this.tell(listener));
    return () => this.listeners.delete(listener);
  },
  tell([target, onNext]: Listener) {
    onNext(this.select(target, !this.isOnline));
  },
  /** A listener that has failed hears nothing any more. */
  breakOff() {
    const broken = [...this.listeners];
    this.listeners.clear();
    broken.forEach(([, , onError]) => onError(new Error('Unavailable')));
  },
  /** Reads come before writes. It begins anew, if something was changed that it has read. */
  async transact(step: (transaction: object) => Promise<void>): Promise<void> {
    const read = new Map<string, Fields | undefined>();
    const written = new Map<string, Fields>();
    await step({
      get: (place: string) =>
        this.ask(() => {
          if (written.size > 0) throw new Error('Transactions read before they write.');
          read.set(place, this.stored.get(place));
          return { exists: () => this.stored.has(place), data: () => this.stored.get(place) };
        }),
      set: (place: string, fields: Fields) => {
        if (Object.values(fields).includes(undefined)) throw new Error(`${place} has an undefined field.`);
        written.set(place, fields);
      },
    });
    if ([...read].some(([place, fields]) => this.stored.get(place) !== fields)) return this.transact(step);
    written.forEach((fields, place) => this.stored.set(place, fields));
  },
};

const post = (id: string) => ({ id, text: id, regcode: 'ANA' });
const threads = () => documents.find<ChatThread>('Thread', { field: 'members', contains: 'JOSE' });

it('begins a conversation once, and counts messages that two phones send at once', async () => {
  await postTo('JOSE', post('first'), 'Ana Cruz');
  await postTo('JOSE', post('first'), 'Ana Cruz');
  await Promise.all([postInto(['new'], post('second')), postInto(['new'], post('third'))]);
  expect(await threads()).toMatchObject([{ members: ['ANA', 'JOSE'], receiver_name: 'JOSE', count: 3 }]);
  expect(await documents.find('Thread/new/messages', 'all')).toHaveLength(3);
});

it('takes what an offline phone has kept for no answer, and listens again after a failure', async () => {
  jest.useFakeTimers();
  const seen = jest.fn();
  const stop = documents.watch('Thread', { field: 'members', contains: 'JOSE' }, seen);
  mockStore.isOnline = false;
  await jest.advanceTimersByTimeAsync(0);
  expect(mockStore.listeners.size).toBe(1);
  expect(seen).not.toHaveBeenCalled();
  await expect(threads()).rejects.toThrow();
  await expect(postTo('JOSE', post('fourth'), 'Ana Cruz')).rejects.toThrow();

  mockStore.breakOff();
  mockStore.isOnline = true;
  await jest.advanceTimersByTimeAsync(60_000);
  expect(seen).toHaveBeenCalledWith([expect.objectContaining({ last_message: 'third' })]);
  stop();
  expect(mockStore.listeners.size).toBe(0);
});
