import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

/** What a member enters into: a form, or a list of them. */
interface Entry {
  /** when something was entered last */
  editedAt: number;
  /** Empties later what is entered now, unless it is something else by then. */
  emptier: () => () => void;
}

/** What stands on each open screen, by the key of its route. */
const entries = new Map<string, Set<Entry>>();

/** Lets the requests of a screen know of its form. */
export function useEntered(entry: Entry) {
  const screen = useContext(NavigationRouteContext)?.key;
  useEffect(() => {
    if (screen === undefined) return;
    const onScreen = entries.get(screen) ?? new Set();
    entries.set(screen, onScreen.add(entry));
    return () => {
      onScreen.delete(entry);
      if (onScreen.size === 0) entries.delete(screen);
    };
  }, [screen, entry]);
}

const on = (screens: readonly string[]) => screens.flatMap((screen) => [...(entries.get(screen) ?? [])]);

export const lastEdit = (screen: string) => Math.max(0, ...on([screen]).map(({ editedAt }) => editedAt));

/** Empties later what is entered on these screens now. */
export function emptierOf(screens: readonly string[]) {
  const emptiers = on(screens).map((entry) => entry.emptier());
  return () => emptiers.forEach((empty) => empty());
}
