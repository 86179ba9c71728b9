import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { shown } from '../api/answers';
import { isTyping } from '../forms/typing';
import { inTime } from '../inTime';
import { alerts, dropHeldAlerts, raiseAlert } from '../platform/alert';
import { onLeavingForeground } from '../platform/leavingForeground';
import { isOffline } from '../platform/network';
import { isWordFound } from '../platform/otherTabs';
import { useForeground } from '../platform/useForeground';
import { readingOf, standingOf, type Deed } from '../store/deed';
import { deeds } from '../store/deeds';
import { aboutOf, lookButton, wordsOn } from '../store/deedWords';
import { onLogout } from '../store/session';
import { shownEnds } from '../store/shownEnds';
import { useStore } from '../store/useStore';
import { useWalletActions } from '../store/wallets';
// A browser runs it once a chat is opened, but a message that was lost has to be told before.
import '../flows/chat/outbox';
import { shareDeeds } from './shareDeeds';

/**
 * Tells members how something stands that can't be undone, where no screen does: nobody knows it, or they had left, or the
 * app was closed, or it was asked for in another tab. Each is told until it was read.
 */
export function useUnreadDeeds() {
  const member = useStore(({ login }) => (login.isLoggedIn ? shown(login.session.REGCODE) : ''));
  const list = useSyncExternalStore(deeds.watch, () => deeds.list);
  const onScreens = useSyncExternalStore(shownEnds.watch, () => shownEnds.list);
  const { fetchfund } = useWalletActions();
  useForeground(shownEnds.look);
  // Before the other tabs, and the next start, hear the last of this one.
  useEffect(() => onLeavingForeground(shownEnds.leaveApp), []);
  // The button that has closed an alert may also sign out: then nobody sees what lay beneath.
  useEffect(() => alerts.watch(() => queueMicrotask(shownEnds.closeAlert)), []);
  useEffect(() => shownEnds.drop, []);
  useEffect(() => shareDeeds(member), [member, list]);

  const tell = useEffectEvent(() => {
    const untold = shownEnds.untold().filter((deed) => [member, ''].includes(deed.member));
    const news = new Map(untold.map((deed) => [newsOf(deed), deed]));
    for (const [old, takeBack] of notices) {
      if (news.has(old)) continue;
      takeBack();
      notices.delete(old);
    }
    for (const [fresh, deed] of news) {
      if (notices.has(fresh)) continue;
      if (member && standingOf(deed).is === 'unknown') fetchfund();
      notices.set(fresh, tellOf(deed));
    }
  });
  useEffect(() => {
    // Until then, what was read may pass for news.
    let isKnown = false;
    inTime(isWordFound(), 5000).then(() => (isKnown = true));
    // What a page tells at this moment is read there.
    const timer = setInterval(() => {
      if (!isKnown || isTyping()) return;
      clearInterval(timer);
      tell();
    }, 300);
    return () => clearInterval(timer);
  }, [member, list, onScreens]);
}

/** They wait, or are shown: a logout takes them away, whoever reads one in another tab, and each later standing. */
const notices = new Map<string, () => void>();
onLogout(() => {
  notices.clear();
  dropHeldAlerts();
});

/** Several payments for the same are left with one page, and told by one notice: that of the last. */
const newsOf = (deed: Deed) =>
  [deed.isFollowed ? deed.name : deed.id, standingOf(deed).is, readingOf(deed)].join();

function tellOf(deed: Deed) {
  const { message, look } = wordsOn(deed);
  const about = deed.words && aboutOf(deed);
  const news = newsOf(deed);
  const read = () => deeds.read(deed, ...deeds.list.filter((other) => newsOf(other) === news));
  // Without a network, that page shows nothing.
  const leading = lookButton(look, async () => (await isOffline()) || read());
  const isReminder = deeds.isReminder(deed);
  shownEnds.cover();
  return raiseAlert(
    standingOf(deed).is === 'unknown' && !isReminder ? 'Please check' : 'Information',
    [about, message, deed.text].filter(Boolean).join('\n\n'),
    isReminder ? [{ text: 'OK', onPress: read }] : [...leading, { text: 'Close', onPress: read }],
  );
}
