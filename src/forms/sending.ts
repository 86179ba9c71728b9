import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useSyncExternalStore } from 'react';

import { Watched } from '../Watched';

/** What is under way, by its names. */
export class Ongoing extends Watched {
  private names: readonly string[] = [];

  has = (name: string) => this.names.includes(name);

  /** Counts a name in until the returned function is called. */
  start(name: string) {
    this.names = [...this.names, name];
    this.changed();
    return () => {
      const place = this.names.indexOf(name);
      this.names = this.names.filter((_, index) => index !== place);
      this.changed();
    };
  }
}

/** The screens from which something is being sent for good, by the keys of their routes. */
export const sending = new Ongoing();

/** Whether something that is for good is on its way from this screen: nobody changes it now, nor calls it off. */
export function useIsSending() {
  const screen = useContext(NavigationRouteContext)?.key ?? '';
  return useSyncExternalStore(sending.watch, () => sending.has(screen));
}
