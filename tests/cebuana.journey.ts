import type { Page } from '@playwright/test';

import {
  answerRepeat,
  button,
  choose,
  expect,
  expectNotice,
  field,
  grouped,
  fill,
  leaveReceipt,
  openService,
  password,
  readReceipt,
  test,
  type Sandbox,
} from './fixtures';

async function openCebuana(page: Page, service: string) {
  await openService(page, 'Cebuana');
  await button(page, service).click();
}

async function chooseClient(page: Page, name: string) {
  await page.getByRole('radio').filter({ hasText: name }).click();
  await button(page, 'Next').click();
}

async function findSender(page: Page, first: string, last: string) {
  await fill(page, { 'First name': first, 'Last name': last });
  await button(page, 'search').click();
  await chooseClient(page, `${first} ${last}`);
}

async function findBeneficiary(page: Page, name: string) {
  await button(page, 'Search Beneficiary').click();
  await chooseClient(page, name);
}

/** From the form of the amount to the summary's button. */
async function price(page: Page, amount: string) {
  await choose(page, 'Currency', 'PHILIPPINE PESO');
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

async function typeCode(page: Page, sandbox: Sandbox) {
  await field(page, 'Code').fill((await sandbox.messages()).at(-1)?.code ?? '');
}

/** One of the numbers by which a send is known, on its receipt or on the page for its code. */
async function read(page: Page, label: string) {
  const line = page.getByText(new RegExp(`^${label}\\w+$`));
  return (await line.innerText()).replace(label, '');
}

/** Leaves a receipt by a new start, which tells once more the number that collects the money. */
async function startAnew(page: Page) {
  await page.goto('/');
  await expect(page.getByRole('alertdialog')).toContainText('Reference Number: ');
  await button(page, 'Close').click();
}

async function lookUp(page: Page, service: string, reference: string) {
  await openCebuana(page, service);
  await field(page, 'Reference Number').fill(reference);
  await button(page, 'search').click();
  await field(page, 'Transaction Password').fill(password);
}

test('a send costs the total that was shown, and can be picked up', async ({ page, sandbox, openAs }) => {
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
  await expect(page.getByText(/^Tracking No\. VP\d+$/)).toBeVisible();
  expect(await sandbox.sent('send_domestic_remittance')).toEqual([
    {
      amount: '1000',
      currency_id: '6',
      sender_fname: 'ANA',
      sender_mname: '',
      sender_lname: 'CRUZ',
      beneficiary_id: '1002',
      beneficiary_fname: 'BEN',
      beneficiary_mname: 'SANTOS',
      beneficiary_lname: 'REYES',
    },
  ]);
  const reference = await read(page, 'Reference Number: ');

  // The next send begins with its sender.
  await leaveReceipt(page);
  await findSender(page, 'ANA', 'CRUZ');
  await findBeneficiary(page, 'BEN REYES');
  await button(page, 'Next').click();
  await price(page, '1000');
  await button(page, 'Confirm').click();
  await answerRepeat(page, 'Cebuana Send ANA CRUZ to BEN REYES PHP 1,000.00', 'Yes, once more');
  await expect(page.getByText(/^Tracking No\. VP\d+$/)).toBeVisible();
  await startAnew(page);
  await expect(page.getByText('123,380.75')).toBeVisible();
  await button(page, 'Remittance').click();
  await button(page, 'Cebuana').click();
  await button(page, 'Cebuana Reference').click();
  await field(page, 'Reference Number').fill(reference);
  await button(page, 'search').click();
  await expect(page.getByText('BEN SANTOS REYES')).toBeVisible();
});

test('a large send waits for its code', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await send(page, '10000');
  await button(page, 'Verify').click();
  await expect(page.getByText('This field is required.')).toBeVisible();
  await field(page, 'Code').fill('000000');
  await button(page, 'Verify').click();
  await expect(page.getByText('Incorrect code, please try again.')).toBeVisible();

  await sandbox.rule({ match: 'resend_cebuana_OTP', drop: 'before' });
  await button(page, 'Resend OTP').click();
  await expectNotice(page, 'Network request failed');
  await expect(page.getByText('Code sent!')).toBeHidden();
  await button(page, 'Resend OTP').click();
  await expect(page.getByText('Code sent!')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Resend OTP \(\d+s\)$/ })).toBeDisabled();
  await typeCode(page, sandbox);
  expect(await sandbox.moves()).toBe(0);
  await button(page, 'Verify').click();
  await expect(page.getByText(/^Tracking No\. VP/)).toBeVisible();
  const vcode = (await sandbox.messages()).at(-1)?.code;
  expect((await sandbox.sent('unhold')).at(-1)).toEqual({ trackno: expect.stringMatching(/^VP/), vcode });

  // Nothing is left to be released or sent again.
  await leaveReceipt(page);
  await expect(field(page, 'First name')).toHaveValue('');
  await page.goBack();
  await expect(button(page, 'Cebuana Send')).toBeVisible();
  expect(await sandbox.moves()).toBe(1);
});

test('a send that was left is released by its tracking number', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await send(page, '10000');
  const number = await read(page, 'Tracking Number: ');
  await page.reload();
  await expect(page.getByRole('alertdialog')).toContainText(number);
  await button(page, 'Check Reference').click();
  await expect(field(page, 'Transaction Number')).toHaveValue(number);
  await page.goto('/');
  await send(page, '20000');
  const second = await read(page, 'Tracking Number: ');
  await button(page, 'Cancel').click();
  await button(page, 'Yes').click();
  await expectNotice(page, `Keep the transaction number ${second}`);
  await expect(page.getByText('Showing most recent records')).toBeVisible();
  await page.goto('/');

  await openCebuana(page, 'Check Reference');
  await button(page, 'Send OTP').click();
  await expect(page.getByText('This field is required.')).toBeVisible();
  await expect(page.getByText('"Send OTP" sends a verification code')).toBeVisible();
  await field(page, 'Transaction Number').fill(grouped(number));
  await button(page, 'Send OTP').click();
  await expect(page.getByText('Code sent!')).toBeVisible();
  await expect(page.getByText('We have sent a verification code')).toBeVisible();
  await typeCode(page, sandbox);
  await button(page, 'Verify').click();
  await expect(page.getByText('Transaction Successful!')).toBeVisible();
  const vcode = (await sandbox.messages()).at(-1)?.code;
  expect(await sandbox.sent('unhold')).toEqual([{ trackno: number, vcode, ip: '127.0.0.1' }]);
  // Whoever collects the money needs this one.
  await expect(page.getByText(`Reference Number ${number.replace('VP', 'CEB')}`)).toBeVisible();
  await button(page, 'Close').last().click();
  await expect(page.getByText('115,430.75')).toBeVisible();
});

test('new clients are registered once, and found', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await openCebuana(page, 'Cebuana Send');
  for (const [person, link] of [
    ['Sender', page.getByRole('link', { name: 'New Sender' })],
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
    if (person === 'Sender') await findSender(page, 'Ana Marie', 'SenderPena');
  }
  await button(page, 'Search Beneficiary').click();
  await expect(page.getByRole('radio')).toContainText(['Ana Marie BeneficiaryPena']);
  await expect(page.getByRole('radio')).toContainText(['1991-02-03']);
  const client = { mobile: '9170000001', fname: 'Ana Marie', mname: '', birthdate: '1991-02-03' };
  expect(await sandbox.sent('register_')).toEqual([
    { ...client, lname: 'SenderPena' },
    { ...client, lname: 'BeneficiaryPena', sender_id: '1003' },
  ]);
});

test('what was sent is cancelled or refunded by its number, once', async ({ page, sandbox, openAs }) => {
  test.slow();
  await openAs('dealer');
  await send(page, '1000');
  const first = await read(page, 'Reference Number: ');
  await readReceipt(page);
  await button(page, 'New Transaction').click();
  await page.goto('/');
  await send(page, '2000.50');
  const second = await read(page, 'Reference Number: ');
  await startAnew(page);

  await lookUp(page, 'Cancellation', first);
  await expect(page.getByText('1,050.00')).toBeVisible();
  await field(page, 'Reference Number').fill(second);
  await expect(page.getByText('1,050.00')).toBeHidden();
  await expect(button(page, 'Cancel Transaction')).toBeHidden();
  await field(page, 'Reference Number').fill(first);
  await button(page, 'search').click();
  await field(page, 'Transaction Password').fill(password);
  await sandbox.rule({ match: 'cancel_remittance', drop: 'after' });
  await button(page, 'Cancel Transaction').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Close' }).click();
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Cancel Transaction').click();
  await answerRepeat(page, `Cebuana Cancellation Reference Number ${first}`, 'Yes, once more');
  await expectNotice(page, 'This remittance was cancelled already');
  expect(await sandbox.sent('cancel_remittance')).toEqual([{ ctrl_no: first }, { ctrl_no: first }]);

  await page.goto('/');
  await lookUp(page, 'Cebuana Refund', second);
  await button(page, 'Refund').click();
  await expect(page.getByText(`${second} was refunded`)).toBeVisible();
  expect(await sandbox.sent('refund_remittance')).toEqual([{ ctrl_no: second }]);
  await button(page, 'Close').last().click();
  await expect(button(page, 'Check Reference')).toBeVisible();
  await page.goto('/');
  await expect(page.getByText('125,480.75')).toBeVisible();
});

const moves = {
  'a send': {
    prepare: (page: Page) => prepareSend(page, '1000'),
    confirm: 'Confirm',
    match: 'send_domestic_remittance',
    told: /^Tracking No\. VP/,
  },
  'a release': {
    async prepare(page: Page, sandbox: Sandbox) {
      await send(page, '10000');
      await expect(field(page, 'Code')).toBeVisible();
      await typeCode(page, sandbox);
    },
    confirm: 'Verify',
    match: 'qrx_cebuana_service/unhold',
    told: /^Tracking No\. VP/,
  },
  'a later release': {
    async prepare(page: Page, sandbox: Sandbox) {
      await send(page, '10000');
      const number = await read(page, 'Tracking Number: ');
      await page.goto('/');
      await button(page, 'Check Reference').click();
      await field(page, 'Transaction Number').fill(number);
      await typeCode(page, sandbox);
    },
    confirm: 'Verify',
    match: 'qrx_cebuana_service_qelvo/unhold',
    told: 'Transaction Successful!',
  },
  'a refund': {
    async prepare(page: Page) {
      await send(page, '1000');
      const reference = await read(page, 'Reference Number: ');
      await startAnew(page);
      await lookUp(page, 'Cebuana Refund', reference);
    },
    confirm: 'Refund',
    match: 'refund_remittance',
    told: /was refunded/,
  },
};

for (const [name, { prepare, confirm, match, told }] of Object.entries(moves)) {
  test(`${name} is asked for once, and told to a member who has left`, async ({ page, sandbox, openAs }) => {
    await openAs('dealer');
    await prepare(page, sandbox);
    await sandbox.rule({ match, delay: 1500 });
    await button(page, confirm).dblclick();
    await page.goBack();
    await expect(page.getByText(told)).toBeVisible();
    const asked = (await sandbox.requests()).filter(({ path }) => path.includes(match));
    expect(asked).toHaveLength(1);
  });
}

test('a release whose answer is lost can be asked for again, and a late one names its send', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await send(page, '10000');
  const number = await read(page, 'Tracking Number: ');
  await typeCode(page, sandbox);
  await sandbox.rule({ match: 'unhold', drop: 'before' });
  await button(page, 'Verify').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Close' }).click();
  await expect(button(page, 'Cancel')).toBeVisible();
  await sandbox.rule({ match: 'unhold', refuse: 'No transaction waits under this number.' });
  await button(page, 'Verify').click();
  await answerRepeat(page, 'whether this remittance was released', 'Yes, once more');
  // Maybe since it was released then.
  await expect(page.getByText('No transaction waits under this number.')).toBeVisible();
  await expect(page.getByText('We could not confirm whether this remittance was released.')).toBeVisible();
  await button(page, 'Cancel').click();
  await button(page, 'Yes').click();
  await expectNotice(page, 'We could not confirm whether this remittance was released.');

  await page.goto('/');
  await openCebuana(page, 'Check Reference');
  await field(page, 'Transaction Number').fill(number);
  await typeCode(page, sandbox);
  await sandbox.rule({ match: 'unhold', delay: 1500 });
  await button(page, 'Verify').click();
  await answerRepeat(page, `Transaction Number ${number}`, 'Yes, once more');
  await page.goBack();
  await button(page, 'Check Reference').click();
  await field(page, 'Transaction Number').fill('VP1');
  await expectNotice(page, `Transaction Number ${number}`);
  await expect(field(page, 'Transaction Number')).toHaveValue('VP1');
});

test('a list of currencies that failed is asked for again by its sheet', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await openCebuana(page, 'Cebuana Send');
  await findSender(page, 'ANA', 'CRUZ');
  await findBeneficiary(page, 'BEN REYES');
  await sandbox.rule({ match: 'fetch_available_currency', drop: 'before' });
  await button(page, 'Next').click();
  await expectNotice(page, 'Network request failed');
  await price(page, '1000');
  await expect(page.getByText('PHP 1,050.00')).toBeVisible();
});

test('only members with the service find its tile', async ({ page, openAs }) => {
  await openAs('retailer');
  await button(page, 'Send Money').click();
  await expect(button(page, 'GCash')).toBeVisible();
  await expect(button(page, 'Cebuana')).toHaveCount(0);
});
