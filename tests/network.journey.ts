import type { Page } from '@playwright/test';

import { freePlace } from '../sandbox/downline';
import { seedPasswords } from '../sandbox/seed';
import {
  answerRepeat,
  button,
  choose,
  expect,
  expectNotice,
  field,
  fill,
  home,
  leaveReceipt,
  logOut,
  password,
  savedText,
  signIn,
  test,
  type Sandbox,
} from './fixtures';

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const openNetwork = async (page: Page, service: string) => {
  await button(page, 'Network').click();
  await button(page, service).click();
};
const requestsOf = async (sandbox: Sandbox, name: string) =>
  (await sandbox.requests()).filter(({ path }) => path.includes(name)).map(({ fields }) => fields);

test('the menu has what the member may use, and each service under its header', async ({ page, openAs }) => {
  await openAs('retailer');
  await button(page, 'Network').click();
  await expect(button(page, 'Quota Report')).toBeVisible();
  await expect(button(page, 'Genealogy')).toHaveCount(0);
  await openAs('dealer');
  await button(page, 'Network').click();
  for (const [service, header] of [
    ['My Points', 'My Points'],
    ['MLM Income', 'MLM Income'],
    ['Genealogy', 'Network'],
    ['Quota Report', 'Network'],
    ['Network Income', 'Network Income'],
    ['My Direct Referrals', 'Network'],
    ['My Indirect Referrals', 'Network'],
  ] as const) {
    await button(page, service).click();
    await expect(page.getByRole('heading', { name: header, exact: true }).first()).toBeVisible();
    await button(page, 'Go back').click();
  }
});

test('reports list what the server says, also a refusal', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await openNetwork(page, 'My Points');
  await button(page, 'Weekly Income').click();
  await expect(page.getByText('Showing 1-4 results')).toBeVisible();
  await page.getByRole('button', { name: 'View more details' }).first().click();
  await expect(page.getByText('Pairing Income')).toHaveCount(1);
  await sandbox.rule({ match: 'payout_history', refuse: 'No payouts this year' });
  await tab(page, 'Payout History').click();
  await expect(page.getByText('No payouts this year')).toBeVisible();
  await expect(page.getByText(/^Showing/)).toHaveCount(0);
  await sandbox.rule({ match: 'right_downlines', body: '{"S":1}' });
  await tab(page, 'Right Downlines').click();
  await expect(page.getByText('No record found')).toBeVisible();

  await page.goBack();
  await page.goBack();
  await button(page, 'MLM Income').click();
  await button(page, 'Personal Sales').click();
  await button(page, 'Search').click();
  await expect(page.getByText('This field is required.')).toHaveCount(3);
  await page.getByLabel('Start Date').fill('2026-01-01');
  await page.getByLabel('End Date').fill('2026-01-31');
  await page.getByRole('combobox').click();
  await page.getByRole('radio', { name: 'Group' }).click();
  await button(page, 'Search').click();
  await expect(page.getByText(/^Showing 1-\d+ results$/)).toBeVisible();
  expect(await requestsOf(sandbox, 'mlm_personal_sales_report')).toMatchObject([
    {
      startdate: expect.stringMatching(/^2026-01-01T/),
      enddate: expect.stringMatching(/^2026-01-31T/),
      type: '2',
    },
  ]);
  // What is listed is of other days.
  await page.getByLabel('End Date').fill('2026-02-28');
  await expect(page.getByText(/^Showing/)).toHaveCount(0);
});

test('income is converted once, and the balances tell', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await openNetwork(page, 'Network Income');
  await expect(page.getByText('PHP 8450.50')).toBeVisible();
  await button(page, 'VelmoraPay').click();
  for (const amount of ['99.99', '.']) {
    await field(page, 'Amount to Transfer').fill(amount);
    await button(page, 'Submit').click();
    await expect(page.getByText('You have entered less than 100')).toBeVisible();
  }
  await field(page, 'Amount to Transfer').fill('1000');
  await button(page, 'Submit').click();
  await expect(page.getByText('875', { exact: true })).toBeVisible();
  await field(page, 'Transaction Password').fill('wrong');
  await button(page, 'Submit').click();
  await expectNotice(page, 'INVALID TRANSACTION PASSWORD');

  await sandbox.rule({ match: 'income_convert', delay: 800 });
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Submit').dblclick();
  await page.goBack();
  await expectNotice(page, 'You have successfully converted PHP 1000.00.');
  await expect(page.getByText('PHP 7450.50')).toBeVisible();
  await expect(page.getByText('PHP 126355.75').first()).toBeVisible();
  expect(await sandbox.moves()).toBe(1);
  expect((await sandbox.sent('income_convert')).at(-1)).toEqual({
    ...{ amount: '1000', payout_type: '1', claimant: '' },
  });

  await button(page, 'Cheque').click();
  await field(page, 'Amount to Transfer').fill('150.50');
  await button(page, 'Submit').click();
  await sandbox.rule({ match: 'income_convert', drop: 'after' });
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Submit').click();
  await button(page, 'View Payout History').click();
  await expect(page.getByText('150.50').first()).toBeVisible();
  await button(page, 'Go back').click();
  await expect(page.getByText('2969.75').first()).toBeVisible();
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Submit').click();
  await answerRepeat(page, '150.50');
  expect(await sandbox.moves()).toBe(2);
});

const node = (page: Page, regcode: string) => page.getByRole('button', { name: new RegExp(`, ${regcode}$`) });

test('the genealogy shows four generations from any member, and lasts through a failure', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await openNetwork(page, 'Genealogy');
  await expect(node(page, 'VLM5100744')).toBeVisible();
  await expect(node(page, 'VLM5100962')).toHaveCount(0);
  await expect(button(page, 'Vacant, left of VLM5100237')).toBeVisible();

  await node(page, 'VLM5100418').click();
  await expect(node(page, 'VLM5100962')).toBeVisible();
  await node(page, 'VLM5100418').click();
  await expect(node(page, 'VLM1002744')).toBeVisible();
  await field(page, 'Search downlines via Regcode').fill('vlm5101183');
  await button(page, 'search').click();
  await expect(button(page, 'Vacant, left of VLM5101183')).toBeVisible();
  await field(page, 'Search downlines via Regcode').fill('Vacant');
  await button(page, 'search').click();
  await expectNotice(page, 'Not a member');

  await sandbox.rule({ match: 'generate_geneology', refuse: 'Please try later' });
  await tab(page, 'List').click();
  await expectNotice(page, 'Please try later');
  await button(page, 'VLM1002744').click();
  await button(page, 'VLM5100237').click();
  await expect(page.getByText('Vacant')).toHaveCount(1);
  await button(page, 'VLM1002744').click();
  await expect(page.getByText('Vacant')).toHaveCount(0);
  await tab(page, 'Family tree').click();
  await expect(node(page, 'VLM1002744')).toBeVisible();
});

test('a thousand members in one line stay quick, and out of the saved document', async ({
  page,
  sandbox,
  openAs,
}) => {
  const line = Array.from({ length: 1000 }, (_, index) => ({
    reg_code: index ? `M${index}` : 'VLM1002744',
    pos: 'R',
    upline_reg_code: index > 1 ? `M${index - 1}` : 'VLM1002744',
  }));
  const body = JSON.stringify({ S: 1, M: JSON.stringify(line) });
  await sandbox.rule({ match: 'generate_geneology', times: 3, body });
  await openAs('dealer');
  await openNetwork(page, 'Genealogy');
  await expect(node(page, 'M3')).toBeVisible();
  await field(page, 'Search downlines via Regcode').fill('M990');
  await button(page, 'search').click();
  await expect(node(page, 'M993')).toBeVisible({ timeout: 3000 });
  await page.waitForTimeout(1500);
  expect((await savedText(page)).length).toBeLessThan(20_000);
});

const person = {
  'First Name': 'Ben',
  'Last Name': 'Luna',
  Username: 'dealer',
  Address: '12 Mabini St',
  Email: 'ben@example.com',
};
const codes = { 'Registration Code': 'REG1001', PIN: '1', 'AR/OR Tracking Number': 'AR1001' };
const passwords = {
  'Login Password': seedPasswords.login,
  'Confirm Login Password': seedPasswords.login,
  'Transaction Password': password,
  'Confirm Transaction Password': password,
};

test('a new member takes a free place in the tree, once', async ({ page, sandbox, openAs }) => {
  const next = () => button(page, 'Next').click();
  const begin = async (upline = freePlace.upline) => {
    await button(page, `Vacant, left of ${upline}`).click();
    await button(page, 'Yes').click();
  };
  const review = async () => {
    await choose(page, 'Security Question', 'Who is your favorite author?');
    await field(page, 'Answer').fill('Rizal');
    await next();
    await expect(page.getByText('03/05/1990')).toBeVisible();
  };
  await openAs('dealer');
  await openNetwork(page, 'Genealogy');
  await begin();
  await fill(page, person);
  await page.getByLabel('Birthdate').fill('1990-03-05');
  await next();
  await expectNotice(page, 'Username has already taken. Please try different username!');
  await field(page, 'Username').fill('benluna');
  await next();
  await fill(page, codes);
  await next();
  await expectNotice(page, 'Invalid registration code');
  await field(page, 'PIN').fill('1001');
  await next();
  await fill(page, passwords);
  await next();

  // Back asks while the place is checked, too.
  await sandbox.rule({ match: 'verify_networkv2', refuse: 'This position is already taken', delay: 2000 });
  await next();
  await page.goBack();
  await expect(page.getByText('Cancel adding of member to your network?')).toBeVisible();
  await button(page, 'No').click();
  // A refused place ends the wizard, and leaves what was typed to the next one.
  await expectNotice(page, 'This position is already taken');
  await expect(button(page, 'Next')).toHaveCount(0);
  await begin('VLM5100312');
  await expect(field(page, 'First Name')).toHaveValue('Ben');
  for (const title of ['User Information', 'Registration Code', 'Passwords', 'Network Details']) {
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
    await next();
  }

  // So does one that is taken at the very end. Who adds nobody leaves no password to the next.
  await review();
  await sandbox.rule({ match: 'dealer_register', refuse: 'This position is already taken' });
  await next();
  await expectNotice(page, 'This position is already taken');
  await page.goBack();
  await button(page, 'Yes').click();
  await begin();
  await next();
  await expect(field(page, 'AR/OR Tracking Number')).toHaveValue(codes['AR/OR Tracking Number']);
  await field(page, 'PIN').fill('1001');
  await next();
  for (const name of Object.keys(passwords)) await expect(field(page, name)).toHaveValue('');
  await fill(page, passwords);
  for (const title of ['Passwords', 'Network Details']) {
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
    await next();
  }
  await review();
  await sandbox.rule({ match: 'dealer_register', delay: 500 });
  await button(page, 'Next').dblclick();
  await expect(page.getByText('Wow! You have added a new network member!')).toBeVisible();
  const [, sent = {}, ...repeated] = await requestsOf(sandbox, 'dealer_register');
  expect(repeated).toEqual([]);
  expect(Object.entries(sent).slice(1)).toEqual([
    ['actionId', 'qrx_registration_service/dealer_register_v2'],
    ['username', 'benluna'],
    ['loginpass', '***'],
    ['transpass', '***'],
    ['lastname', 'Luna'],
    ['firstname', 'Ben'],
    ['middlename', ''],
    ['birthdate', '03/05/1990'],
    ['zipcode', '3003'],
    ['mobileno', '09175550101'],
    ['email', 'ben@example.com'],
    ['address', '12 Mabini St'],
    ['pin', expect.anything()],
    ['regcode', 'REG1001'],
    ['directReferral', 'VLM1002744'],
    ['placement', freePlace.upline],
    ['position', 'L'],
    ['answer', expect.anything()],
    ['trackno', 'AR1001'],
    ['scode', '7'],
    ['m_code', ''],
    ['c_code', 'PH'],
    ['ip', '127.0.0.1'],
  ]);

  await leaveReceipt(page, 'Click here to continue');
  await expect(page.getByRole('button', { name: /^Ben Luna,/ })).toBeVisible();
  // Each place is for somebody else.
  for (const place of [0, 1]) {
    await page
      .getByRole('button', { name: /^Vacant/ })
      .nth(place)
      .click();
    await button(page, 'Yes').click();
    await expect(field(page, 'First Name')).toHaveValue('');
    await field(page, 'First Name').fill('Cora');
    await page.goBack();
    await button(page, 'Yes').click();
  }
  await page.goBack();
  await page.goBack();
  await logOut(page);
  await signIn(page, 'benluna');
  await expect(home(page)).toBeVisible();
});
