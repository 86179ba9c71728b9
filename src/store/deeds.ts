import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';

import { once } from '../once';
import { shownAlert } from '../platform/alert';
import { isBehind } from '../platform/isBehind';
import { isWordLeft } from '../platform/otherTabs';
import { storage } from '../platform/storage';
import { Watched } from '../Watched';
import {
  asRead,
  isOver,
  isUntold,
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

type Begun = Pick<Deed, 'name' | 'number' | 'words' | 'text'> & Pick<Fact, 'message' | 'next'>;

/** How a try has ended. What waits for its code has a number now. */
export type End = Omit<Fact, 'of' | 'at'> & Pick<Deed, 'number'>;

const place = 'velmora-deeds';

const newId = () => Math.random().toString(36).slice(2);

/** The book of all that can't be undone. */
class Deeds extends Watched {
  list: readonly Deed[] = [];
  private isLoaded = false;
  private written = Promise.resolve();
  /** The tries of this start of the app: what runs elsewhere is told there. */
  private readonly own = new Set<string>();
  /** Those whose answer is on its way, with the screens from which they were sent. */
  private readonly running = new Map<string, string | undefined>();
  /** The deeds whose end stands on a screen behind another app, or a notice. */
  private readonly covered = new Set<string>();
  /** What tells of a page that its member has left before a code was given there. */
  private readonly reminders = new Set<string>();

  load = async () => {
    // A phone may begin the app's view anew, though its script has never ended: the screens that tell an end are gone.
    if (this.isLoaded) this.leaveScreens();
    else await this.takeOver();
  };

  /** Takes over what an earlier start has left. Until then, nothing is written over it. */
  private takeOver = once(async () => {
    const left = readDeeds(JSON.parse((await storage.read(place)) || '[]'));
    this.isLoaded = true;
    // Who has duplicated a tab has its book, too, and its deeds run on there: the tabs ask one another.
    this.learn(...left.map((deed) => (storage.isShared && deed.member ? deed : letGo(deed))));
    this.write();
  });

  /** Notes a try. The returned function notes how it has ended, and whether a screen tells its member. */
  begin({ message, next, ...begun }: Begun, screen?: string) {
    const of = newId();
    const deed: Deed = { ...begun, id: of, member: currentMember(), facts: [] };
    this.own.add(of);
    this.running.set(of, screen);
    this.learn(withFact(deed, { is: 'tried', of, message, next }));
    return ({ number, ...end }: End, isTold: boolean) => {
      this.running.delete(of);
      const known = this.list.find(({ facts }) => facts.some((fact) => fact.of === of)) ?? deed;
      const ended = withFact({ ...known, number: number ?? known.number }, { ...end, of });
      if (!isTold) return this.learn(withFact(ended, { is: 'left', of }));
      // What waits is read once its page was left.
      if (standingOf(ended).is === 'waits') this.learn(ended);
      else this.show(ended);
    };
  }

  /** A screen says how it stands. It may lie behind another app, or a notice. */
  show(deed: Deed) {
    const isCovered = isBehind() || shownAlert();
    if (isCovered) this.covered.add(deed.id);
    this.learn(isCovered ? deed : asRead(deed));
  }

  /** Takes over what another tab knows, or what was looked up. */
  learn = (...news: readonly Deed[]) => this.change([...this.list, ...news]);

  /** Takes over how a look-up has found it, which was asked for at that time. Its page may have been left since. */
  find({ deed, is, message }: Found, asked: number) {
    const { name, number } = keyOf(deed);
    if (!number) return this.settle(name, asked);
    const of = newId();
    // Another device may have sent it.
    const held = this.last({ number }) ?? { id: of, number, member: currentMember(), facts: [] };
    this.learn(withFact(held, { is, message, of, asked }));
  }

  /** Whoever has looked since, or wanted it once more, needn't be asked about what had ended by then. */
  settle(name: string | undefined, time: number) {
    const isSettled = (deed: Deed) =>
      // Whoever has wanted it for one of several must still be asked about the others.
      deed.name?.split(' ').every((each) => isLike(each, name)) &&
      !deed.number &&
      openTries(deed).length === 0 &&
      deed.facts.every(({ at }) => at <= time);
    this.learn(...this.list.filter(isSettled).map((deed) => withFact(deed, { is: 'off', of: newId() })));
  }

  read = (deed: Deed) => this.learn(asRead(deed));

  /** Whoever comes back to the app, or has closed what lay over it, sees what its screens tell. */
  see = () => {
    const seen = this.list.filter(({ id }) => this.covered.has(id));
    this.covered.clear();
    this.learn(...seen.map(asRead));
  };

  /** How nobody has told yet that it stands. */
  untold = () => this.list.filter((deed) => isUntold(deed) && !this.covered.has(deed.id));

  /** Its member leaves the page that asks for its code: from now on, a notice says how it stands. */
  leave = (release: DeedName) => {
    const held = this.last(keyOf(release));
    if (!held || isOver(held)) return;
    const of = newId();
    this.reminders.add(of);
    this.learn(withFact(letGo(held, this.isAnswered), { is: 'left', of }));
  };

  /** Whoever has just left the page knows where it is. */
  isReminder = (deed: Deed) => this.reminders.has(readingOf(deed));

  /** The last like it that its member must be asked about. What a partner holds is found by its number for longer. */
  last = ({ name, number }: DeedKey) =>
    this.list.findLast((deed) =>
      number ? isHeldAs(number, deed) : isLike(name, deed.name) && mustBeAsked(deed),
    );

  /** What its member is asked about before the like of it is done once more. What waits wants its release. */
  earlier = (key: DeedKey) => {
    const last = this.last(key);
    if (!last || !mustBeAsked(last)) return undefined;
    return key.number && standingOf(last).is === 'waits' ? undefined : last;
  };

  /** Whether another try than those that are on their way may have done it, though it is declined now. */
  isDoubted = (key: DeedKey) => {
    const last = this.last(key);
    if (!last) return false;
    const open = openTries(last);
    const others = { ...last, facts: last.facts.filter((fact) => !open.includes(fact)) };
    return standingOf(withFact(others, { is: 'declined', of: '' })).is !== 'off';
  };

  isOwn = (of: string) => this.own.has(of);

  /** Whether something is on its way from a screen: nobody changes it now, nor calls it off. */
  isSendingFrom = (screen?: string) => screen !== undefined && [...this.running.values()].includes(screen);

  /** With the session go the screens that tell an end, or ask for a code. What is on its way goes on. */
  leaveScreens = () => {
    this.covered.clear();
    this.letGo(this.isAnswered);
    this.write();
  };

  /** Nobody hears the answers to these tries any more, nor asks for their codes. */
  letGo = (isMeant: (of: string) => boolean) => this.change(this.list.map((deed) => letGo(deed, isMeant)));

  /** If such a try is still open, its page alone asks for the code. */
  private isAnswered = (of: string) => this.own.has(of) && !this.running.has(of);

  /** The tries that another tab is at, which alone can tell whether it still is. */
  triesElsewhere = (deed: Deed) =>
    isOver(deed) ? [] : openTries(deed).flatMap(({ of }) => (this.own.has(of) ? [] : of));

  /** What this tab can answer for. */
  ownWord = () =>
    this.list.flatMap((deed) => {
      const others = this.triesElsewhere(deed);
      const facts = deed.facts.filter(({ of }) => !others.includes(of));
      return facts.length > 0 ? { ...deed, facts } : [];
    });

  /** Resolves once all is where it outlasts the app, and the browser. */
  kept = async () => {
    // A phone may have refused its key as the app was started.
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

const isHeldAs = (number: string, { member, ...deed }: Deed) =>
  member === currentMember() && plain(deed.number) === plain(number);

export const deeds = new Deeds();
onLogout(deeds.leaveScreens);

export function useIsSending() {
  const screen = useContext(NavigationRouteContext)?.key;
  return useSyncExternalStore(deeds.watch, () => deeds.isSendingFrom(screen));
}

/** The last deed of this name, as long as it matters, from whichever screen or tab. */
export const useDeed = (name: DeedName) => useSyncExternalStore(deeds.watch, () => deeds.last(keyOf(name)));

/** Changes whenever something has ended. */
export const useLastEnd = () =>
  useSyncExternalStore(deeds.watch, () => Math.max(0, ...deeds.list.map(lastEndOf)));
