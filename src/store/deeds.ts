import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { once } from '../once';
import { isWordLeft } from '../platform/otherTabs';
import { storage } from '../platform/storage';
import { Watched } from '../Watched';
import {
  asRead,
  isOver,
  lastEndOf,
  letGo,
  mustBeAsked,
  openTries,
  readingOf,
  standingOf,
  united,
  withFact,
  type Deed,
  type Fact,
} from './deed';
import { isLike, keyOf, plain, type DeedKey, type DeedName } from './deedName';
import { readDeeds, screened } from './savedDeeds';
import { currentMember, onLogout } from './session';

/** What a look-up tells of a deed. */
export interface Found extends Pick<Fact, 'message'> {
  deed: DeedName;
  is: 'waits' | 'done' | 'off';
}

type Begun = Pick<Deed, 'name' | 'number' | 'words' | 'text' | 'isFollowed'> & Pick<Fact, 'message' | 'next'>;

/** How a try has ended. What waits for its code has a number now. */
export type End = Omit<Fact, 'of' | 'at'> & Pick<Deed, 'number'>;

const place = 'velmora-deeds';

let ids = 0;
/** Of facts that are noted at the same moment, these keep the order. */
const newId = () => String(++ids).padStart(6, '0') + Math.random().toString(36).slice(2);

/** The book of all that can't be undone. */
class Deeds extends Watched {
  list: readonly Deed[] = [];
  private isLoaded = false;
  private written = Promise.resolve();
  /** The tries of this start of the app: what runs elsewhere is told there. */
  private readonly own = new Set<string>();
  /** Those whose answer is on its way, with the screens from which they were sent. */
  private readonly running = new Map<string, string | undefined>();
  /** The pages that only say how something stands: the next start can open them again. */
  private readonly visits = new Set<string>();
  /** What tells of a page that its member has left before a code was given there. */
  private readonly reminders = new Set<string>();

  load = async () => {
    // A phone may begin the app's view anew, though its script has never ended: the screens that tell an end are gone.
    if (this.isLoaded) this.leaveScreens();
    else await this.takeOver();
  };

  /** Takes over what an earlier start has left. Until then, nothing is written over it. */
  takeOver = once(async () => {
    const left = readDeeds(JSON.parse((await storage.read(place)) || '[]'));
    this.isLoaded = true;
    // Who has duplicated a tab has its book, too, and its deeds run on there: the tabs ask one another.
    this.learn(...left.map((deed) => (storage.isShared && deed.member ? deed : letGo(deed))));
    this.write();
  });

  /** Notes a try. The returned function notes how it has ended, and whether a page is at it: else a notice tells. */
  begin({ message, next, ...begun }: Begun, screen?: string) {
    const of = newId();
    const deed: Deed = { ...begun, id: of, member: currentMember(), facts: [] };
    this.own.add(of);
    this.running.set(of, screen);
    this.learn(withFact(deed, { is: 'tried', of, message, next }));
    return ({ number, ...end }: End, hasPage: boolean) => {
      this.running.delete(of);
      const known = this.list.find(({ facts }) => facts.some((fact) => fact.of === of)) ?? deed;
      const ended = withFact({ ...known, number: number ?? known.number }, { ...end, of });
      const noted = hasPage ? ended : withFact(ended, { is: 'left', of });
      this.learn(noted);
      return noted;
    };
  }

  /** Takes over what another tab knows, or what was looked up. */
  learn = (...news: readonly Deed[]) => this.change([...this.list, ...news]);

  /** Takes over how a look-up has found it, which was asked for at that time. Its page may have been left since. */
  find({ deed, is, message }: Found, asked: number) {
    const { name, number } = keyOf(deed);
    if (!number) return this.settle(name, asked);
    const of = newId();
    // Another device may have sent it.
    const held = this.heldAs(number) ?? { id: of, number, member: currentMember(), facts: [] };
    this.learn(withFact(held, { is, message, of, asked }));
  }

  /** Whoever has looked since, or wanted it once more, needn't be asked about what had ended by then. */
  settle(name: string | undefined, time: number) {
    const isSettled = (deed: Deed) =>
      // Whoever has wanted it for one of several must still be asked about the others.
      deed.name?.split(' ').every((each) => isLike(each, name)) &&
      !deed.number &&
      (isOver(deed) || openTries(deed).length === 0) &&
      deed.facts.every((fact) => fact.is === 'read' || fact.at <= time);
    this.learn(...this.list.filter(isSettled).map((deed) => withFact(deed, { is: 'off', of: newId() })));
  }

  read = (...read: readonly Deed[]) => this.learn(...read.map(asRead));

  /** Its member leaves the page that asks for its code: from now on, a notice says how it stands. */
  leaveCodePage = (release: DeedName) => {
    const held = this.meantBy(keyOf(release));
    if (!held || isOver(held)) return;
    const of = newId();
    this.reminders.add(of);
    this.learn(withFact(letGo(held, this.isAnswered), { is: 'left', of }));
  };

  /** Whoever has just left the page knows where it is. */
  isReminder = (deed: Deed) => this.reminders.has(readingOf(deed));

  /** The deed that is meant by a number, or else the last one of that name. */
  meantBy = ({ name, number }: DeedKey) => (number ? this.heldAs(number) : this.lastLike(name));

  /** What a partner holds under this number, or has held. */
  private heldAs = (number: string) =>
    this.list.findLast(
      ({ member, ...deed }) => member === currentMember() && plain(deed.number) === plain(number),
    );

  /** As long as its member must be asked about it. */
  private lastLike = (name?: string) =>
    this.list.findLast((deed) => isLike(name, deed.name) && mustBeAsked(deed));

  /** What its member is asked about before the like of it is done once more. What waits wants its release. */
  earlier = (key: DeedKey) => {
    const earlier = this.meantBy(key);
    if (!earlier || !mustBeAsked(earlier)) return undefined;
    return key.number && standingOf(earlier).is === 'waits' ? undefined : earlier;
  };

  /** Whether another try than those that are on their way may have done it, though it is declined now. */
  isDoubted = (key: DeedKey) => {
    const meant = this.meantBy(key);
    if (!meant) return false;
    const open = openTries(meant);
    const others = { ...meant, facts: meant.facts.filter((fact) => !open.includes(fact)) };
    return standingOf(withFact(others, { is: 'declined', of: '' })).is !== 'off';
  };

  isOwn = (of: string) => this.own.has(of);

  /** Whether a page here awaits an answer, or asks for a code: the next start could do neither. */
  isUnderWay = () => {
    const isMeant = ({ of }: Fact) => this.own.has(of) && !this.visits.has(of);
    return this.list.some((deed) => !isOver(deed) && openTries(deed).some(isMeant));
  };

  /** Whether something is on its way from a screen: nobody changes it now, nor calls it off. */
  isSendingFrom = (screen?: string) => screen !== undefined && [...this.running.values()].includes(screen);

  /** With the session go the screens that tell an end, or ask for a code. */
  leaveScreens = () => {
    this.leavePages(this.list);
    this.write();
  };

  /** No page here is at these deeds any more. What is on its way goes on. */
  leavePages = (left: readonly Deed[]) => this.learn(...left.map((deed) => letGo(deed, this.isAnswered)));

  /** A page says how these stand, and counts as one more try of each. The returned function leaves it. */
  openPage = (held: readonly Deed[]) => {
    const of = newId();
    this.own.add(of);
    this.visits.add(of);
    const visited = held.map((deed) =>
      withFact(withFact(deed, { is: 'tried', of }), {
        is: 'waits',
        of,
        message: standingOf(deed).by?.message,
      }),
    );
    this.learn(...visited);
    return () => this.giveUp((left) => left === of);
  };

  /** Nobody is at these tries any more. */
  giveUp = (isMeant: (of: string) => boolean) => this.change(this.list.map((deed) => letGo(deed, isMeant)));

  /** If such a try is still open, its page asks for the code, or tells the end. */
  private isAnswered = (of: string) => this.own.has(of) && !this.running.has(of);

  /** The tries that another tab is at, which alone can tell whether it still is. */
  triesElsewhere = (deed: Deed) => openTries(deed).flatMap(({ of }) => (this.own.has(of) ? [] : of));

  /** What this tab can answer for. */
  ownWord = () =>
    this.list.flatMap((deed) => {
      const others = this.triesElsewhere(deed);
      const facts = deed.facts.filter(({ of }) => !others.includes(of));
      return facts.length > 0 ? { ...deed, facts } : [];
    });

  /** Resolves once all is where it outlasts the app, and the browser. */
  kept = async () => {
    await this.takeOver().catch(() => {});
    await Promise.all([this.written, isWordLeft()]);
  };

  private change(deeds: readonly Deed[]) {
    const list = united(deeds);
    if (JSON.stringify(list) === JSON.stringify(this.list)) return;
    this.list = list;
    this.write();
    this.changed();
  }

  /** At once, since the app can be closed at any moment. */
  private write() {
    if (!this.isLoaded) return;
    // Others could read it where its member has left, or hasn't signed in.
    const isExposed = ({ member }: Deed) => storage.isShared && (!member || member !== currentMember());
    const word = this.ownWord().map((deed) => (isExposed(deed) ? screened(deed) : deed));
    this.written = storage.write(place, JSON.stringify(word)).catch(() => {});
  }
}

export const deeds = new Deeds();
onLogout(deeds.leaveScreens);

export function useIsSending() {
  const screen = useContext(NavigationRouteContext)?.key;
  return useSyncExternalStore(deeds.watch, () => deeds.isSendingFrom(screen));
}

/** The last deed of this name, as long as it matters, from whichever screen or tab. */
export const useDeed = (name: DeedName) =>
  useSyncExternalStore(deeds.watch, () => deeds.meantBy(keyOf(name)));

/** What partners hold under numbers, of all that has this name. */
export function heldLike(name: DeedName, list = deeds.list) {
  const { name: called } = keyOf(name);
  return list.filter((deed) => deed.number && !isOver(deed) && isLike(deed.name, called));
}

/**
 * For the page that says how these stand, and does the rest: whoever leaves it before, signs out there or is cut off is told so
 * by a notice.
 */
export function useHeldPage(name: DeedName) {
  const list = useSyncExternalStore(deeds.watch, () => deeds.list);
  // One without an answer is told at once.
  const held = heldLike(name, list).filter((deed) => standingOf(deed).is !== 'unknown');
  const numbers = held.map(({ number }) => number).join();
  const open = useEffectEvent(() => deeds.openPage(held));
  useEffect(() => open(), [numbers]);
}

/** Changes whenever something has ended, be it without an answer. */
export const useLastEnd = () =>
  useSyncExternalStore(deeds.watch, () => Math.max(0, ...deeds.list.map(lastEndOf)));
