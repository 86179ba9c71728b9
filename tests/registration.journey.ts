import type { Page } from '@playwright/test';

import { freePlace } from '../sandbox/downline';
import { seedPasswords } from '../sandbox/seed';
import {
  answerRepeat,
  button,
  choose,
  discard,
  expect,
  expectNotice,
  field,
  fill,
  home,
  leaveReceipt,
  password,
  readReceipt,
  savedText,
  signIn,
  test,
  type Sandbox,
} from './fixtures';

const codes = { 'Registration Code': 'REG1001', Pin: '1001', 'AR/OR Tracking Number': 'AR1001' };
const person = {
  'First Name': 'Ana Liza',
  'Last Name': 'Reyes',
  Address: '12 Mabini St',
  // As phones' keyboards end a word.
  Username: 'analiza ',
  Email: 'ana@example.com',
};
const passwords = {
  'Login Password': seedPasswords.login,
  'Confirm Login Password': seedPasswords.login,
  'Transaction Password': password,
  'Confirm Transaction Password': password,
};
const place = { 'Direct Referral RC': 'VLM1002744', Placement: 'VLM5100237' };

const next = (page: Page) => button(page, 'Continue').click();
const requestsOf = async (sandbox: Sandbox, name: string) =>
  (await sandbox.requests()).filter(({ path }) => path.includes(name)).map(({ fields }) => fields);

async function answerQuestion(page: Page, last = 'Continue') {
  await choose(page, 'Security Question', 'Who was your first teacher?');
  await field(page, 'Answer').fill('Mrs Cruz');
  await tapTwice(page, last);
}

/** As somebody does who sees nothing happen, while the next step has its button in the same place. */
async function tapTwice(page: Page, name: string) {
  // Its page may still be rising.
  await expect(button(page, name)).toBeInViewport({ ratio: 1 });
  const { x = 0, y = 0 } = (await button(page, name).boundingBox()) ?? {};
  await page.touchscreen.tap(x + 50, y + 20);
  await page.waitForTimeout(700);
  await page.touchscreen.tap(x + 50, y + 20);
}

async function choosePlace(page: Page) {
  await fill(page, place);
  await page.getByRole('radio', { name: 'Left' }).click();
  await next(page);
}

async function proveNumber(page: Page, sandbox: Sandbox) {
  await button(page, 'PROCEED').click();
  await expect(field(page, 'Enter authentication code')).toBeVisible();
  await field(page, 'Enter authentication code').fill((await sandbox.messages()).at(-1)?.code ?? '');
  await button(page, 'Verify').click();
}

test('a visitor becomes a member, and signs in', async ({ page, sandbox }) => {
  await page.goto('/');
  await button(page, 'Let’s get started').click();
  await field(page, 'Mobile number').fill('09171234567');
  await button(page, 'PROCEED').click();
  await field(page, 'Enter authentication code').fill('000000');
  await button(page, 'Verify').click();
  await expectNotice(page, 'Incorrect code');
  await button(page, 'Resend code').click();
  await expect(page.getByRole('button', { name: /^Resend code \(\d+\)$/ })).toBeDisabled();
  await button(page, 'Go back').click();
  await expect(field(page, 'Mobile number')).toHaveValue('9171234567');
  await proveNumber(page, sandbox);

  await fill(page, codes);
  await next(page);
  await next(page);
  await expect(page.getByText('Invalid Email')).toBeVisible();
  await fill(page, person);
  await page.getByLabel('Birthdate').fill('2020-03-05');
  await next(page);
  await expect(page.getByText('You must be 18 years old or above')).toBeVisible();
  await page.getByLabel('Birthdate').fill('1990-03-05');
  await next(page);
  await fill(page, { ...passwords, 'Confirm Login Password': 'another' });
  await next(page);
  await expect(page.getByText('Login password does not match')).toBeVisible();
  await fill(page, passwords);
  await next(page);

  // Whoever is at the phone next finds no password; nor does a page that is loaded anew.
  const leavings = [
    async () => {
      while (!(await button(page, 'Let’s get started').isVisible())) await button(page, 'Go back').click();
      await button(page, 'Let’s get started').click();
      await proveNumber(page, sandbox);
    },
    () => page.reload(),
  ];
  for (const leave of leavings) {
    await leave();
    await expect(field(page, 'Registration Code')).toHaveValue(codes['Registration Code']);
    await expect(field(page, 'Pin')).toHaveValue('');
    await field(page, 'Pin').fill(codes.Pin);
    await next(page);
    await expect(field(page, 'Last Name')).toHaveValue(person['Last Name']);
    await next(page);
    for (const name of Object.keys(passwords)) await expect(field(page, name)).toHaveValue('');
    await fill(page, passwords);
    await next(page);
  }
  await choosePlace(page);
  await answerQuestion(page);
  await expect(page.getByText('+639171234567')).toBeVisible();
  await button(page, 'Continue').dblclick();
  await expect(page.getByText('Username: analiza')).toBeVisible();

  const [form, ...repeated] = await requestsOf(sandbox, 'dealer_register_v2');
  expect(repeated).toEqual([]);
  expect(Object.entries(form ?? {}).map(([name, value]) => `${name}=${value}`)).toEqual([
    expect.stringMatching(/^dev_id=./),
    'actionId=qrx_registration_service/dealer_register_v2',
    'username=analiza',
    'loginpass=***',
    'transpass=***',
    'lastname=Reyes',
    'firstname=Ana Liza',
    'middlename=',
    'birthdate=1990-03-05',
    'zipcode=0000',
    'mobileno=09171234567',
    'email=ana@example.com',
    'address=12 Mabini St',
    'pin=1001',
    'regcode=REG1001',
    'directReferral=VLM1002744',
    'placement=VLM5100237',
    'position=L',
    'scode=3',
    'answer=Mrs Cruz',
    'trackno=AR1001',
    `m_code=${(await sandbox.messages()).at(-1)?.code}`,
    'c_code=PH',
    'ip=127.0.0.1',
  ]);

  await page.keyboard.press('Escape');
  await expect(page.getByText('Username: analiza')).toBeVisible();
  await leaveReceipt(page, 'Proceed to account sign in');
  await fill(page, { 'Enter your username': 'analiza', 'Enter your password': seedPasswords.login });
  await button(page, 'Sign In').click();
  await expect(home(page)).toBeVisible();
});

test('a member opens a further account, whatever comes between', async ({ page, sandbox, openAs }) => {
  const open = async () => {
    await button(page, 'Open menu').click();
    await page.getByRole('menuitem', { name: 'Add Account' }).click();
  };
  await openAs('dealer');
  await open();
  await expect(page.getByText('MARIA LUISA', { exact: true })).toBeVisible();
  await field(page, 'Username').fill('retailer');
  await next(page);
  await expectNotice(page, 'Username has already taken. Please try different username!');
  await field(page, 'Username').fill('second');
  await sandbox.rule({ match: 'verify_usernamev2', drop: 'before' });
  await next(page);
  await expectNotice(page, 'Network request failed');
  await next(page);

  await fill(page, { ...codes, Pin: '9' });
  await next(page);
  await expectNotice(page, 'Invalid registration code');
  await field(page, 'Pin').fill('1001');
  await next(page);
  await fill(page, passwords);
  await next(page);
  await fill(page, place);
  await next(page);
  await expect(page.getByText('This field is required.')).toBeVisible();
  await page.getByRole('radio', { name: 'Right' }).click();
  await next(page);
  await expectNotice(page, 'This position is already taken');

  for (const step of ['Confirm Login Password', 'Registration Code']) {
    await button(page, 'Go back').click();
    await expect(field(page, step)).not.toHaveValue('');
  }
  await next(page);
  await next(page);
  await page.getByRole('link', { name: 'Look at my genealogy' }).click();
  await expect(page.getByRole('button', { name: 'Vacant, left of VLM5100237' })).toBeVisible();
  await page.goBack();
  await expect(field(page, 'Placement')).toHaveValue(place.Placement);
  await choosePlace(page);
  expect(await requestsOf(sandbox, 'verify_reg_code')).toHaveLength(3);
  await answerQuestion(page);

  await sandbox.rule({ match: 'dealer_register_v2', drop: 'before' });
  await next(page);
  await expect(page.getByRole('alertdialog')).toContainText(
    'We could not confirm whether the account was created',
  );
  await button(page, 'Close').click();
  // All but the secrets stays as it was typed.
  await expect(field(page, 'Registration Code')).toHaveValue(codes['Registration Code']);
  await expect(field(page, 'Pin')).toHaveValue('');
  await field(page, 'Pin').fill(codes.Pin);
  await next(page);
  await fill(page, passwords);
  await next(page);
  await expect(field(page, 'Placement')).toHaveValue(place.Placement);
  await next(page);
  await field(page, 'Answer').fill('Mrs Cruz');
  await next(page);
  await next(page);
  await answerRepeat(page, 'could not confirm', 'Yes, once more');
  await expect(page.getByText('Username: second')).toBeVisible();
  const [form] = await requestsOf(sandbox, 'dealer_register_v2');
  expect(form).toMatchObject({
    firstname: 'MARIA LUISA',
    birthdate: '',
    zipcode: '3003',
    mobileno: '09175550101',
    m_code: '',
  });
  const saved = await savedText(page);
  for (const secret of ['REG1001', 'AR1001', 'Mrs Cruz']) expect(saved).not.toContain(secret);
});

test('who has no registration code gets a free account', async ({ page, sandbox }) => {
  const prove = async (what: string) => {
    await button(page, `Verify ${what}`).click();
    await button(page, 'Send OTP').last().click();
    await expect(page.getByRole('button', { name: /^Resend/ }).last()).toBeVisible();
    await field(page, 'code')
      .last()
      .fill((await sandbox.messages()).at(-1)?.code ?? '');
    await button(page, 'Verify').last().click();
  };
  await page.goto('/');
  await button(page, 'Let’s get started').click();
  await field(page, 'Mobile number').fill('+63 917 123 4567');
  await proveNumber(page, sandbox);
  await button(page, 'I have no registration code').click();
  await page.getByRole('link', { name: 'Sign In' }).click();
  await button(page, 'Create an account').click();
  await expect(field(page, 'Mobile number')).toHaveValue('9171234567');
  await proveNumber(page, sandbox);
  await button(page, 'I have no registration code').click();

  await button(page, 'Next').click();
  await expect(page.getByText('First name is required.')).toBeVisible();
  await fill(page, { Name: 'Ben', 'Last Name': 'Uy', 'Email Address': 'a'.repeat(40) });
  await button(page, 'Next').click();
  await expect(page.getByText('Email address is invalid.')).toBeVisible();
  await fill(page, { 'Email Address': 'ben@example.info', 'Transaction Password': password });
  await button(page, 'Next').click();
  await field(page, 'Phone Number').click();
  await page.goBack();
  await expect(field(page, 'Name')).toHaveValue('Ben');
  await button(page, 'Next').click();

  await expect(field(page, 'Phone Number')).toHaveValue('9171234567');
  const { login } = seedPasswords;
  await fill(page, { Username: 'dealer', Password: login, 'Confirm Password': login });
  await button(page, 'Register').click();
  await expectNotice(page, 'Username already exists');
  await field(page, 'Username').fill('ben');
  await button(page, 'Register').dblclick();
  await prove('Email');
  await prove('Mobile');
  await expect(page.getByText('Wow! Your account')).toBeVisible();
  await expect(page.getByText('Username: ben')).toBeVisible();
  await button(page, 'Tap here to continue').click();
  await expect(home(page)).toBeVisible();

  const forms = await sandbox.sent('/user/register');
  expect(forms).toHaveLength(2);
  expect(forms[1]).toEqual({
    username: 'ben',
    firstName: 'Ben',
    middleName: 'N/A',
    lastName: 'Uy',
    emailAddress: 'ben@example.info',
    mobileNumber: '09171234567',
    companyGroup: 'QRX',
    ...{ platform: expect.any(String), device_id: expect.any(String) },
  });
  await button(page, 'Open menu').click();
  await expect(page.getByText('TYPE: FREE ACCOUNT')).toBeVisible();
});

type Begin = (page: Page, sandbox: Sandbox, openAs: (username: string) => Promise<void>) => Promise<void>;

const signUp: Begin = async (page, sandbox) => {
  await page.goto('/');
  await button(page, 'Let’s get started').click();
  await field(page, 'Mobile number').fill('639171234567');
  await proveNumber(page, sandbox);
  await fill(page, codes);
  await next(page);
  await fill(page, person);
  await page.getByLabel('Birthdate').fill('1990-03-05');
  await next(page);
  await fill(page, passwords);
  await next(page);
  await choosePlace(page);
  await answerQuestion(page);
};

const addAccount: Begin = async (page, _, openAs) => {
  await openAs('dealer');
  await button(page, 'Open menu').click();
  await fillAccount(page, 'second', 'REG1001');
};

async function fillAccount(page: Page, username: string, code: string) {
  await page.getByRole('menuitem', { name: 'Add Account' }).click();
  await field(page, 'Username').fill(username);
  await next(page);
  await fill(page, { ...codes, 'Registration Code': code });
  await next(page);
  await fill(page, passwords);
  await next(page);
  await choosePlace(page);
  await answerQuestion(page);
}

const freeAccount: Begin = async (page, sandbox) => {
  await page.goto('/');
  await button(page, 'Let’s get started').click();
  await field(page, 'Mobile number').fill('9171234567');
  await proveNumber(page, sandbox);
  await button(page, 'I have no registration code').click();
  await fillFreeAccount(page);
};

async function fillFreeAccount(page: Page) {
  await fill(page, { Name: 'Ben', 'Last Name': 'Uy', 'Email Address': 'ben@example.com' });
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Next').click();
  const { login } = seedPasswords;
  await fill(page, { Username: 'ben', Password: login, 'Confirm Password': login });
}

const addMember: Begin = async (page, _, openAs) => {
  await openAs('dealer');
  for (const name of ['Network', 'Genealogy']) await button(page, name).click();
  await enterMember(page);
};

async function enterMember(page: Page) {
  for (const name of [`Vacant, left of ${freePlace.upline}`, 'Yes']) await button(page, name).click();
  const { Pin: PIN, ...others } = codes;
  await page.getByLabel('Birthdate').fill('1990-03-05');
  for (const step of [person, { ...others, PIN }, passwords, {}]) {
    await fill(page, step);
    await button(page, 'Next').click();
  }
  await answerQuestion(page, 'Next');
}

for (const { what, begin, register, username, end, told } of [
  {
    what: 'a sign-up',
    begin: signUp,
    register: 'Continue',
    username: 'analiza',
    end: { late: 6000 },
    told: 'This account has been created.',
  },
  {
    what: 'a further account',
    begin: addAccount,
    register: 'Continue',
    username: 'second',
    end: { late: 1500, drop: 'after' },
    told: 'We could not confirm whether the account was created.',
  },
  {
    what: 'a new member',
    begin: addMember,
    register: 'Next',
    username: 'analiza',
    end: { late: 3000 },
    told: 'This account has been created.',
  },
  {
    what: 'a free account',
    begin: freeAccount,
    register: 'Register',
    username: 'ben',
    end: { delay: 1500, refuse: 'Closed today' },
    told: 'Closed today',
  },
] as const) {
  test(`${what}: who leaves while it is registered is told what became of it, by its name`, async ({
    page,
    sandbox,
    openAs,
  }) => {
    await begin(page, sandbox, openAs);
    expect(await requestsOf(sandbox, 'register')).toHaveLength(0);
    await sandbox.rule({ match: 'register', ...end });
    await button(page, register).dblclick();
    await page.goBack();
    await expect(button(page, register)).toHaveCount(0);
    // Somebody else may use the phone by then.
    if (begin === signUp) await signIn(page, 'dealer');
    if (begin === addMember) {
      // What is being sent can't be opened again, as if it could be changed.
      await button(page, 'Vacant, right of VLM31072').click();
      await expectNotice(page, 'A member is being added');
    }
    await expect(page.getByRole('alertdialog').filter({ hasText: username })).toContainText(told);
    expect(await requestsOf(sandbox, 'register')).toHaveLength(1);
  });
}

test('a new member still proves the address when the page was closed behind the mail', async ({
  page,
  sandbox,
  openAs,
}) => {
  await freeAccount(page, sandbox, openAs);
  for (const name of ['Register', 'Verify Email', 'Send OTP']) await button(page, name).click();
  await expect(page.getByRole('button', { name: /^Resend/ })).toBeVisible();
  await readReceipt(page);
  await discard(page);
  await expect(field(page, 'Email Address')).toHaveValue('ben@example.com');
  await field(page, 'code').fill((await sandbox.messages()).at(-1)?.code ?? '');
  for (const name of ['Verify', 'Verify Mobile']) await button(page, name).click();
  await expect(field(page, 'Phone Number')).toHaveValue('9171234567');
});

test('Back from a new free account leads to the first step of another, to a new sign-up, or to the sign-in', async ({
  page,
  sandbox,
  openAs,
}) => {
  await freeAccount(page, sandbox, openAs);
  await button(page, 'Register').click();
  await expect(button(page, 'Verify Email')).toBeVisible();
  await page.goBack();
  await expect(field(page, 'Name')).toHaveValue('');
  await page.goBack();
  await button(page, 'Let’s get started').click();
  await expect(field(page, 'Mobile number')).toHaveValue('');
  await field(page, 'Mobile number').fill('9171234568');
  await proveNumber(page, sandbox);
  await button(page, 'I have no registration code').click();
  await fillFreeAccount(page);
  await button(page, 'Register').click();
  await answerRepeat(page, 'This account has been created.', 'Sign In');
  await expect(field(page, 'Enter your password')).toBeVisible();
});

test('a new member whose registration got lost can be entered again over the same tree', async ({
  page,
  sandbox,
  openAs,
}) => {
  await addMember(page, sandbox, openAs);
  await sandbox.rule({ match: 'dealer_register', drop: 'before' });
  await button(page, 'Next').click();
  await button(page, 'Close').click();
  await enterMember(page);
  await button(page, 'Next').click();
  await answerRepeat(page, 'could not confirm', 'Yes, once more');
  await expect(page.getByText('Wow! You have added a new network member!')).toBeVisible();
});

test('a code that is opening an account opens no other one unasked, however it is typed', async ({
  page,
  sandbox,
  openAs,
}) => {
  await addAccount(page, sandbox, openAs);
  await sandbox.rule({ match: 'dealer_register', delay: 30_000 });
  await next(page);
  await page.goBack();
  await sandbox.rule({ match: 'verify_reg_code', body: '{"S":1}' });
  await fillAccount(page, 'third', 'reg-1001');
  await next(page);
  await answerRepeat(page, 'New account second');
  expect((await requestsOf(sandbox, 'verify_reg_code')).at(-1)).toMatchObject({ regcode: 'reg-1001' });
  expect(await requestsOf(sandbox, 'dealer_register')).toMatchObject([{ username: 'second' }]);
});
