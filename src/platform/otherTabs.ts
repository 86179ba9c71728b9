export interface Tab {
  /** what it tells the others, also as it is closed */
  word: (isClosing?: boolean) => unknown;
  hear: (word: unknown) => void;
  /**
   * What the next one has to know, where no other is open: a browser may end this one at any moment, and without a word.
   * Anyone there could read it, and write it.
   */
  left: (isClosing?: boolean) => readonly unknown[];
  find: (left: unknown) => void;
  /** If others are still at something: returns what gives up all of which none has spoken since. */
  doubt: () => (() => void) | undefined;
}

/** A phone shows the app once. */
export const joinTabs = (_name: string, _tab: Tab) => ({ tell() {}, leave() {} });

/** Resolves once what this tab leaves would outlast its browser. */
export const isWordLeft = async () => {};

/** Resolves once this tab knows all that the last one has left. */
export const isWordFound = async () => {};

export const shareLogouts = (_hear: (member: string) => void) => (_member: string) => {};
