import { readFile } from 'node:fs/promises';

import { button, expect, field, home, openService, password, test } from './fixtures';

test('a receipt is kept as a sharp picture of a phone screen', async ({ page, openAs }) => {
  await openAs('dealer');
  await button(page, 'Send Money').click();
  await button(page, 'Convert to Load Fund').click();
  await field(page, 'Amount').fill('100');
  await button(page, 'Next').click();
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Confirm and Convert').click();

  const download = page.waitForEvent('download');
  await button(page, 'Download').click();
  expect((await download).suggestedFilename()).toMatch(/^receipt-VP\d+\.png$/);
  const picture = await readFile(await (await download).path());
  const size = { width: picture.readUInt32BE(16), height: picture.readUInt32BE(20) };
  expect(size).toEqual({ width: 3 * 390, height: 3 * 844 });
  await expect(page.getByText('You can now view your receipt in your gallery')).toBeVisible();
  await button(page, 'OK').click();
  await page.getByText('Tap here to return home').click();
  await expect(home(page)).toBeVisible();
});

test('whoever taps on where the payment was confirmed finds the receipt', async ({ page, openAs }) => {
  await openAs('dealer');
  await openService(page, 'Convert to Load Fund');
  await field(page, 'Amount').fill('100');
  await button(page, 'Next').click();
  await field(page, 'Transaction Password').fill(password);
  const confirm = button(page, 'Confirm and Convert');
  await confirm.click({ trial: true });
  const { x, y, height } = (await confirm.boundingBox()) ?? { x: 0, y: 0, height: 0 };
  for (let tap = 0; tap < 8; tap++) {
    await page.touchscreen.tap(x + 100, y + height / 2);
    await page.waitForTimeout(350);
  }
  await page.getByText('Tap here to return home').click({ trial: true });
  await expect(page.getByText('Sucessfully converted!!')).toBeVisible();
});

test('whoever hears the app is taken to each screen, and to the receipt', async ({ page, openAs }) => {
  const expectTold = async (name: string) => {
    await expect(page.getByRole('heading', { name, exact: true })).toBeFocused();
    await expect(page).toHaveTitle(`${name} | Solvano`);
  };
  await openAs('dealer');
  await expectTold('Home');
  await button(page, 'Send Money').press('Enter');
  await expectTold('Send Money');
  await button(page, 'Convert to Load Fund').press('Enter');
  await expectTold('Convert to Load Fund');
  await field(page, 'Amount').fill('100');
  await button(page, 'Next').press('Enter');
  await expectTold('Transaction Summary');
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Confirm and Convert').press('Enter');
  await expectTold('Sucessfully converted!!');
  // What lies so far below was not even drawn.
  await page.getByRole('link').press('Enter');
  await expectTold('Home');
});

test('the forex board reports a failure once, and recovers', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await button(page, 'Send Money').click();
  await sandbox.rule({ match: 'get_foreign_exchange_rate', status: 500 });
  await button(page, 'Forex Rates').click();
  await expect(page.getByRole('alertdialog')).toHaveCount(1);
  await button(page, 'OK').click();
  await expect(page.getByText('The rates could not be loaded. Please refresh.')).toBeVisible();
  await button(page, 'Refresh').click();
  await expect(page.getByText('SINGAPORE DOLLAR')).toBeVisible();
});
