import type { ScriptUpdate } from './updates';

/** A browser always loads the newest version. */
export const updates = {
  check: async (): Promise<ScriptUpdate | undefined> => undefined,
  download: async () => {},
  install: async () => {},
};
