import { seedConversations } from '../conversations';
import { Refusal } from '../Refusal';
import { forMember, ok, open } from '../rest';
import type { Service } from '../Service';
import { type World, perWorld } from '../World';

type Fields = Record<string, unknown>;

interface Place {
  collection: string;
  id: string;
  document?: Fields;
}

interface Step {
  seen: Place[];
  written: Place[];
}

const collections = perWorld<Map<string, Map<string, Fields>>>(seedConversations);

/** The store of the members' chat, as far as `src/api/documents` asks for it. */
export const documents: Service = {
  routes: {
    'GET /documents/:collection': open(['collection'], ({ world, fields, body }) => ({
      documents: [...collection(world, fields.collection).values()].filter((document) => {
        const list = document[String(body.field)];
        return body.field === undefined || (Array.isArray(list) && list.includes(body.contains));
      }),
    })),
    'GET /documents/:collection/:id': open(['collection', 'id'], ({ world, fields }) => ({
      document: collection(world, fields.collection).get(fields.id),
    })),
    // Writes only if all that the writer has seen is still so.
    'POST /documents/in-one-step': open([], ({ world, body }) => {
      const { seen, written }: Step = { seen: [], written: [], ...body };
      const isDone = seen.every((place) => {
        const stored = collection(world, place.collection).get(place.id);
        return JSON.stringify(stored) === JSON.stringify(place.document);
      });
      if (isDone)
        written.forEach((place) => collection(world, place.collection).set(place.id, readDocument(place)));
      return { isDone };
    }),
    'PATCH /documents/:collection/:id': open(['collection', 'id'], ({ world, fields, body }) => {
      const stored = collection(world, fields.collection);
      const document = stored.get(fields.id);
      if (!document) throw new Refusal('Document not found', 404);
      stored.set(fields.id, { ...document, ...readDocument(body) });
      return {};
    }),
    'POST /user/check_regcode': forMember(['dev_id', 'session', 'regcode'], ({ world, fields }) =>
      ok({ regcode: world.member(fields.regcode).regcode }),
    ),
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
