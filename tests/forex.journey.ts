import type { Page } from '@playwright/test';

import {
  answerRepeat,
  button,
  choose,
  expect,
  field,
  fill,
  leaveConversion,
  openService,
  password,
  submitCode,
  test,
} from './fixtures';

const fund = { RegCode: 'VLM31072', Amount: '100.5', 'Transaction Password': password };

test('a member sends from each foreign wallet, with a code where its server asks for one', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('center');
  for (const [service, name, before, after, codes] of [
    ['SGD Fund', 'SGD', '900.00', '799.50', 1],
    ['Qatar Fund', 'QATAR', '1,750.50', '1,650.00', 2],
    ['HKD Fund', 'HKD', '3,400.00', '3,299.50', 3],
    ['MYR Fund', 'MYR', '1,200.00', '1,099.50', 3],
  ] as const) {
    await openService(page, service);
    await expect(page.getByText(`Available Balance: ${before}`)).toBeVisible();
    await fill(page, fund);
    await button(page, 'Next').click();
    if (service !== 'MYR Fund') await submitCode(page, sandbox);
    await expect(page.getByText(`Your new ${name} Balance: ${after}`)).toBeVisible();
    await expect(page.getByText('VLM31072', { exact: true })).toBeVisible();
    expect(await sandbox.messages()).toHaveLength(codes);
    await button(page, 'New Transaction').click();
    await expect(page.getByText(`Available Balance: ${after}`)).toBeVisible();
    await expect(field(page, 'RegCode')).toHaveValue('');
    await page.goBack();
    await page.goBack();
  }
  expect(await sandbox.moves()).toBe(4);
  const transfer = { d_regcode: 'VLM31072', amount: '100.5' };
  const withIp = { ...transfer, ip: '127.0.0.1' };
  expect(await sandbox.sent('_fundrequest')).toEqual([withIp, transfer, withIp, withIp]);
});

test('a forex transfer is quoted with its fees, and reaches the dealer who was typed', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await openService(page, 'Forex Velmora Transfer');
  await field(page, "Dealer's Regcode").fill('VLM40716');
  await choose(page, 'Source Type', 'Cash');
  await sandbox.rule({ match: 'forexecash_currencyrates', refuse: 'No rate today' });
  await choose(page, 'Source Currency', 'AED');
  await button(page, 'OK').click();
  await expect(page.getByText('AED')).toBeHidden();
  const bands = [{ start_amount: 1, end_amount: 20_000, service_charge: 50 }];
  await sandbox.rule({
    match: 'forexecash_currencyrates',
    body: JSON.stringify({ S: 1, R: 7, INFO: bands }),
  });
  await choose(page, 'Source Currency', 'HKD');
  await expect(page.getByText('PHP 1.00 - PHP 20,000.00')).toBeVisible();
  await button(page, 'Close').click();
  await field(page, 'Transfer Amount').fill('1000.55');
  await expect(page.getByText('7,003.85')).toBeVisible();
  await button(page, 'Proceed').click();
  // The rate has moved meanwhile.
  await expect(page.getByText('7404.07')).toBeVisible();
  await expect(page.getByText('VLM40716')).toBeVisible();
  await expect(page.getByText('HKD 1,021.77')).toBeVisible();
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Confirm and Send').click();
  await expect(page.getByText('Sucessfully sent!!')).toBeVisible();
  expect(await sandbox.sent('forextransfer_to_vudev_confirm')).toEqual([
    {
      clientregcode: 'VLM40716',
      sourcetype: 'Cash',
      amount: '1000.55',
      currency: 'HKD',
      ip: '127.0.0.1',
    },
  ]);
  await button(page, 'New Transaction').click();
  await expect(field(page, "Dealer's Regcode")).toHaveValue('');
  await expect(page.getByText('Available Balance: 118,076.68')).toBeVisible();
  await openAs('center');
  await openService(page, 'GCash');
  await expect(page.getByText('Available Balance: 257,404.07')).toBeVisible();
});

test('a conversion makes what its quote says, and nothing without a yes', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await openService(page, 'Vudev Conversion');
  await choose(page, 'Currency', 'HKD');
  await field(page, 'Amount').fill('1000.55');
  await button(page, 'Verify Rate').click();
  await expect(page.getByText('HKD Balance After')).toBeVisible();
  await choose(page, 'Currency', 'SGD');
  await expect(page.getByText('HKD Balance After')).toBeHidden();
  await button(page, 'Verify Rate').click();
  await expect(page.getByText('342.95')).toBeVisible();
  await expect(field(page, 'Transaction Password')).toBeInViewport({ ratio: 1 });
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Submit').click();
  await page.goBack();
  await expect(page.getByText('Are you sure you want to proceed?')).toBeHidden();
  expect(await sandbox.moves()).toBe(0);
  await button(page, 'Submit').click();
  await button(page, 'Yes').click();
  await expect(page.getByText('Transaction No. VP')).toBeVisible();
  expect(await sandbox.sent('vudev_to_forextrade_confirm')).toEqual([
    { amount: '1000.55', currency: 'SGD', ip: '127.0.0.1' },
  ]);
  await button(page, 'Close').click();
  await openService(page, 'SGD Fund');
  await expect(page.getByText('Available Balance: 342.95')).toBeVisible();
  expect(await sandbox.moves()).toBe(1);
});

test('a Tarvo cash-in is paid once, at the total that the server tells', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('center');
  await openService(page, 'Tarvo Cash-In');
  await field(page, 'Reference Number').fill('TARVO-1002');
  await button(page, 'search').click();
  await expect(page.getByText('This reference number is already paid.')).toBeVisible();
  expect(await sandbox.messages()).toHaveLength(0);
  await field(page, 'Reference Number').fill('TARVO1001');
  await button(page, 'search').click();
  await submitCode(page, sandbox);
  await expect(page.getByText('PHP 1,515.00')).toBeVisible();
  await field(page, 'Transaction Password').fill(password);
  await sandbox.rule({ match: 'process_tarvo_cashin', delay: 1500 });
  await button(page, 'Confirm Payment').dblclick();
  await page.goBack();
  await expect(page.getByText('Reference No. TARVO1001')).toBeVisible();
  expect(await sandbox.sent('process_tarvo_cashin')).toEqual([
    {
      referenceID: 'TARVO1001',
      accname: 'RICO BAUTISTA',
      mobile: '09215550120',
      amount: '1500',
      charge: '15',
      channelfee: '10',
      trackno: 'TVO100188',
      ip_address: '127.0.0.1',
    },
  ]);
  await button(page, 'New Transaction').click();
  await page.goBack();
  await button(page, 'GCash').click();
  await expect(page.getByText('Available Balance: 248,485.00')).toBeVisible();
  expect(await sandbox.moves()).toBe(1);
});

const flows = {
  'MYR Fund': {
    prepare: (page: Page) => fill(page, fund),
    confirm: 'Next',
    match: 'myr_fundrequest',
    told: 'Tracking No. VP',
  },
  'Forex Velmora Transfer': {
    async prepare(page: Page) {
      await fill(page, { "Dealer's Regcode": 'VLM40716', 'Transfer Amount': '100' });
      await choose(page, 'Source Type', 'Deposit');
      await choose(page, 'Source Currency', 'MYR');
      await button(page, 'Close').click();
      await button(page, 'Proceed').click();
      await field(page, 'Transaction Password').fill(password);
    },
    confirm: 'Confirm and Send',
    match: 'forextransfer_to_vudev_confirm',
    told: 'Transaction No. VP',
  },
  'Vudev Conversion': {
    async prepare(page: Page) {
      await choose(page, 'Currency', 'QAR');
      await field(page, 'Amount').fill('100');
      await button(page, 'Verify Rate').click();
      await field(page, 'Transaction Password').fill(password);
      await button(page, 'Submit').click();
    },
    confirm: 'Yes',
    match: 'vudev_to_forextrade_confirm',
    told: 'Transaction No. VP',
  },
};

for (const [service, { prepare, confirm, match, told }] of Object.entries(flows)) {
  test(`${service}: money moves once, and the member learns of it`, async ({ page, sandbox, openAs }) => {
    await openAs('dealer');
    await openService(page, service);
    await prepare(page);
    await sandbox.rule({ match, delay: 1500 });
    await button(page, confirm).dblclick();
    await page.goBack();
    await expect(page.getByText(told)).toBeVisible();
    expect(await sandbox.moves()).toBe(1);

    await openAs('dealer');
    await openService(page, service);
    await prepare(page);
    await sandbox.rule({ match, drop: 'after' });
    await button(page, confirm).click();
    await answerRepeat(page, service, 'Yes, once more');
    await page.getByRole('alertdialog').getByRole('button', { name: 'Close' }).click();
    const again = page.getByRole('button', { name: /^(Next|Submit|Confirm and Send)$/ });
    for (const one of await again.all()) await one.click();
    expect(await sandbox.moves()).toBe(2);
  });
}

test('a conversion whose answer was lost under a late receipt is asked about before the next', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  const convertToLoad = await leaveConversion(page);

  const { prepare, confirm, match } = flows['Vudev Conversion'];
  await openService(page, 'Vudev Conversion');
  await prepare(page);
  await sandbox.rule({ match, late: 1500, drop: 'after' });
  await button(page, confirm).click();
  convertToLoad();
  await expect(page.getByText('Sucessfully converted!!')).toBeInViewport();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Close' }).click();
  await page.getByRole('link', { name: 'Tap here to go back' }).click();
  // What it would leave was told before the other one was done.
  await expect(button(page, 'Submit')).toHaveCount(0);
  await button(page, 'Verify Rate').click();
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Submit').click();
  await button(page, confirm).click();
  await answerRepeat(page, 'We could not confirm whether this transaction went through');
  expect(await sandbox.moves()).toBe(2);
});
