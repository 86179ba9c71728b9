import { AppConfig } from '../AppConfig';
import { firestoreDocuments } from './documents.firestore';
import { sandboxDocuments } from './documents.sandbox';

/** Selects the documents whose list `field` contains a value. */
export interface Containing {
  field: string;
  contains: string;
}

/** What a step does to documents. It reads all that it needs before it writes. */
export interface Transaction {
  get<Fields>(collection: string, id: string): Promise<Fields | undefined>;
  /** Writes a document whole. */
  set(collection: string, id: string, fields: object): void;
}

/**
 * The shared documents of the members' chat. The caller names the record that a collection holds. One within a
 * document is named by its way there, such as "Thread/1/messages".
 */
export interface Documents {
  /** Hands over all documents, or those selected, now and after every change, until the returned function is called. */
  watch<Fields>(
    collection: string,
    selected: Containing | 'all',
    onChange: (documents: Fields[]) => void,
  ): () => void;
  /** The same of a single document, which may not be there yet. */
  watchOne<Fields>(
    collection: string,
    id: string,
    onChange: (document: Fields | undefined) => void,
  ): () => void;
  find<Fields>(collection: string, selected: Containing | 'all'): Promise<Fields[]>;
  /** Writes the given fields and keeps the others. */
  update(collection: string, id: string, fields: object): Promise<void>;
  /**
   * Changes documents in one step, which happens whole or not at all, and into which no other writer can come: it
   * begins anew if one was faster.
   */
  transact(step: (documents: Transaction) => Promise<void>): Promise<void>;
}

/** For a build without Firestore: nobody chats. */
const noDocuments: Documents = {
  watch(_collection, _selected, onChange) {
    onChange([]);
    return () => {};
  },
  watchOne: () => () => {},
  find: async () => [],
  update: async () => {},
  transact: async () => {
    throw new Error('There is no chat');
  },
};

export const documents = AppConfig.firestore
  ? firestoreDocuments(AppConfig.firestore, () => import('./firestoreClient'))
  : AppConfig.isSandbox
    ? sandboxDocuments(AppConfig.urlv2)
    : noDocuments;
