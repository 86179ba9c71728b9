import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  type Ref,
} from 'react';
import type { HostInstance, View } from 'react-native';

/** What a form can take its member to. */
export interface Focusable {
  focus: () => void;
  /** what is wrong with what stands in it, whatever the form's rules say */
  trouble?: string;
}

const secrets = new WeakSet<object>();

/** For the field of a password, by its ref: what is typed there is never written down. */
export function useSecrecy(ref: Ref<Focusable> | undefined, isSecret = false) {
  useLayoutEffect(() => {
    if (isSecret && ref) secrets.add(ref);
  }, [ref, isSecret]);
}

export const isSecret = (ref: Ref<Focusable>) => ref !== null && secrets.has(ref);

/** Brings a part of the screen into sight. A screen that scrolls gives it to the fields on it. */
export const SightContext = createContext((_part: HostInstance) => {});

/** Gives the box of a field in which nothing is typed: it is only brought into sight. */
export function useSight(ref: Ref<Focusable> | undefined) {
  const box = useRef<View>(null);
  const bringIntoSight = useContext(SightContext);
  useImperativeHandle(ref, () => ({ focus: () => box.current && bringIntoSight(box.current) }));
  return box;
}

/** Gives the box of what comes at its member's wish, and brings it into sight: the page's foot may lie over it. */
export function useArrival(isThere: boolean) {
  const box = useRef<View>(null);
  const bringIntoSight = useContext(SightContext);
  const show = useEffectEvent(() => box.current && bringIntoSight(box.current));
  useEffect(() => {
    if (isThere) show();
  }, [isThere]);
  return box;
}

/** For what scrolls: its refs, and the `SightContext` for the fields in it. */
export function useSightOf<Scroll extends { scrollTo: (to: { y: number }) => void }>() {
  const scroll = useRef<Scroll>(null);
  const content = useRef<View>(null);
  const bringIntoSight = (part: HostInstance) => {
    if (content.current) part.measureLayout(content.current, (_x, y) => scroll.current?.scrollTo({ y }));
  };
  return { scroll, content, bringIntoSight };
}
