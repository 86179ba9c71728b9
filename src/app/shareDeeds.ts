import { read } from '../api/answers';
import { joinTabs } from '../platform/otherTabs';
import { cutOff, deeds, savedDeeds } from '../store/deeds';

/** Keeps what can't be undone alike in all tabs where this member is signed in, until the returned function ends it. */
export function shareDeeds(member: string) {
  const theirs = () => deeds.list.filter((deed) => deed.member === member);
  let known = theirs();
  const { tell, leave } = joinTabs(`velmora-deeds-${member}`, {
    hear(news) {
      const heard = read(savedDeeds, news);
      known = [...known, ...heard];
      deeds.hear(heard);
    },
    missed: theirs,
    lastWords: () => theirs().filter(deeds.isOwn).map(cutOff),
  });
  const stop = deeds.watch(() => {
    const news = theirs().filter((deed) => !known.includes(deed));
    known = theirs();
    if (news.length > 0) tell(news);
  });
  return () => {
    stop();
    leave();
  };
}
