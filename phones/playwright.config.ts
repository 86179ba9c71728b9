import { defineConfig } from '@playwright/test';

/** Walks through the phones' own scripts: for what a browser can't show. */
export default defineConfig({
  testMatch: '*.walk.ts',
  outputDir: '../test-results',
  fullyParallel: true,
  workers: 4,
  timeout: 120_000,
  retries: process.env.CI ? 1 : 0,
  reporter: [['list']],
  projects: [{ name: 'android' }, { name: 'ios', grepInvert: /@android/ }],
});
