import type { Tab } from './otherTabs';

/** Lets the tabs of a browser tell one another what nobody else hears: only those that know the same name. */
export function joinTabs(name: string, { hear, missed, lastWords, left, find, doubt }: Tab) {
  const channel = open(name);
  const say = (what: unknown) => channel?.postMessage(what);
  const close = () => {
    say(lastWords());
    write(name, left(true));
  };
  // One that was ended, or stands still, doesn't answer.
  const ask = (isNew = false) => {
    const giveUp = doubt();
    if (giveUp || isNew) say(question);
    if (giveUp) setTimeout(giveUp, 3000);
  };
  if (channel) channel.onmessage = ({ data }) => (data === question ? say(missed()) : hear(data));
  window.addEventListener('pagehide', close);
  find(wordIn(prefix + name)?.left);
  ask(true);
  const timer = setInterval(() => ask(), 60_000);
  return {
    tell(news: unknown) {
      say(news);
      write(name, left(false));
    },
    leave() {
      clearInterval(timer);
      window.removeEventListener('pagehide', close);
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
const day = 24 * 60 * 60_000;

interface Word {
  at: number;
  left: unknown;
}

function write(name: string, left: unknown) {
  try {
    localStorage.setItem(prefix + name, JSON.stringify({ at: Date.now(), left } satisfies Word));
  } catch {
    // A browser that keeps nothing forgets it with the tab.
  }
}

function wordIn(key: string): Word | undefined {
  try {
    const word: Word = JSON.parse(localStorage.getItem(key) ?? '');
    return Math.abs(Date.now() - word.at) < day ? word : undefined;
  } catch {
    return undefined;
  }
}

/** Whoever has left a word may never come back to this browser. */
function dropOld() {
  try {
    const words = Object.keys(localStorage).filter((key) => key.startsWith(prefix));
    for (const key of words) if (!wordIn(key)) localStorage.removeItem(key);
  } catch {
    // Nothing is kept there.
  }
}

dropOld();
