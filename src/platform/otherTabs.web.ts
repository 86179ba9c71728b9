import type { Tab } from './otherTabs';

/** Lets the tabs of a browser tell one another what nobody else hears: only those that know the same name. */
export function joinTabs(name: string, { hear, missed, lastWords }: Tab) {
  const channel = new BroadcastChannel(name);
  const tell = (news: unknown) => channel.postMessage(news);
  const close = () => tell(lastWords());
  channel.onmessage = ({ data }) => (data === question ? tell(missed()) : hear(data));
  window.addEventListener('pagehide', close);
  tell(question);
  return {
    tell,
    leave() {
      window.removeEventListener('pagehide', close);
      channel.close();
    },
  };
}

const question = 'What have I missed?';
