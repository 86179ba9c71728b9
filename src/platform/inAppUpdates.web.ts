import type { StoreUpdate } from './inAppUpdates';

/** No store stands behind a browser. */
export const inAppUpdates = {
  check: async (): Promise<StoreUpdate | undefined> => undefined,
  start: async () => {},
  complete: () => {},
};
