import { defineConfig } from '@playwright/test';

import { chromium } from './scripts/chromium';

/** Journeys through the production browser build, at the size of a phone. */
export default defineConfig({
  testDir: 'tests',
  testMatch: '*.journey.ts',
  fullyParallel: true,
  workers: 4,
  timeout: 60_000,
  expect: { timeout: 10_000 },
  reporter: [['list']],
  use: {
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    hasTouch: true,
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: chromium(),
      args: ['--disable-background-networking', '--disable-component-update', '--disable-sync'],
    },
  },
});
