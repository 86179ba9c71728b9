import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';

import { Watched } from '../Watched';

/** The screens from which something is being sent for good, by the keys of their routes. */
class Sending extends Watched {
  private screens: readonly string[] = [];

  has = (screen: string) => this.screens.includes(screen);

  /** Counts a screen in until the returned function is called. */
  start(screen: string) {
    this.screens = [...this.screens, screen];
    this.changed();
    return () => {
      const place = this.screens.indexOf(screen);
      this.screens = this.screens.filter((_, index) => index !== place);
      this.changed();
    };
  }
}

export const sending = new Sending();

/** Whether something that is for good is on its way from this screen: nobody changes it now, nor calls it off. */
export function useIsSending() {
  const screen = useContext(NavigationRouteContext)?.key ?? '';
  return useSyncExternalStore(sending.watch, () => sending.has(screen));
}
