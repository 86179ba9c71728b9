import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

import type { Note } from './Form';

/** What a member enters into: a form, or a list of them. */
interface Entry {
  /** changes whenever something is entered */
  editedAt: number;
  empty: () => void;
  emptySecrets: () => void;
  /** What may be written down of it; a list's forms tell it themselves. */
  note?: () => Note;
  isPrivate?: boolean;
  isPlace?: boolean;
  recall?: (note: Note) => void;
}

/** What stands on each open screen, by the key of its route. Several parts of one may show the same draft. */
const shown = new Map<string, readonly Entry[]>();

/** What stood on each when it was written down. */
let notes: Notes = {};

export type Notes = Record<string, Note[]>;

/** Lets the requests of a screen know of its form. */
export function useEntered(entry?: Entry) {
  const screen = useContext(NavigationRouteContext)?.key;
  useEffect(() => {
    if (screen === undefined || !entry) return;
    shown.set(screen, [...(shown.get(screen) ?? []), entry]);
    recall(entry, notes[screen]);
    return () => {
      const left = shown.get(screen) ?? [];
      const place = left.indexOf(entry);
      const rest = left.filter((_, index) => index !== place);
      if (rest.length > 0) shown.set(screen, rest);
      else shown.delete(screen);
    };
  }, [screen, entry]);
}

/** Each note is given back once, to the first form about the same, unless something was entered there since. */
function recall(entry: Entry, onScreen: Note[] = []) {
  const subject = entry.note?.().subject;
  const place = onScreen.findIndex((note) => note.subject === subject);
  const [note] = place < 0 ? [] : onScreen.splice(place, 1);
  if (note && entry.editedAt === 0) entry.recall?.(note);
}

/** What stands on all screens, or was never given back to one that still loads. */
export const noteEntries = (): Notes =>
  Object.fromEntries(
    [...new Set([...Object.keys(notes), ...shown.keys()])].map((screen) => [
      screen,
      [
        ...entriesOn([screen]).flatMap((entry) => (entry.isPrivate ? [] : (entry.note?.() ?? []))),
        ...(notes[screen] ?? []),
      ],
    ]),
  );

/** Lets the screens that open again have what stood on them. */
export function recallEntries(recalled: Notes) {
  notes = recalled;
}

/** What can be entered on some screens. */
export const entriesOn = (screens: readonly string[]) => [
  ...new Set(screens.flatMap((screen) => shown.get(screen) ?? [])),
];

/** Whether something can be entered on a screen: what only says where its member is doesn't count. */
export const isForm = (screen: string) => shown.get(screen)?.some(({ isPlace }) => !isPlace) ?? false;

/** Which edit of all was the last one there. */
export const lastEditOf = (entries: readonly Entry[]) =>
  Math.max(0, ...entries.map(({ editedAt }) => editedAt));
