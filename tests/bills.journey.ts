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

const electricBill = { 'Account number': '100200300', Amount: '1500' };
const electricFields = {
  regcode: 'VLM1002744',
  billerCode: 1001,
  provider: 'VELMORA',
  billerName: 'LUZPOWER',
};

async function openElectricBill(page: Page) {
  await button(page, 'Bills').click();
  await button(page, 'Electric').click();
  await button(page, 'LUZPOWER ELECTRIC COMPANY').click();
}

async function proceed(page: Page, form: Record<string, string>) {
  await fill(page, form);
  await button(page, 'Proceed').click();
  await expect(page.getByText('Transaction Summary')).toBeVisible();
}

const pay = async (page: Page) => {
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Proceed').last().click();
};

const expectReceipt = (page: Page) => expect(page.getByText('Transaction completed!')).toBeVisible();

interface Inbox {
  requests(): Promise<{ path: string; fields: Record<string, unknown> }[]>;
}

async function payments(sandbox: Inbox) {
  const requests = await sandbox.requests();
  return requests.filter(({ path }) => path.endsWith('/process')).map(({ fields }) => fields);
}

test('a bill is paid from a category, from a search and from All Services', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await openElectricBill(page);
  await proceed(page, electricBill);
  const biller = page.getByText('Luzpower electric company').last();
  await expect(page.getByText('PHP 1,510.00')).toBeVisible();
  await expect(biller).toBeVisible();
  await pay(page);
  await expectReceipt(page);
  await expect(biller).toBeVisible();
  await expect(page.getByText('PHP 1,510.00').last()).toBeVisible();

  await button(page, 'New Transaction').click();
  await expect(page.getByText('PHP 1,500.00')).toBeVisible();
  await button(page, 'Electric').click();
  await page.getByRole('searchbox').fill('tele');
  await button(page, 'TELEPINAS LANDLINE').click();
  await expect(page.getByText('Available Balance: 123,970.75')).toBeVisible();
  await proceed(page, { 'Mobile number': '09171234567', Amount: '0.50' });
  await pay(page);
  await expectReceipt(page);
  await page.getByText('Tap here to return home').click();

  await button(page, 'All Services').click();
  await page.getByRole('searchbox').fill('luz');
  await button(page, 'Luzpower electric company').click();
  await proceed(page, electricBill);
  await pay(page);
  await answerRepeat(page, 'LUZPOWER ELECTRIC COMPANY 100200300 PHP 1,500.00', 'Yes, once more');
  await expectReceipt(page);
  await button(page, 'New Transaction').click();
  await expect(page.getByText('Recent Bills Payments')).toBeVisible();
  await expect(page.getByText('PHP 1,500.00')).toHaveCount(2);
  // Back leads past the paid bill.
  await button(page, 'Go back').last().click();
  await expect(page.getByRole('searchbox')).toHaveValue('luz');

  const electric = { ...electricFields, accountno: '100200300', amount: '1500', transpass: '***' };
  const telecom = { billerCode: 1007, billerName: 'TELEPINAS', mobileno: '09171234567', amount: '0.50' };
  expect(await payments(sandbox)).toEqual([
    electric,
    { ...electricFields, ...telecom, transpass: '***' },
    electric,
  ]);

  await page.goto('/');
  await page.getByRole('tab', { name: 'Reports' }).click();
  await expect(page.getByRole('button').filter({ hasText: 'PHP 1,510.00' })).toHaveCount(2);
});

test('every kind of field is drawn, checked, and shown again', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await button(page, 'Bills').click();
  await button(page, 'Schools').click();
  await button(page, 'RIZALIA STATE UNIVERSITY').click();
  await button(page, 'Proceed').click();
  await expect(page.getByText('This field is required')).toHaveCount(5);
  await fill(page, { 'Student number': '2026', 'Student name': 'ANA CRUZ', Amount: 'x.' });
  await expect(page.getByText('This field is required')).toHaveCount(0);
  await choose(page, 'Term', 'SECOND SEMESTER');
  await page.getByLabel('Due date').fill('2030-01-31');
  await button(page, 'Proceed').click();
  await expect(page.getByText('Invalid student number (Ex. 2026-01234)')).toBeVisible();
  await expect(page.getByText('Invalid amount')).toBeVisible();

  // Asking for the fields again leaves what was entered.
  await button(page, 'Refresh').last().click();
  await expect(button(page, 'Refresh').last()).toBeEnabled();
  await proceed(page, { 'Student number': '2026-01234', Amount: '200.129' });
  await expect(page.getByText('200.12', { exact: true })).toBeVisible();
  await pay(page);
  await expectReceipt(page);
  const receipt = page.getByText('Transaction completed!').locator('../..');
  await expect(receipt).toContainText('TermSECOND SEMESTERDue date01/31/2030Total AmountPHP 208.12');
  const [payment] = await payments(sandbox);
  expect(payment).toMatchObject({ term: '2', term_ddname: 'SECOND SEMESTER', duedate: '01/31/2030' });
});

test('a saved biller is paid again without typing, with the fee of the day', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await button(page, 'Bills').click();
  await button(page, 'Add Biller').click();
  await button(page, 'MUNICIPAL HOUSING FUND').click();
  await choose(page, 'Purpose', 'SHORT-TERM LOAN');
  await proceed(page, electricBill);
  await pay(page);
  await expectReceipt(page);
  await page.getByText('Tap here to return home').click();

  const billers = [
    { billerCode: '1021', billerName: 'HOUSINGFUND', billerCategory: 'government', transFee: '9.5' },
  ];
  const body = JSON.stringify({ data: billers, maxCount: 1 });
  await button(page, 'Bills').click();
  await button(page, 'Municipal housing fund').click();
  await expect(field(page, 'Amount')).toHaveValue('1500');
  // A new amount takes its place, however the field is entered.
  for (const way of ['tap', 'click'] as const) {
    await field(page, 'Amount')[way]();
    await expect.poll(() => page.evaluate(() => String(getSelection()))).toBe('1500');
    await page.keyboard.type('1500');
    await expect(field(page, 'Amount')).toHaveValue('1500');
    await page.goBack();
    await button(page, 'Municipal housing fund').click();
  }
  // What is typed over a saved bill comes back with its page.
  await field(page, 'Account number').fill('555666777');
  await page.reload();
  await expect(field(page, 'Account number')).toHaveValue('555666777');
  await field(page, 'Account number').fill('100200300');
  await sandbox.rule({ match: '/billers', body });
  await button(page, 'Proceed').click();
  await expect(page.getByText('SHORT-TERM LOAN').last()).toBeVisible();
  await expect(page.getByText('PHP 1,509.50')).toBeVisible();
  await sandbox.rule({ match: 'billers/process', drop: 'before' });
  await pay(page);
  await answerRepeat(
    page,
    'MUNICIPAL HOUSING FUND 100200300, SHORT-TERM LOAN PHP 1,500.00',
    'Yes, once more',
  );
  await button(page, 'Close').click();
  await expect(field(page, 'Transaction Password')).toHaveValue('');
  await page.goBack();
  await expect(field(page, 'Amount')).toHaveValue('1500');
  await page.goBack();

  await button(page, 'Municipal housing fund').click();
  await button(page, 'Proceed').click();
  await pay(page);
  await answerRepeat(page, 'We could not confirm whether this transaction went through', 'Yes, once more');
  await expectReceipt(page);
  await button(page, 'New Transaction').click();
  await expect(page.getByText('PHP 1,500.00')).toHaveCount(2);
  await expect(button(page, 'Municipal housing fund')).toHaveCount(1);
});

test('a bill waits for the fee of today, though the last catalogue has one', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await openElectricBill(page);
  await fill(page, electricBill);
  const billers = [{ billerCode: 1001, billerDesc: 'LUZPOWER ELECTRIC COMPANY', transFee: 12 }];
  await sandbox.rule({ match: '/billers', delay: 1500, body: JSON.stringify({ data: billers }) });
  await proceed(page, {});
  await expect(page.getByText('PHP 1,510.00')).toHaveCount(0);
  await expect(page.getByText('PHP 1,512.00')).toBeVisible();
});

test('each member finds the own billers and payments on a shared phone', async ({ page, sandbox }) => {
  await page.goto('/');
  await signIn(page, 'dealer');
  await button(page, 'Bills').click();
  await button(page, 'Add Biller').click();
  await button(page, 'LUZPOWER ELECTRIC COMPANY').click();
  await proceed(page, electricBill);
  await pay(page);
  await expectReceipt(page);
  await page.getByText('Tap here to return home').click();
  await logOut(page);

  await signIn(page, 'center');
  await submitCode(page, sandbox);
  await button(page, 'Bills').click();
  await expect(button(page, 'Electric')).toBeVisible();
  await expect(button(page, 'Luzpower electric company')).toHaveCount(0);
  await expect(page.getByText('Recent Bills Payments')).toHaveCount(0);
  await button(page, 'Go back').click();
  await logOut(page);

  await signIn(page, 'dealer');
  await expect(button(page, 'Bills')).toBeVisible();
  await page.reload();
  await button(page, 'Bills').click();
  await expect(page.getByText('PHP 1,500.00')).toBeVisible();
  await button(page, 'Luzpower electric company').click();
  await expect(field(page, 'Account number')).toHaveValue('100200300');
});

test('a refusal leaves no record and all that was typed, and a retry works', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await openElectricBill(page);
  await proceed(page, electricBill);
  await field(page, 'Transaction Password').fill(password);
  const match = 'billers/process';
  for (const rule of [
    { match, refuse: 'Biller is closed' },
    { match, body: '{"code":"401","message":"Biller is closed"}' },
    { match, body: '{"code":411,"message":"Biller is closed"}' },
    { match, body: '{"code":200,"data":{"S":0,"M":"Biller is closed"}}' },
  ]) {
    await sandbox.rule(rule);
    await button(page, 'Proceed').last().click();
    await expectNotice(page, 'Biller is closed');
  }
  await button(page, 'Proceed').last().click();
  await expectReceipt(page);
  await button(page, 'New Transaction').click();
  await expect(page.getByText('PHP 1,500.00')).toHaveCount(1);
  expect(await sandbox.moves()).toBe(1);
});

test('an impatient member pays a bill once', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await openElectricBill(page);
  await fill(page, electricBill);
  await button(page, 'Proceed').dblclick();
  await field(page, 'Transaction Password').fill(password);
  await sandbox.rule({ match: 'billers/process', delay: 1500 });
  await button(page, 'Proceed').last().dblclick();
  await button(page, 'Go back').last().click();
  await expect(field(page, 'Amount')).toHaveValue('1500');
  await expectReceipt(page);
  expect(await sandbox.moves()).toBe(1);
});

for (const { what, rule, moves } of [
  { what: 'a connection cut before the server acted', rule: { drop: 'before' }, moves: 0 },
  { what: 'a connection cut after the server acted', rule: { drop: 'after' }, moves: 1 },
  { what: 'a connection cut before the answer began', rule: { late: 500, reset: true }, moves: 1 },
  { what: 'the app closed in the middle', rule: { delay: 1500 }, moves: 1 },
] as const) {
  test(`${what} leads to Reports, and pays nothing twice`, async ({ page, sandbox, openAs }) => {
    await openAs('dealer');
    await openElectricBill(page);
    await proceed(page, electricBill);
    await sandbox.rule({ match: 'billers/process', ...rule });
    await pay(page);
    if ('delay' in rule) {
      await expect(button(page, 'Proceed').last()).toBeDisabled();
      await expect.poll(() => sandbox.sent('billers/process')).toHaveLength(1);
      await page.reload();
    }
    await expect.poll(() => sandbox.moves()).toBe(moves);
    await page.getByRole('alertdialog').getByRole('button', { name: 'View Reports' }).click();
    await expect(page.getByText('VP7299999999')).toBeVisible();
    await expect(page.getByRole('button').filter({ hasText: 'PHP 1,510.00' })).toHaveCount(moves);
  });
}

test("a slow biller's fields never fill another's form, and lost ones can be asked for again", async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await button(page, 'Bills').click();
  await button(page, 'Add Biller').click();
  await sandbox.rule({ match: 'fields/1001', delay: 1500 });
  const asked = page.waitForRequest(/fields\/1001/);
  await button(page, 'LUZPOWER ELECTRIC COMPANY').click();
  const answered = (await asked).response();
  await button(page, 'Go back').last().click();
  await sandbox.rule({ match: 'fields/1006', drop: 'before' });
  await button(page, 'LAKBAY MOBILE POSTPAID').click();
  await expectNotice(page, 'Network request failed');
  await expect(button(page, 'Proceed')).toHaveCount(0);
  // Without one of its fields, the payment might reach another account.
  await sandbox.rule({ match: 'fields/1006', body: '{"data":[{"fieldName":"amount"},{"fieldName":null}]}' });
  await button(page, 'Refresh').last().click();
  await expectNotice(page, 'The server sent no readable answer');
  await expect(button(page, 'Proceed')).toHaveCount(0);
  await button(page, 'Refresh').last().click();
  await expect(field(page, 'Mobile number')).toBeVisible();
  await answered;
  await expect(field(page, 'Account number')).toHaveCount(0);
});

test('two neighbours whose bills are saved can be told apart', async ({ page, openAs }) => {
  await openAs('dealer');
  for (const number of ['100200300', '100200415']) {
    await button(page, 'Bills').click();
    await button(page, 'Add Biller').click();
    await button(page, 'LUZPOWER ELECTRIC COMPANY').click();
    await proceed(page, { ...electricBill, 'Account number': number });
    await pay(page);
    await expectReceipt(page);
    await page.getByText('Tap here to return home').click();
  }
  await button(page, 'Bills').click();
  await button(page, '…0300 Luzpower electric company').click();
  await expect(field(page, 'Account number')).toHaveValue('100200300');
});

test('a catalogue of a thousand billers draws only what is in sight', async ({ page, sandbox, openAs }) => {
  const billers = Array.from({ length: 1000 }, (_, index) => ({
    billerCode: String(index),
    billerName: `B${index}`,
    billerDesc: `BILLER ${index}`,
    billerCategory: index % 2 ? 'water' : 'electric',
  }));
  await openAs('dealer');
  await sandbox.rule({ match: '/billers', body: JSON.stringify({ data: billers, maxCount: 1200 }) });
  await button(page, 'Bills').click();
  await button(page, 'Add Biller').click();
  await expect(page.getByRole('tab', { name: 'All' })).toContainText('1200');
  await expect(button(page, 'BILLER 0')).toBeVisible();
  expect(await page.getByRole('button', { name: /^BILLER/ }).count()).toBeLessThan(60);
  await page.getByRole('tab', { name: 'Water' }).click();
  await expect(button(page, 'BILLER 1')).toBeVisible();
  await expect(button(page, 'BILLER 0')).toHaveCount(0);
  await page.getByRole('searchbox').fill('biller 99');
  await expect(button(page, 'BILLER 998')).toBeVisible();
  await button(page, 'Clear').click();
  await expect(button(page, 'BILLER 1')).toBeVisible();
});
