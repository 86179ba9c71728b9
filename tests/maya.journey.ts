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
  hold,
  leaveConversion,
  openService,
  password,
  submitCode,
  test,
} from './fixtures';

const link = (page: Page, name: string) => page.getByRole('link', { name });
const search = (page: Page) => button(page, 'search').last();

async function find(page: Page, person: 'Sender' | 'Beneficiary', name: string) {
  await field(page, `Search ${person}`).fill(name);
  await search(page).click();
  await page.getByRole('radio', { name }).click();
  await button(page, 'Next').click();
}

/** Up to the summary of a transfer from Ana to Ben. */
async function prepare(page: Page, amount: string) {
  await openService(page, 'VelmoraPay to Maya');
  await find(page, 'Sender', 'Ana Cruz');
  await find(page, 'Beneficiary', 'Ben');
  await choose(page, 'ID Type', 'PASSPORT');
  await fill(page, { 'Smart Money Number': '5299670001', Amount: amount });
  await button(page, 'Next').click();
  await field(page, 'Transaction Password').fill(password);
}

/** Asks what became of a transfer, from the page on which a next one begins. */
async function lookUp(page: Page, number: string) {
  await link(page, 'Check Transaction Status').click();
  await field(page, 'Tracking Number').fill(grouped(number));
  await search(page).click();
}

test('e-cash goes to a Maya account, with its charge on top', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await prepare(page, '1000');
  await expect(page.getByText('PHP 1,015.50')).toBeVisible();
  await button(page, 'Submit').click();
  await expect(page.getByText(/^PHP 1000.00 was sent to Maya/)).toBeVisible();
  expect(await sandbox.sent('submitSmartpaymaya')).toEqual([
    {
      id: 80001,
      beneficiaryId: 90001,
      senderId: 501,
      type: 'PASSPORT',
      idNumber: 'P1234567A',
      idExpiry: '2030-08-14',
      accountNumber: '5299670001',
      totalAmount: '1000',
    },
  ]);
  await button(page, 'Close').click();
  await button(page, 'GCash').click();
  await expect(page.getByText('Available Balance: 124,465.25')).toBeVisible();
  expect(await sandbox.moves()).toBe(1);
});

test('a held transfer waits for its code, now or later', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await prepare(page, '5000');
  await button(page, 'Submit').click();
  await expect(page.getByRole('dialog').getByText('PHP 5,015.50')).toBeVisible();
  await field(page, 'Code').fill('1');
  await button(page, 'Submit').last().click();
  await expect(page.getByText('Incorrect code, please try again.')).toBeVisible();
  const no = '{"code":200,"data":{"errors":[{"message":"The code is too old."}],"data":null}}';
  await sandbox.rule({ match: 'smartpayamayaUnhold', body: no });
  await button(page, 'Submit').last().click();
  await expect(page.getByText('The code is too old.')).toBeVisible();
  await button(page, 'Resend OTP').click();
  await expect(page.getByText('Code sent!')).toBeVisible();
  expect(await sandbox.moves()).toBe(0);
  await page.goBack();
  await submitCode(page, sandbox, 'Submit');
  await expect(page.getByText(/^PHP 5000.00 was sent to Maya/)).toBeVisible();
  expect(await sandbox.moves()).toBe(1);
  await button(page, 'Close').click();
  await page.goBack();

  await prepare(page, '6000');
  await button(page, 'Submit').click();
  await expect(field(page, 'Code')).toBeVisible();
  await button(page, 'Cancel').last().click();
  const notice = page.getByRole('alertdialog');
  const [number = ''] = /VP\d+/.exec(await notice.innerText()) ?? [];
  await button(page, 'OK').click();
  await button(page, 'VelmoraPay to Maya').click();
  await lookUp(page, number);
  await submitCode(page, sandbox, 'Submit');
  await expect(page.getByText(/^PHP 6000.00 was sent to Maya/)).toBeVisible();
  const verificationCode = (await sandbox.messages()).at(-1)?.code;
  expect((await sandbox.sent('smartpayamayaUnhold')).at(-1)).toEqual({ trackno: number, verificationCode });
  expect(await sandbox.moves()).toBe(2);
});

for (const isReleased of [false, true]) {
  test(`a late receipt over a held transfer ${isReleased ? 'that is released leaves no code' : 'leaves its code'} to be typed`, async ({
    page,
    sandbox,
    openAs,
  }) => {
    await openAs('dealer');
    const convert = await leaveConversion(page);
    await prepare(page, '5000');
    await button(page, 'Submit').click();
    await expect(field(page, 'Code')).toBeVisible();
    const release = await hold(page, /smartpayamayaUnhold/);
    if (isReleased) await submitCode(page, sandbox, 'Submit');
    convert();
    await expect(page.getByText('Sucessfully converted!!')).toBeVisible();
    release();
    if (isReleased) await expectNotice(page, 'PHP 5000.00 was sent to Maya');
    await page.getByRole('link', { name: 'Tap here to go back' }).click();
    if (!isReleased) {
      await submitCode(page, sandbox, 'Submit');
      await expect(page.getByText(/^PHP 5000.00 was sent to Maya/)).toBeVisible();
    }
    await expect(
      isReleased ? field(page, 'Search Sender') : page.getByText('Services Offered'),
    ).toBeVisible();
    await expect(field(page, 'Code')).toHaveCount(0);
    expect(await sandbox.moves()).toBe(2);
  });
}

for (const drop of ['before', 'after'] as const) {
  test(`a search tells what became of a release whose answer was lost ${drop} it was done`, async ({
    page,
    sandbox,
    openAs,
  }) => {
    await openAs('dealer');
    await prepare(page, '5000');
    await button(page, 'Submit').click();
    await sandbox.rule({ match: 'smartpayamayaUnhold', drop });
    await submitCode(page, sandbox, 'Submit');
    await button(page, 'Check Status').click();
    await search(page).click();
    if (drop === 'before') {
      await expect(page.getByRole('dialog')).toContainText('This transaction is currently on hold.');
      await submitCode(page, sandbox, 'Submit');
    }
    await expect(page.getByText(/^PHP 5000.00 was sent to Maya/)).toBeVisible();
    if (drop === 'after') {
      await button(page, 'OK').click();
      // Nothing beneath asks for the code any more, or says that nobody knows.
      await button(page, 'Go back').click();
      await expect(page.getByText('Services Offered')).toBeVisible();
      await expect(page.getByRole('dialog')).toHaveCount(0);
    }
    expect(await sandbox.moves()).toBe(1);
  });
}

test('new people and their documents are registered as typed, and found', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await openService(page, 'VelmoraPay to Maya');
  await link(page, 'New Sender').click();
  const names = { 'First Name': 'Lina', 'Middle Name': 'N/A', 'Last Name': 'Ramos' };
  const address = ['House Number', 'Street', 'Barangay', 'City', 'Province', 'Zip Code'];
  const lives = Object.fromEntries(address.map((name) => [name, `N/A ${name}`]));
  await fill(page, { ...names, 'Mobile Number': '9171230009' });
  await page.getByLabel('Birth Date').fill('1991-02-03');
  const works = { Nationality: 'Filipino', 'Source of Income': 'Salary', Occupation: 'Nurse' };
  await fill(page, { 'Place of Birth': 'Cebu', ...works });
  for (const [name, text] of Object.entries(lives)) await field(page, name).first().fill(text);
  await choose(page, 'Country', 'Philippines');
  await page.getByRole('checkbox').click();
  await expect(field(page, 'Street').last()).not.toBeEditable();
  await button(page, 'Proceed').click();
  await expectNotice(page, 'Sender Successfully Added!');
  /** The address, by the partner's names for its parts. */
  const at = (...parts: string[]) =>
    Object.fromEntries(parts.map((part, place) => [part, Object.values(lives)[place] ?? 'Philippines']));
  const ramos = { middleName: 'N/A', lastName: 'Ramos' };
  expect(await sandbox.sent('createSmartmoneySender')).toEqual([
    {
      ...{ ...ramos, firstName: 'Lina', mobileNumber: '9171230009' },
      ...{ birthDate: '1991-02-03', placeOfBirth: 'Cebu' },
      ...{ nationality: 'Filipino', sourceOfIncome: 'Salary', occupation: 'Nurse' },
      ...at('phouseNumber', 'pstreet', 'pbarangay', 'pcity', 'pprovince', 'pzipcode', 'pcountry'),
      ...at('ahouseNumber', 'astreet', 'abarangay', 'acity', 'aprovince', 'azipcode', 'acountry'),
    },
  ]);
  await find(page, 'Sender', 'Lina Ramos');

  await link(page, 'New Beneficiary').click();
  await fill(page, { ...names, 'First Name': 'Omar', 'Mobile Number': '9171230010', ...lives });
  await choose(page, 'Country', 'Philippines');
  await button(page, 'Proceed').click();
  await expectNotice(page, 'Sender Successfully Added!');
  expect(await sandbox.sent('createSmartmoneyBeneficiary')).toEqual([
    {
      ...{ ...ramos, firstName: 'Omar', mobileNumber: '9171230010' },
      ...at('bHouseNumber', 'bStreet', 'bBarangay', 'bCity', 'bProvince', 'bZipcode', 'bCountry'),
    },
  ]);
  await find(page, 'Beneficiary', 'Omar');

  await link(page, 'Upload ID').click();
  await choose(page, 'ID Type', 'NATIONAL ID');
  await field(page, 'ID Number').fill('N-77');
  await page.getByLabel('Expire Date').fill('2040-05-17');
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Upload Image of Id').click();
  await (await chooser).setFiles('docs/screens.png');
  await button(page, 'Submit').click();
  await expectNotice(page, 'successfully submitted for verification');

  await find(page, 'Sender', 'Lina Ramos');
  await find(page, 'Beneficiary', 'Omar');
  await page.getByRole('combobox', { name: 'ID Type' }).click();
  await expect(page.getByRole('radio', { name: 'NATIONAL ID' })).toBeVisible();
});

test('a transfer is made once, and told wherever the member is', async ({ page, sandbox, openAs }) => {
  test.slow();
  await openAs('dealer');
  await prepare(page, '1000');
  const answer = await hold(page, /submitSmartpaymaya/);
  await button(page, 'Submit').dblclick();
  await page.goBack();
  await field(page, 'Amount').fill('70');
  answer();
  await expectNotice(page, 'PHP 1000.00 was sent to Maya');
  await expect(field(page, 'Amount')).toHaveValue('70');
  expect(await sandbox.moves()).toBe(1);

  await openAs('dealer');
  await prepare(page, '1000');
  await sandbox.rule({ match: 'submitSmartpaymaya', drop: 'after' });
  await button(page, 'Submit').click();
  await answerRepeat(page, 'done this already', 'Yes, once more');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Close' }).click();
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Submit').click();
  await answerRepeat(page, 'could not confirm');

  // A held one is found again by its number, which is told when the app was closed, and when an answer is lost.
  await openAs('dealer');
  await prepare(page, '5000');
  await button(page, 'Submit').click();
  await expect(field(page, 'Code')).toBeVisible();
  await page.reload();
  const notice = page.getByRole('alertdialog');
  const [number = ''] = /VP\d+/.exec(await notice.innerText()) ?? [];
  await button(page, 'Check Status').click();
  await expect(field(page, 'Tracking Number')).toHaveValue(number);
  await search(page).click();
  await sandbox.rule({ match: 'smartpayamayaUnhold', drop: 'after' });
  await submitCode(page, sandbox, 'Submit');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('dialog')).toContainText(
    'We could not confirm whether this transfer was released',
  );
  await submitCode(page, sandbox, 'Submit');
  await answerRepeat(page, `Tracking Number ${number}`);
  await button(page, 'Cancel').last().click();
  await expectNotice(page, 'We could not confirm whether this transfer was released');
  await expect(page.getByText('Services Offered')).toBeVisible();
  expect(await sandbox.moves()).toBe(3);
});

const answer = (status: string, remarks?: string) =>
  JSON.stringify({ code: 200, data: { smartpaymayaLog: { status, trackingNumber: 'VP7', remarks } } });

test('a transfer that its partner makes later is told with its number', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await prepare(page, '1000');
  await sandbox.rule({ match: 'submitSmartpaymaya', body: answer('PENDING', 'Under review.') });
  await button(page, 'Submit').click();
  await expect(page.getByRole('alertdialog')).toContainText('Under review. Tracking No. VP7');
});

test('what the partner says of a transfer is told, not taken for a success', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await prepare(page, '1000');
  await sandbox.rule({ match: 'submitSmartpaymaya', body: answer('DECLINED') });
  await button(page, 'Submit').click();
  await expectNotice(page, 'DECLINED. Tracking No. VP7');
  // It is no send that could be asked about.
  await button(page, 'Submit').click();
  await expect(page.getByText(/^PHP 1000.00 was sent to Maya/)).toBeVisible();

  await openAs('dealer');
  await prepare(page, '5000');
  await button(page, 'Submit').click();
  await sandbox.rule({ match: 'smartpayamayaUnhold', body: answer('OTP', 'Under review') });
  await submitCode(page, sandbox, 'Submit');
  await expect(page.getByText('Under review')).toBeVisible();
  await expect(page.getByText('Incorrect code')).toHaveCount(0);
});

test('a transfer whose release was cut off may have gone out', async ({ page, sandbox, openAs }) => {
  const doubt = 'We could not confirm whether this transfer was released';
  await openAs('dealer');
  await prepare(page, '5000');
  await button(page, 'Submit').click();
  await sandbox.rule({ match: 'smartpayamayaUnhold', late: 8000 });
  await submitCode(page, sandbox, 'Submit');
  await expect.poll(() => sandbox.moves()).toBe(1);
  await page.reload();
  await expect(page.getByRole('alertdialog')).toContainText(doubt);
  await page.goto('/');
  await button(page, 'Close').click();
  await prepare(page, '5000');
  await button(page, 'Submit').click();
  await expect(page.getByRole('alertdialog', { name: 'Do it once more?' })).toContainText(doubt);
});

test('a transfer that waits is asked about in the next tab, too, until it was released', async ({
  page,
  context,
  sandbox,
  openAs,
}) => {
  test.slow();
  await openAs('dealer');
  await prepare(page, '5000');
  await button(page, 'Submit').click();
  await expect(field(page, 'Code')).toBeVisible();
  const next = await context.newPage();
  await page.close();
  await next.clock.setSystemTime(Date.now() + 12 * 60_000);
  await openAs('dealer', next);
  const notice = next.getByRole('alertdialog');
  const [number = ''] = /VP\d+/.exec(await notice.innerText()) ?? [];
  await button(next, 'Close').click();
  await prepare(next, '5000');
  await button(next, 'Submit').click();
  await answerRepeat(next, 'This waits for its code');
  expect(await sandbox.sent('submitSmartpaymaya')).toHaveLength(1);

  await openAs('dealer', next);
  await openService(next, 'VelmoraPay to Maya');
  await lookUp(next, number);
  await submitCode(next, sandbox, 'Submit');
  await expect(next.getByText(/^PHP 5000.00 was sent to Maya/)).toBeVisible();
  await button(next, 'Close').click();
  await next.goBack();
  await prepare(next, '5000');
  await button(next, 'Submit').click();
  await answerRepeat(next, 'done this already');
  expect(await sandbox.moves()).toBe(1);
});

test('a held transfer is asked about until its partner has decided', async ({ page, sandbox, openAs }) => {
  const log = { status: 'DECLINED', trackingNumber: 'VP7', remarks: 'The Maya account is closed.' };
  await openAs('dealer');
  await prepare(page, '5000');
  await button(page, 'Submit').click();
  await sandbox.rule({
    match: 'smartpayamayaUnhold',
    body: JSON.stringify({ code: 200, data: { smartpaymayaLog: log } }),
  });
  await submitCode(page, sandbox, 'Submit');
  await expect(page.getByRole('dialog')).toContainText('The Maya account is closed.');
  await button(page, 'Cancel').last().click();
  await expect(page.getByText('Services Offered')).toBeVisible();
  await page.goBack();

  // Nothing was sent. This time the money goes, but nobody hears of it.
  await prepare(page, '5000');
  await button(page, 'Submit').click();
  await sandbox.rule({ match: 'smartpayamayaUnhold', drop: 'after' });
  await submitCode(page, sandbox, 'Submit');
  await page.getByRole('alertdialog').getByRole('button', { name: 'Close' }).click();
  // The partner takes no code twice.
  await sandbox.rule({
    match: 'smartpayamayaUnhold',
    body: JSON.stringify({ code: 200, data: { smartpaymayaLog: log } }),
  });
  await button(page, 'Submit').last().click();
  await answerRepeat(page, 'We could not confirm', 'Yes, once more');
  await expect(page.getByRole('alertdialog')).toContainText(
    /We could not confirm.+The Maya account is closed\./s,
  );
  await page.getByRole('alertdialog').getByRole('button', { name: 'Close' }).click();
  await button(page, 'Cancel').last().click();
  await expectNotice(page, 'We could not confirm whether this transfer was released');
  await page.clock.setSystemTime(Date.now() + 12 * 60_000);
  await page.goBack();
  await prepare(page, '5000');
  await button(page, 'Submit').click();
  await expect(page.getByRole('alertdialog')).toContainText(
    'We could not confirm whether this transfer was released',
  );
  await button(page, 'Check Status').click();
  await search(page).click();
  await expectNotice(page, 'PHP 5000.00 was sent to Maya');
  await page.goBack();
  await button(page, 'Submit').click();
  await answerRepeat(page, 'done this already');
  expect(await sandbox.moves()).toBe(1);
});
