import * as Updates from 'expo-updates';

export interface ScriptUpdate {
  description: string;
}

/** The over-the-air updates of the app's script. */
export const updates = {
  async check(): Promise<ScriptUpdate | undefined> {
    if (!Updates.isEnabled) return undefined;
    const { isAvailable, manifest } = await Updates.checkForUpdateAsync();
    if (!isAvailable) return undefined;
    const metadata = 'metadata' in manifest ? manifest.metadata : {};
    return { description: 'description' in metadata ? String(metadata.description) : '' };
  },

  /** Tells the part that has arrived, from 0 to 1. */
  async download(onProgress: (fraction: number) => void) {
    const listener = Updates.addUpdatesStateChangeListener(({ context }) =>
      onProgress(context.downloadProgress),
    );
    try {
      await Updates.fetchUpdateAsync();
    } finally {
      listener.remove();
    }
  },

  /** Puts the downloaded update in place by restarting the app with it. */
  install: () => Updates.reloadAsync(),
};
