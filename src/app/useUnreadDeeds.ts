import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';

import { shown } from '../api/answers';
import { NavigationService } from '../navigation/NavigationService';
import { holdAlert } from '../platform/alert';
import { deeds, timed, type Deed } from '../store/deeds';
import { onLogout } from '../store/session';
import { useStore } from '../store/useStore';
import { useWalletActions } from '../store/wallets';

/**
 * Tells members how something has ended that can't be undone, where no screen does: nobody knows it, or they had left, or
 * the app was closed. Each is told until it was read.
 */
export function useUnreadDeeds() {
  const member = useStore(({ login }) => (login.isLoggedIn ? shown(login.session.REGCODE) : ''));
  const list = useSyncExternalStore(deeds.watch, () => deeds.list);
  const { fetchfund } = useWalletActions();

  const tell = useEffectEvent(() => {
    const isTheirs = (deed: Deed) => deed.isUnread && !told.has(deed) && [member, ''].includes(deed.member);
    for (const deed of list.filter(isTheirs)) {
      told.add(deed);
      if (member && deed.isUnclear) fetchfund();
      tellOf(deed);
    }
  });
  useEffect(() => {
    tell();
  }, [member, list]);
}

/** Their notices wait already, or are shown: a logout takes them away. */
let told = new WeakSet<Deed>();
onLogout(() => {
  told = new WeakSet();
});

function tellOf(deed: Deed) {
  const { words, isUnclear, message, look, text } = deed;
  const about = words && timed(deed);
  const leave = ({ label, route }: NonNullable<typeof look>) => ({
    text: label,
    onPress() {
      deeds.read(deed);
      // A new page over the flow: it shows what is newest, and Back leads to the flow again.
      NavigationService.openOver(...route);
    },
  });
  holdAlert(
    isUnclear ? ['Please check', about].filter(Boolean).join(': ') : (about ?? 'Information'),
    [message, text].filter(Boolean).join('\n\n'),
    [
      ...(look && NavigationService.canOpen(look.route) ? [leave(look)] : []),
      { text: 'Close', onPress: () => deeds.read(deed) },
    ],
  );
}
