import type { Middleware, Store } from '@reduxjs/toolkit';

import { storage } from '../platform/storage';

export const LOAD = 'storage/types/LOAD';
/** Returns every slice to its initial state. */
export const FORGET = 'storage/types/FORGET';

/** The store's state by slice, or what a document gives of it. */
export type Tree = Record<string, object>;

/** Keeps the state as one JSON document under a key. */
export function createStorageEngine(key: string) {
  // What the store holds is never changed in place, so the text of an unchanged value still holds.
  const texts = new WeakMap<object, string>();
  const textOf = (value: unknown) => {
    if (typeof value !== 'object' || value === null) return JSON.stringify(value);
    const text = texts.get(value) ?? JSON.stringify(value);
    texts.set(value, text);
    return text;
  };

  let written = '';

  return {
    async load(): Promise<Tree> {
      const text = await storage.read(key);
      try {
        return (text && JSON.parse(text)) || {};
      } catch {
        await storage.setAside(key).catch(leaveOut);
        return {};
      }
    },
    /** Writes at once: in the browser even before it returns. A value that finds no room is left out. */
    async save(tree: Tree) {
      let { room } = storage;
      const fits = (field: string) => {
        if (field.length > room) return false;
        room -= field.length;
        return true;
      };
      const sliceText = (slice: object) => {
        const fields = Object.entries(slice).map(
          ([name, value]) => `${JSON.stringify(name)}:${textOf(value)}`,
        );
        return `{${fields.filter(fits).join()}}`;
      };
      const slices = Object.entries(tree).map(
        ([name, slice]) => `${JSON.stringify(name)}:${sliceText(slice)}`,
      );
      const text = `{${slices.join()}}`;
      if (text === written) return;
      written = text;
      await storage.write(key, text).catch((error) => {
        written = '';
        throw error;
      });
    },
    /** Makes the texts beforehand; after each long one, a tap that waits is answered first. */
    async prepare(tree: Tree) {
      for (const value of Object.values(tree).flatMap((slice) => Object.values(slice))) {
        if (textOf(value).length > 50_000) await new Promise((resolve) => setTimeout(resolve));
      }
    },
    async setAside() {
      written = '';
      await storage.setAside(key);
    },
  };
}

/** Saves the state after a pause in the actions, and restores it at start. */
export function createSavedState<State extends object>(
  key: string,
  delay: number,
  /** What of the state may be written. */
  partToSave: (state: State) => Tree,
) {
  const engine = createStorageEngine(key);
  let hasLoaded = false;
  let newest: State | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const saveAfterPause = (state: State) => {
    newest = state;
    clearTimeout(timer);
    timer = setTimeout(async () => {
      const tree = partToSave(state);
      await engine.prepare(tree);
      if (newest !== state) return;
      newest = undefined;
      engine.save(tree).catch(leaveOut);
    }, delay);
  };

  const middleware: Middleware<object, State> =
    ({ getState }) =>
    (next) =>
    (action) => {
      const before = getState();
      const result = next(action);
      if (hasLoaded && getState() !== before) saveAfterPause(getState());
      return result;
    };

  return {
    middleware,

    /** Restores the state. Where that fails, nothing is written over the document, for the next start to try. */
    async load(store: Store<State>) {
      store.dispatch({ type: LOAD, data: await engine.load() });
      hasLoaded = true;
    },

    /** Begins anew, for a saved state that breaks the app. */
    async forget(store: Store<State>) {
      clearTimeout(timer);
      newest = undefined;
      await engine.setAside().catch(leaveOut);
      store.dispatch({ type: FORGET });
    },

    /** Writes what still waits, before the app may end. */
    async flush() {
      clearTimeout(timer);
      const state = newest;
      newest = undefined;
      if (state) await engine.save(partToSave(state)).catch(leaveOut);
    },
  };
}

/** What finds no room now is written by the next save. */
function leaveOut() {}
