/** In the browser the texts end with the tab, since anyone who opens the browser could read them later. */
export const storage = {
  /** A browser holds little, and stands still while it writes: the rest is asked for again after a reload. */
  room: 250_000,

  async read(name: string): Promise<string | undefined> {
    return sessionStorage.getItem(name) ?? undefined;
  },

  /** Writes before it returns, so that a save also succeeds while the page is being closed. */
  async write(name: string, text: string) {
    sessionStorage.setItem(name, text);
  },

  async setAside(name: string) {
    const text = sessionStorage.getItem(name);
    if (text !== null) sessionStorage.setItem(`${name}.unreadable`, text);
    sessionStorage.removeItem(name);
  },
};
