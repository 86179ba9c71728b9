import type { Page } from '@playwright/test';

import { button, expect, expectNotice, field, fill, home, openService, password, test } from './fixtures';

interface Outbox {
  messages(): Promise<{ code?: string }[]>;
}

async function openCebuana(page: Page, service: string) {
  await openService(page, 'Cebuana');
  await button(page, service).click();
}

async function choose(page: Page, name: string) {
  await page.getByRole('radio').filter({ hasText: name }).click();
  await button(page, 'Next').click();
}

async function findSender(page: Page, first: string, last: string) {
  await fill(page, { 'First name': first, 'Last name': last });
  await button(page, 'search').click();
  await choose(page, `${first} ${last}`);
}

async function findBeneficiary(page: Page, name: string) {
  await button(page, 'Search Beneficiary').click();
  await choose(page, name);
}

/** From the form of the amount to the summary's button. */
async function price(page: Page, amount: string) {
  await page.getByRole('combobox', { name: 'Currency' }).click();
  await page.getByRole('radio', { name: 'PHILIPPINE PESO' }).click();
  await field(page, 'Amount').fill(amount);
  await button(page, 'Submit').click();
  await field(page, 'Transaction Password').fill(password);
}

/** Up to the button that sends money from Ana to Ben. */
async function prepareSend(page: Page, amount: string) {
  await openCebuana(page, 'Cebuana Send');
  await findSender(page, 'ANA', 'CRUZ');
  await findBeneficiary(page, 'BEN REYES');
  await button(page, 'Next').click();
  await price(page, amount);
}

async function send(page: Page, amount: string) {
  await prepareSend(page, amount);
  await button(page, 'Confirm').click();
}

async function typeCode(page: Page, sandbox: Outbox) {
  await field(page, 'Code').fill((await sandbox.messages()).at(-1)?.code ?? '');
}

const receipt = (page: Page) => page.getByText('Transaction Successful!');

/** The numbers on the receipt; then Home. */
async function numbers(page: Page) {
  await expect(receipt(page)).toBeVisible();
  const reference = (await page.getByText(/^Reference Number: CEB\d+$/).innerText()).split(': ')[1] ?? '';
  await expect(page.getByText(/^Tracking No\. VP\d+$/)).toBeVisible();
  await page.getByText('Tap here to return home').click();
  return reference;
}

async function lookUp(page: Page, service: string, reference: string) {
  await openCebuana(page, service);
  await field(page, 'Reference Number').fill(reference);
  await button(page, 'search').click();
  await field(page, 'Transaction Password').fill(password);
}

test('a send costs the total that was shown, and can be picked up', async ({ page, openAs }) => {
  await openAs('dealer');
  await openCebuana(page, 'Cebuana Send');
  await button(page, 'search').click();
  await expect(page.getByText('This field is required.')).toHaveCount(2);
  await page.getByRole('tab', { name: 'Search by Client Number' }).click();
  await field(page, 'Search Sender by Client Number').fill('CN-1001');
  await button(page, 'search').click();
  await page.getByRole('radio').filter({ hasText: 'ANA CRUZ' }).click();
  await page.getByRole('tab', { name: 'Search By Name' }).click();
  await button(page, 'Next').click();
  await expectNotice(page, 'Please Select Sender');

  await findSender(page, 'ANA', 'CRUZ');
  await page.getByRole('link', { name: 'View more details' }).click();
  await expect(page.getByText('1990-03-05')).toBeVisible();
  await button(page, 'Continue').click();
  await findBeneficiary(page, 'BEN REYES');
  await button(page, 'Next').click();
  await button(page, 'Submit').click();
  await expect(page.getByText('This field is required.')).toHaveCount(2);
  await price(page, '1000');
  await expect(page.getByText('PHP 1,050.00')).toBeVisible();
  await button(page, 'Confirm').click();
  await expect(receipt(page)).toBeVisible();

  await page.goBack();
  await button(page, 'Confirm').click();
  await expect(page.getByText('This field is required.')).toBeVisible();
  await page.goForward();
  const reference = await numbers(page);
  await expect(page.getByText('124,430.75')).toBeVisible();

  await button(page, 'Remittance').click();
  await button(page, 'Cebuana').click();
  await button(page, 'Cebuana Reference').click();
  await field(page, 'Reference Number').fill(reference);
  await button(page, 'search').click();
  await expect(page.getByText('BEN SANTOS REYES')).toBeVisible();
});

test('a large send waits for its code, now or later', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await send(page, '10000');
  await button(page, 'Verify').click();
  await expect(page.getByText('This field is required.')).toBeVisible();
  await field(page, 'Code').fill('000000');
  await button(page, 'Verify').click();
  await expect(page.getByText('Incorrect code, please try again.')).toBeVisible();
  await sandbox.rule({ match: 'resend_cebuana_OTP', drop: 'before' });
  await button(page, 'Resend OTP').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Code sent!')).toBeHidden();
  await button(page, 'Resend OTP').click();
  await expect(page.getByText('Code sent!')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Resend OTP \(\d+s\)$/ })).toBeDisabled();
  expect(await sandbox.moves()).toBe(0);
  await typeCode(page, sandbox);
  await button(page, 'Verify').click();
  await numbers(page);
  expect(await sandbox.moves()).toBe(1);

  await send(page, '20000');
  const number = await page
    .getByText(/^VP\d+$/)
    .last()
    .innerText();
  await page.goBack();
  await button(page, 'Confirm').click();
  await expect(page.getByText('This field is required.')).toBeVisible();
  await page.goForward();
  await button(page, 'Cancel').click();
  await button(page, 'Yes').click();
  await expect(page.getByText('Showing most recent records')).toBeVisible();
  await page.goto('/');

  await openCebuana(page, 'Check Reference');
  await button(page, 'Send OTP').click();
  await expect(page.getByText('This field is required.')).toBeVisible();
  await field(page, 'Transaction Number').fill(number);
  await button(page, 'Send OTP').click();
  await expect(page.getByText('Code sent!')).toBeVisible();
  await typeCode(page, sandbox);
  await button(page, 'Verify').click();
  await expect(receipt(page)).toBeVisible();
  await button(page, 'Close').click();
  await expect(page.getByText('95,380.75')).toBeVisible();
});

test('new clients are registered once, and found', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await openCebuana(page, 'Cebuana Send');
  for (const [person, link] of [
    ['Sender', page.getByRole('link', { name: 'New Sender >' })],
    ['Beneficiary', button(page, 'New')],
  ] as const) {
    await link.click();
    await button(page, 'Register').click();
    await expect(page.getByText('This field is required.')).toHaveCount(5);
    await fill(page, {
      'First Name': ' Ana Marie',
      'Last Name': `${person}-Peña`,
      'Mobile Number': '9170000001',
      'Transaction Password': password,
    });
    await page.getByLabel('Birth Date').fill('1991-02-03');
    await sandbox.rule({ match: 'register_', delay: 300 });
    await button(page, 'Register').dblclick();
    await expect(page.getByText(`${person} registration success!`)).toBeVisible();
    await button(page, 'Close').last().click();
    if (person === 'Sender') await findSender(page, 'Ana Marie', 'SenderPea');
  }
  await button(page, 'Search Beneficiary').click();
  await expect(page.getByRole('radio')).toContainText(['Ana Marie BeneficiaryPea']);
  await expect(page.getByRole('radio')).toContainText(['1991-02-03']);
  const registered = (await sandbox.requests()).filter(({ path }) => path.includes('register_'));
  expect(registered).toHaveLength(2);
});

test('what was sent is cancelled or refunded by its number, once', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await send(page, '1000');
  const first = await numbers(page);
  await send(page, '2000.50');
  const second = await numbers(page);

  await lookUp(page, 'Cancellation', first);
  await expect(page.getByText('1,050.00')).toBeVisible();
  await field(page, 'Reference Number').fill(second);
  await button(page, 'Cancel Transaction').click();
  await expect(page.getByText(`${first} was cancelled`)).toBeVisible();
  await button(page, 'Close').last().click();
  await button(page, 'Cancellation').click();
  await field(page, 'Reference Number').fill(first);
  await button(page, 'search').click();
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Cancel Transaction').click();
  await expectNotice(page, 'This remittance was cancelled already');

  await page.goto('/');
  await lookUp(page, 'Cebuana Refund', second);
  await button(page, 'Refund').click();
  await expect(page.getByText(`${second} was refunded`)).toBeVisible();
  await button(page, 'Close').last().click();
  await page.goto('/');
  await expect(page.getByText('125,480.75')).toBeVisible();
  expect(await sandbox.moves()).toBe(4);
});

test('only members with the service find its tile', async ({ page, openAs }) => {
  await openAs('retailer');
  await button(page, 'Send Money').click();
  await expect(button(page, 'GCash')).toBeVisible();
  await expect(button(page, 'Cebuana')).toHaveCount(0);
});
