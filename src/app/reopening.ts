import type { InitialState, NavigationState, PartialState } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { noteEntries, recallEntries, type Notes } from '../forms/entered';
import { lateOf, NavigationService } from '../navigation/NavigationService';
import { isBehind } from '../platform/isBehind';
import { isReturn } from '../platform/isReturn';
import { onLeavingForeground } from '../platform/leavingForeground';
import { returnedPicture } from '../platform/returnedPicture';
import { storage } from '../platform/storage';
import { useForeground } from '../platform/useForeground';
import { deeds } from '../store/deeds';
import { currentMember, onLogout } from '../store/session';

type State = NavigationState | PartialState<NavigationState>;

/** Where a member has left the app, and what stood there. */
interface Place {
  member: string;
  leftAt: number;
  routes: InitialState;
  entered: Notes;
}

const name = 'velmora-place';

/** Nobody who comes back later has only looked something up. */
const patience = 30 * 60_000;

let isNoted = false;
let place: Place | undefined;

/**
 * Phones with little memory close the app behind another, where members look up a code, a name or a picture for it; browsers
 * do so with a tab. Their place is written down, and the next start opens it again. The returned value is that place for the
 * navigation.
 */
export function useReopening() {
  const [routes] = useState(routesOnce);
  useEffect(() => onceAway(notePlace), []);
  useForeground(forgetPlace);
  // What is sent for good behind another app empties its form: nobody shall find it filled again.
  useEffect(() => deeds.watch(() => deeds.isUnderWay() && forgetPlace()), []);
  return routes;
}

/** A screen that breaks the app must not come back with it. */
function routesOnce() {
  const reopened = place;
  place = undefined;
  forgetPlace();
  return reopened?.routes;
}

/** Reads the place at a start, and tells whether there is one. */
export async function recallPlace() {
  const text = await storage.read(name);
  if (!text) return false;
  await storage.write(name, '');
  if (!isReturn) return false;
  const found: Place = JSON.parse(text, revived);
  const isFresh = Date.now() - found.leftAt < patience;
  if (!isFresh || found.member !== currentMember()) return false;
  for (const { awaited, values } of Object.values(found.entered).flat()) {
    if (awaited) values[awaited] = (await returnedPicture(found.leftAt)) ?? values[awaited];
  }
  recallEntries(found.entered);
  place = found;
  // Until it has opened, the next start needs it, too.
  const stop = onceAway(() => (place ? write(place) : stop()));
  return true;
}

/** Whoever turns away while the app starts may be gone before anything listens. */
function onceAway(note: () => void) {
  if (isBehind()) note();
  return onLeavingForeground(note);
}

function notePlace() {
  const state = NavigationService.getState();
  if (!state || deeds.isUnderWay()) return;
  write({ member: currentMember(), routes: asLeft(state), entered: noteEntries() });
}

function write(left: Omit<Place, 'leftAt'>) {
  isNoted = true;
  storage.write(name, JSON.stringify({ ...left, leftAt: Date.now() }, writable)).catch(() => {});
}

/**
 * A stack still has the parameters that opened it once, and would go back to that screen. One that came late must know it,
 * or it would end what lies beneath.
 */
const asLeft = ({ routes, index }: State): PartialState<NavigationState> => ({
  index,
  routes: routes.map((route) => {
    const { name, key, params, state } = route;
    if (!state) return { name, key, params };
    const late = lateOf(route);
    return { name, key, params: late ? { params: { late } } : undefined, state: asLeft(state) };
  }),
});

function forgetPlace() {
  if (!isNoted) return;
  isNoted = false;
  storage.write(name, '').catch(() => {});
}

// What the next member leaves is their own.
onLogout(() => recallEntries({}));

const date = '@date';

/** Dates come back as dates. A picture that a browser holds for its page ends with that: it has to be chosen again. */
function writable(this: Record<string, unknown>, key: string, value: unknown) {
  const own = this[key];
  if (own instanceof Date) return { [date]: own.getTime() };
  return isOfPage(value) ? undefined : value;
}

const isOfPage = (value: unknown) =>
  typeof value === 'object' && value !== null && 'uri' in value && String(value.uri).startsWith('blob:');

const revived = (_key: string, value: unknown) =>
  typeof value === 'object' && value && date in value ? new Date(Number(value[date])) : value;
