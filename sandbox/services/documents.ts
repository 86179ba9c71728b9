import { Refusal } from '../Refusal';
import { open } from '../rest';
import type { Service } from '../Service';
import { type World, perWorld } from '../World';

type Fields = Record<string, unknown>;

const collections = perWorld(() => new Map<string, Map<string, Fields>>());

/** The store of the members' chat, as far as `src/api/documents` asks for it. */
export const documents: Service = {
  routes: {
    'GET /documents/:collection': open(['collection', 'field', 'contains'], ({ world, fields }) => ({
      documents: [...collection(world, fields.collection).values()].filter((document) => {
        const list = document[fields.field];
        return Array.isArray(list) && list.includes(fields.contains);
      }),
    })),
    'GET /documents/:collection/:id': open(['collection', 'id'], ({ world, fields }) => ({
      document: collection(world, fields.collection).get(fields.id),
    })),
    'POST /documents/:collection/:id': open(['collection', 'id'], ({ world, fields, body }) => {
      const stored = collection(world, fields.collection);
      if (!stored.has(fields.id)) stored.set(fields.id, readDocument(body));
      return {};
    }),
    'PATCH /documents/:collection/:id': open(['collection', 'id'], ({ world, fields, body }) => {
      const stored = collection(world, fields.collection);
      const document = stored.get(fields.id);
      if (!document) throw new Refusal('Document not found', 404);
      stored.set(fields.id, { ...document, ...readDocument(body) });
      return {};
    }),
  },
};

function collection(world: World, name: string) {
  const stored = collections(world).get(name) ?? new Map<string, Fields>();
  collections(world).set(name, stored);
  return stored;
}

function readDocument({ document }: { document?: unknown }): Fields {
  if (typeof document !== 'object' || document === null) throw new Refusal('Missing field: document');
  return { ...document };
}
