import { noteOpen } from './leftTab.web';
import { tabStorage } from './tabStorage';

/**
 * In the browser the texts go with their tab, since anyone who opens the browser could read them later. It may bring them
 * back with a closed tab: `isLeftTab` tells that.
 */
export const storage = {
  /** A browser holds little, and stands still while it writes: the rest is asked for again after a reload. */
  room: 250_000,
  isShared: true,

  async read(name: string): Promise<string | undefined> {
    return tabStorage?.getItem(name) ?? undefined;
  },

  /** Writes before it returns, so that a save also succeeds while the page is being closed. */
  async write(name: string, text: string) {
    try {
      tabStorage?.setItem(name, text);
    } catch {
      // No room. The old text must not outlive this one: whoever it is about may have left.
      tabStorage?.removeItem(name);
      tabStorage?.setItem(name, text);
    }
    noteOpen();
  },

  /** Support can't come by here, but others can: nothing is kept. */
  async setAside(name: string) {
    tabStorage?.removeItem(name);
  },
};
