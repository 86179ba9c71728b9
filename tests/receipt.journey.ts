import { readFile } from 'node:fs/promises';

import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

test('a receipt is kept as a sharp picture of a phone screen', async ({ page, openAs }) => {
  await openAs('dealer');
  await press(page, 'Send Money');
  await press(page, 'Convert to Load Fund');
  await page.getByRole('textbox', { name: 'Amount' }).fill('100');
  await press(page, 'Next');
  await page.getByRole('textbox', { name: 'Transaction Password' }).fill('Money#2026');
  await press(page, 'Confirm and Convert');

  const download = page.waitForEvent('download');
  await press(page, 'Download');
  const picture = await readFile(await (await download).path());
  const size = { width: picture.readUInt32BE(16), height: picture.readUInt32BE(20) };
  expect(size).toEqual({ width: 3 * 390, height: 3 * 844 });
  await expect(page.getByText('You can now view your receipt in your gallery')).toBeVisible();
  await press(page, 'OK');
  await page.getByText('Tap here to return home').click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('the forex board reports a failure once, and recovers', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await press(page, 'Send Money');
  await sandbox.rule({ match: 'get_foreign_exchange_rate', status: 500 });
  await press(page, 'Forex Rates');
  await expect(page.getByRole('alertdialog')).toHaveCount(1);
  await press(page, 'OK');
  await expect(page.getByText('The rates could not be loaded. Please refresh.')).toBeVisible();
  await press(page, 'Refresh');
  await expect(page.getByText('SINGAPORE DOLLAR')).toBeVisible();
});
