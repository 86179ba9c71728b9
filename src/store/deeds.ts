import { NavigationRouteContext } from '@react-navigation/native';
import { md5 } from 'js-md5';
import { useContext, useSyncExternalStore } from 'react';
import { boolean, custom, number, optional } from 'valibot';

import { listOf, maybe, read, record, shown, text, words, type Carried } from '../api/answers';
import { manila } from '../manila';
import type { Route } from '../navigation/routes';
import { storage } from '../platform/storage';
import { Watched } from '../Watched';
import { ownPart } from './sayings';
import { currentMember, onLogout } from './session';

/** What no clear answer means, and where the member can look. */
export interface Unclear {
  message: string;
  look?: { label: string; route: Route };
}

/** What is left to do once something was done, such as to type a code, and where. */
export interface Next extends Unclear {
  /** the name of what does it: once that was done, nothing is left */
  until?: string;
}

/** What a member calls something that can't be undone. */
export interface DeedWords {
  service: string;
  /** whom it is for, or what */
  whom?: string;
  /** how much, or which */
  sum?: string;
}

interface Known extends DeedWords {
  /** what the wallet that pays held before */
  balance?: string;
}

/** By it two are the same to a member. Nothing belongs here that a server or the calendar may change. */
export interface DeedName extends DeedWords {
  /** Tells whom it is for, and is never shown: `whom` may be the name of several, or be spelled in many ways. */
  key?: readonly Carried[];
  /** The same for each, where it is for several: whoever is among them again would have it twice. */
  keys?: readonly (readonly Carried[])[];
  /**
   * The same as `service` and `sum`, where a server words them, and may do so otherwise the next time: its codes say it. If
   * the last is missing, the words do.
   */
  what?: readonly Carried[];
  /** Which pays, by its place or name: the peso wallet unless told otherwise. */
  wallet?: number | string;
}

/** Something that was asked for and can't be undone, as its member knows it. */
export interface Deed extends Unclear {
  id: string;
  /** Those of one name are the same to a member. Where it is for several, it holds a name for each. */
  name?: string;
  /** nothing where the message says it */
  words?: Known;
  /** who has to hear of it: nobody in particular is a visitor, who registers */
  member: string;
  /** the screen from which it is sent, by the key of its route */
  screen?: string;
  begun: number;
  ended?: number;
  /** Nobody knows whether it was done. */
  isUnclear?: boolean;
  next?: Next;
  /** Its end has still to be told, by the message. */
  isUnread?: boolean;
  /** Its end is told on the screen, but since then another app has been in front. */
  isUnseen?: boolean;
  /** what the member wrote, which nobody else may read */
  text?: string;
}

/** For how long a member is asked before the same is done once more: after it was done, or maybe was. */
const shortWhile = 10 * 60_000;
const day = 24 * 60 * 60_000;

const place = 'velmora-deeds';

const newId = () => Math.random().toString(36).slice(2);

const look = maybe(record({ label: text, route: custom<Route>(Array.isArray) }));

/** Another release may have written them. */
export const savedDeeds = listOf(
  record({
    id: optional(text, newId),
    name: maybe(text),
    words: maybe(record({ service: text, whom: maybe(text), sum: maybe(text), balance: maybe(text) })),
    member: words,
    begun: number(),
    ended: maybe(number()),
    isUnclear: maybe(boolean()),
    isUnread: maybe(boolean()),
    isUnseen: maybe(boolean()),
    next: maybe(record({ message: text, look, until: maybe(text) })),
    message: text,
    look,
    text: maybe(text),
  }),
);

/** All that is under way for good, was done a short while ago or may have been, and whose end nobody has seen. */
class Deeds extends Watched {
  list: readonly Deed[] = [];
  private isLoaded = false;
  /** What was begun since the app has started: the others' screens are gone, or in another tab. */
  private readonly own = new Set<string>();

  /** Takes over what an earlier start of the app has left. Until then, nothing is written over it. */
  load = async () => {
    // A phone may begin the app's view anew, though its script has never ended: the screens that tell an end are gone.
    if (this.isLoaded) return this.leave();
    const written = (await storage.read(place)) || '[]';
    this.isLoaded = true;
    const left = read(savedDeeds, JSON.parse(written)).map(cutOff).map(screenless);
    this.change([...left, ...this.list]);
    this.doubtWaiting(left);
  };

  /** Notes what begins, which is true if the app is closed now. The returned function notes how it has ended. */
  begin(deed: Omit<Deed, 'id'>) {
    const id = newId();
    this.own.add(id);
    this.change([...this.list, { ...deed, id }]);
    return (end: Partial<Deed> = {}) => this.update((each) => each.id === id, { ...end, ended: Date.now() });
  }

  read = ({ id }: Deed) => this.update((each) => each.id === id, { isUnread: false, isUnseen: false });

  /** Whoever comes back to the app sees what its screens tell. */
  see = () => this.update((deed) => deed.isUnseen && this.isOwn(deed), { isUnseen: false });

  /** Once the like of it was done, nobody asks any more what became of it. */
  settle = (name: string) => {
    this.update((deed) => deed.isUnclear && isLike(name, deed.name), { isUnclear: false });
    const done = { next: undefined, isUnclear: false, ended: Date.now() };
    this.update(({ next }) => next?.until === name, done);
  };

  /** What has waited for it may be done, too. The first doubt says best where to look. */
  doubt = (until: string, unclear: Unclear) =>
    this.update(({ next, isUnclear }) => next?.until === until && !isUnclear, {
      ...unclear,
      isUnclear: true,
    });

  /** The same for whatever was cut off in an earlier start of the app, or in another tab. */
  private doubtWaiting(news: readonly Deed[]) {
    for (const { name, isUnclear, message, look } of news) {
      if (name && isUnclear) this.doubt(name, { message, look });
    }
  }

  /** Whoever has asked since how it stands needn't be asked about it any more. */
  forget = (name: string, asked: number) => {
    this.update((deed) => deed.name === name && deed.ended && deed.ended <= asked, { name: undefined });
    // What has waited for it still does.
    this.update(({ next, isUnclear }) => next?.until === name && isUnclear, { isUnclear: false });
  };

  /**
   * What has waited for it was declined: nobody needs to be asked about it. If it may have been done before, only who has
   * looked it up is sure.
   */
  undo = (until: string, isSure = false) =>
    this.update(({ next, isUnclear }) => next?.until === until && (isSure || !isUnclear), {
      name: undefined,
    });

  isOwn = ({ id }: Deed) => this.own.has(id);

  /** The like of what is asked for: it still runs, nobody knows its end, or it was done a short while ago. */
  earlier = (name: string) => this.list.filter((deed) => isLike(name, deed.name) && isFresh(deed)).at(-1);

  /** Whether the like of it may have been done. */
  isDoubted = (name: string) => this.list.some((deed) => deed.isUnclear && isLike(name, deed.name));

  /** Takes over what another tab knows. Of what was begun here, that is only whether its end was read. */
  hear = (news: readonly Deed[]) => {
    const others = news.filter((deed) => !this.isOwn(deed));
    const isOld = ({ id }: Deed) => others.some((deed) => deed.id === id);
    this.change([...this.list.filter((deed) => !isOld(deed)), ...others]);
    this.doubtWaiting(others);
    const isRead = ({ ended, isUnread, isUnseen }: Deed) => ended && !isUnread && !isUnseen;
    news.filter((deed) => this.isOwn(deed) && isRead(deed)).forEach(this.read);
  };

  /** With the session go the screens that tell an end. */
  leave = () => this.change(this.list.map(screenless));

  private update(isMeant: (deed: Deed) => unknown, change: Partial<Deed>) {
    if (this.list.some(isMeant)) {
      this.change(this.list.map((each) => (isMeant(each) ? { ...each, ...change } : each)));
    }
  }

  /** Written down at once, since the app can be closed at any moment. */
  private change(list: readonly Deed[]) {
    this.list = list.filter(
      (deed) => deed.isUnread || deed.isUnseen || (deed.name ? isFresh(deed) : !deed.ended),
    );
    const written = this.list.filter((deed) => deed.ended || this.isOwn(deed)).map(forStorage);
    if (this.isLoaded) write(JSON.stringify(written)).catch(() => {});
    this.changed();
  }
}

const write = async (text: string) => storage.write(place, text);

const isFresh = ({ ended, isUnclear, next }: Deed) =>
  !ended || Math.abs(Date.now() - ended) < (isUnclear || next?.until ? day : shortWhile);

/** What becomes of it when the app is closed. */
export const cutOff = (deed: Deed): Deed =>
  deed.ended ? deed : { ...deed, ended: Date.now(), isUnclear: true, isUnread: true };

const screenless = (deed: Deed): Deed =>
  deed.isUnseen ? { ...deed, isUnseen: false, isUnread: true } : deed;

/** Others could read it where its member has left, or hasn't signed in. */
const forStorage = (deed: Deed) =>
  storage.isShared && (!deed.member || deed.member !== currentMember()) ? screened(deed) : deed;

/** All that others may find of it: the service, the time, and the numbers of a receipt. */
export function screened(deed: Deed): Deed {
  const { words, message, next, isUnclear } = deed;
  const waits = next?.until ? { message: 'This waits for its code.', until: next.until } : undefined;
  return {
    ...deed,
    words: words && { service: words.service },
    // Its number is the member's own. Without that, it is asked about like one whose end nobody knows.
    isUnclear: isUnclear || Boolean(waits),
    next: waits,
    message: ownPart(message),
    text: undefined,
  };
}

export const deeds = new Deeds();
onLogout(deeds.leave);

/** A deed in words, line by line, with the time to the second: Reports name no recipient. */
export const inWords = ({ words, begun }: Pick<Deed, 'words' | 'begun'>) =>
  [words && linesOf(words), manila(begun).format('MMM D, h:mm:ss A')].filter(Boolean).join('\n');

export const linesOf = ({ service, whom, sum }: DeedWords) => [service, whom, sum].filter(Boolean).join('\n');

/** What no clear answer to it means. What the wallet held says nothing once something else may have changed it. */
export function unclearWords(deed: Deed) {
  const { message, words, begun } = deed;
  const isAlone = deeds.list.every((other) => other.id === deed.id || (other.ended ?? Infinity) < begun);
  const isRecent = Math.abs(Date.now() - begun) < shortWhile;
  if (!words?.balance || !isAlone || !isRecent) return message;
  return `${message}\n\nBefore it, you had ${words.balance}.`;
}

/** Tells a deed from all others, whatever of it nobody else may read. */
export const nameOf = ({ service, whom, sum, what, key = [whom], keys = [key] }: DeedName) =>
  keys
    .map((each) => {
      const called = what && shown(what.at(-1)) ? what.map(shown) : [service, sum];
      return md5(JSON.stringify([currentMember(), ...called, ...each.map(plain)])).slice(0, 16);
    })
    .join(' ');

/** Whether two deeds are the same to a member, at least for one of those whom they are for. */
export const isLike = (name: string, other = '') =>
  name.split(' ').some((each) => other.split(' ').includes(each));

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

/** Whether the last one of this name was done a short while ago, from whichever screen. */
export const useIsDone = (name: DeedName) =>
  useSyncExternalStore(deeds.watch, () => {
    const last = deeds.earlier(nameOf(name));
    return Boolean(last?.ended && !last.isUnclear);
  });

/** Changes whenever something that is for good has ended. */
export const useLastEnd = () =>
  useSyncExternalStore(deeds.watch, () => Math.max(0, ...deeds.list.map(({ ended = 0 }) => ended)));
