import { number, picklist, pipe, regex, string, type InferOutput } from 'valibot';

import { listOf, maybe, record, text, words } from '../api/answers';
import { serverPatience } from '../inTime';
import { plain } from './deedName';

/** Anyone may have written it into a browser: it must not say anything. */
const receiptNumber = maybe(pipe(string(), regex(/^\S{1,40}$/)));

/**
 * What is known of a deed. Facts are only ever added: so tabs, starts of the app, look-ups and late answers may meet in any
 * order, and all come to the same.
 */
const fact = record({
  is: picklist([
    'tried', // the order, or a code that releases it, is sent
    'waits', // for its code, which the page of that try asks for until it is 'left'
    'done',
    'refused', // that try has changed nothing
    'declined', // what waits won't be done, unless a try without an answer has done it
    'left', // nobody hears the answer to that try any more, nor shows it; or the page that asks for a code is gone
    'off', // nobody needs to be asked about it, whether it was done or not
    'read', // by its member
  ]),
  /** which try, look-up or page; what was read, as `readingOf` calls it */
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
  const asked = Math.max(0, ...facts.map((fact) => fact.asked ?? 0));
  const declined = last('declined', ({ at }) => at > asked);
  // Its partner also declines a code that was used up by a lost try, for which the last look-up came too early.
  const delay = declined ? serverPatience : 0;
  const endOf = ({ of }: Fact) =>
    facts.find((fact) => fact.of === of && ['waits', 'refused', 'declined'].includes(fact.is)) ??
    facts.find((fact) => fact.of === of && fact.is === 'left');
  /** It has no answer, and may have done it since the last look-up. */
  const isLost = (tried: Fact) => {
    const end = endOf(tried);
    // What had been declined before can't have been done.
    const isPossible = end?.is === 'left' && !(declined && declined.at < tried.at);
    return isPossible && (end.until ?? end.at + delay) > asked;
  };
  const standings: [Standing, Fact | undefined][] = [
    ['off', last('off')],
    ['done', last('done')],
    ['runs', last('tried', (tried) => !endOf(tried))],
    ['unknown', last('tried', isLost)],
    ['off', declined],
    ['waits', last('waits')],
  ];
  const [is, by] = standings.find(([, fact]) => fact) ?? ['off', last('refused')];
  return { is, by };
}

export const isOver = (deed: Deed) => ['done', 'off'].includes(standingOf(deed).is);

/** The tries whose answer is on its way, or whose page asks for the code. */
export function openTries({ facts }: Deed) {
  const isOpen = ({ is }: Fact) => is === 'tried' || is === 'waits';
  return facts.filter(
    ({ is, of }) => is === 'tried' && facts.every((fact) => fact.of !== of || isOpen(fact)),
  );
}

/** Under what a 'read' is noted: an end is read once, all else anew each time that somebody has left it so. */
export const readingOf = (deed: Deed) =>
  isOver(deed) ? standingOf(deed).is : (deed.facts.findLast(({ is }) => is === 'left')?.of ?? 'waits');

/** Nobody has read how it stands, nor does a page say it. */
export function isUntold(deed: Deed) {
  const { is, by } = standingOf(deed);
  const isSaid = is === 'runs' || (is === 'waits' && openTries(deed).length > 0);
  const saysNothing = by?.is === 'off' && !by.message;
  const isRead = deed.facts.some((fact) => fact.is === 'read' && fact.of === readingOf(deed));
  return !isSaid && !saysNothing && !isRead;
}

export const withFact = (deed: Deed, fact: Omit<Fact, 'at'>): Deed => ({
  ...deed,
  facts: [...deed.facts, { ...fact, at: Date.now() }],
});

/**
 * Nobody hears the answers to these tries any more, nor asks for their codes. They may still arrive as long as the app would
 * have waited for them.
 */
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
  return is !== 'off' && isWithin(is === 'done' ? shortWhile : day, deed);
}

function isOfUse(deed: Deed) {
  if (isUntold(deed)) return true;
  // What waits may yet be released: by its number alone, nobody would know it from a new order.
  if (!isOver(deed)) return isWithin(month, deed);
  // An older copy, of another tab or start, could come back, and would pass for news.
  return isWithin(deed.facts.some(({ is }) => is === 'left' || is === 'waits') ? day : shortWhile, deed);
}

/** When something was last heard of it, but for what its member has read. */
export const lastEndOf = ({ facts }: Deed) =>
  Math.max(0, ...facts.map(({ is, at }) => (is === 'tried' || is === 'read' ? 0 : at)));

export const begunOf = ({ facts }: Deed) => facts[0]?.at ?? 0;

/** Puts together what several have told, in whatever order: the newest last. */
export const united = (deeds: readonly Deed[]) =>
  deeds
    .reduce<Deed[]>((known, deed) => {
      const same = known.filter((each) => isSame(each, deed));
      return [...known.filter((each) => !same.includes(each)), same.reduce(unite, deed)];
    }, [])
    .filter(isOfUse)
    .sort((one, other) => begunOf(one) - begunOf(other));

/** Whoever releases what another device has sent knows its number alone. */
const isSame = (one: Deed, other: Deed) =>
  one.id === other.id ||
  (one.member === other.member && one.number !== undefined && plain(one.number) === plain(other.number));

/** The newer one counts, but for a release: that knows the number alone. */
function unite(one: Deed, other: Deed): Deed {
  const [order, release] = one.name || !other.name ? [one, other] : [other, one];
  const facts = new Map<string, Fact>();
  for (const fact of [...release.facts, ...order.facts]) {
    const key = [fact.at, fact.is, fact.of].join();
    facts.set(key, { ...facts.get(key), ...fact });
  }
  return {
    ...release,
    ...order,
    number: order.number ?? release.number,
    words: order.words && { ...release.words, ...order.words },
    facts: [...facts.values()].sort((a, b) => a.at - b.at),
  };
}
