import type { Page } from '@playwright/test';

import {
  answerRepeat,
  button,
  choose,
  expect,
  expectNotice,
  field,
  fill,
  logOut,
  password,
  signIn,
  submitCode,
  test,
} from './fixtures';

const slip = {
  name: 'slip.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
    'base64',
  ),
};

async function attach(page: Page, file: typeof slip) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Upload Proof of Payment').click();
  await (await chooser).setFiles(file);
  await expect(page.getByText(file.name)).toBeVisible();
}

async function openDeposit(page: Page) {
  await button(page, 'Cash In').click();
  await button(page, 'Online Banking').click();
  await button(page, 'BDO').click();
  await button(page, 'Verify').click();
}

async function fillDeposit(page: Page, amount: string) {
  await fill(page, { 'Reference Number': 'A-1 2', Amount: amount, 'Transaction Password': password });
  await page.getByLabel('Date', { exact: true }).fill('2024-01-31');
  await page.getByLabel('Time', { exact: true }).fill('15:30:45');
  await attach(page, slip);
}

const submit = (page: Page) => button(page, 'Submit for Verification');

test('a deposit is filed with its slip, and credited once it was checked', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('center');
  await openDeposit(page);
  await field(page, 'Code').fill('000000');
  await button(page, 'Submit Code').click();
  await expect(page.getByText('Code does not match')).toBeVisible();
  await button(page, 'Resend OTP').click();
  await expect.poll(async () => (await sandbox.messages()).length).toBe(2);
  await submitCode(page, sandbox);
  await fillDeposit(page, '1000.5');
  await submit(page).click();
  await expect(page.getByText('PENDING')).toBeVisible();
  await expect(page.getByText('PHP 1,000.50')).toBeVisible();
  const number = await page.getByText(/^VP\d+$/).innerText();

  const filed = (await sandbox.requests()).find(({ path }) => path.includes('fund_request'))?.fields ?? {};
  const { sftp_dir, ...rest } = filed;
  expect(sftp_dir).toMatch(/^\/v1-sftp\/fundrequest\/[\w-]+\.png$/);
  const stored = await fetch(sandbox.url + String(sftp_dir).replace('/v1-sftp/', '/src/files/'));
  expect(stored.headers.get('Content-Type')).toBe('image/png');
  expect(rest).toEqual({
    session: '***',
    regcode: 'VLM40716',
    mobileno: '09205550104',
    fundtype: 'VUDEV',
    deposittype: 'Bank',
    institution: 'BDO',
    amount: '1000.5',
    refno: 'A12',
    branchname: 'BDO',
    datetime: '2024/01/31 15:30:45',
    transpass: '***',
    image_URL: '',
    dev_id: expect.any(String),
    actionId: 'qrx_funding_service/fund_request',
    signature: '***',
  });

  // Back in the form, nothing lies ready to be filed again.
  await leaveStatus(page);
  await expect(field(page, 'Amount')).toHaveValue('');
  await expect(page.getByText(slip.name)).toBeHidden();
  await expect(async () => {
    await page.goto('/');
    await page.getByRole('tab', { name: 'Reports' }).click();
    await expect(page.getByText(number)).toBeVisible({ timeout: 3000 });
  }).toPass();
  await page.getByRole('tab', { name: 'Home' }).click();
  await button(page, 'Refresh').click();
  await button(page, 'Show wallets').click();
  await expect(page.getByText('251,000.50')).toBeVisible();
});

test('a page that its browser loads anew is as it was, but for the password and the picture', async ({
  page,
  openAs,
}) => {
  await openAs('dealer');
  await openDeposit(page);
  await fillDeposit(page, '100');
  for (let times = 0; times < 2; times++) {
    // An impatient member asks once more.
    await page.reload({ waitUntil: 'domcontentloaded' });
    await page.reload();
    await expect(field(page, 'Amount')).toHaveValue('100');
    await expect(page.getByLabel('Date', { exact: true })).toHaveValue('2024-01-31');
    await expect(field(page, 'Transaction Password')).toHaveValue('');
    await expect(page.getByText(slip.name)).toBeHidden();
    expect(await page.evaluate(() => sessionStorage.getItem('velmora-place'))).toBe('');
  }
  await submit(page).click();
  await expect(page.getByText('This field is required.')).toHaveCount(2);

  await page.goto('/');
  await expect(button(page, 'Cash In')).toBeVisible();
});

test('a deposit with something wrong or missing stays in the form', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await openDeposit(page);
  await submit(page).click();
  await expect(page.getByText('This field is required.')).toHaveCount(6);

  await fillDeposit(page, '99.99');
  const range = page.getByText('Amount should be between ₱100 - ₱50,000');
  for (const amount of ['99.99', '50000.01']) {
    await field(page, 'Amount').fill(amount);
    await submit(page).click();
    await expect(range).toBeVisible();
    // Another password takes all messages away.
    await field(page, 'Transaction Password').fill('');
    await field(page, 'Transaction Password').fill(password);
    await expect(range).toBeHidden();
  }
  await field(page, 'Amount').fill('50000');
  for (const [name, mimeType] of [
    ['slip.gif', 'image/gif'],
    ['IMG_1.HEIC', ''],
  ] as const) {
    await attach(page, { ...slip, name, mimeType });
    await submit(page).click();
    await expectNotice(page, 'Invalid File Format, Only JPG/JPEG/PNG are accepted');
  }
  await button(page, 'Remove Image').click();
  await submit(page).click();
  await expect(page.getByText('This field is required.')).toBeVisible();
  expect((await sandbox.requests()).filter(({ path }) => /upload|fund_request/.test(path))).toEqual([]);

  await attach(page, slip);
  // A look back at the account
  await page.goBack();
  await button(page, 'Verify').click();
  await expect(page.getByText(slip.name)).toBeVisible();
  await expect(field(page, 'Transaction Password')).toHaveValue('');
  await field(page, 'Transaction Password').fill(password);
  await sandbox.rule({ match: 'upload/fundrequest', status: 503 });
  await submit(page).click();
  await expectNotice(page, 'Status 503');
  expect(await sandbox.moves()).toBe(0);
  await expect(field(page, 'Amount')).toHaveValue('50000');
  await submit(page).click();
  await expect(page.getByText('PENDING')).toBeVisible();
  expect(await sandbox.moves()).toBe(1);
});

/** Back on a status page, which takes none until it can have been read. */
async function leaveStatus(page: Page) {
  await button(page, 'Okay').click({ trial: true });
  await button(page, 'Go back').click();
}

test('an impatient member files a deposit once', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await openDeposit(page);
  for (const match of ['upload/fundrequest', 'fund_request']) {
    await fillDeposit(page, '100');
    await field(page, 'Reference Number').fill(match);
    await sandbox.rule({ match, delay: 1500 });
    const asked = page.waitForRequest((request) => request.url().includes(match));
    await submit(page).dblclick();
    await asked;
    await button(page, 'Go back').click();
    await button(page, 'Verify').click();
    await field(page, 'Amount').fill('777');
    await expect(page.getByText('PENDING')).toBeVisible();
    await leaveStatus(page);
    await expect(field(page, 'Amount')).toHaveValue('777');
  }
  // Its slip may be checked for hours.
  await page.clock.setSystemTime(Date.now() + 20 * 60 * 60_000);
  await fillDeposit(page, '100');
  await field(page, 'Reference Number').fill('fund_request');
  await submit(page).click();
  await answerRepeat(page, 'You have done this already.');
  expect(await sandbox.moves()).toBe(2);
});

for (const { drop, moves } of [
  { drop: 'before', moves: 0 },
  { drop: 'after', moves: 1 },
] as const) {
  test(`a connection cut ${drop} the deposit was filed leads to Reports`, async ({
    page,
    sandbox,
    openAs,
  }) => {
    await openAs('dealer');
    await openDeposit(page);
    await fillDeposit(page, '100');
    await sandbox.rule({ match: 'fund_request', drop });
    await submit(page).click();
    await expect(page.getByRole('alertdialog')).toContainText(
      'could not confirm whether your deposit was filed',
    );
    await page.getByRole('alertdialog').getByRole('button', { name: 'View Reports' }).click();
    await expect(page.getByText('VP7299999999')).toBeVisible();
    await button(page, 'Go back').click();
    await expect(field(page, 'Amount')).toHaveValue('100');
    await field(page, 'Transaction Password').fill(password);
    await submit(page).click();
    await answerRepeat(page, 'could not confirm whether your deposit was filed');
    expect(await sandbox.moves()).toBe(moves);
  });
}

test('the app closed while a deposit is filed tells of it at its next start', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await openDeposit(page);
  await fillDeposit(page, '100');
  await sandbox.rule({ match: 'fund_request', delay: 1500 });
  const asked = page.waitForRequest(/fund_request/);
  await submit(page).click();
  await asked;
  await page.reload();
  await expect(page.getByRole('alertdialog')).toContainText('whether your deposit was filed');
  await expect.poll(() => sandbox.moves()).toBe(1);
});

test('a member who leaves while the slip uploads files nothing, and hears of it at the next sign-in', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await openDeposit(page);
  await fillDeposit(page, '100');
  await sandbox.rule({ match: 'upload/fundrequest', delay: 3000 });
  const uploaded = page.waitForResponse(/upload\/fundrequest/);
  await submit(page).click();
  for (let step = 0; step < 4; step++) await page.goBack();
  await logOut(page);
  await uploaded;
  await signIn(page, 'dealer');
  await expect(page.getByRole('alertdialog')).toContainText('This was not sent');
  expect((await sandbox.requests()).filter(({ path }) => path.includes('fund_request'))).toEqual([]);
});

test("Dragonpay's page takes the payment that was submitted", async ({ page, context, sandbox, openAs }) => {
  await openAs('dealer');
  await sandbox.rule({ match: 'generate_tracking_online_reload_DP', refuse: 'Out of numbers' });
  await button(page, 'Cash In').click();
  await button(page, 'Dragonpay').click();
  await expectNotice(page, 'Out of numbers');
  await button(page, 'Submit').click();
  await expect(page.getByText('This field is required.')).toHaveCount(3);

  await fill(page, { Amount: '1234.5', 'Transaction Password': password });
  await choose(page, 'Fund Type', 'E-Cash Fund');
  const opened = context.waitForEvent('page');
  const steps = ['generate_tracking_online_reload_DP', 'fundrequestdp'];
  for (const match of steps) await sandbox.rule({ match, delay: 1000 });
  const asked = steps.map((match) => page.waitForRequest((request) => request.url().includes(match)));
  await button(page, 'Submit').click();
  for (const request of asked) {
    await request;
    await fill(page, { Amount: '9', 'Transaction Password': 'another' });
  }
  const payment = await opened;
  await button(payment, 'Pay PHP 1234.50').click();
  await expect(payment.getByText('Payment received')).toBeVisible();

  // The form stands as it was, but another page could be paid, too.
  await fill(page, { Amount: '1234.5', 'Transaction Password': password });
  await button(page, 'Submit').click();
  await answerRepeat(page, 'If you have paid there, don’t pay again.');

  const { searchParams } = new URL(payment.url());
  expect(await sandbox.sent('fundrequestdp')).toEqual([
    {
      amount: '1234.50',
      ccy: 'PHP',
      txnid: 'VP7300000001',
      digest: searchParams.get('digest'),
      email: 'maria.santos@example.com',
      ...{ ip: '127.0.0.1', ip_address: '127.0.0.1' },
    },
  ]);
  await page.goto('/');
  await button(page, 'Show wallets').click();
  await expect(page.getByText('126,715.25')).toBeVisible();
});

test('the menu keeps a section whose service the member may not use', async ({ page, openAs }) => {
  await openAs('retailer');
  await button(page, 'Cash In').click();
  await expect(page.getByRole('heading', { name: 'Cash in', exact: true })).toBeVisible();
  await expect(button(page, 'Dragonpay')).toBeVisible();
  await expect(button(page, 'Online Banking')).toBeHidden();

  // The search leads to the banks, which ask for the same.
  await button(page, 'Go back').click();
  await button(page, 'All Services').click();
  await page.getByRole('searchbox').fill('Dragon');
  await button(page, 'Dragonpay').click();
  await expectNotice(page, 'This service is not available to your account.');
});
