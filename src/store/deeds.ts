import { NavigationRouteContext } from '@react-navigation/native';
import { md5 } from 'js-md5';
import { useContext, useSyncExternalStore } from 'react';
import { boolean, custom, number } from 'valibot';

import { listOf, maybe, read, record, shown, text, words, type Carried } from '../api/answers';
import { manila } from '../manila';
import type { Route } from '../navigation/routes';
import { storage } from '../platform/storage';
import { Watched } from '../Watched';
import { currentMember, onLogout } from './session';

/** What no clear answer means, and where the member can look. */
export interface Unclear {
  message: string;
  look?: { label: string; route: Route };
}

/** What a member calls something that can't be undone. */
export interface DeedWords {
  service: string;
  /** whom it is for, or what */
  whom?: string;
  /** how much, or which */
  sum?: string;
}

/** By it two are the same to a member. Nothing belongs here that a server or the calendar may change. */
export interface DeedName extends DeedWords {
  /** Tells whom it is for, and is never shown: `whom` may be the name of several, or be spelled in many ways. */
  key?: readonly Carried[];
}

/** Something that was asked for and can't be undone, as its member knows it. */
export interface Deed extends Unclear {
  /** Those of one name are the same to a member. */
  name?: string;
  /** nothing where the message says it */
  words?: DeedWords;
  /** who has to hear of it: nobody in particular is a visitor, who registers */
  member: string;
  /** the screen from which it is sent, by the key of its route */
  screen?: string;
  begun: number;
  ended?: number;
  /** Nobody knows whether it was done. */
  isUnclear?: boolean;
  /** Its end has still to be told, by the message. */
  isUnread?: boolean;
  /** what the member wrote, which nobody else may read */
  text?: string;
}

/** For how long a member is asked before the same is done once more. */
const shortWhile = 10 * 60_000;

const place = 'velmora-deeds';

/** Another release may have written them. */
const saved = listOf(
  record({
    name: maybe(text),
    words: maybe(record({ service: text, whom: maybe(text), sum: maybe(text) })),
    member: words,
    begun: number(),
    ended: maybe(number()),
    isUnclear: maybe(boolean()),
    isUnread: maybe(boolean()),
    message: text,
    look: maybe(record({ label: text, route: custom<Route>(Array.isArray) })),
    text: maybe(text),
  }),
);

/** All that is under way for good, was done a short while ago, or has still to be told. */
class Deeds extends Watched {
  list: readonly Deed[] = [];

  /** Takes over what an earlier start of the app has left. What ran then was cut off. */
  load = async () => {
    const left = read(saved, JSON.parse((await storage.read(place)) || '[]'));
    const cutOff = { ended: Date.now(), isUnclear: true, isUnread: true };
    this.change([...left.map((deed) => (deed.ended ? deed : { ...deed, ...cutOff })), ...this.list]);
  };

  /** Notes what begins, which is true if the app is closed now. The returned function notes how it has ended. */
  begin(deed: Deed) {
    let known = deed;
    this.change([...this.list, deed]);
    return (end: Partial<Deed> = {}) => {
      const ended = { ...known, ...end, ended: Date.now() };
      this.change(this.list.map((each) => (each === known ? ended : each)));
      known = ended;
    };
  }

  read = (deed: Deed) =>
    this.change(this.list.map((each) => (each === deed ? { ...deed, isUnread: false } : each)));

  /** The like of what is asked for: it still runs, nobody knows its end, or it was done a short while ago. */
  earlier = (name: string) => this.list.filter((deed) => deed.name === name && isFresh(deed)).at(-1);

  /** With its session, a member forgets what is known to be done. */
  forget = () =>
    this.change(this.list.filter(({ ended, isUnread, isUnclear }) => !ended || isUnread || isUnclear));

  /** Written down at once, since the app can be closed at any moment. */
  private change(list: readonly Deed[]) {
    this.list = list.filter((deed) => deed.isUnread || (deed.name ? isFresh(deed) : !deed.ended));
    const written = this.list.map((deed) =>
      storage.isShared && deed.member !== currentMember() ? { ...deed, text: undefined } : deed,
    );
    write(JSON.stringify(written)).catch(() => {});
    this.changed();
  }
}

const write = async (text: string) => storage.write(place, text);

const isFresh = ({ ended, isUnclear }: Deed) =>
  !ended || isUnclear || Math.abs(Date.now() - ended) < shortWhile;

export const deeds = new Deeds();
onLogout(deeds.forget);

/** A deed in words, with the time to the second: Reports name no recipient. */
export const timed = ({ words, begun }: Pick<Deed, 'words' | 'begun'>) =>
  [words?.service, words?.whom, words?.sum, manila(begun).format('MMM D, h:mm:ss A')]
    .filter(Boolean)
    .join(', ');

/** Tells a deed from all others, whatever of it nobody else may read. */
export const nameOf = ({ service, whom, sum, key = [whom] }: DeedName) =>
  md5(JSON.stringify([currentMember(), service, sum, ...key.map(plain)])).slice(0, 16);

/** A name, number or code, however it was typed. */
const plain = (said: Carried) =>
  shown(said)
    .replace(/[\s./-]/g, '')
    .toUpperCase();

/** Whether something that is for good is on its way from a screen: nobody changes it now, nor calls it off. */
export const isSendingFrom = (screen?: string) =>
  deeds.list.some((deed) => !deed.ended && deed.screen !== undefined && deed.screen === screen);

export function useIsSending() {
  const screen = useContext(NavigationRouteContext)?.key;
  return useSyncExternalStore(deeds.watch, () => isSendingFrom(screen));
}

/** Whether nobody knows how the last one of this name has ended. */
export const useIsUnclear = (name: DeedName) =>
  useSyncExternalStore(deeds.watch, () => Boolean(deeds.earlier(nameOf(name))?.isUnclear));

/** Changes whenever something that is for good has ended. */
export const useLastEnd = () =>
  useSyncExternalStore(deeds.watch, () => Math.max(0, ...deeds.list.map(({ ended = 0 }) => ended)));
