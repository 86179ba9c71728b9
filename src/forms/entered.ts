import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

import type { Note } from './Form';
import { moment } from './moment';

/** What a member enters into: a form, or a list of them. */
interface Entry {
  /** when something was entered last */
  editedAt: number;
  /** Empties later what is entered now, unless it is something else by then. */
  emptier: () => () => void;
  /** What may be written down of it; a list's forms tell it themselves. */
  note?: () => Note;
  isPrivate?: boolean;
  recall?: (note: Note) => void;
}

/** What stands on each open screen, by the key of its route, and since when. */
const entries = new Map<string, Map<Entry, number>>();

/** What stood on each when it was written down. */
let notes: Notes = {};

export type Notes = Record<string, Note[]>;

/** Lets the requests of a screen know of its form. */
export function useEntered(entry: Entry) {
  const screen = useContext(NavigationRouteContext)?.key;
  useEffect(() => {
    if (screen === undefined) return;
    const onScreen = entries.get(screen) ?? new Map<Entry, number>();
    entries.set(screen, onScreen.set(entry, moment()));
    recall(entry, notes[screen]);
    return () => {
      onScreen.delete(entry);
      if (onScreen.size === 0) entries.delete(screen);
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

/** What stands on all screens. */
export const noteEntries = (): Notes =>
  Object.fromEntries(
    [...entries].map(([screen, onScreen]) => [
      screen,
      [...onScreen.keys()].flatMap((entry) => (entry.isPrivate ? [] : (entry.note?.() ?? []))),
    ]),
  );

/** Lets the screens that open again have what stood on them. */
export function recallEntries(recalled: Notes) {
  notes = recalled;
}

const on = (screens: readonly string[]) => screens.flatMap((screen) => [...(entries.get(screen) ?? [])]);

/**
 * When that was entered which the last of these screens asks for. A summary, where a password alone is typed, shows what
 * stands on the screens below: that is no new order because its summary is opened again.
 */
export function enteredAt(screens: readonly string[], openedAt: number) {
  const below = new Map(on(screens.slice(0, -1)).filter(isOrder));
  const own = on(screens.slice(-1)).filter((entry) => isOrder(entry) && !below.has(entry[0]));
  if (own.length > 0 || below.size === 0) return Math.max(openedAt, ...own.map(([{ editedAt }]) => editedAt));
  return Math.max(...[...below].map(([{ editedAt }, since]) => editedAt || since));
}

/** Passwords only approve of the rest. */
const isOrder = ([{ note }]: [Entry, number]) => !note || Object.keys(note().values).length > 0;

/** Empties later what is entered on these screens now. */
export function emptierOf(screens: readonly string[]) {
  const emptiers = on(screens).map(([entry]) => entry.emptier());
  return () => emptiers.forEach((empty) => empty());
}
