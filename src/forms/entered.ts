import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';

import type { Note } from './Form';
import { moment, oldest } from './moment';

/** What a member enters into: a form, or a list of them. */
interface Entry {
  /** when something was entered last */
  editedAt: number;
  /** when the oldest of it was entered, if anything is */
  enteredAt?: number;
  /** Empties later what is entered now, unless it is something else by then. */
  emptier: () => () => void;
  /** What may be written down of it; a list's forms tell it themselves. */
  note?: () => Note;
  isPrivate?: boolean;
  isSearch?: boolean;
  recall?: (note: Note) => void;
}

/** An entry on a screen, and since when it stands there. */
interface Shown {
  entry: Entry;
  since: number;
}

/** What stands on each open screen, by the key of its route. Several parts of one may show the same draft. */
const shown = new Map<string, Set<Shown>>();

/** What stood on each when it was written down. */
let notes: Notes = {};

export type Notes = Record<string, Note[]>;

/** Lets the requests of a screen know of its form. */
export function useEntered(entry?: Entry) {
  const screen = useContext(NavigationRouteContext)?.key;
  useEffect(() => {
    if (screen === undefined || !entry) return;
    const onScreen = shown.get(screen) ?? new Set();
    const own = { entry, since: moment() };
    shown.set(screen, onScreen.add(own));
    recall(entry, notes[screen]);
    return () => {
      onScreen.delete(own);
      if (onScreen.size === 0) shown.delete(screen);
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
    [...shown.keys()].map((screen) => [
      screen,
      entriesOn([screen]).flatMap((entry) => (entry.isPrivate ? [] : (entry.note?.() ?? []))),
    ]),
  );

/** Lets the screens that open again have what stood on them. */
export function recallEntries(recalled: Notes) {
  notes = recalled;
}

const on = (screens: readonly string[]) => screens.flatMap((screen) => [...(shown.get(screen) ?? [])]);
const entriesOn = (screens: readonly string[]) => [...new Set(on(screens).map(({ entry }) => entry))];

/**
 * When that was ordered which the last of these screens asks for. An order is as old as the oldest that was entered for it:
 * another password, ID or instruction makes no new one, nor does a summary that is opened again. What is empty by
 * now, after its end or on the way on, counts from when something was entered last.
 */
export function orderedAt(screens: readonly string[], openedAt: number) {
  const own = on(screens.slice(-1)).filter(isOrder);
  // A page that takes more than approval, such as the card for a stay that is booked, asks for that alone.
  const isForm = own.length > 0 && !own.some(({ entry }) => entry instanceof ShownOrder);
  const entered = isForm ? own : on(screens).filter(isOrder);
  return (
    oldest(entered.map(({ entry, since }) => entry.enteredAt ?? Math.max(since, entry.editedAt))) ?? openedAt
  );
}

/** The same of what is done on the way, in a part of a screen that asks for other things, too: its newest entry counts. */
export const enteredAt = (screens: readonly string[], openedAt: number) =>
  Math.max(openedAt, ...on(screens.slice(-1)).map(({ entry }) => entry.editedAt));

/** Passwords only approve of the rest. */
const isOrder = ({ entry: { isSearch, note } }: Shown) =>
  !isSearch && (!note || Object.keys(note().values).length > 0);

/**
 * For a page that asks for something beside what it shows: that was ordered when the page opened. The returned function
 * lets it be ordered anew.
 */
export function useShownOrder(asksMore: boolean) {
  const [order] = useState(() => new ShownOrder());
  useEntered(asksMore ? order : undefined);
  return order.renew;
}

class ShownOrder implements Entry {
  editedAt = 0;
  enteredAt = moment();
  emptier = () => () => {};
  renew = () => {
    this.enteredAt = moment();
  };
}

/** Empties later what is entered on these screens now. */
export function emptierOf(screens: readonly string[]) {
  const emptiers = entriesOn(screens).map((entry) => entry.emptier());
  return () => emptiers.forEach((empty) => empty());
}
