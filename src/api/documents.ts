import { AppConfig } from './AppConfig';
import { firestoreDocuments } from './documents.firestore';
import { sandboxDocuments } from './documents.sandbox';

/** Selects the documents whose list `field` contains a value. */
export interface Containing {
  field: string;
  contains: string;
}

/** The shared documents of the members' chat. The caller names the record that a collection holds. */
export interface Documents {
  /** Hands over all selected documents, now and after every change, until the returned function is called. */
  watch<Fields>(
    collection: string,
    selected: Containing,
    onChange: (documents: Fields[]) => void,
  ): () => void;
  find<Fields>(collection: string, selected: Containing): Promise<Fields[]>;
  get<Fields>(collection: string, id: string): Promise<Fields | undefined>;
  /** Leaves a document that exists already as it is. */
  create(collection: string, id: string, fields: object): Promise<void>;
  /** Writes the given fields and keeps the others. */
  update(collection: string, id: string, fields: object): Promise<void>;
}

/** For a build without Firestore: nobody chats. */
const noDocuments: Documents = {
  watch: () => () => {},
  find: async () => [],
  get: async () => undefined,
  create: async () => {},
  update: async () => {},
};

export const documents = AppConfig.firestore
  ? firestoreDocuments(AppConfig.firestore)
  : AppConfig.isSandbox
    ? sandboxDocuments(AppConfig.urlv2)
    : noDocuments;
