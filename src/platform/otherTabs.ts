export interface Tab {
  hear: (news: unknown) => void;
  /** what one that opens later has missed */
  missed: () => unknown;
  /** what the others have to know once this one is closed */
  lastWords: () => unknown;
}

/** A phone shows the app once. */
export const joinTabs = (_name: string, _tab: Tab) => ({ tell: (_news: unknown) => {}, leave() {} });
