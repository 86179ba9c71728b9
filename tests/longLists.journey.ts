import type { Locator } from '@playwright/test';

import { button, expect, home, test } from './fixtures';

test('a big dealer waits for no list on a slow phone, and loads none unseen', async ({
  page,
  context,
  sandbox,
  openAs,
}) => {
  await sandbox.grow('dealer');
  await openAs('dealer');
  await expect(home(page)).toBeVisible();
  const browser = await context.newCDPSession(page);
  await browser.send('Emulation.setCPUThrottlingRate', { rate: 6 });
  // It is a second, when nothing else keeps the machine busy.
  const shows = (row: Locator) => expect(row.first()).toBeVisible({ timeout: 2500 });

  await page.getByRole('tab', { name: 'Reports' }).click();
  await shows(page.getByText('VP7299999999'));
  await home(page).click();

  await button(page, 'All Services').click();
  await page.getByRole('searchbox').fill('b');
  await shows(button(page, 'Bayside water services 5'));
  await button(page, 'Go back').last().click();

  await button(page, 'Bills').click();
  await button(page, 'Water').click();
  await shows(button(page, 'BAYSIDE WATER SERVICES 5'));
  await page.goBack();
  await page.goBack();

  await button(page, 'Hotel').click();
  await button(page, 'Owner').click();
  await shows(page.getByText('Liwayway Suites'));
  await page.getByRole('link', { name: 'See all' }).first().click();
  await shows(button(page, 'Hotel Sinag'));

  const pages = (await sandbox.requests()).filter(({ path }) => path.includes('getReport'));
  expect(pages).toHaveLength(1);
});
