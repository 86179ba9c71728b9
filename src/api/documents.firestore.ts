import type { FirebaseOptions } from 'firebase/app';
import type { DocumentSnapshot } from 'firebase/firestore';

import { once } from '../once';
import type { Containing, Documents } from './documents';

/** The documents in Cloud Firestore, whose client loads with the first use. */
export function firestoreDocuments(options: FirebaseOptions): Documents {
  const store = once(async () => {
    const firestore = await import('./firestoreClient');
    return { firestore, database: firestore.getFirestore(firestore.initializeApp(options)) };
  });

  async function select(collection: string, { field, contains }: Containing) {
    const { firestore, database } = await store();
    const selection = firestore.where(field, 'array-contains', contains);
    return { firestore, query: firestore.query(firestore.collection(database, collection), selection) };
  }

  async function refer(collection: string, id: string) {
    const { firestore, database } = await store();
    return { firestore, database, reference: firestore.doc(database, collection, id) };
  }

  return {
    watch<Fields>(collection: string, selected: Containing, onChange: (documents: Fields[]) => void) {
      let stop = () => {};
      let isStopped = false;
      select(collection, selected).then(
        ({ firestore, query }) => {
          if (isStopped) return;
          const onFailure = () => {};
          stop = firestore.onSnapshot(query, ({ docs }) => onChange(docs.map(read<Fields>)), onFailure);
        },
        () => {},
      );
      return () => {
        isStopped = true;
        stop();
      };
    },
    async find<Fields>(collection: string, selected: Containing) {
      const { firestore, query } = await select(collection, selected);
      return (await firestore.getDocs(query)).docs.map(read<Fields>);
    },
    async get<Fields>(collection: string, id: string) {
      const { firestore, reference } = await refer(collection, id);
      const document = await firestore.getDoc(reference);
      return document.exists() ? read<Fields>(document) : undefined;
    },
    async create(collection, id, fields) {
      const { firestore, database, reference } = await refer(collection, id);
      await firestore.runTransaction(database, async (transaction) => {
        if (!(await transaction.get(reference)).exists()) transaction.set(reference, fields);
      });
    },
    async update(collection, id, fields) {
      const { firestore, reference } = await refer(collection, id);
      await firestore.updateDoc(reference, { ...fields });
    },
  };
}

/** Firestore knows no types: the caller vouches for what a collection holds. */
const read = <Fields>(document: DocumentSnapshot) => document.data() as Fields;
