import type { FirebaseOptions } from 'firebase/app';
import type { DocumentSnapshot } from 'firebase/firestore';

import { once } from '../once';
import type { Containing, Documents } from './documents';

/** The documents in Cloud Firestore, whose client loads with the first use. */
export function firestoreDocuments(
  options: FirebaseOptions,
  load: () => Promise<typeof import('./firestoreClient')>,
): Documents {
  const store = once(async () => {
    const firestore = await load();
    return { firestore, database: firestore.getFirestore(firestore.initializeApp(options)) };
  });

  async function select(collection: string, selected: Containing | 'all') {
    const { firestore, database } = await store();
    const all = firestore.collection(database, collection);
    if (selected === 'all') return { firestore, query: all };
    const selection = firestore.where(selected.field, 'array-contains', selected.contains);
    return { firestore, query: firestore.query(all, selection) };
  }

  async function refer(collection: string, id: string) {
    const { firestore, database } = await store();
    return { firestore, database, reference: firestore.doc(database, collection, id) };
  }

  // Without a network, the client's own copy would pass for an answer: one that knows of no document.
  return {
    watch<Fields>(collection: string, selected: Containing | 'all', onChange: (documents: Fields[]) => void) {
      return stoppable(async () => {
        const { firestore, query } = await select(collection, selected);
        return (onFailure) =>
          firestore.onSnapshot(
            query,
            ({ docs, empty, metadata }) => {
              if (!(empty && metadata.fromCache)) onChange(docs.map(read<Fields>));
            },
            onFailure,
          );
      });
    },
    watchOne<Fields>(collection: string, id: string, onChange: (document: Fields | undefined) => void) {
      return stoppable(async () => {
        const { firestore, reference } = await refer(collection, id);
        return (onFailure) =>
          firestore.onSnapshot(
            reference,
            (document) => {
              if (document.exists() || !document.metadata.fromCache) onChange(found<Fields>(document));
            },
            onFailure,
          );
      });
    },
    async find<Fields>(collection: string, selected: Containing | 'all') {
      const { firestore, query } = await select(collection, selected);
      return (await firestore.getDocsFromServer(query)).docs.map(read<Fields>);
    },
    async update(collection, id, fields) {
      const { firestore, reference } = await refer(collection, id);
      await firestore.updateDoc(reference, { ...fields });
    },
    async transact(step) {
      const { firestore, database } = await store();
      await firestore.runTransaction(database, (transaction) =>
        step({
          get: async <Fields>(collection: string, id: string) =>
            found<Fields>(await transaction.get(firestore.doc(database, collection, id))),
          set: (collection, id, fields) => transaction.set(firestore.doc(database, collection, id), fields),
        }),
      );
    },
  };
}

/** Starts to watch once the client has loaded, and again a while after that has failed, until it is called off. */
function stoppable(prepare: () => Promise<(onFailure: () => void) => () => void>) {
  let stop = ignore;
  let isStopped = false;
  const start = () => {
    prepare().then((listen) => {
      if (!isStopped) stop = listen(startLater);
    }, startLater);
  };
  const startLater = () => {
    if (isStopped) return;
    const timer = setTimeout(start, pause);
    stop = () => clearTimeout(timer);
  };
  start();
  return () => {
    isStopped = true;
    stop();
  };
}

const pause = 10_000;
const ignore = () => {};

/** Firestore knows no types: the caller vouches for what a collection holds. */
const read = <Fields>(document: DocumentSnapshot) => document.data() as Fields;

const found = <Fields>(document: DocumentSnapshot) =>
  document.exists() ? read<Fields>(document) : undefined;
