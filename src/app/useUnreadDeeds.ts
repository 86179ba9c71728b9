import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { shown } from '../api/answers';
import { NavigationService } from '../navigation/NavigationService';
import { raiseAlert } from '../platform/alert';
import { isOffline } from '../platform/network';
import { useForeground } from '../platform/useForeground';
import { deeds, inWords, unclearWords, type Deed } from '../store/deeds';
import { onLogout } from '../store/session';
import { useStore } from '../store/useStore';
import { useWalletActions } from '../store/wallets';
import { shareDeeds } from './shareDeeds';

/**
 * Tells members how something has ended that can't be undone, where no screen does: nobody knows it, or they had left, or
 * the app was closed, or it was asked for in another tab. Each is told until it was read.
 */
export function useUnreadDeeds() {
  const member = useStore(({ login }) => (login.isLoggedIn ? shown(login.session.REGCODE) : ''));
  const list = useSyncExternalStore(deeds.watch, () => deeds.list);
  const { fetchfund } = useWalletActions();
  useForeground(deeds.see);
  useEffect(() => shareDeeds(member), [member, list]);

  const tell = useEffectEvent(() => {
    const isUntold = (deed: Deed) => deed.isUnread || (deed.isUnseen && !deeds.isOwn(deed));
    const untold = list.filter((deed) => isUntold(deed) && [member, ''].includes(deed.member));
    for (const [id, takeBack] of notices) {
      if (untold.some((deed) => deed.id === id)) continue;
      takeBack();
      notices.delete(id);
    }
    for (const deed of untold.filter(({ id }) => !notices.has(id))) {
      if (member && deed.isUnclear) fetchfund();
      notices.set(deed.id, tellOf(deed));
    }
  });
  useEffect(() => {
    tell();
  }, [member, list]);
}

/** They wait, or are shown: a logout takes them away, and whoever reads one in another tab. */
const notices = new Map<string, () => void>();
onLogout(() => notices.clear());

function tellOf(deed: Deed) {
  const { words, isUnclear, message, look, text } = deed;
  const leave = ({ label, route }: NonNullable<typeof look>) => ({
    text: label,
    isBest: true,
    async onPress() {
      // A new page over the flow: it shows what is newest, and Back leads to the flow again.
      NavigationService.openOver(...route);
      // Without a network, it shows nothing.
      if (!(await isOffline())) deeds.read(deed);
    },
  });
  return raiseAlert(
    isUnclear ? 'Please check' : 'Information',
    [words && inWords(deed), isUnclear ? unclearWords(deed) : message, text].filter(Boolean).join('\n\n'),
    [
      ...(look && NavigationService.canOpen(look.route) ? [leave(look)] : []),
      { text: 'Close', onPress: () => deeds.read(deed) },
    ],
  );
}
