import type { Page } from '@playwright/test';

import {
  button,
  expect,
  expectNotice,
  field,
  fill,
  openService,
  password,
  submitCode,
  test,
} from './fixtures';

const dropdown = (page: Page, name: string) => page.getByRole('combobox', { name, exact: true });

async function choose(page: Page, choices: Record<string, string>) {
  for (const [name, option] of Object.entries(choices)) {
    await dropdown(page, name).click();
    await expect(page.getByText(`Select ${name}`, { exact: true })).toBeVisible();
    // Long lists have a search, and show no more than fits.
    const search = page.getByRole('searchbox');
    if (await search.isVisible()) await search.fill(option);
    await page.getByRole('radio', { name: option, exact: true }).click();
  }
}

async function find(page: Page, person: 'Sender' | 'Beneficiary', name: string) {
  await field(page, `Search ${person}`).fill(name);
  await page.getByRole('radio').filter({ hasText: name }).click();
  await button(page, 'Next').click();
}

async function uploadId(page: Page, number: string) {
  await field(page, 'ID Number').fill(number);
  await page.getByLabel('Expire Date').fill('2040-05-17');
  await choose(page, { 'ID Country Issued': 'Qatar' });
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Upload Image of Id').click();
  await (await chooser).setFiles('src/assets/images/app/favicon.png');
  await button(page, 'Next').click();
}

async function fillInformation(page: Page) {
  await fill(page, { City: 'Quezon 1City', 'Postal Code': '11-00', 'Name of Employer / Business': 'Kain' });
  await choose(page, {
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
  await choose(page, { 'Sender Country': 'Philippines', 'Transaction Reason': 'Gift' });
  await button(page, 'Proceed').click();
}

/** Up to the summary of a transfer from Ana to Ben. */
async function priceTransfer(page: Page) {
  await openService(page, 'Western Union');
  await find(page, 'Sender', 'ANA CRUZ');
  await find(page, 'Beneficiary', 'BEN REYES');
  await choose(page, { 'ID Type': 'PASSPORT' });
  await button(page, 'Next').click();
  await fillInformation(page);
  await fillDetails(page);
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
    'Mobile Number': '0917-000-0001-2',
    'Email Address': 'lia@example.com',
    Address: 'Cebu',
    'Transaction Password': password,
  });
  await page.getByLabel('Birth Date').fill('1991-02-03');
  await choose(page, { Gender: 'Female', Country: 'Qatar' });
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
  await choose(page, { 'ID Type': 'PASSPORT' });
  await uploadId(page, 'P-77');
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

  const requests = await sandbox.requests();
  const sent = requests.find(({ path }) => path.endsWith('vudev_to_western'))?.fields;
  expect(sent).toMatchObject({
    primaryId: '503',
    secondaryId: '503',
    tertiaryId: '503',
    id_country_issued: 'Qatar',
    issue_date: '17052040',
    country: 'PH',
    relationbene: 'Trade/BusinessPartner',
    fundsrc: 'Borrowed Funds',
    postal_code: '1100',
  });
  expect(requests.filter(({ path }) => path.endsWith('get_western_union_charge'))).toHaveLength(2);
});
