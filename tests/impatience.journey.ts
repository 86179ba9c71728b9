import type { Page } from '@playwright/test';

import { button, expect, field, fill, openService, password, test } from './fixtures';

// Without transitions, a screen stands still before a second tap can miss the first one's screen.
test.use({ contextOptions: { reducedMotion: 'no-preference' } });

type Place = [x: number, y: number];

/** Taps as somebody does who sees nothing happen: in the same place, wherever that leads by then. */
async function tapAgain(page: Page, ...place: Place) {
  for (const wait of [0, 700]) {
    await page.waitForTimeout(wait);
    await page.mouse.click(...place);
  }
}

async function middle(page: Page, name: string): Promise<Place> {
  const box = await button(page, name).last().boundingBox();
  if (!box) throw new Error(`${name} is not there.`);
  return [box.x + box.width / 2, box.y + box.height / 2];
}

async function openBill(page: Page) {
  await button(page, 'Bills').click();
  await button(page, 'Electric').click();
  await button(page, 'LUZPOWER ELECTRIC COMPANY').click();
  await fill(page, { 'Account number': '100200300', Amount: '1500' });
  await button(page, 'Proceed').click();
  await field(page, 'Transaction Password').fill(password);
}

test('a second tap on "Next" pays nothing whose total was not read', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await openService(page, 'Credit to Bank');
  for (const [person, name] of Object.entries({ Sender: 'ANA CRUZ', Beneficiary: 'BEN REYES' })) {
    await field(page, `Search ${person}`).fill(name);
    await page.getByRole('radio').filter({ hasText: name }).click();
    await button(page, 'Next').last().click();
  }
  await page.getByRole('combobox', { name: 'Select Bank' }).click();
  await page.getByRole('radio', { name: 'Sampaguita Bank' }).click();
  await fill(page, { 'Account Number': '1', Amount: '1000', 'Transaction Password': password });
  await tapAgain(page, ...(await middle(page, 'Next')));
  await expect(page.getByText('PHP 1,019.75')).toBeInViewport();
  expect(await sandbox.moves()).toBe(0);
  await button(page, 'Confirm Payment').click();
  await expect(page.getByText('Transaction completed!')).toBeInViewport();
});

test('a second tap on "Proceed" leaves the receipt to be read', async ({ page, openAs }) => {
  await openAs('dealer');
  await openBill(page);
  await button(page, 'Proceed').last().click();
  await tapAgain(page, 195, 816);
  await expect(page.getByText('Transaction completed!')).toBeInViewport();
  await page.getByText('Tap here to return home').click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('of two billers that are tapped at once, one opens, with its own fields', async ({ page, openAs }) => {
  await openAs('dealer');
  await button(page, 'Bills').click();
  await button(page, 'Add Biller').click();
  // From its second visit on, a screen opens without a pause for its code.
  await button(page, 'LUZPOWER ELECTRIC COMPANY').click();
  await expect(field(page, 'Account number')).toBeVisible();
  await page.goBack();
  await expect(field(page, 'Account number')).toHaveCount(0);
  const places = [
    await middle(page, 'LUZPOWER ELECTRIC COMPANY'),
    await middle(page, 'LAKBAY MOBILE POSTPAID'),
  ];
  for (const place of places) await page.mouse.click(...place);
  await expect(field(page, 'Mobile number')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Lakbay mobile postpaid' })).toBeVisible();
  await expect(field(page, 'Account number')).toHaveCount(0);
});

/** Holds such requests back, until the returned function lets them go. */
async function hold(page: Page, match: RegExp) {
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  await page.route(match, async (route) => {
    await released;
    await route.continue();
  });
  return release;
}

test('late receipts lie over one another, and over a form that is still filled in', async ({
  page,
  openAs,
}) => {
  const goBack = async (steps: number) => {
    for (let step = 0; step < steps; step++) await page.goBack();
  };
  await openAs('dealer');
  await openBill(page);
  const payBill = await hold(page, /billers\/process/);
  await button(page, 'Proceed').last().click();
  await goBack(4);

  await openService(page, 'Convert to Load Fund');
  await field(page, 'Amount').fill('70');
  await button(page, 'Next').click();
  await field(page, 'Transaction Password').fill(password);
  const convert = await hold(page, /vudev_to_loadfund/);
  await button(page, 'Confirm and Convert').click();
  await goBack(3);

  await openService(page, 'GCash');
  await field(page, 'Amount').fill('250');
  payBill();
  await expect(page.getByText('Transaction completed!')).toBeInViewport();
  convert();
  await expect(page.getByText('Sucessfully converted!!')).toBeInViewport();
  await page.getByRole('link', { name: 'Tap here to go back' }).click();
  await expect(page.getByText('PHP 1,510.00')).toBeInViewport();
  await page.getByRole('link', { name: 'Tap here to go back' }).click();
  await expect(field(page, 'Amount')).toHaveValue('250');
});

test('the total stands beside the button that pays, on the smallest phone too', async ({ page, openAs }) => {
  const expectTotal = async (total: string, name: string) => {
    await expect(page.getByText(total, { exact: true }).last()).toBeInViewport({ ratio: 1 });
    await expect(button(page, name).last()).toBeInViewport({ ratio: 1 });
  };
  await page.setViewportSize({ width: 320, height: 568 });
  await openAs('dealer');
  await openBill(page);
  await expectTotal('PHP 1,510.00', 'Proceed');

  await openAs('dealer');
  await openService(page, 'SGD Fund');
  await field(page, 'Amount').fill('20');
  await expectTotal('SGD 20.00', 'Next');
});
