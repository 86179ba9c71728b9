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
let known: string[] = [];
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
  // The pages of a flow share their header's title: the first heading that wasn't there before tells what is new.
  const heading =
    shown.find(({ name }) => !known.includes(name)) ?? shown.find(({ name }) => name === last) ?? shown[0];
  known = shown.map(({ name }) => name);
  last = heading?.name ?? '';
  readFrom(last, heading?.element ?? null);
}
