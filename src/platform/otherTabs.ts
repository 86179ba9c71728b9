export interface Tab {
  hear: (news: unknown) => void;
  /** what one that opens later has missed */
  missed: () => unknown;
  /** what the others have to know once this one is closed */
  lastWords: () => unknown;
  /** The same for the next one, where no other is open. Anyone at this browser could read it. */
  left: () => unknown;
  find: (left: unknown) => void;
}

/** A phone shows the app once. */
export const joinTabs = (_name: string, _tab: Tab) => ({ tell: (_news: unknown) => {}, leave() {} });
