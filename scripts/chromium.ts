import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** Finds the browser that the journeys drive. */
export function chromium(): string {
  const searchPath: string = process.env.PATH ?? '';
  const onPath = searchPath.split(delimiter).flatMap((folder) => names.map((name) => join(folder, name)));
  const candidates = process.env.CHROMIUM ? [process.env.CHROMIUM] : onPath;
  const found = candidates.find(isExecutable);
  if (found) return found;
  throw new Error(
    'The journeys need Chromium. Install it (Debian: apt-get install chromium), or name your browser in CHROMIUM.',
  );
}

function isExecutable(file: string) {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}
