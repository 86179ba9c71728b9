import type { Containing, Documents } from './documents';
import { exchange, parseAnswer } from './http';
import { path } from './path';
import { refusal } from './RequestError';

const lookEvery = 1000;

interface Place {
  collection: string;
  id: string;
  document?: object;
}

/** The documents that the sandbox keeps in place of Cloud Firestore. */
export function sandboxDocuments(address: string): Documents {
  async function ask(route: string, method = 'GET', body?: object) {
    const { ok, status, text } = await exchange(address + route, {
      method,
      headers: { 'Content-Type': 'application/json' },
      body: body && JSON.stringify(body),
    });
    if (!ok) throw refusal({}, `The documents answered with status ${status}`, status >= 500);
    return parseAnswer(text);
  }

  const find = async (collection: string, selected: Containing | 'all') => {
    const selection = selected === 'all' ? '' : path`?field=${selected.field}&contains=${selected.contains}`;
    return (await ask(path`/documents/${collection}` + selection)).documents ?? [];
  };
  const get = async (collection: string, id: string) =>
    (await ask(path`/documents/${collection}/${id}`)).document;

  return {
    find,
    watch: (collection, selected, onChange) => watch(() => find(collection, selected), onChange),
    watchOne: (collection, id, onChange) => watch(() => get(collection, id), onChange),
    update: (collection, id, document) => ask(path`/documents/${collection}/${id}`, 'PATCH', { document }),
    async transact(step) {
      const isDone = async () => {
        const seen: Place[] = [];
        const written: Place[] = [];
        await step({
          async get(collection, id) {
            const document = await get(collection, id);
            seen.push({ collection, id, document });
            return document;
          },
          set: (collection, id, document) => written.push({ collection, id, document }),
        });
        return (await ask('/documents/in-one-step', 'POST', { seen, written })).isDone;
      };
      while (!(await isDone()));
    },
  };
}

function watch<Found>(look: () => Promise<Found>, onChange: (found: Found) => void) {
  let last = '';
  let timer: ReturnType<typeof setTimeout>;
  let isStopped = false;
  const lookAgain = async () => {
    const current = await look().then(
      (found) => JSON.stringify({ found }),
      () => last,
    );
    if (isStopped) return;
    timer = setTimeout(lookAgain, lookEvery);
    if (current === last) return;
    last = current;
    onChange(JSON.parse(current).found);
  };
  lookAgain();
  return () => {
    isStopped = true;
    clearTimeout(timer);
  };
}
