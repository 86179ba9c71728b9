/*
 * Pays remittances out through the partners' screens in a browser, and compares what the member
 * sees with what the sandbox server was sent. `partners` walks each partner's screens up to the
 * missing password and hands back the pay button's name and a piece of its request's address, so
 * that one test body can refuse, delay, hold or cut any partner's payment. A sandbox rule has to
 * be set before the tap that sends the request it is meant for. Most payment tests end on
 * `sandbox.moves()`, which has to show that repeated taps, refusals and late answers did not pay
 * twice.
 */
import type { Page } from '@playwright/test';

import {
  answerRepeat,
  button,
  choose,
  expect,
  expectNotice,
  field,
  fill,
  hold,
  leaveReceipt,
  password,
  submitCode,
  test,
  totalOf,
  type Sandbox,
} from './fixtures';

/**
 * The reference is typed with a dash, but the payout request is expected to carry PADALA1001
 * without it. For IRemit the form is spread first and its number overridden.
 */
const lookUpForm = { 'Reference Number': 'PADALA-1001', 'Transaction Password': password };

/**
 * Starts from a screen that has the Remittance tile, so a test that is elsewhere has to go home
 * before calling it.
 */
async function openPayout(page: Page, partner: string) {
  await button(page, 'Remittance').click();
  await button(page, partner).click();
}

/**
 * Filling replaces what the field held, so a second call searches for the new text alone. It
 * doesn't wait for the result; the caller has to wait for what the result shows.
 */
async function search(page: Page, name: string, text: string) {
  await field(page, name).fill(text);
  await button(page, 'search').click();
}

/**
 * The exact label keeps a short name from matching inside a longer one, and the filter leaves out
 * hidden fields of the same name, since `fill` fails on more than one match. Date inputs take the
 * date as year-month-day.
 */
const pickDate = (page: Page, name: string, date: string) =>
  page.getByLabel(name, { exact: true }).filter({ visible: true }).fill(date);

/**
 * The wait for the file chooser is begun before the tap and awaited after it: begun later it could
 * miss the event, awaited earlier it would block the tap. The picture's path is relative to the
 * directory the tests are run from.
 */
async function attachPhoto(page: Page) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Upload Image of Id').click();
  await (await chooser).setFiles('src/assets/images/app/favicon.png');
}

/**
 * Proceed is tapped on two screens in a row. Waiting for the relationship in between keeps the
 * second tap from landing on the first screen's button. The name is matched as part of a row's
 * text, so it must fit a single row.
 */
async function chooseAccount(page: Page, name: string) {
  await search(page, 'Search Existing Account', name);
  await page.getByRole('radio').filter({ hasText: name }).click();
  await button(page, 'Proceed').click();
  await expect(page.getByText('Relationship to Sender')).toBeVisible();
  await button(page, 'Proceed').click();
}

/** Each partner's way to the password; then the button that pays out, and its request. */
const partners = {
  // Stops with the password still empty, so that each test can set its rules before the payment is
  // sent.
  async 'Velmora Padala'(page: Page, sandbox: Sandbox) {
    await openPayout(page, 'Velmora Padala');
    await fill(page, lookUpForm);
    await button(page, 'Submit').click();
    await submitCode(page, sandbox);
    await pickDate(page, 'Beneficiary Birthdate', '1990-03-05');
    await choose(page, 'ID Type', 'POSTAL ID');
    return ['Confirm Payout', 'padala_payout_confirm'];
  },
  // The later key wins in a spread, so 9001001 replaces the reference of the shared form while the
  // password stays.
  async IRemit(page: Page, sandbox: Sandbox) {
    await openPayout(page, 'IRemit');
    await fill(page, { ...lookUpForm, 'Reference Number': '9001001' });
    await button(page, 'Submit').click();
    await submitCode(page, sandbox);
    await pickDate(page, 'Beneficiary Birthdate', '1990-03-05');
    await page.getByRole('link', { name: 'Refresh ID List' }).click();
    await choose(page, 'ID Type', 'PASSPORT');
    return ['Confirm Payout', 'iremit_payout_confirm'];
  },
  // No code is asked for here, so this way needs no sandbox and may be called with the page alone.
  async Cebuana(page: Page) {
    await openPayout(page, 'Cebuana');
    await button(page, 'Cebuana Reference').click();
    await search(page, 'Reference Number', 'CEB1001');
    await button(page, 'Next').click();
    await choose(page, 'ID Type', 'PASSPORT');
    return ['Register', 'payout_domestic_new'];
  },
  // The code follows straight on the search, and an account is chosen where the other partners
  // want an ID.
  async 'Tarvo Cash-Out'(page: Page, sandbox: Sandbox) {
    await openPayout(page, 'Tarvo Cash-Out');
    await search(page, 'Reference Number', 'DRIVER1001');
    await submitCode(page, sandbox);
    await chooseAccount(page, 'ANA CRUZ');
    return ['Confirm Payment', 'process_tarvo_cashout'];
  },
} satisfies Record<string, (page: Page, sandbox: Sandbox) => Promise<[pay: string, match: string]>>;

/** Where the photo of an ID lies. */
const picture = {
  attachment: expect.any(String),
  sftp_filename: expect.any(String),
  sftp_path: expect.any(String),
};

/**
 * The partners' receipts differ in wording, so either sentence counts as paid. The anchors demand
 * the whole text, so a longer message that merely contains it doesn't match.
 */
const receipt = /^Transaction (completed|Successful)!$/;

test('a padala is paid out for a code, a birth date and an ID', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await openPayout(page, 'Velmora Padala');
  await fill(page, lookUpForm);
  // The rule serves a single request: the first Submit gets an answer without any payout details
  // and raises the notice, and the second one reaches the real look-up.
  await sandbox.rule({ match: 'payout_checkref', body: '{"S":1}' });
  await button(page, 'Submit').click();
  await expectNotice(page, 'no readable answer');
  await button(page, 'Submit').click();
  // A wrong code must be refused without leaving the step, because the resend and the right code
  // are tried on the same screen.
  await field(page, 'Code').fill('000000');
  await button(page, 'Submit Code').click();
  await expect(page.getByText('Code does not match')).toBeVisible();
  await button(page, 'Resend OTP').click();
  // After a resend the button's name carries the seconds left, and it stays disabled while it
  // counts.
  await expect(page.getByRole('button', { name: /^Resend OTP \(\d+s\)$/ })).toBeDisabled();
  await submitCode(page, sandbox);

  await button(page, 'Confirm Payout').click();
  // The three are the birth date, the ID and the password, which are then filled in one after the
  // other.
  await expect(page.getByText('This field is required.')).toHaveCount(3);
  await pickDate(page, 'Beneficiary Birthdate', '1990-03-05');
  await choose(page, 'ID Type', 'POSTAL ID');
  await expect(totalOf(page)).toHaveText('PHP 2,525.00');
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Confirm Payout').click();
  await expect(page.getByText(/^Transaction No\. VP\d+/)).toBeVisible();
  // Cutting the prefix off leaves the bare number, which is looked for again in Reports after the
  // receipt is closed.
  const number = (await page.getByText(/^Transaction No\. /).innerText()).replace('Transaction No. ', '');
  // Comparing the whole list also proves that one request was sent, despite the attempt with empty
  // fields before it.
  expect(await sandbox.sent('padala_payout_confirm')).toEqual([
    {
      reference_no: 'PADALA1001',
      idone: '502',
      idtwo: 'test',
      sender_id: '1002',
      bene_id: '1001',
      ip: '127.0.0.1',
    },
  ]);

  await page.getByText('Tap here to return home').click();
  await expect(page.getByText('128,005.75')).toBeVisible();
  await page.getByRole('tab', { name: 'Reports' }).click();
  await expect(page.getByText(number)).toBeVisible();
});

test('a first ID is registered on the way, and the summary keeps what was typed', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await openPayout(page, 'IRemit');
  await fill(page, { ...lookUpForm, 'Reference Number': '9001002' });
  await button(page, 'Submit').click();
  await submitCode(page, sandbox);
  // The ID list depends on the birth date: opened without one it asks for it, and with a date that
  // has no ID it says so. Escape closes the list each time, so that the fields beneath can be
  // reached.
  await page.getByRole('combobox', { name: 'ID Type' }).click();
  await expect(page.getByText('Please enter the birth date first.')).toBeVisible();
  await page.keyboard.press('Escape');
  await pickDate(page, 'Beneficiary Birthdate', '1985-11-20');
  await page.getByRole('combobox', { name: 'ID Type' }).click();
  await expect(page.getByText('No ID is registered for this birth date.')).toBeVisible();
  await page.keyboard.press('Escape');
  // The password is typed before the way leads off to the upload. It isn't typed again before
  // Confirm Payout, so the payment goes through only if the summary kept it.
  await field(page, 'Transaction Password').fill(password);
  await page.getByRole('link', { name: 'Upload ID' }).click();

  await button(page, 'Submit').click();
  // Here the four are the ID's type, number, expiry date and photo.
  await expect(page.getByText('This field is required.')).toHaveCount(4);
  await choose(page, 'ID Type', 'PASSPORT');
  await field(page, 'ID Number').fill('P7654321B');
  await pickDate(page, 'Expire Date', '2040-05-17');
  await attachPhoto(page);
  await button(page, 'Submit').click();
  await expectNotice(page, 'successfully submitted for verification');

  // The list was loaded before the new ID existed, so it has to be fetched anew before PASSPORT
  // can be chosen.
  await page.getByRole('link', { name: 'Refresh ID List' }).click();
  await choose(page, 'ID Type', 'PASSPORT');
  await button(page, 'Confirm Payout').click();
  await expect(page.getByText('Reference No. 9001002')).toBeVisible();
  const registration = (await sandbox.requests()).find(({ path }) => path.includes('create_remitpayout_id3'));
  // `toEqual` ignores the order of keys, so the order in which the fields are sent is checked
  // apart, by joining their names. With no such request the joined text is empty and the check
  // fails.
  expect(Object.keys(registration?.fields ?? {}).join()).toContain(
    'expiry,ftp_server,ftp_port,ftp_user,sftp_pass,trackno,transtype,signature,attachment',
  );
  // The expiry goes out with a time of day behind the date, so only the day is compared. The
  // photo's fields vary, so any string will do for them.
  expect(await sandbox.sent('create_remitpayout_id3')).toEqual([
    {
      fname: ' BEN',
      mname: '',
      lname: 'REYES',
      birthdate: '1985-11-20',
      idtype: '1',
      idnumber: 'P7654321B',
      expiry: expect.stringMatching(/^2040-05-17T/),
      trackno: '9001002',
      transtype: 'IREMIT',
      ...{ ftp_server: '', ftp_port: '', ftp_user: '', sftp_pass: '' },
      ...picture,
    },
  ]);
  // The ID just registered is sent in both places, as 503 and 503.
  expect(await sandbox.sent('iremit_payout_confirm')).toEqual([
    { reference_no: '9001002', idone: '503', idtwo: '503', ip: '127.0.0.1' },
  ]);
});

test('Cebuana pays the number that was searched, once', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await openPayout(page, 'Cebuana');
  await button(page, 'Cebuana Reference').click();
  // A number that was paid out already is told at the search, before any payout can begin.
  await search(page, 'Reference Number', 'CEB1003');
  await expect(page.getByText('This remittance was paid out already')).toBeVisible();
  await search(page, 'Reference Number', 'CEB1002');
  await expect(page.getByText('READY FOR PAYOUT')).toBeVisible();
  // Typing another number must take the found remittance and Next away at once. Otherwise the
  // screen would show CEB1001 in the field while Next still led to the payout of CEB1002.
  await field(page, 'Reference Number').fill('CEB1001');
  await expect(page.getByText('READY FOR PAYOUT')).toBeHidden();
  await expect(button(page, 'Next')).toBeHidden();
  await search(page, 'Reference Number', 'CEB1002');
  await button(page, 'Next').click();
  await expect(page.getByText('CEB1002\nBEN REYES')).toBeVisible();

  await page.getByRole('tab', { name: 'Upload ID' }).click();
  await choose(page, 'ID Type', "VOTER'S ID");
  await field(page, 'ID Number').fill('V1');
  await pickDate(page, 'Expiry Date', '2040-05-17');
  await attachPhoto(page);
  // Register means two things on this screen: on the Upload ID tab it sends the new ID, on the
  // Choose ID tab it pays out.
  await button(page, 'Register').click();
  await button(page, 'Close').first().click();
  // The emptied form shows that the upload is finished, so another tap on Register doesn't send
  // the same ID again.
  await expect(field(page, 'ID Number')).toHaveValue('');
  await page.getByRole('tab', { name: 'Choose ID' }).click();
  // The refusal is used up by the first refresh; the second brings the list with the new ID. A
  // failed refresh thus has to leave the link usable.
  await sandbox.rule({ match: 'fetch_available_remitpayout_ids', refuse: 'Service is not available' });
  await page.getByRole('link', { name: 'Refresh ID List' }).click();
  await expect(page.getByText('Service is not available')).toBeVisible();
  await page.getByRole('link', { name: 'Refresh ID List' }).click();
  await choose(page, 'ID Type', "VOTER'S ID");
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Register').click();
  await expect(page.getByText('Php 1,500.75', { exact: true })).toBeVisible();
  await expect(page.getByText('Tracking No. CEB1002')).toBeVisible();
  // CEB1001 was typed but not searched, so it must not appear here: the request carries the number
  // that was looked up last.
  expect(await sandbox.sent('payout_domestic')).toEqual([{ ctrl_no: 'CEB1002', idone: '503', idtwo: '' }]);

  await leaveReceipt(page);
  await expect(field(page, 'Reference Number')).toHaveValue('');
  expect(await sandbox.moves()).toBe(1);
});

test('a number that is corrected while its look-up runs is looked up instead', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await openPayout(page, 'Tarvo Cash-Out');
  // Two seconds keep the first look-up unanswered while the second number is typed and searched.
  // When the late answer for DRIVER1001 comes, it must not take the place of DRIVER1002.
  await sandbox.rule({ match: 'check_ref_cashout', delay: 2000 });
  await search(page, 'Reference Number', 'DRIVER1001');
  await search(page, 'Reference Number', 'DRIVER1002');
  await submitCode(page, sandbox);
  await chooseAccount(page, 'ANA CRUZ');
  await expect(page.getByText('DRIVER1002')).toBeVisible();
});

/**
 * These answers are the same for each account. The last name is added in the loop from the source
 * of funds, so that the accounts can be told apart.
 */
const account = {
  'First Name': 'Ben',
  'Mobile Number': '9171230002',
  Address: '8 Rizal Avenue',
  'Email Address': 'ben@example.com',
  Nationality: 'Filipino',
  Relationship: 'Self',
};

test('Tarvo drivers get an account, whatever they live on', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await openPayout(page, 'Tarvo Cash-Out');
  await search(page, 'Reference Number', 'DRIVER1003');
  await expect(page.getByText('This reference number was paid out already.')).toBeVisible();
  // No code may be sent for a reference that can't be paid out, so the list of messages is still
  // empty here.
  expect(await sandbox.messages()).toEqual([]);
  await search(page, 'Reference Number', 'DRIVER1002');
  await submitCode(page, sandbox);

  // Each key is the option to choose and also the account's last name; each function fills in what
  // the form asks for that source alone. They are functions so that they run when the loop calls
  // them, not while the table is built.
  const sources = {
    EMPLOYED: () => fill(page, { Occupation: 'Cook', 'Company Name': 'Kain', 'Job Title/Position': 'Chef' }),
    'SELF-EMPLOYED': async () => {
      await pickDate(page, 'Registration Date', '2015-02-01');
      await fill(page, { 'Business Name': 'Kain', 'Nature of Business': 'Food', 'Years in Operation': '9' });
    },
    UNEMPLOYED: () => choose(page, 'UNEMPLOYED', 'PENSION'),
  };
  for (const [source, answer] of Object.entries(sources)) {
    await page.getByRole('link', { name: 'New Account' }).click();
    await fill(page, { ...account, 'Last Name': source });
    await pickDate(page, 'Birth Date', '1985-11-20');
    await choose(page, 'Gender', 'Male');
    await choose(page, 'Country', 'Afghanistan');
    await choose(page, 'Country Birth', 'Albania');
    await choose(page, 'Source of fund', source);
    await choose(page, 'ID Type', 'PASSPORT');
    await field(page, 'ID Number').fill('P1');
    await pickDate(page, 'Expire Date', '2040-05-17');
    await attachPhoto(page);
    // The first Register comes before the source's own fields are filled, to show that they are
    // required. Once they are answered, the same button must go through.
    await button(page, 'Register').click();
    await expect(page.getByText('This field is required.').first()).toBeVisible();
    await answer();
    await button(page, 'Register').click();
    await expect(page.getByText('The account was registered.')).toBeVisible();
    await button(page, 'Close').first().click();
  }

  // The full name matters, because rows are matched by part of their text: EMPLOYED alone would
  // fit all three accounts.
  await chooseAccount(page, 'BEN UNEMPLOYED');
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Confirm Payment').click();
  await expect(page.getByText('Reference No. DRIVER1002')).toBeVisible();
  // The shared part of the three registrations, with the fields of each source empty. The expected
  // entries spread it first and then override: occupation, for example, is '' here and becomes
  // 'Cook' for EMPLOYED.
  const told = {
    fname: 'Ben',
    mname: '',
    bdate: expect.stringMatching(/^1985-11-20T/),
    gender: 'Male',
    mobile: '9171230002',
    email: 'ben@example.com',
    address: '8 Rizal Avenue',
    country: 'Afghanistan',
    countryBirth: 'Albania',
    nationality: 'Filipino',
    relationship: 'Self',
    idType: '1',
    idNumber: 'P1',
    idExpiration: expect.stringMatching(/^2040-05-17T/),
    ...{ occupation: '', company: '', jobtitle: '' },
    ...{ businessName: '', registrationDate: '', natureBusiness: '', yearsInOperation: '', unemployed: '' },
    transtype: 'TARVO CASH OUT',
    regcode: 'VLM1002744',
    ...picture,
  };
  // Fields that belong to another source must go out empty rather than be left out. The last name
  // SELF-EMPLOYED is expected without its dash, while the source of funds keeps it.
  expect(await sandbox.sent('upload_id')).toEqual([
    {
      ...{ ...told, lname: 'EMPLOYED', sourceFund: 'EMPLOYED' },
      ...{ occupation: 'Cook', company: 'Kain', jobtitle: 'Chef' },
    },
    {
      ...{ ...told, lname: 'SELFEMPLOYED', sourceFund: 'SELF-EMPLOYED', businessName: 'Kain' },
      registrationDate: expect.stringMatching(/^2015-02-01T/),
      ...{ natureBusiness: 'Food', yearsInOperation: '9' },
    },
    { ...told, lname: 'UNEMPLOYED', sourceFund: 'UNEMPLOYED', unemployed: 'PENSION' },
  ]);
  // The account name and the amounts belong to the reference, the client fields to the account
  // that was chosen. The mobile number typed as 9171230002 is expected with a leading zero here,
  // but without it in the registration.
  expect(await sandbox.sent('process_tarvo_cashout')).toEqual([
    {
      referenceID: 'DRIVER1002',
      accname: 'BEN REYES',
      mobile: '09171230002',
      amount: '500',
      charge: '15',
      channelfee: '5',
      trackno: 'TCO1002',
      client_fname: 'BEN',
      client_mname: '',
      client_lname: 'UNEMPLOYED',
      client_email: 'ben@example.com',
      client_mobile: '09171230002',
      ip_address: '127.0.0.1',
    },
  ]);
  await button(page, 'New Transaction').click();
  await expect(page.getByText('Tarvo Check Reference')).toBeVisible();
});

for (const [partner, prepare] of Object.entries(partners)) {
  test(`${partner}: pays an impatient member out once, after a refusal too`, async ({
    page,
    sandbox,
    openAs,
  }) => {
    await openAs('dealer');
    const [pay, match] = await prepare(page, sandbox);
    await field(page, 'Transaction Password').fill(password);
    // The refusal serves one request. The button is tapped again without typing the password anew,
    // so a refused payment has to leave the summary ready for another try.
    await sandbox.rule({ match, refuse: 'Service is not available' });
    await button(page, pay).click();
    await expectNotice(page, 'Service is not available');

    // The second's delay keeps the payment running through the double tap and the step back. The
    // receipt must still appear, and the count must show one payment.
    await sandbox.rule({ match, delay: 1000 });
    await button(page, pay).dblclick();
    await button(page, 'Go back').click();
    await expect(page.getByText(receipt)).toBeVisible();
    expect(await sandbox.moves()).toBe(1);
  });
}

for (const partner of ['Velmora Padala', 'Cebuana'] as const) {
  test(`${partner}: a second tap on an ID pays nothing out, though the button lies there by then`, async ({
    page,
    sandbox,
    openAs,
  }) => {
    await openAs('dealer');
    const [pay] = await partners[partner](page, sandbox);
    await field(page, 'Transaction Password').fill(password);
    // A trial click scrolls the button into view and waits until it can be tapped, but doesn't tap
    // it. The position measured next is therefore the one it has when the list opens above it.
    await button(page, pay).click({ trial: true });
    const { y = 0 } = (await button(page, pay).boundingBox()) ?? {};
    await page.getByRole('combobox', { name: 'ID Type' }).click();
    await expect(page.getByRole('radio', { name: 'PASSPORT' })).toBeVisible();
    // Both taps go to the same spot: the first meets the open list, the second comes 600 ms later,
    // when the list may have closed and the pay button lies under the finger. Neither may pay.
    for (let tap = 0; tap < 2; tap++) {
      await page.touchscreen.tap(195, y + 20);
      await page.waitForTimeout(600);
    }
    expect(await sandbox.moves()).toBe(0);
    // A deliberate tap afterwards must still pay, so the protection can't simply leave the button
    // dead.
    await button(page, pay).click();
    await expect(page.getByText(receipt)).toBeVisible();
  });
}

/**
 * Ways to change the ID or account of a payout that is already running. Each starts on the summary
 * and ends on a summary with an empty password.
 */
const others = {
  async Cebuana(page: Page) {
    await button(page, 'Go back').click();
    // The same reference in small letters must count as the same payout, or the repeat would not
    // be noticed.
    await search(page, 'Reference Number', 'ceb1001');
    await button(page, 'Next').click();
    await choose(page, 'ID Type', 'POSTAL ID');
  },
  async 'Tarvo Cash-Out'(page: Page, sandbox: Sandbox) {
    // The sandbox is told to answer with a second account: a list of rows for the search, and a
    // single record for the details.
    const rows = [{ id: '9', firstname: 'BEN', lastname: 'REYES' }];
    await sandbox.rule({ match: 'tarvo_id_details', body: JSON.stringify({ S: 1, DATA: rows }) });
    const account = { fname: 'BEN', lname: 'REYES' };
    await sandbox.rule({ match: 'tarvo_account_details', body: JSON.stringify({ S: 1, DATA: account }) });
    // Two steps back lead from the summary to the account search.
    for (let step = 0; step < 2; step++) await button(page, 'Go back').click();
    await chooseAccount(page, 'BEN REYES');
  },
};

for (const [partner, chooseOther] of Object.entries(others)) {
  test(`${partner}: another ID or account pays nothing out again unasked, nor does the page under the late receipt`, async ({
    page,
    sandbox,
    openAs,
  }) => {
    await openAs('dealer');
    const [pay, match] = await partners[partner as keyof typeof others](page, sandbox);
    // The answer is held back until `answer()` is called, so the second attempt surely falls into
    // the time when the first is unfinished.
    const answer = await hold(page, new RegExp(match));
    await field(page, 'Transaction Password').fill(password);
    await button(page, pay).click();
    await chooseOther(page, sandbox);
    await field(page, 'Transaction Password').fill(password);
    await button(page, pay).click();
    await answerRepeat(page, 'still being done');
    answer();
    await expect(page.getByText(receipt)).toBeVisible();
    await leaveReceipt(page);
    // Emptying the field first makes the second fill a real change, whether or not the field still
    // held the password.
    for (const text of ['', password]) await field(page, 'Transaction Password').fill(text);
    await button(page, pay).click();
    // The reply differs with the state of the first payout: still being done while its answer is
    // held, done already once the receipt was shown.
    await answerRepeat(page, 'done this already');
    // Counting requests as well as payments shows that the repeats were stopped in the app and
    // never reached the server.
    expect((await sandbox.requests()).filter(({ path }) => path.includes(match))).toHaveLength(1);
    expect(await sandbox.moves()).toBe(1);
  });
}

test('who pays out again after a lost answer is asked, and is paid', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  const [pay, match] = await partners['Tarvo Cash-Out'](page, sandbox);
  // The connection is cut before the server pays, so nothing has moved yet. The app can't know
  // that and has to ask before it sends again; after the member's yes, the one payment counted is
  // the second attempt.
  await sandbox.rule({ match, drop: 'before' });
  await field(page, 'Transaction Password').fill(password);
  await button(page, pay).click();
  await button(page, 'Close').click();
  await expect(field(page, 'Transaction Password')).toHaveValue('');
  await field(page, 'Transaction Password').fill(password);
  await button(page, pay).click();
  await answerRepeat(page, 'could not confirm', 'Yes, once more');
  await expect(page.getByText(receipt)).toBeVisible();
  expect(await sandbox.moves()).toBe(1);
});

for (const drop of ['before', 'after'] as const) {
  // To the app both cuts look alike, so it leads to Reports either way. There the payout is listed
  // once if the server had paid, and not at all if it hadn't.
  test(`a connection cut ${drop} the server paid out leads to Reports`, async ({ page, sandbox, openAs }) => {
    await openAs('dealer');
    const [pay, match] = await partners.Cebuana(page);
    await field(page, 'Transaction Password').fill(password);
    await sandbox.rule({ match, drop });
    await button(page, pay).click();
    await button(page, 'View Reports').last().click();
    const payouts = page.getByRole('button').filter({ hasText: 'CEBUANA PAYOUT' });
    await expect(payouts).toHaveCount(drop === 'after' ? 1 : 0);
  });
}

test('payouts that were under way when the app closed are told by their numbers, until each was read', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  for (const partner of ['Velmora Padala', 'Cebuana'] as const) {
    const [pay, match] = await partners[partner](page, sandbox);
    await field(page, 'Transaction Password').fill(password);
    // A minute's lateness keeps both answers from arriving before the page is reloaded.
    await sandbox.rule({ match, late: 60_000 });
    // The wait is set up before the tap so that the request can't be missed, and awaited so that
    // it has left before the screen is.
    const asked = page.waitForRequest(new RegExp(match));
    await button(page, pay).click();
    await asked;
    // The next partner is opened from the home screen, three steps back. After Cebuana the page is
    // reloaded, so no way back is needed.
    if (partner === 'Velmora Padala')
      for (let step = 0; step < 3; step++) await button(page, 'Go back').click();
  }
  await page.reload();
  const alert = page.getByRole('alertdialog');
  for (const number of ['PADALA1001', 'CEB1001']) {
    await expect(alert).toContainText(`Reference Number ${number}`);
    // A reload before Close must show the same notice again; only closing it counts as read and
    // brings up the next number.
    await page.reload();
    await expect(alert).toContainText(`Reference Number ${number}`);
    await button(page, 'Close').click();
  }
  await expect(alert).toHaveCount(0);
  // The server did pay both, though neither answer was seen.
  expect(await sandbox.moves()).toBe(2);
});

test('Back during a look-up calls the payout off, and a running payout lets the next one begin', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await button(page, 'Remittance').click();
  // Submit sets off two requests, the look-up and then the sending of the code. Back is tried
  // during each.
  for (const match of ['payout_checkref', 'transaction-sendOTP']) {
    await button(page, 'Velmora Padala').click();
    await fill(page, lookUpForm);
    await sandbox.rule({ match, delay: 500 });
    const asked = page.waitForRequest((request) => request.url().includes(match));
    await button(page, 'Submit').click();
    const answered = (await asked).response();
    await button(page, 'Go back').click();
    // Waiting for the delayed answer matters: checked earlier, the menu would be there even if the
    // answer then opened the payout.
    await answered;
    await expect(page.getByText('Services Offered')).toBeVisible();
  }
  await page.goto('/');
  const [pay, match] = await partners['Velmora Padala'](page, sandbox);
  await field(page, 'Transaction Password').fill(password);
  const answer = await hold(page, new RegExp(match));
  await button(page, pay).click();
  await button(page, 'Go back').click();
  // The first payout's answer is still held here, so an enabled Submit proves that a new look-up
  // needn't wait for it.
  await expect(button(page, 'Submit')).toBeEnabled();
  answer();
  await expect(page.getByText(receipt)).toBeVisible();
});

test('a session that is lost at any step is told once', async ({ page, sandbox, openAs }) => {
  const steps = [
    'payout_checkref',
    'transaction-sendOTP',
    'transaction-validateOTP',
    'available_remitpayout',
  ];
  for (const match of steps) {
    // The session is lost in each round, so each begins by signing in anew.
    await openAs('dealer');
    await sandbox.rule({ match, expire: true });
    await openPayout(page, 'Velmora Padala');
    await fill(page, lookUpForm);
    await button(page, 'Submit').click();
    // The first two requests fail before a code is asked for; the code is entered only when the
    // loss comes later.
    if (match !== steps[0] && match !== steps[1]) await submitCode(page, sandbox);
    await expect(page.getByRole('alertdialog')).toContainText('Invalid Session');
    await button(page, 'Okay').click();
    await expect(page.getByRole('alertdialog')).toBeHidden();
  }
});

test('the menu shows what the member may pay out', async ({ page, openAs }) => {
  const tiles = {
    dealer: ['Velmora Padala', 'Tarvo Cash-Out', 'Cebuana', 'IRemit', 'Western Union'],
    retailer: ['Tarvo Cash-Out'],
  };
  for (const [username, shown] of Object.entries(tiles)) {
    await openAs(username);
    await button(page, 'Remittance').click();
    await expect(page.getByText('Services Offered')).toBeVisible();
    // Reading the labels of all buttons, in order, also catches a tile that should not be there,
    // which checking for the expected ones would miss.
    const names = await page.getByRole('button').evaluateAll((all) => all.map((one) => one.ariaLabel));
    expect(names).toEqual(['Go back', ...shown]);
  }
});
