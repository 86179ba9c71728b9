import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';

import { readableAfter, readFrom } from '../platform/screenReader';

interface Heading {
  name: string;
  element: HostInstance | null;
  isInFront: () => boolean;
}

const headings = new Set<Heading>();
let last = '';
/** those of the screen that was told of last, and of all that were there */
let known: string[] = [];
let mounted: string[] = [];
let telling: ReturnType<typeof setTimeout> | undefined;

/** For an element that says where one is. The screen's first one comes first. */
export function useHeading<Element extends HostInstance>(name: string) {
  const screen = useContext(NavigationContext);
  const element = useRef<Element>(null);
  useEffect(() => {
    if (!name) return;
    const heading = { name, element: element.current, isInFront: () => screen?.isFocused() ?? true };
    headings.add(heading);
    return () => {
      headings.delete(heading);
    };
  }, [name, screen]);
  return element;
}

/** Tells whoever hears the app, or reads the names of tabs, what has come: a screen, or a step on it. */
export function useNews(what: unknown) {
  useEffect(() => {
    if (!what) return;
    clearTimeout(telling);
    telling = setTimeout(tellHeading, readableAfter);
  }, [what]);
}

function tellHeading() {
  const shown = [...headings].filter(({ isInFront }) => isInFront());
  const newTo = (names: string[]) => shown.find(({ name }) => !names.includes(name));
  // The pages of a flow share their header's title, with its menu, too: the first heading that was nowhere before tells
  // what is new. A screen that comes back has none such.
  const heading = newTo(mounted) ?? newTo(known) ?? shown.find(({ name }) => name === last) ?? shown[0];
  known = shown.map(nameOf);
  mounted = [...headings].map(nameOf);
  last = heading?.name ?? '';
  readFrom(last, heading?.element ?? null);
}

const nameOf = ({ name }: Heading) => name;
