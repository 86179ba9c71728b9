import { openDB, type IDBPDatabase } from 'idb';

import type { Tab } from './otherTabs';

/** Lets the tabs of a browser tell one another what nobody else hears: only those that know the same name. */
export function joinTabs(name: string, { word, hear, left, find, doubt }: Tab) {
  const channel = open(name);
  const say = (what: unknown) => channel?.postMessage(what);
  // One that was ended, or stands still, doesn't answer.
  const ask = () => {
    const giveUp = doubt();
    say(question);
    if (giveUp) setTimeout(giveUp, 3000);
  };
  if (channel) channel.onmessage = ({ data }) => (data === question ? say(word()) : hear(data));
  const tell = (isClosing?: boolean) => {
    say(word(isClosing));
    leaveWord(name, left(isClosing));
  };
  const close = () => tell(true);
  window.addEventListener('pagehide', close);
  const catchUp = () =>
    findWord(name, (found) => {
      find(found);
      ask();
    });
  catchUp();
  // A page that Back has brought back has heard nothing meanwhile.
  window.addEventListener('pageshow', catchUp);
  const timer = setInterval(ask, 60_000);
  return {
    tell: () => tell(),
    leave() {
      clearInterval(timer);
      window.removeEventListener('pagehide', close);
      window.removeEventListener('pageshow', catchUp);
      channel?.close();
    },
  };
}

/** Tells who signs out, and hears of it. */
export function shareLogouts(hear: (member: string) => void) {
  const channel = open('logouts');
  if (channel) channel.onmessage = ({ data }) => hear(String(data));
  return (member: string) => channel?.postMessage(member);
}

const question = 'What have I missed?';

/** A browser that forbids a site to keep anything forbids this, too: the tab then works by itself. */
function open(name: string) {
  try {
    return new BroadcastChannel(prefix + name);
  } catch {
    return undefined;
  }
}

const prefix = 'velmora-deeds-';
/** Where a word lies. Others could find out by a whole name who has been here. */
const placeOf = (name: string) => prefix + name.slice(0, 5);
const month = 30 * 24 * 60 * 60_000;

interface Word {
  at: number;
  left: readonly unknown[];
}

const isOfUse = ({ at, left }: Word) => left.length > 0 && Math.abs(Date.now() - at) < month;

/**
 * Each word is left twice. `localStorage` has it at once, but on the disk only seconds later: a browser that dies before, as
 * in a power cut, has lost it. The database has it there as soon as `isWordLeft`.
 */
function leaveWord(name: string, left: Word['left']) {
  const word: Word = { at: Date.now(), left };
  try {
    localStorage.setItem(placeOf(name), JSON.stringify(word));
  } catch {
    // A browser that keeps nothing forgets it with the tab.
  }
  lastWord = inDatabase((database) => write(database, placeOf(name), word)).catch(() => {});
}

let lastWord = Promise.resolve();
export const isWordLeft = () => lastWord;

let found: Promise<unknown> = Promise.resolve();
export const isWordFound = () => found;

/** Opened anew each time: a browser may take it away from a page that lies behind another app. */
async function inDatabase<Result>(step: (database: IDBPDatabase) => Promise<Result>) {
  const database = await openDB('velmora-deeds', 1, {
    upgrade: (fresh) => void fresh.createObjectStore('words'),
  });
  return step(database).finally(() => database.close());
}

async function write(database: IDBPDatabase, place: string, word: Word) {
  const writing = database.transaction('words', 'readwrite', { durability: 'strict' });
  await Promise.all([writing.store.put(word, place), writing.done]);
}

/** The one at once, the other a moment later, if it is newer: what was read since would pass for news. */
function findWord(name: string, find: (left: unknown) => void) {
  const word = wordIn(placeOf(name));
  find(word?.left);
  found = inDatabase((database) => database.get('words', placeOf(name)))
    .then((other?: Word) => other && other.at > (word?.at ?? 0) && find(other.left))
    .catch(() => {});
}

function wordIn(place: string): Word | undefined {
  try {
    const word: Word = JSON.parse(localStorage.getItem(place) ?? '');
    return isOfUse(word) ? word : undefined;
  } catch {
    return undefined;
  }
}

/** Whoever has left a word may never come back to this browser. */
async function dropOld() {
  try {
    for (const place of Object.keys(localStorage).filter((key) => key.startsWith(prefix))) {
      const word = wordIn(place);
      const shortPlace = placeOf(place.slice(prefix.length));
      if (word && shortPlace === place) continue;
      // An earlier release has left it under a whole name.
      if (word && !wordIn(shortPlace)) localStorage.setItem(shortPlace, JSON.stringify(word));
      localStorage.removeItem(place);
    }
  } catch {
    // Nothing is kept there.
  }
  await inDatabase(async (database) => {
    for (const place of await database.getAllKeys('words')) {
      const isShort = placeOf(String(place).slice(prefix.length)) === place;
      if (!isShort || !isOfUse(await database.get('words', place))) await database.delete('words', place);
    }
  });
}

dropOld().catch(() => {});
