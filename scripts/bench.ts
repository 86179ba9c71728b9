import { execFileSync } from 'node:child_process';

import { chromium as browserType, type Browser } from '@playwright/test';

import { startSandbox } from '../sandbox/server';
import { chromium } from './chromium';

const runs = 11;

/** Prints how long the app takes to its first screen, beside an empty app with the same libraries. */
async function main() {
  const app = await serve('dist');
  const empty = await serve('dist/empty', './bench/empty.tsx');
  const browser = await browserType.launch(chromium());

  const times: { app: number[]; empty: number[] } = { app: [], empty: [] };
  for (let run = 0; run < runs; run++) {
    times.app.push(await firstScreen(browser, app.url));
    times.empty.push(await firstScreen(browser, empty.url));
  }
  await browser.close();
  await Promise.all([app.close(), empty.close()]);

  const [appTime, emptyTime] = [median(times.app), median(times.empty)];
  console.log(`First screen, medians of ${runs} runs with an empty cache:`);
  console.log(`  Solvano        ${appTime} ms`);
  console.log(`  an empty app   ${emptyTime} ms`);
  console.log(`  ratio          ${(appTime / emptyTime).toFixed(2)}`);
}

async function serve(folder: string, entry = '') {
  const env = { ...process.env, SOLVANO_SERVER: '', SOLVANO_ENTRY: entry };
  const args = ['expo', 'export', '--platform', 'web', '--output-dir', folder];
  execFileSync('npx', args, { env, stdio: ['ignore', 'ignore', 'inherit'] });
  return startSandbox({ port: 0, site: folder });
}

/** Milliseconds from the start of the visit to the first frame that shows a way to sign in. */
async function firstScreen(browser: Browser, url: string): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.goto(url, { waitUntil: 'commit' });
  const shown = await page.waitForFunction(
    () => document.body?.innerText.includes('Sign in') && Math.round(performance.now()),
    undefined,
    { polling: 'raf' },
  );
  const time = Number(await shown.jsonValue());
  await context.close();
  return time;
}

function median(values: number[]): number {
  return values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;
}

main();
