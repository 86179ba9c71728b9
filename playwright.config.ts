import { defineConfig } from '@playwright/test';

import { chromium } from './scripts/chromium';

/** Members are seldom where the builders are, nor do their phones speak English. */
const places = {
  auckland: { timezoneId: 'Pacific/Auckland', locale: 'de-DE' },
  losAngeles: { timezoneId: 'America/Los_Angeles', locale: 'ar-EG' },
};

/** Journeys through the production browser build, at the size of a phone. */
export default defineConfig({
  testDir: 'tests',
  testMatch: '*.journey.ts',
  fullyParallel: true,
  workers: 4,
  timeout: 60_000,
  expect: { timeout: 10_000 },
  // A machine that does much else at a time may be late once; the list tells such journeys as flaky.
  retries: 2,
  reporter: [['list']],
  use: {
    ...places[process.env.PLACE === 'losAngeles' ? 'losAngeles' : 'auckland'],
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    hasTouch: true,
    screenshot: 'only-on-failure',
    launchOptions: {
      ...chromium(),
      args: [
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-sync',
        // A camera that shows a moving picture, and that may be used without asking.
        '--use-fake-device-for-media-stream',
        '--use-fake-ui-for-media-stream',
      ],
    },
  },
});
