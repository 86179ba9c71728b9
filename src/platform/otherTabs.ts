export interface Tab {
  hear: (news: unknown) => void;
  /** what one that opens later has missed */
  missed: () => unknown;
  /** what the others have to know once this one is closed */
  lastWords: () => unknown;
  /**
   * What the next one has to know, where no other is open: a browser may end this one at any moment, and without a word.
   * Anyone there could read it, and write it.
   */
  left: (isClosing: boolean) => unknown;
  find: (left: unknown) => void;
  /** If others are still at something: notes it, and returns what gives up all of which none has spoken since. */
  doubt: () => (() => void) | undefined;
}

/** A phone shows the app once. */
export const joinTabs = (_name: string, _tab: Tab) => ({ tell: (_news: unknown) => {}, leave() {} });

export const shareLogouts = (_hear: (member: string) => void) => (_member: string) => {};
