/** A browser keeps the page open behind another. */
export const errand = (_asker?: (brought: never) => void) => () => {};
export const useErrand = (_isAsking: boolean) => {};
export const isAwaited = (_field: (brought: never) => void) => false;
