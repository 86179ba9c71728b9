import { md5 } from 'js-md5';

import { joinTabs } from '../platform/otherTabs';
import { letGo, type Deed } from '../store/deed';
import { deeds } from '../store/deeds';
import { readDeeds, screened } from '../store/savedDeeds';

/**
 * Keeps the book alike in all tabs of its member: where they are signed in, and where they were when they asked for something,
 * since that tab alone hears how it ends. Called whenever either may have changed.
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
  const isTheirs = (deed: Deed) => deed.member === member;
  const elsewhere = () => deeds.list.filter(isTheirs).flatMap(deeds.triesElsewhere);
  let questions = 0;
  /** after which question another tab has last spoken of each try */
  const spoken = new Map<string, number>();
  const take = (news: readonly Deed[]) => deeds.learn(...news.map((deed) => ({ ...deed, member })));
  /** Nobody hears any more what is on its way when the page is closed. */
  const known = (all: readonly Deed[], isClosing?: boolean) =>
    all.filter(isTheirs).map((deed) => (isClosing ? letGo(deed, deeds.isOwn) : deed));
  // Nobody else learns from it who has been here.
  const { tell, leave } = joinTabs(md5(member), {
    word: (isClosing) => known(deeds.ownWord(), isClosing),
    hear(word) {
      const news = readDeeds(word);
      for (const { facts } of news) for (const { of } of facts) spoken.set(of, questions);
      take(news);
    },
    left: (isClosing) => known(deeds.list, isClosing).map((deed) => ({ ...screened(deed), member: '' })),
    find: (left) => take(readDeeds(left).map(screened)),
    doubt() {
      const question = ++questions;
      if (elsewhere().length === 0) return undefined;
      return () => {
        const silent = elsewhere().filter((of) => (spoken.get(of) ?? 0) < question);
        deeds.giveUp((of) => silent.includes(of));
      };
    },
  });
  const stop = deeds.watch(tell);
  return () => {
    stop();
    leave();
  };
}
