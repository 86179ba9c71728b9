import { openDB } from 'idb';

import { once } from '../once';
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
    localStorage.setItem(prefix + name, JSON.stringify(word));
  } catch {
    // A browser that keeps nothing forgets it with the tab.
  }
  lastWord = write(name, word).catch(() => {});
}

let lastWord = Promise.resolve();
export const isWordLeft = () => lastWord;

const words = once(async () => {
  const database = await openDB('velmora-deeds', 1, {
    upgrade: (fresh) => void fresh.createObjectStore('words'),
  });
  for (const name of await database.getAllKeys('words')) {
    if (!isOfUse(await database.get('words', name))) await database.delete('words', name);
  }
  return database;
});

async function write(name: string, word: Word) {
  const writing = (await words()).transaction('words', 'readwrite', { durability: 'strict' });
  await Promise.all([writing.store.put(word, name), writing.done]);
}

/** The one at once, the other a moment later. */
function findWord(name: string, find: (left: unknown) => void) {
  find(wordIn(prefix + name)?.left);
  words()
    .then((database) => database.get('words', name))
    .then((word?: Word) => find(word?.left))
    .catch(() => {});
}

function wordIn(key: string): Word | undefined {
  try {
    const word: Word = JSON.parse(localStorage.getItem(key) ?? '');
    return isOfUse(word) ? word : undefined;
  } catch {
    return undefined;
  }
}

/** Whoever has left a word may never come back to this browser. */
function dropOld() {
  try {
    const keys = Object.keys(localStorage).filter((key) => key.startsWith(prefix));
    for (const key of keys) if (!wordIn(key)) localStorage.removeItem(key);
  } catch {
    // Nothing is kept there.
  }
}

dropOld();
