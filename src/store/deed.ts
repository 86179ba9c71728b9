import { boolean, number, picklist, pipe, regex, string, type InferOutput } from 'valibot';

import { listOf, maybe, record, text, words } from '../api/answers';
import { serverPatience } from '../inTime';
import { plain } from './deedName';

/** Anyone may have written it into a browser: it must not say anything. */
const receiptNumber = maybe(pipe(string(), regex(/^\S{1,100}$/)));

/** What can be known of a deed. */
const kinds = [
  'tried', // the order, or a code that releases it, is sent
  'waits', // for its code
  'done',
  'refused', // that try has changed nothing
  'declined', // what waits won't be done, unless a try without an answer has done it
  'left', // no page is at that try any more: none awaits its answer, asks for its code, or tells its end
  'off', // nobody needs to be asked about it, whether it was done or not
  'read', // by its member
] as const;

/**
 * Facts are only ever added: so tabs, starts of the app, look-ups and late answers may meet in any order, and all come to the
 * same.
 */
const fact = record({
  is: picklist(kinds),
  /** which try, look-up or page says so; of a 'read', what was read, as `readingOf` calls it */
  of: text,
  at: number(),
  /** Tells it to who hasn't seen it; of a try, that its answer was lost; of that loss, what the server said. */
  message: maybe(text),
  /** of a try: what is left to do after it */
  next: maybe(text),
  /** the numbers on its receipt */
  reference: receiptNumber,
  transaction: receiptNumber,
  /** of a look-up: since when it was under way */
  asked: maybe(number()),
  /** of a try that was left: how long it may still be under way */
  until: maybe(number()),
});
export type Fact = InferOutput<typeof fact>;

export const deed = record({
  id: text,
  /** who has to hear of it: nobody in particular is a visitor, who registers */
  member: words,
  /**
   * Those of one name are the same to a member. Where it is for several, it holds a name for each. What another device has
   * sent, and is released here, has none.
   */
  name: maybe(text),
  /** by which a partner holds it until a code releases it */
  number: receiptNumber,
  /** nothing where its messages say it; with what the wallet that pays held before */
  words: maybe(record({ service: text, whom: maybe(text), sum: maybe(text), balance: maybe(text) })),
  /** what the member wrote, which nobody else may read */
  text: maybe(text),
  /** Its member is asked before its like, however long ago it was. */
  isFollowed: maybe(boolean()),
  facts: listOf(fact),
});
/** Something that was asked for and can't be undone. */
export type Deed = InferOutput<typeof deed>;

/** All that is asked, told and offered about a deed follows from how it stands. */
type Standing = 'runs' | 'unknown' | 'waits' | 'done' | 'off';

/** How a deed stands, and the fact that says so: the first row below that has one. */
export function standingOf({ facts }: Pick<Deed, 'facts'>): { is: Standing; by?: Fact } {
  const last = (is: Fact['is'], holds = (_: Fact) => true) =>
    facts.findLast((fact) => fact.is === is && holds(fact));
  const lookedUp = Math.max(0, ...facts.map(({ asked = 0 }) => asked));
  const declined = last('declined', ({ at }) => at > lookedUp);
  const endOf = ({ of }: Fact) =>
    facts.find((fact) => fact.of === of && ['waits', 'refused', 'declined'].includes(fact.is)) ??
    facts.find((fact) => fact.of === of && fact.is === 'left');
  /** It has no answer, and may have done it since the last look-up. */
  const isLost = (tried: Fact) => {
    const end = endOf(tried);
    if (end?.is !== 'left') return false;
    // What had been declined before can't have been done.
    if (declined && declined.at < tried.at) return false;
    // A code is also declined where this try has used it up, though the last look-up came too early to tell.
    const lastChance = end.until ?? end.at + (declined ? serverPatience : 0);
    return lastChance > lookedUp;
  };
  const standings: [Standing, Fact | undefined][] = [
    ['done', last('done')],
    // A later look-up may find it otherwise.
    ['off', last('off', ({ asked = Infinity }) => asked >= lookedUp)],
    ['runs', last('tried', (tried) => !endOf(tried))],
    ['unknown', last('tried', isLost)],
    ['off', declined],
    ['waits', last('waits')],
  ];
  const [is, by] = standings.find(([, fact]) => fact) ?? ['off', last('refused')];
  return { is, by };
}

/** Else a partner's own number has to be written down, which may take until its member goes on: no other page shows it. */
export const isInReports = (deed: Deed) => !standingOf(deed).by?.reference;

export const isOver = (deed: Deed) => ['done', 'off'].includes(standingOf(deed).is);

/** The tries that a page is at: it awaits the answer, asks for the code, or tells what was done until that was read. */
export function openTries(deed: Deed) {
  const { facts } = deed;
  const isOpen = (is?: Fact['is']) =>
    is === 'tried' || (is === 'waits' && !isOver(deed)) || (is === 'done' && !isRead(deed));
  return facts.filter(({ is, of }) => is === 'tried' && isOpen(facts.findLast((fact) => fact.of === of)?.is));
}

/** Under what a 'read' is noted: an end is read once, as 'done'; all else anew for each try or page that was left. */
export const readingOf = (deed: Deed) =>
  isOver(deed) ? standingOf(deed).is : (deed.facts.findLast(({ is }) => is === 'left')?.of ?? 'waits');

const isRead = (deed: Deed) => deed.facts.some(({ is, of }) => is === 'read' && of === readingOf(deed));

/** Its member has yet to read how it stands. */
function isNews(deed: Deed) {
  const { by } = standingOf(deed);
  const saysNothing = by?.is === 'off' && !by.message;
  return !saysNothing && !isRead(deed);
}

/** … and no page says it. */
export const isUntold = (deed: Deed) =>
  isNews(deed) && (standingOf(deed).is === 'unknown' || openTries(deed).length === 0);

export const withFact = (deed: Deed, fact: Omit<Fact, 'at'>): Deed => ({
  ...deed,
  facts: [...deed.facts, { ...fact, at: Date.now() }],
});

/** No page is at these tries any more. Answers may still arrive for as long as the app would have waited for them. */
export const letGo = (deed: Deed, isMeant = (_of: string) => true) =>
  openTries(deed)
    .filter(({ of }) => isMeant(of))
    .reduce((known, { of, at }) => withFact(known, { is: 'left', of, until: at + serverPatience }), deed);

export const asRead = (deed: Deed) => withFact(deed, { is: 'read', of: readingOf(deed) });

const shortWhile = 10 * 60_000;
const day = 24 * 60 * 60_000;
const month = 30 * day;

/** Whether it was heard of that short a time ago, maybe by another clock. */
const isWithin = (time: number, { facts }: Deed) =>
  Math.abs(Date.now() - Math.max(...facts.map(({ at }) => at))) < time;

/** Whether its member is asked before the like of it is done. */
export function mustBeAsked(deed: Deed) {
  const { is } = standingOf(deed);
  if (is !== 'done') return is !== 'off' && (deed.isFollowed || isWithin(day, deed));
  // Whoever has looked since, or wanted it once more, knows of it.
  const isKnown = deed.facts.findLast((fact) => fact.is === 'done' || fact.is === 'off')?.is === 'off';
  return !isKnown && isWithin(deed.isFollowed ? day : shortWhile, deed);
}

function isOfUse(deed: Deed) {
  if (isNews(deed)) return true;
  // What waits may yet be released: by its number alone, nobody would know it from a new order.
  if (!isOver(deed)) return isWithin(month, deed);
  // An older copy, of another tab or start, could come back, and would pass for news.
  const isLasting = deed.isFollowed || deed.facts.some(({ is }) => is === 'left' || is === 'waits');
  return isWithin(isLasting ? day : shortWhile, deed);
}

/** When something was last heard of it, but for what its member has read. */
export const lastEndOf = ({ facts }: Deed) =>
  Math.max(0, ...facts.map(({ is, at }) => (is === 'tried' || is === 'read' ? 0 : at)));

export const begunOf = ({ facts }: Deed) => facts[0]?.at ?? 0;

/** Puts together what several have told, the newest last. In whatever order they did, it is the very same. */
export const united = (deeds: readonly Deed[]) =>
  deeds
    .reduce<Deed[]>((known, deed) => {
      const same = known.filter((each) => isSame(each, deed));
      return [...known.filter((each) => !same.includes(each)), [deed, ...same].reduce(unite, deed)];
    }, [])
    .filter(isOfUse)
    .sort((one, other) => begunOf(one) - begunOf(other) || (one.id < other.id ? -1 : 1));

/** Whoever releases what another device has sent knows its number alone. */
const isSame = (one: Deed, other: Deed) =>
  knows(one, other.id) ||
  knows(other, one.id) ||
  (one.member === other.member && one.number !== undefined && plain(one.number) === plain(other.number));

const knows = ({ id, facts }: Deed, of: string) => id === of || facts.some((fact) => fact.of === of);

function unite(one: Deed, other: Deed): Deed {
  const facts = new Map<string, Fact>();
  for (const fact of [...one.facts, ...other.facts]) {
    const key = [fact.at, fact.is, fact.of].join();
    facts.set(key, both(fact, facts.get(key)));
  }
  const words = one.words ?? other.words;
  return {
    ...both({ ...one, words: undefined, facts: [] }, { ...other, words: undefined, facts: [] }),
    words: words && both(words, other.words),
    facts: [...facts.values()].sort(
      (a, b) => a.at - b.at || kinds.indexOf(a.is) - kinds.indexOf(b.is) || (a.of < b.of ? -1 : 1),
    ),
  };
}

/** What either knows, always in the same order. Where they differ, one of both stays, whoever is asked first. */
function both<Known extends object>(one: Known, other?: Known): Known;
function both(one: object, other: object = one) {
  const known = [...Object.entries(one), ...Object.entries(other)].filter(([, said]) => said !== undefined);
  return Object.fromEntries(known.sort((a, b) => (String(a) < String(b) ? 1 : -1)));
}
