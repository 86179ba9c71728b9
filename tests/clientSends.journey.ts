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
  openService,
  password,
  submitCode,
  test,
  turn,
} from './fixtures';

async function fillClient(page: Page, name: string) {
  await fill(page, {
    'First Name': name,
    'Last Name': 'Ramos',
    'Mobile Number': '917-000 0001',
    'Email Address': 'x@example.com',
    Address: 'Cebu',
    'Transaction Password': password,
  });
  await page.getByLabel('Birth Date').fill('1991-02-03');
  await choose(page, 'Gender', 'Female');
  await choose(page, 'Country', 'Philippines');
}

async function find(page: Page, person: 'Sender' | 'Beneficiary', name: string) {
  await field(page, `Search ${person}`).fill(name);
  await page.getByRole('radio').filter({ hasText: name }).click();
  await button(page, 'Next').click();
}

const payment = { Amount: '1000.50', 'Transaction Password': password };

/** Up to the summary of a credit from Ana to Ben. */
async function priceCredit(page: Page) {
  await openService(page, 'Credit to Bank');
  await find(page, 'Sender', 'ANA CRUZ');
  await find(page, 'Beneficiary', 'BEN REYES');
  await choose(page, 'Bank', 'Sampaguita Bank');
  await fill(page, { 'Account Number': '0012-3456', ...payment });
  await button(page, 'Next').click();
}

/** Up to the summary of a padala from Ana to Ben. */
async function pricePadala(page: Page) {
  await openService(page, 'VelmoraPay Padala');
  await find(page, 'Sender', 'ANA CRUZ');
  await find(page, 'Beneficiary', 'BEN REYES');
  await fillPadala(page);
}

async function fillPadala(page: Page) {
  await choose(page, 'ID Type', 'PASSPORT');
  await fill(page, { 'ID Number': 'P1234567A', ...payment });
  await button(page, 'Next').click();
}

test("money goes to a client's bank account, at the total that was shown", async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  // Without a price that can be read, there is nothing to confirm.
  const prices = ['"I":5', '"C":25,"I":"x"'];
  for (const price of prices) {
    await sandbox.rule({ match: 'send_credit_bank', body: `{"S":1,"TN":"VP1",${price}}` });
  }
  await openService(page, 'Credit to Bank');
  // As it is copied from a chat.
  await field(page, 'Search Sender').fill('+63 917 123 0001');
  await expect(page.getByRole('radio').filter({ hasText: 'ANA CRUZ' })).toBeVisible();
  await button(page, 'Cancel').click();
  await button(page, 'Go back').click();
  await priceCredit(page);
  for (let told = 0; told < prices.length; told++) {
    await expectNotice(page, 'The server sent no readable answer');
    await button(page, 'Next').click();
  }
  for (const text of ['ANA CRUZ', 'BEN REYES', 'Php 25.00', 'Php 5.25', 'PHP 1,020.25']) {
    await expect(page.getByText(text, { exact: true }).last()).toBeVisible();
  }
  const account = page.getByText('Sampaguita Bank\nAccount Number 00123456').last();
  await expect(account).toBeVisible();
  await button(page, 'Confirm Payment').click();
  await expect(page.getByText('Transaction completed!')).toBeVisible();
  await expect(account).toBeVisible();
  await expect(page.getByText('PHP 1,020.25').last()).toBeVisible();
  const number = (await page.getByText(/^Transaction No\. VP/).innerText()).replace('Transaction No. ', '');
  expect(await sandbox.sent('credit_bank_confirm')).toEqual([
    {
      transno: number,
      sender_id: 'LC1001',
      bene_id: 'LC1002',
      bene_name: 'BEN REYES ',
      bank_id: '11',
      accountno: '00123456',
      amount: '1000.50',
      ip_address: '192.168.1.1',
    },
  ]);

  await page.getByText('Tap here to return home').click();
  await openService(page, 'GCash');
  await expect(page.getByText('Available Balance: 124,460.50')).toBeVisible();
  await page.goto('/');
  await page.getByRole('tab', { name: 'Reports' }).click();
  await expect(page.getByRole('button').filter({ hasText: number })).toContainText('PHP 1,020.25');
});

/** Registers an ID on the way to a bank that wants one. */
async function addId(page: Page) {
  await openService(page, 'Credit to Bank');
  await find(page, 'Sender', 'ANA CRUZ');
  await find(page, 'Beneficiary', 'BEN REYES');
  await choose(page, 'Bank', 'Mayon Bank');
  await button(page, 'Next').click();
  await expect(page.getByText('This field is required.')).toHaveCount(9);

  await button(page, 'Add New ID').click();
  await choose(page, 'ID Type', 'NATIONAL ID');
  await field(page, 'ID Number').fill('N-77');
  await page.getByLabel('Expiry Date').fill(`${new Date().getFullYear() + 1}-01-15`);
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Attach ID Picture').click();
  await (await chooser).setFiles('docs/screens.png');
  await button(page, 'Submit').click();
}

test('an ID that may be registered is looked for, and offered', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await sandbox.rule({ match: 'create_remitpayout_id3', drop: 'after' });
  await addId(page);
  await expect(page.getByRole('alertdialog')).toContainText(
    'could not confirm whether this ID was registered',
  );
  await button(page, 'Close').click();
  await page.goBack();
  await choose(page, 'Primary ID', 'NATIONAL ID');
});

test('a bank that asks for more gets an ID that was registered on the way', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await addId(page);
  await expectNotice(page, 'NATIONAL ID');

  await choose(page, 'Primary ID', 'NATIONAL ID');
  await choose(page, 'Country', 'Qatar');
  await fill(page, {
    'Sender Birthplace': 'Cebu',
    'Sender Nationality': 'Filipino',
    'Sender Work': 'Nurse',
    'Source of Fund': 'Salary',
    'Account Number': '9',
    ...payment,
  });
  await button(page, 'Next').click();
  await button(page, 'Confirm Payment').click();
  await expect(page.getByText('Transaction completed!')).toBeVisible();

  expect(await sandbox.sent('create_remitpayout_id3')).toEqual([
    {
      fname: 'ANA',
      mname: '',
      lname: 'CRUZ',
      birthdate: '1990-03-05',
      idnumber: 'N-77',
      idtype: '3',
      expiry: expect.stringContaining('-01-15T'),
      transtype: 'BANK',
      sftp_dir: expect.stringMatching(/^\/v1-sftp\/remittance\/[\w-]+\.png$/),
      ip: '192.168.1.1',
    },
  ]);
  expect(await sandbox.sent('sec_bank_confirm')).toEqual([
    {
      transno: expect.stringMatching(/^VP/),
      sender_id: 'LC1001',
      senderfname: 'ANA',
      sendermname: '',
      senderlname: 'CRUZ',
      senderBirthdate: '1990-03-05',
      sender_address: '12 MABINI STREET, QUEZON CITY',
      senderContactDetails: '09171230001',
      sender_birthplace: 'Cebu',
      sender_nationality: 'Filipino',
      sender_work: 'Nurse',
      SourceofFund: 'Salary',
      country: 'QA',
      id1: 'N-77',
      idtype1: '3',
      idCategory: 'PRIMARY',
      id2: '',
      idtype2: '',
      bene_id: 'LC1002',
      bene_name: 'BEN REYES ',
      benefname: 'BEN',
      benemname: 'SANTOS',
      benelname: 'REYES',
      beneBirthdate: '1985-11-20',
      bank_id: '12',
      accountno: '9',
      amount: '1000.50',
      ip_address: '192.168.1.1',
    },
  ]);
});

test('what a credit needs is kept on a look back at the clients, but for no others', async ({
  page,
  openAs,
}) => {
  await openAs('dealer');
  await priceCredit(page);
  await expect(button(page, 'Confirm Payment')).toBeVisible();
  for (let step = 0; step < 2; step++) await page.goBack();
  await button(page, 'Next').click();
  await expect(field(page, 'Amount')).toHaveValue('1000.50');
  await expect(field(page, 'Transaction Password')).toHaveValue('');
  for (let step = 0; step < 2; step++) await page.goBack();
  await find(page, 'Sender', 'BEN REYES');
  await find(page, 'Beneficiary', 'ANA CRUZ');
  await expect(field(page, 'Amount')).toHaveValue('');
});

test('a padala passes the code gate, and costs what the server says', async ({ page, sandbox, openAs }) => {
  await openAs('center');
  await openService(page, 'VelmoraPay Padala');
  await find(page, 'Sender', 'ANA CRUZ');
  await find(page, 'Beneficiary', 'BEN REYES');
  await field(page, 'Code').fill('000000');
  await button(page, 'Submit Code').click();
  await expect(page.getByText('Code does not match')).toBeVisible();
  await submitCode(page, sandbox);
  await fillPadala(page);
  await expect(page.getByText('PHP 1,040.50').last()).toBeVisible();
  await button(page, 'Confirm Payment').click();
  await expect(page.getByText('PHP 1,040.50').last()).toBeVisible();
  await expect(page.getByText(/^Transaction No\. VP\d+/)).toBeVisible();
  expect(await sandbox.sent('padala_confirm')).toEqual([
    {
      amount: '1000.50',
      sender_id: 'LC1001',
      sender_mobile: '09171230001',
      bene_id: 'LC1002',
      bene_name: 'BEN REYES ',
      ip_address: '192.168.1.1',
    },
  ]);
  await button(page, 'New Transaction').click();
  await expect(field(page, 'Search Sender')).toHaveValue('');
});

for (const [service, mobile] of [
  ['Credit to Bank', '9170000001'],
  ['VelmoraPay Padala', '09170000001'],
] as const) {
  test(`${service}: new clients are registered with their birth date, and found`, async ({
    page,
    sandbox,
    openAs,
  }) => {
    await openAs('dealer');
    await openService(page, service);
    for (const [person, name] of [
      ['Sender', 'Lia'],
      ['Beneficiary', 'Noel'],
    ] as const) {
      await button(page, 'New').click();
      await fillClient(page, name);
      await sandbox.rule({ match: 'remittance_add_user', delay: 300 });
      await button(page, 'Proceed').dblclick();
      if (person === 'Sender') {
        await expect(page.getByText('1991-02-03')).toBeVisible();
        await expect(page.getByText(mobile, { exact: true })).toBeVisible();
        await button(page, 'Continue').click();
      } else await expectNotice(page, `a search finds ${name} Ramos`);
      await find(page, person, `${name} Ramos`);
    }
    await expect(field(page, 'Amount')).toBeVisible();
    const client = {
      middlename: '',
      lastname: 'Ramos',
      mobileno: mobile,
      gender: 'Female',
      address: 'Cebu',
      country: 'Philippines',
      birthday: expect.stringMatching(/^1991-02-03T/),
      email: 'x@example.com',
    };
    expect(await sandbox.sent('add_user')).toEqual([
      { ...client, firstname: 'Lia' },
      { ...client, firstname: 'Noel' },
    ]);
  });
}

test('a client whose birth date was wrong is registered anew, and told from the first', async ({
  page,
  openAs,
}) => {
  await openAs('dealer');
  await openService(page, 'Credit to Bank');
  await button(page, 'New').click();
  await fillClient(page, 'Lia');
  await button(page, 'Proceed').click();
  await expect(page.getByText('Client registered')).toBeVisible();
  await page.goBack();
  await expect(field(page, 'First Name')).toHaveValue('Lia');
  await expect(field(page, 'Transaction Password')).toHaveValue('');
  await page.getByLabel('Birth Date').fill('1992-02-03');
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Proceed').click();
  await button(page, 'Continue').click();
  await field(page, 'Search Sender').fill('Lia');
  for (const day of ['1991-02-03', '1992-02-03']) {
    await expect(page.getByRole('radio').filter({ hasText: day })).toHaveCount(1);
  }
});

test('the form for the next new client is empty, whatever became of the last one', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await openService(page, 'Credit to Bank');
  await button(page, 'New').click();
  await fillClient(page, 'Lia');
  await sandbox.rule({ match: 'remittance_add_user', drop: 'after' });
  await button(page, 'Proceed').click();
  await expect(page.getByRole('alertdialog')).toContainText('search for the name before you register again');
  await button(page, 'Close').click();
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Proceed').click();
  await answerRepeat(page, 'could not confirm');
  await page.goBack();
  await button(page, 'New').click();
  await expect(field(page, 'First Name')).toHaveValue('');

  // The line is slow, and the next one is waiting.
  await fillClient(page, 'Noel');
  await sandbox.rule({ match: 'remittance_add_user', late: 2000 });
  await button(page, 'Proceed').click();
  await page.goBack();
  await button(page, 'New').click();
  await expectNotice(page, 'a search finds Noel Ramos');
  await expect(field(page, 'First Name')).toHaveValue('');
  await page.goBack();
  await find(page, 'Sender', 'Lia Ramos');
});

test('the search over all services asks for the partner first', async ({ page, openAs }) => {
  await openAs('dealer');
  await button(page, 'All Services').click();
  await page.getByRole('searchbox').fill('VelmoraPay P');
  await button(page, 'VelmoraPay Padala').click();
  await expect(page.getByText('Available Balance: PHP 18,250.50')).toBeVisible();
  await button(page, 'Next').click();
  await expectNotice(page, 'This service is yet unavailable.');
  await choose(page, 'Partner', 'Credit to Bank');
  await button(page, 'Next').click();
  await expect(field(page, 'Search Sender')).toBeVisible();
});

test('who looks at the form for a new client still finds the others behind it', async ({ page, openAs }) => {
  await openAs('dealer');
  await openService(page, 'Credit to Bank');
  await field(page, 'Search Sender').fill('ANA');
  const ana = page.getByRole('radio').filter({ hasText: 'ANA CRUZ' });
  await expect(ana).toBeVisible();
  await button(page, 'New').click();
  await expect(ana).toBeHidden();
  // A member reads the form. The search asks anew while it still slides away.
  await page.waitForTimeout(800);
  await page.goBack();
  await expect(field(page, 'First Name')).toHaveCount(0);
  await expect(ana).toBeVisible();
});

test('who was chosen stays in sight, and goes on, while others are looked for', async ({ page, openAs }) => {
  await openAs('dealer');
  await openService(page, 'Credit to Bank');
  await field(page, 'Search Sender').fill('ANA');
  await page.getByRole('radio').filter({ hasText: 'ANA CRUZ' }).click();
  await field(page, 'Search Sender').fill('BEN');
  await expect(page.getByRole('radio')).toHaveText([/BEN REYES/]);
  await expect(page.getByText('Sender: ANA CRUZ')).toBeVisible();
  await button(page, 'Next').click();
  await expect(field(page, 'Search Beneficiary')).toBeVisible();
  await expect(page.getByText('ANA CRUZ', { exact: true })).toBeVisible();
});

test('only a refused search means that nobody is found', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await openService(page, 'Credit to Bank');
  await sandbox.rule({ match: 'search_user', drop: 'before' });
  await field(page, 'Search Sender').fill('A');
  await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('No match found')).toBeHidden();
  await field(page, 'Search Sender').fill('ANA X');
  await expect(page.getByText('No match found')).toBeVisible();
  await button(page, 'Next').click();
  await expectNotice(page, 'Must select a sender.');
  await sandbox.rule({ match: 'search_user', refuse: 'Service is not available' });
  await field(page, 'Search Sender').fill('ANA');
  await expect(page.getByText('Service is not available')).toBeVisible();
});

test('nobody is changed while the way on to a padala is checked', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await openService(page, 'VelmoraPay Padala');
  await find(page, 'Sender', 'ANA CRUZ');
  await sandbox.rule({ match: 'validate_transaction_otp', delay: 1500 });
  const box = await button(page, 'New').boundingBox();
  await find(page, 'Beneficiary', 'BEN REYES');
  await page.mouse.click((box?.x ?? 0) + 20, (box?.y ?? 0) + 20);
  await expect(page.getByRole('heading', { name: 'ANA CRUZ ID' })).toBeVisible();
});

test('a credit that was cancelled is closed, and takes the very ID that was chosen', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  const ids = ['PASSPORT', "DRIVER'S LICENSE"].map((description, index) => ({
    ...{ description, secbank_code: `SB${index}`, number: '77', idtype: 'PRIMARY' },
  }));
  const body = JSON.stringify({ S: 1, T_DATA: ids });
  await sandbox.rule({ match: 'fetch_available_ids', body, times: 9 });
  await button(page, 'All Services').click();
  await page.getByRole('searchbox').fill('VelmoraPay P');
  await button(page, 'VelmoraPay Padala').click();
  await choose(page, 'Partner', 'Credit to Bank');
  await button(page, 'Next').click();
  await find(page, 'Sender', 'ANA CRUZ');
  await find(page, 'Beneficiary', 'BEN REYES');
  await choose(page, 'Bank', 'Mayon Bank');
  await choose(page, 'Primary ID', "DRIVER'S LICENSE");
  await choose(page, 'Country', 'Qatar');
  await fill(page, { 'Sender Birthplace': 'Cebu', 'Sender Nationality': 'Filipino', 'Sender Work': 'Nurse' });
  await fill(page, { 'Source of Fund': 'Salary', 'Account Number': '9', ...payment });
  await button(page, 'Next').click();
  await sandbox.rule({ match: 'sec_bank_confirm', refuse: 'TRY AGAIN LATER' });
  await button(page, 'Confirm Payment').click();
  await expectNotice(page, 'TRY AGAIN LATER');
  const sent = (await sandbox.requests()).findLast(({ path }) => path.includes('sec_bank_confirm'));
  expect(sent?.fields).toMatchObject({ id1: '77', idtype1: 'SB1' });

  await button(page, 'Cancel').click();
  await expect(button(page, 'Credit to Bank')).toBeVisible();
  await page.goBack();
  await expect(button(page, 'Confirm Payment')).toHaveCount(0);
});

for (const [service, price, request, total] of [
  ['Credit to Bank', priceCredit, 'credit_bank_confirm', 'PHP 1,020.25'],
  ['VelmoraPay Padala', pricePadala, 'padala_confirm', 'PHP 1,040.50'],
] as const) {
  test(`${service}: an impatient member sends once, and is told elsewhere`, async ({
    page,
    sandbox,
    openAs,
  }) => {
    await openAs('dealer');
    await price(page);
    await sandbox.rule({ match: request, refuse: 'TRY AGAIN LATER' });
    await button(page, 'Confirm Payment').click();
    await expectNotice(page, 'TRY AGAIN LATER');
    const answer = await hold(page, new RegExp(request));
    await button(page, 'Confirm Payment').dblclick();
    await expect(button(page, 'Cancel')).toBeDisabled();
    for (let step = 0; step < 4; step++) await page.goBack();
    await button(page, 'VelmoraPay Padala').click();
    await button(page, 'New').click();
    await page.getByRole('combobox', { name: 'Gender' }).click();
    await expect(page.getByRole('radio', { name: 'Female' })).toBeVisible();
    await turn(page, 'hidden');
    answer();
    await expect(page.getByText('Transaction completed!')).toBeVisible();
    // Nothing lies over the receipt.
    await expect(page.getByRole('radio', { name: 'Female' })).toBeHidden();
    await expect(page.getByText(total).last()).toBeVisible();
    await expect(page.getByText(/^Transaction No\. VP\d+/)).toBeVisible();
    const confirmed = (await sandbox.requests()).filter(({ path }) => path.includes(request));
    expect(confirmed).toHaveLength(2);
    expect(confirmed[1]?.fields).toEqual(confirmed[0]?.fields);
    expect(await sandbox.moves()).toBe(1);
    await page.reload();
    await expect(page.getByRole('alertdialog')).toContainText(/Transaction Number: VP\d+/);
  });

  test(`${service}: what was entered before it had ended isn't sent once more without a yes`, async ({
    page,
    sandbox,
    openAs,
  }) => {
    await openAs('dealer');
    await price(page);
    const answer = await hold(page, new RegExp(request));
    await button(page, 'Confirm Payment').click();
    await page.goBack();
    await field(page, 'Amount').fill('1000.5');
    answer();
    await expect(page.getByText('Transaction completed!')).toBeVisible();
    await leaveReceipt(page);
    await button(page, 'Next').click();
    await button(page, 'Confirm Payment').click();
    await answerRepeat(page, 'PHP 1,000.50');
    expect(await sandbox.moves()).toBe(1);
  });
}
