import { execFileSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

import { chromium as playwright } from '@playwright/test';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** The browser that the journeys drive. A machine without one gets Playwright's own. */
export function chromium(): string {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const searchPath: string = process.env.PATH ?? '';
  const onPath = searchPath.split(delimiter).flatMap((folder) => names.map((name) => join(folder, name)));
  const own = playwright.executablePath();
  return [...onPath, own].find(isExecutable) ?? fetched(own);
}

function fetched(own: string): string {
  console.log('Fetching Chromium for the journeys...');
  try {
    execFileSync('npx', ['playwright', 'install', '--no-shell', 'chromium'], { stdio: 'ignore' });
    return own;
  } catch {
    throw new Error(
      'The journeys need Chromium, and it could not be fetched. ' +
        'Install it (Debian: apt-get install chromium), or name your browser in CHROMIUM.',
    );
  }
}

function isExecutable(file: string) {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}
