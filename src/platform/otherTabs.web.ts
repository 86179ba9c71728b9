import type { Tab } from './otherTabs';

/** Lets the tabs of a browser tell one another what nobody else hears: only those that know the same name. */
export function joinTabs(name: string, { hear, missed, lastWords, left, find }: Tab) {
  const channel = new BroadcastChannel(name);
  const tell = (news: unknown) => channel.postMessage(news);
  const close = () => {
    tell(lastWords());
    leave(name, left());
  };
  channel.onmessage = ({ data }) => (data === question ? tell(missed()) : hear(data));
  window.addEventListener('pagehide', close);
  tell(question);
  find(takeLeft(name));
  return {
    tell,
    leave() {
      window.removeEventListener('pagehide', close);
      channel.close();
    },
  };
}

const question = 'What have I missed?';

function leave(name: string, left: unknown) {
  try {
    localStorage.setItem(name, JSON.stringify(left));
  } catch {
    // A browser that keeps nothing forgets it with the tab.
  }
}

function takeLeft(name: string): unknown {
  try {
    const left = localStorage.getItem(name);
    localStorage.removeItem(name);
    return JSON.parse(left ?? '[]');
  } catch {
    return [];
  }
}
