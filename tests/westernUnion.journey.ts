import type { Page } from '@playwright/test';

import {
  answerRepeat,
  button,
  choose,
  expect,
  expectNotice,
  field,
  fill,
  openService,
  password,
  submitCode,
  test,
} from './fixtures';

async function chooseAll(page: Page, choices: Record<string, string>) {
  for (const [name, option] of Object.entries(choices)) await choose(page, name, option);
}

async function find(page: Page, person: 'Sender' | 'Beneficiary', name: string) {
  await field(page, `Search ${person}`).fill(name);
  await page.getByRole('radio').filter({ hasText: name }).click();
  await button(page, 'Next').click();
}

async function uploadId(page: Page, number: string) {
  await field(page, 'ID Number').fill(number);
  await page.getByLabel('Expire Date').fill('2040-05-17');
  await chooseAll(page, { 'ID Country Issued': 'Qatar' });
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Upload Image of Id').click();
  await (await chooser).setFiles('src/assets/images/app/favicon.png');
  await button(page, 'Next').click();
}

async function fillInformation(page: Page) {
  await fill(page, { City: 'Quezon 1City', 'Postal Code': '11-00', 'Name of Employer / Business': 'Kain' });
  await chooseAll(page, {
    Province: 'METRO MANILA',
    Occupation: 'Retired',
    'Position Level': 'Owner',
    'Relationship To Beneficiary': 'Trade/Business Partner',
    'Source of Fund': 'Borrowed Funds/Loan',
    'Country (Birth)': 'Philippines',
    Nationality: 'Philippines',
  });
  await button(page, 'Proceed').click();
}

async function fillDetails(page: Page) {
  await field(page, 'Amount').fill('1500.505');
  await chooseAll(page, { 'Sender Country': 'Philippines', 'Transaction Reason': 'Gift' });
  await button(page, 'Proceed').click();
}

/** Up to the summary of a transfer from Ana to Ben. */
async function priceTransfer(page: Page) {
  await openService(page, 'Western Union');
  await find(page, 'Sender', 'ANA CRUZ');
  await find(page, 'Beneficiary', 'BEN REYES');
  await chooseAll(page, { 'ID Type': 'PASSPORT' });
  await button(page, 'Next').click();
  await fillInformation(page);
  await fillDetails(page);
}

const payoutDetails = {
  'Reference Number': '12-3456789',
  Occupation: ' 1Cook',
  'Relationship to Beneficiary': 'Sister',
  Employer: 'Kain',
  'Source of Fund': 'Salary',
  'Country (Birth)': 'Philippines',
  Nationality: 'Filipino',
  Amount: '2500.5',
};

async function searchBy(page: Page, person: 'Sender' | 'Beneficiary', name: string) {
  await field(page, `Search ${person}`).fill(name);
  await button(page, 'search').click();
  await page.getByRole('radio').filter({ hasText: name }).click();
  await button(page, 'Next').click();
}

async function openPayout(page: Page) {
  await button(page, 'Remittance').click();
  await button(page, 'Western Union').click();
}

/** From there up to the IDs of Ana, whose transfer Ben collects. */
async function detailPayout(page: Page) {
  await searchBy(page, 'Sender', 'ANA CRUZ');
  await searchBy(page, 'Beneficiary', 'BEN REYES');
  // Above the fields, and in the list beneath.
  await expect(page.getByText('BEN REYES')).toHaveCount(2);
  await fill(page, payoutDetails);
  await chooseAll(page, { 'Sender Country': 'Qatar' });
  await button(page, 'Proceed').click();
}

test('a transfer costs what the summary says, and is followed under its tabs', async ({ page, openAs }) => {
  await openAs('dealer');
  await priceTransfer(page);
  for (const text of ['ANA CRUZ', 'BEN REYES', 'PHP 1,500.50', 'Php 75.25', 'PHP 1,575.75']) {
    await expect(page.getByText(text, { exact: true }).last()).toBeVisible();
  }
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Confirm Payment').click();
  await expect(page.getByText('PROCESSING', { exact: true })).toBeVisible();
  await expect(page.getByText('PHP 1,575.75').last()).toBeVisible();
  const number = await page.getByText(/^VP\d+$/).innerText();

  await button(page, 'Go to home page').click();
  await expect(page.getByText('123,905.00')).toBeVisible();
  await openService(page, 'Western Union');
  await page.getByRole('tab', { name: 'Pending' }).click();
  await expect(page.getByText(number)).toBeVisible();
  await expect(page.getByText('ONGOING')).toBeVisible();
  await page.getByRole('tab', { name: 'Completed' }).click();
  await expect(page.getByText('3200.00')).toBeVisible();
  await expect(page.getByText(number)).toBeHidden();
});

test('a new sender is registered with an ID, by which the transfer is sent', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('center');
  await openService(page, 'Western Union');
  await button(page, 'New').click();
  await fill(page, {
    'First Name': 'Ma. Lia',
    'Last Name': 'Ramos',
    'Mobile Number': '+63 917-000-0001',
    'Email Address': 'lia@example.com',
    Address: 'Cebu',
    'Transaction Password': password,
  });
  await page.getByLabel('Birth Date').fill('1991-02-03');
  await chooseAll(page, { Gender: 'Female', Country: 'Qatar' });
  await button(page, 'Proceed').click();
  await expect(page.getByText('09170000001', { exact: true })).toBeVisible();
  await expect(page.getByText('Middle Nmae')).toBeHidden();
  await button(page, 'Continue').click();

  await field(page, 'Search Sender').fill('NOBODY');
  await expect(page.getByText('No match found')).toBeVisible();
  await button(page, 'Next').click();
  await expectNotice(page, 'Please Select Sender');
  await find(page, 'Sender', 'Ma Lia Ramos');
  await find(page, 'Beneficiary', 'BEN REYES');
  await page.getByRole('tab', { name: 'Upload ID' }).click();
  await chooseAll(page, { 'ID Type': 'PASSPORT' });
  await uploadId(page, 'P-77');
  await expect(field(page, 'Postal Code')).toBeVisible();
  // It is registered: Back finds it chosen.
  await page.goBack();
  await expect(page.getByRole('combobox', { name: 'ID Type' })).toContainText('PASSPORT');
  await button(page, 'Next').click();
  await fillInformation(page);
  await fillDetails(page);

  // The gate stands before the summary, and anew at each try.
  await expect(field(page, 'Code')).toBeVisible();
  await button(page, 'Dismiss').click();
  await button(page, 'Proceed').click();
  await submitCode(page, sandbox);
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Confirm Payment').click();
  await expect(page.getByText('PROCESSING', { exact: true })).toBeVisible();

  expect(await sandbox.sent('vudev_to_western')).toEqual([
    {
      sender_id: 'LC1003',
      beneficiary_id: 'LC1002',
      amount: '1500.50',
      currency: 'PHP',
      ...{ primaryId: '503', secondaryId: '503', tertiaryId: '503' },
      id_country_issued: 'Qatar',
      issue_date: '17052040',
      country: 'PH',
      countrybirth: 'Philippines',
      nationality: 'Philippines',
      city: 'Quezon City',
      province: 'METRO MANILA',
      postal_code: '1100',
      occupation: 'Retired',
      position_level: 'Owner',
      empname: 'Kain',
      relationbene: 'Trade/BusinessPartner',
      fundsrc: 'Borrowed Funds',
      transaction_reason: 'Gift',
      branch_location: 'VELMORA PRODUCT- QUEZON AVE',
      ...{ destination_country_code: 'Philippines', destination_currency_code: 'PHP', state_code: 'PH' },
      ip: '127.0.0.1',
    },
  ]);
  expect(await sandbox.sent('get_western_union_charge')).toHaveLength(2);
});

test('a payout is filed with one ID or two, and credited once it was approved', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await openPayout(page);
  for (const isTakenBack of [true, false]) {
    await detailPayout(page);
    await chooseAll(page, { 'Primary ID': 'PASSPORT', 'Secondary ID': 'POSTAL ID' });
    if (isTakenBack) await chooseAll(page, { 'Secondary ID': 'POSTAL ID' });
    await button(page, 'Next').click();
    await page.getByRole('link', { name: 'View more details' }).last().click();
    await expect(page.getByText('Cook', { exact: true })).toBeVisible();
    await button(page, 'Continue').click();
    await field(page, 'Transaction Password').fill(password);
    await button(page, 'Confirm Payment').click();
    if (!isTakenBack) await answerRepeat(page, 'done this already', 'Yes, once more');
    await expect(page.getByText('Transaction is pending for approval!')).toBeVisible();
    await expect(page.getByText('PHP 2,500.50').last()).toBeVisible();
    await button(page, 'New Transaction').click();
  }
  await page.getByRole('tab', { name: 'Pending' }).click();
  await expect(page.getByText('PENDING', { exact: true })).toHaveCount(2);
  await page.getByRole('link', { name: 'Check Status' }).first().click();
  await expectNotice(page, 'was approved');
  await page.getByRole('tab', { name: 'Completed' }).click();
  await expect(page.getByText('2500.50')).toHaveCount(1);

  const payout = {
    refno: '123456789',
    sender_id: 'LC1001',
    beneficiary_id: 'LC1002',
    amount: '2500.5',
    currency: 'PHP',
    ...{ primaryId: '501', secondaryId: '', tertiaryId: '' },
    country: 'QA',
    countrybirth: 'Philippines',
    nationality: 'Filipino',
    occupation: 'Cook',
    empname: 'Kain',
    relationbene: 'Sister',
    fundsrc: 'Salary',
    branch_location: '',
  };
  expect(await sandbox.sent('create_payout')).toEqual([payout, { ...payout, secondaryId: '502' }]);
  await page.goto('/');
  await expect(page.getByText('127,981.25')).toBeVisible();
});

test('a payout that may be filed is not filed again unasked for another look at its ID', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await openPayout(page);
  await detailPayout(page);
  await sandbox.rule({ match: 'create_payout', drop: 'after' });
  for (const answer of ['Close', 'No']) {
    await chooseAll(page, { 'Primary ID': 'PASSPORT' });
    await button(page, 'Next').click();
    await field(page, 'Transaction Password').fill(password);
    await button(page, 'Confirm Payment').click();
    await expect(page.getByRole('alertdialog')).toContainText('We could not confirm');
    await button(page, answer).click();
    await page.goBack();
  }
  expect(await sandbox.moves()).toBe(1);
});

test('a new ID for payouts waits for its approval, and is taken once', async ({ page, openAs }) => {
  await openAs('dealer');
  await openPayout(page);
  await detailPayout(page);
  await page.getByRole('tab', { name: 'Upload ID' }).click();
  await chooseAll(page, { 'ID Type': 'PRIMARY', 'PRIMARY ID': 'NATIONAL ID' });
  await uploadId(page, 'N-77');
  const notice = 'PRIMARY ID [NATIONAL ID] #N-77 is still being process for approval!';
  await expect(page.getByText(notice)).toBeVisible();
  await button(page, 'Close').first().click();
  await expect(field(page, 'ID Number')).toBeHidden();

  await page.getByRole('tab', { name: 'Choose ID' }).click();
  await page.getByRole('link', { name: 'Refresh ID List' }).click();
  await chooseAll(page, { 'Primary ID': 'NATIONAL ID' });
  await page.getByRole('tab', { name: 'Upload ID' }).click();
  await chooseAll(page, { 'ID Type': 'PRIMARY', 'PRIMARY ID': 'NATIONAL ID' });
  await uploadId(page, 'N-78');
  await expect(page.getByText('Already registered.')).toBeVisible();
});

const flows = {
  transfer: {
    prepare: priceTransfer,
    match: 'vudev_to_western',
    end: 'PROCESSING',
    look: 'View Reports',
    trace: (page: Page) => page.getByRole('button').filter({ hasText: 'WESTERN UNION' }),
  },
  payout: {
    async prepare(page: Page) {
      await openPayout(page);
      await detailPayout(page);
      await chooseAll(page, { 'Primary ID': 'PASSPORT' });
      await button(page, 'Next').click();
    },
    match: 'create_payout',
    end: 'Transaction is pending for approval!',
    look: 'View Pending',
    trace: (page: Page) => page.getByRole('link', { name: 'Check Status' }),
  },
};

for (const [flow, { prepare, match, end, look, trace }] of Object.entries(flows)) {
  test(`${flow}: an impatient member files once, and after a refusal types nothing again`, async ({
    page,
    sandbox,
    openAs,
  }) => {
    await openAs('dealer');
    await prepare(page);
    await field(page, 'Transaction Password').fill(password);
    await sandbox.rule({ match, refuse: 'TRY AGAIN LATER' });
    await button(page, 'Confirm Payment').click();
    await expectNotice(page, 'TRY AGAIN LATER');
    await sandbox.rule({ match, delay: 2000 });
    await button(page, 'Confirm Payment').dblclick();
    await button(page, 'Go back').click();
    await expect(page.getByText(end, { exact: true })).toBeVisible();
    expect(await sandbox.moves()).toBe(1);
  });

  test(`${flow}: an outcome that nobody knows is told, and can be looked up`, async ({
    page,
    sandbox,
    openAs,
  }) => {
    await openAs('dealer');
    await prepare(page);
    for (const drop of ['before', 'after'] as const) {
      await field(page, 'Transaction Password').fill(password);
      await sandbox.rule({ match, drop });
      await button(page, 'Confirm Payment').click();
      if (drop === 'after') await answerRepeat(page, 'could not confirm', 'Yes, once more');
      await page.getByRole('alertdialog').getByRole('button', { name: look }).click();
      await expect(trace(page)).toHaveCount(drop === 'after' ? 1 : 0);
      // Nothing but the password has to be typed again.
      await page.goBack();
    }

    await field(page, 'Transaction Password').fill(password);
    await sandbox.rule({ match, delay: 1000 });
    const asked = page.waitForRequest(new RegExp(match));
    await button(page, 'Confirm Payment').click();
    await answerRepeat(page, 'could not confirm', 'Yes, once more');
    await asked;
    await page.reload();
    await expect(page.getByRole('alertdialog')).toContainText('We could not confirm');
    await expect.poll(() => sandbox.moves()).toBe(2);
  });
}

test('Back calls every step off, and after a transfer begins anew', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await priceTransfer(page);
  await expect(button(page, 'Confirm Payment')).toBeVisible();
  await button(page, 'Go back').click();
  // Longer than the page takes to come back.
  await sandbox.rule({ match: 'get_western_union_charge', delay: 1500 });
  const charged = page.waitForResponse(/get_western_union_charge/);
  await button(page, 'Proceed').click();
  await button(page, 'Go back').click();
  await charged;
  await expect(page.getByText('Additional Information')).toBeVisible();

  await button(page, 'Proceed').click();
  await expect(page.getByText('Transaction Details')).toBeVisible();
  await button(page, 'Proceed').click();
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Confirm Payment').click();
  await expect(page.getByText('PROCESSING', { exact: true })).toBeVisible();
  // Until it can have been read, the page stays.
  await button(page, 'Go back').click();
  await button(page, 'Go to home page').click({ trial: true });
  await button(page, 'Go back').click();
  await expect(field(page, 'Search Sender')).toHaveValue('');
  expect(await sandbox.moves()).toBe(1);
});

test('steps remember what was typed, for the one whom it is about', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await sandbox.rule({ match: 'western_union_countries', drop: 'before', times: 1 });
  await openService(page, 'Western Union');
  await find(page, 'Sender', 'ANA CRUZ');
  await find(page, 'Beneficiary', 'BEN REYES');
  await expectNotice(page, 'Network request failed');
  await chooseAll(page, { 'ID Type': 'PASSPORT' });
  await button(page, 'Next').click();
  await fillInformation(page);
  await expect(field(page, 'Amount')).toBeVisible();
  for (let step = 0; step < 2; step++) await page.goBack();
  await button(page, 'Next').click();
  await expect(field(page, 'Postal Code')).toHaveValue('1100');
  await button(page, 'Proceed').click();
  await field(page, 'Amount').fill('700');

  for (let step = 0; step < 3; step++) await page.goBack();
  await find(page, 'Beneficiary', 'ANA CRUZ');
  await button(page, 'Next').click();
  await expect(field(page, 'Postal Code')).toHaveValue('1100');
  await button(page, 'Proceed').click();
  await expect(page.getByText('This field is required.')).toHaveCount(1);
  await chooseAll(page, { 'Relationship To Beneficiary': 'Family' });
  await button(page, 'Proceed').click();
  await expect(field(page, 'Amount')).toHaveValue('');

  for (let step = 0; step < 4; step++) await page.goBack();
  await find(page, 'Sender', 'BEN REYES');
  await find(page, 'Beneficiary', 'ANA CRUZ');
  await button(page, 'Next').click();
  await expect(page.getByText('This field is required.')).toBeVisible();
});

test('who was registered a moment ago is found by the search that missed them', async ({ page, openAs }) => {
  await openAs('dealer');
  await openService(page, 'Western Union');
  await field(page, 'Search Sender').fill('Lia Ramos');
  await expect(page.getByText('No match found')).toBeVisible();
  await button(page, 'New').click();
  await fill(page, { 'First Name': 'Lia', 'Last Name': 'Ramos', 'Mobile Number': '09170000001' });
  await fill(page, { 'Email Address': 'l@example.com', Address: 'Cebu', 'Transaction Password': password });
  await page.getByLabel('Birth Date').fill('1991-02-03');
  await chooseAll(page, { Gender: 'Female', Country: 'Qatar' });
  await button(page, 'Proceed').click();
  await button(page, 'Continue').click();
  await expect(page.getByRole('radio').filter({ hasText: 'Lia Ramos' })).toBeVisible();
});

test('nobody is offered what belongs to another, nor told that a lost list is empty', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await openService(page, 'Western Union');
  await find(page, 'Sender', 'ANA CRUZ');
  await find(page, 'Beneficiary', 'BEN REYES');
  await chooseAll(page, { 'ID Type': 'PASSPORT' });
  await button(page, 'Go back').click();
  await button(page, 'Go back').click();
  await find(page, 'Sender', 'BEN REYES');
  await find(page, 'Beneficiary', 'ANA CRUZ');
  await button(page, 'Next').click();
  await expect(page.getByText('This field is required.')).toBeVisible();
  await page.getByRole('combobox', { name: 'ID Type' }).click();
  await expect(page.getByRole('radio')).toHaveCount(0);

  await page.goto('/');
  await openService(page, 'Western Union');
  await sandbox.rule({ match: 'get_western_union_pending', drop: 'before' });
  await page.getByRole('tab', { name: 'Pending' }).click();
  await expectNotice(page, 'Network request failed');
  await expect(page.getByText('No Pending Transaction')).toBeHidden();
  await button(page, 'Refresh').click();
  await expect(page.getByText('No Pending Transaction')).toBeVisible();
});
