import { md5 } from 'js-md5';

import { read } from '../api/answers';
import { joinTabs } from '../platform/otherTabs';
import { cutOff, deeds, savedDeeds, screened, type Deed } from '../store/deeds';
import { ownWords, pageOf } from '../store/sayings';

/**
 * Keeps what can't be undone alike in all tabs of its member: where they are signed in, and where they were when they asked
 * for it, since that tab alone hears how it ends. Called whenever either may have changed.
 */
export function shareDeeds(signedIn: string) {
  const members = new Set([signedIn, ...deeds.list.map(({ member }) => member)].filter(Boolean));
  for (const [member, leave] of joined) {
    if (members.has(member)) continue;
    leave();
    joined.delete(member);
  }
  for (const member of members) if (!joined.has(member)) joined.set(member, join(member));
}

const joined = new Map<string, () => void>();

function join(member: string) {
  const theirs = () => deeds.list.filter((deed) => deed.member === member);
  let known = theirs();
  const hear = (heard: readonly Deed[]) => {
    known = [...known.filter(({ id }) => heard.every((deed) => deed.id !== id)), ...heard];
    deeds.hear(heard);
  };
  // Nobody else learns from it who has been here.
  const { tell, leave } = joinTabs(md5(member), {
    hear: (news) => hear(read(savedDeeds, news).map(withOwnPages)),
    // What still runs is told by the tab alone that hears its end.
    missed: () => theirs().filter((deed) => deed.ended || deeds.isOwn(deed)),
    lastWords: () => theirs().filter(deeds.isOwn).map(cutOff),
    left: (isClosing) =>
      theirs()
        .map((deed) => (isClosing && deeds.isOwn(deed) ? cutOff(deed) : deed))
        .map((deed) => ({ ...screened(deed), look: undefined, member: 'left' })),
    find(left) {
      const isNew = ({ id }: Deed) => deeds.list.every((deed) => deed.id !== id);
      const found = read(savedDeeds, Array.isArray(left) ? left : [])
        .filter(isNew)
        .map(screened);
      if (found.length > 0) {
        hear(found.map((deed) => ({ ...deed, look: undefined, ...ownWords(deed.message), member })));
      }
    },
    doubt() {
      const running = theirs().filter((deed) => !deed.ended && !deeds.isOwn(deed));
      // What is heard again since is another record.
      const isSilent = (deed: Deed) => running.includes(deed);
      return running.length > 0 ? () => deeds.hear(theirs().filter(isSilent).map(cutOff)) : undefined;
    },
  });
  const stop = deeds.watch(() => {
    const now = theirs();
    const news = now.filter((deed) => !known.includes(deed));
    // A refusal is in no list any more once it was read, which may be at once.
    const isRefused = ({ id, ended, isUnread, isUnseen }: Deed) =>
      (!ended || isUnread || isUnseen) && now.every((deed) => deed.id !== id);
    const refused = { name: undefined, ended: Date.now(), isUnread: false, isUnseen: false };
    const told = known.filter(isRefused).map((deed) => ({ ...deed, ...refused }));
    known = now;
    if (news.length + told.length > 0) tell([...news, ...told]);
  });
  return () => {
    stop();
    leave();
  };
}

/** Another tab's word names a page, but never what stands on it. */
const withOwnPages = (deed: Deed): Deed => ({
  ...deed,
  look: pageOf(deed.message),
  next: deed.next && { ...deed.next, look: pageOf(deed.next.message) },
});
