import type { Containing, Documents } from './documents';
import { path } from './path';

const lookEvery = 1000;

/** The documents that the sandbox keeps in place of Cloud Firestore. */
export function sandboxDocuments(address: string): Documents {
  async function ask(route: string, method = 'GET', document?: object) {
    const response = await fetch(address + route, {
      method,
      headers: { 'Content-Type': 'application/json' },
      body: document && JSON.stringify({ document }),
    });
    if (!response.ok) throw new Error(`The documents answered with status ${response.status}`);
    return response.json();
  }

  const find = async (collection: string, { field, contains }: Containing) =>
    (await ask(path`/documents/${collection}?field=${field}&contains=${contains}`)).documents;

  return {
    find,
    watch(collection, selected, onChange) {
      let last = '';
      let timer: ReturnType<typeof setTimeout>;
      let isStopped = false;
      const look = async () => {
        const documents = await find(collection, selected).catch(() => undefined);
        if (isStopped) return;
        timer = setTimeout(look, lookEvery);
        const current = JSON.stringify(documents);
        if (!documents || current === last) return;
        last = current;
        onChange(documents);
      };
      look();
      return () => {
        isStopped = true;
        clearTimeout(timer);
      };
    },
    get: async (collection, id) => (await ask(path`/documents/${collection}/${id}`)).document,
    create: (collection, id, fields) => ask(path`/documents/${collection}/${id}`, 'POST', fields),
    update: (collection, id, fields) => ask(path`/documents/${collection}/${id}`, 'PATCH', fields),
  };
}
