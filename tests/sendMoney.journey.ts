import type { Page } from '@playwright/test';

import {
  answerRepeat,
  button,
  expect,
  field,
  fill,
  hold,
  openService,
  password,
  savedText,
  submitCode,
  test,
  totalOf,
} from './fixtures';

const dealer = 'VLM1002744';

const walletForm = (amount: string) => ({
  "Dealer's Regcode": dealer,
  Amount: amount,
  'Transaction Password': password,
});

test('e-cash goes to another member, down to the last centavo', async ({ page, sandbox, openAs }) => {
  await openAs('retailer');
  await openService(page, 'Send to VelmoraPay');
  await fill(page, walletForm('4995'));
  await button(page, 'Next').click();
  await field(page, 'Code').fill('000000');
  await button(page, 'Submit Code').click();
  await expect(page.getByText('Code does not match')).toBeVisible();
  await button(page, 'Resend OTP').click();
  await expect(page.getByRole('button', { name: /^Resend OTP \(\d+s\)$/ })).toBeDisabled();
  await submitCode(page, sandbox);
  await expect(page.getByText('PHP 5,000.00')).toBeVisible();
  await button(page, 'Confirm and Send').click();
  await expect(page.getByText('Sucessfully sent!!')).toBeVisible();
  const number = (await page.getByText(/^Transaction No\. /).innerText()).replace('Transaction No. ', '');
  expect(await sandbox.sent('VudevToVudev-execute')).toEqual([
    {
      receiverRegcode: dealer,
      username: 'MARIA LUISA SANTOS',
      amount: 'PHP 4,995.00',
      charge: 5,
      total: 5000,
      code: 200,
      ...{ trackingNo: number, trackingno: number },
    },
  ]);

  await button(page, 'New Transaction').click();
  await expect(page.getByText('Available Balance: 0.00')).toBeVisible();
  await expect(field(page, 'Amount')).toHaveValue('');
  await button(page, dealer).click();
  await expect(field(page, "Dealer's Regcode")).toHaveValue(dealer);

  // What is written down holds the session's token in its one place, and no password, code or digest.
  await expect.poll(() => savedText(page)).toContain(`"receiverRegcode":"${dealer}"}`);
  const saved = await savedText(page);
  const codes = (await sandbox.messages()).map(({ code }) => code);
  for (const secret of [password, ...codes]) expect(saved).not.toContain(secret);
  expect(saved.match(/\b[0-9a-f]{32}\b/g)).toHaveLength(1);
  expect(new URL(page.url()).pathname + new URL(page.url()).search).toBe('/');

  await page.goto('/');
  await page.getByRole('tab', { name: 'Reports' }).click();
  await expect(page.getByText(number)).toBeVisible();
  await openAs('dealer');
  await openService(page, 'PayMaya');
  await expect(page.getByText('Available Balance: 130,475.75')).toBeVisible();
});

const gcashForm = {
  'GCash Mobile Number': '09171234567',
  'Customer Name': 'JUAN DELA CRUZ',
  Amount: '1000.1',
};
const payMayaForm = { 'Money Code': 'ABC1234', 'Mobile Number': '09171234567', Amount: '100' };

/** What it costs to send so much to a wallet outside the network. */
const eccash = (amount: string) => ({ amount, total: String(Number(amount) + 15), ip_address: '127.0.0.1' });

for (const [service, form, total, confirm, match, order, balances] of [
  [
    'GCash',
    gcashForm,
    'PHP 1,015.10',
    'Confirm and Send',
    'transact_eccash',
    { service: 'GCASH', first_field: '09171234567', second_field: 'JUAN DELA CRUZ', ...eccash('1000.1') },
    { retailer: '3,984.90', dealer: '124,465.65' },
  ],
  [
    'PayMaya',
    payMayaForm,
    'PHP 115.00',
    'Confirm and Send',
    'transact_eccash',
    { service: 'PAYMAYA', first_field: 'ABC1234', second_field: '09171234567', ...eccash('100') },
    { retailer: '4,885.00', dealer: '125,365.75' },
  ],
  [
    'Convert to Load Fund',
    { Amount: '1' },
    'PHP 1.00',
    'Confirm and Convert',
    'vudev_to_loadfund',
    { amount: '1', data: expect.objectContaining({ REGCODE: expect.any(String) }) },
    { retailer: '4,999.00', dealer: '125,479.75' },
  ],
] as const) {
  test(`${service}: asks a new device for a code, and a trusted one for none`, async ({
    page,
    sandbox,
    openAs,
  }) => {
    for (const member of ['retailer', 'dealer'] as const) {
      await openAs(member);
      await openService(page, service);
      await fill(page, form);
      await button(page, 'Next').click();
      if (member === 'retailer') await submitCode(page, sandbox);
      await expect(totalOf(page)).toHaveText(total);
      await field(page, 'Transaction Password').fill(password);
      await button(page, confirm).click();
      await expect(page.getByText(/^Transaction No\. VP\d+/)).toBeVisible();
      await button(page, 'New Transaction').click();
      await expect(page.getByText(`Available Balance: ${balances[member]}`)).toBeVisible();
    }
    expect(await sandbox.messages()).toHaveLength(1);
    expect(await sandbox.sent(match)).toEqual([order, order]);
    expect(await sandbox.moves()).toBe(2);
  });
}

test('a recent account takes the place of the whole one that was typed', async ({ page, openAs }) => {
  await openAs('dealer');
  await openService(page, 'GCash');
  await fill(page, gcashForm);
  await button(page, 'Next').click();
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Confirm and Send').click();
  await button(page, 'New Transaction').click();
  await fill(page, { 'GCash Mobile Number': '09170000002', 'Customer Name': 'BEN REYES' });
  await button(page, '09171234567').click();
  await expect(field(page, 'GCash Mobile Number')).toHaveValue('09171234567');
  await expect(field(page, 'Customer Name')).toHaveValue('JUAN DELA CRUZ');
});

test('a code counts, though another one was asked for before its answer', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('retailer');
  await openService(page, 'GCash');
  await fill(page, gcashForm);
  await button(page, 'Next').click();
  await sandbox.rule({ match: 'transaction_validateOTP', delay: 1000 });
  await submitCode(page, sandbox);
  await button(page, 'Resend OTP').click();
  await expect(page.getByText('Transaction Summary')).toBeVisible();
});

const waysOut: [string, (page: Page) => Promise<void>][] = [
  ['Back twice', (page) => goBack(page, 2)],
  ['home', (page) => goBack(page, 3)],
  [
    'another service',
    async (page) => {
      await goBack(page, 2);
      await button(page, 'PayMaya').click();
      await field(page, 'Money Code').fill('ABC1234');
    },
  ],
];

async function goBack(page: Page, steps: number) {
  for (let step = 0; step < steps; step++) {
    await button(page, 'Go back').last().click();
    await page.waitForTimeout(300);
  }
}

for (const [way, leave] of waysOut) {
  test(`a transfer that was left by ${way} shows its receipt, and its Back stays with it`, async ({
    page,
    sandbox,
    openAs,
  }) => {
    await openAs('dealer');
    await openService(page, 'GCash');
    await fill(page, gcashForm);
    await button(page, 'Next').click();
    await field(page, 'Transaction Password').fill(password);
    const answer = await hold(page, /transact_eccash/);
    await button(page, 'Confirm and Send').click();
    await leave(page);
    answer();
    await expect(page.getByText('Sucessfully sent!!')).toBeVisible();
    expect(await sandbox.moves()).toBe(1);

    await button(page, 'New Transaction').click();
    await fill(page, gcashForm);
    await button(page, 'Next').click();
    await expect(page.getByText('Transaction Summary')).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(field(page, 'Amount')).toHaveValue('1000.1');
  });
}

test('an impatient member moves money once', async ({ page, sandbox, openAs }) => {
  await openAs('retailer');
  await openService(page, 'Send to VelmoraPay');
  await fill(page, walletForm('100'));
  // Each step takes long enough for a second tap, and for Back.
  for (const match of ['VudevToVudev-create', 'transaction_sendOTP', 'transaction_validateOTP']) {
    await sandbox.rule({ match, delay: 300 });
  }
  await button(page, 'Next').dblclick();
  await expect(field(page, 'Code')).toBeVisible();
  expect(await sandbox.messages()).toHaveLength(1);
  await field(page, 'Code').fill((await sandbox.messages())[0]?.code ?? '');
  await button(page, 'Submit Code').dblclick();
  await expect(page.getByText('Transaction Summary')).toBeVisible();
  const answer = await hold(page, /VudevToVudev-execute/);
  await button(page, 'Confirm and Send').dblclick();

  await button(page, 'Go back').click();
  await expect(field(page, 'Amount')).toHaveValue('100');
  await button(page, 'Next').click();
  await submitCode(page, sandbox);
  await button(page, 'Confirm and Send').click();
  await answerRepeat(page, 'still being done');
  answer();
  await expect(page.getByText('Sucessfully sent!!')).toBeVisible();
  expect(await sandbox.moves()).toBe(1);
});

test('Back during a look-up calls the transfer off', async ({ page, sandbox, openAs }) => {
  await openAs('retailer');
  await button(page, 'Send Money').click();
  for (const match of ['eccash_get_charges', 'validate_transaction_otp', 'transaction_sendOTP']) {
    await button(page, 'GCash').click();
    await fill(page, gcashForm);
    await sandbox.rule({ match, delay: 500 });
    const asked = page.waitForRequest((request) => request.url().includes(match));
    await button(page, 'Next').click();
    const answered = (await asked).response();
    await button(page, 'Go back').click();
    await answered;
    await expect(page.getByText('Services Offered')).toBeVisible();
  }
  await button(page, 'PayMaya').click();
  await expect(button(page, 'Next')).toBeEnabled();
  await expect(field(page, 'Code')).toBeHidden();
});

for (const { drop, moves } of [
  { drop: 'before', moves: 0 },
  { drop: 'after', moves: 1 },
] as const) {
  test(`a connection cut ${drop} the server acted leads to Reports`, async ({ page, sandbox, openAs }) => {
    await openAs('dealer');
    await openService(page, 'GCash');
    await fill(page, gcashForm);
    await button(page, 'Next').click();
    await field(page, 'Transaction Password').fill(password);
    await sandbox.rule({ match: 'transact_eccash', drop });
    await button(page, 'Confirm and Send').click();
    await page.getByRole('alertdialog').getByRole('button', { name: 'View Reports' }).click();
    await expect(page.getByText('VP7299999999')).toBeVisible();
    await expect(page.getByRole('button').filter({ hasText: 'PHP 1,015.10' })).toHaveCount(moves);
    await button(page, 'Go back').click();
    await expect(
      page.getByText(`Available Balance: ${moves ? '124,465.65' : '125,480.75'}`).last(),
    ).toBeVisible();
    await field(page, 'Transaction Password').fill(password);
    await button(page, 'Confirm and Send').click();
    await answerRepeat(page, 'could not confirm');
    expect(await sandbox.moves()).toBe(moves);
  });
}

test('the app closed in the middle of a transfer tells the truth at its next start', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await openService(page, 'GCash');
  await fill(page, gcashForm);
  await button(page, 'Next').click();
  await field(page, 'Transaction Password').fill(password);
  await sandbox.rule({ match: 'transact_eccash', delay: 1500 });
  const sent = page.waitForRequest(/transact_eccash/);
  await button(page, 'Confirm and Send').click();
  await sent;
  await page.reload();
  await expect(page.getByRole('alertdialog')).toContainText('We could not confirm');
  await expect.poll(() => sandbox.moves()).toBe(1);
  await button(page, 'View Reports').click();
  await expect(page.getByText('PHP 1,015.10')).toBeVisible();
  await page.goto('/');
  await openService(page, 'GCash');
  await expect(page.getByText('Available Balance: 124,465.65')).toBeVisible();
  await expect(page.getByRole('alertdialog')).toBeHidden();
});

test('a refused transfer keeps what was typed, and a retry works', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await openService(page, 'PayMaya');
  await fill(page, payMayaForm);
  for (const [match, press] of [
    ['eccash_get_charges', 'Next'],
    ['transact_eccash', 'Confirm and Send'],
  ] as const) {
    await sandbox.rule({ match, refuse: 'Service is not available' });
    await button(page, press).click();
    await expect(page.getByText('"Service is not available"')).toBeVisible();
    await button(page, 'OK').click();
    await button(page, press).click();
    if (press === 'Next') await field(page, 'Transaction Password').fill(password);
  }
  await expect(page.getByText('Sucessfully sent!!')).toBeVisible();
  expect(await sandbox.moves()).toBe(1);
});

test('the menu shows what the member may use', async ({ page, openAs }) => {
  await openAs('retailer');
  await button(page, 'Send Money').click();
  await expect(page.getByText('Services Offered')).toBeVisible();
  const names = await page.getByRole('button').evaluateAll((all) => all.map((one) => one.ariaLabel));
  const allowed = ['Convert to Load Fund', 'Send to VelmoraPay', 'GCash', 'PayMaya'];
  expect(names).toEqual(['Go back', ...allowed, 'Tarvo Cash-In', 'Forex Velmora Transfer']);
});
