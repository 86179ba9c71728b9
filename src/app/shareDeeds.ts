import { md5 } from 'js-md5';

import { read } from '../api/answers';
import { joinTabs } from '../platform/otherTabs';
import { cutOff, deeds, savedDeeds, screened, type Deed } from '../store/deeds';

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
    known = [...known, ...heard];
    deeds.hear(heard);
  };
  // Nobody else learns from it who has been here.
  const { tell, leave } = joinTabs(`velmora-deeds-${md5(member)}`, {
    hear: (news) => hear(read(savedDeeds, news)),
    missed: theirs,
    lastWords: () => theirs().filter(deeds.isOwn).map(cutOff),
    left: () =>
      theirs()
        .filter((deed) => deed.ended || deeds.isOwn(deed))
        .map((deed) => ({ ...screened(cutOff(deed)), member: 'left' })),
    find(left) {
      const isNew = ({ id }: Deed) => deeds.list.every((deed) => deed.id !== id);
      const found = read(savedDeeds, left).filter(isNew);
      if (found.length > 0) hear(found.map((deed) => ({ ...deed, member })));
    },
  });
  const stop = deeds.watch(() => {
    const now = theirs();
    const news = now.filter((deed) => !known.includes(deed));
    // A refusal is in no list any more once it was read.
    const isRead = ({ id, isUnread, isUnseen }: Deed) =>
      (isUnread || isUnseen) && now.every((deed) => deed.id !== id);
    const told = known.filter(isRead).map((deed) => ({ ...deed, isUnread: false, isUnseen: false }));
    known = now;
    if (news.length + told.length > 0) tell([...news, ...told]);
  });
  return () => {
    stop();
    leave();
  };
}
