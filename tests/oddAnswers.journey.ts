import type { Page } from '@playwright/test';

import { button, expect, savedText, test } from './fixtures';

/** The names under which the servers send their lists. */
const lists = [
  'data',
  'D',
  'T',
  'P',
  'DATA',
  'T_DATA',
  'B_DATA',
  'C_DATA',
  'TDATA',
  'result',
  'summary',
  'record',
];

/** The way to each kind of screen that lists what a server sends. */
const screens = [
  ['Bills'],
  ['Send Money', 'Forex Rates'],
  ['Send Money', 'GCash'],
  ['Send Money', 'Cebuana', 'Cebuana Send'],
  ['Send Money', 'Western Union'],
  ['Buy Load', 'Regular Load'],
  ['Buy Load', 'Special'],
  ['Buy Load', 'SGD'],
  ['Buy Load', 'International/UAE'],
  ['Remittance', 'Tarvo Cash-Out'],
  ['Remittance', 'Western Union'],
  ['Network', 'MLM Income'],
  ['Network', 'Genealogy'],
  ['Network', 'Quota Report'],
];

const crashed = (page: Page) => page.getByText('Something went wrong');

for (const odd of ['null', '""', '{}', '[null]']) {
  test(`no screen breaks, nor is any after a new start, where lists come as ${odd}`, async ({
    page,
    sandbox,
    openAs,
  }) => {
    test.setTimeout(180_000);
    const fields = lists.map((name) => `"${name}":${odd}`);
    await sandbox.rule({ match: '', times: 10_000, body: `{"S":1,"code":200,${fields.join()}}` });
    // Whatever is told meanwhile, the next tap is for the screen beneath.
    const alert = page.getByRole('alertdialog');
    await page.addLocatorHandler(alert, () => alert.getByRole('button').last().click());
    await openAs('dealer');
    for (const way of screens) {
      for (const name of way) await button(page, name).first().click();
      // The chat asks on and on, so that the page is never idle.
      await page.waitForTimeout(500);
      await expect(crashed(page)).toBeHidden();
      await page.goto('/');
      await expect(button(page, 'Send Money')).toBeVisible();
    }
    expect(await savedText(page)).toContain('isLoggedIn');
  });
}
