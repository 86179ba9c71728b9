import { seedPasswords } from '../sandbox/seed';
import { button, expect, field, fill, home, logOut, savedText, signIn, test } from './fixtures';

test('Back leads from every step to the welcome page, and no further', async ({ page, sandbox: _ }) => {
  await page.goto('/');
  await button(page, 'Sign in').click();
  await button(page, 'Create an account').click();
  await expect(button(page, 'PROCEED')).toBeVisible();
  await button(page, 'Go back').click();
  for (const step of ['Sign in', 'Let’s get started']) {
    await button(page, step).click();
    await page.keyboard.press('Escape');
    await page.keyboard.press('Escape');
  }
  await expect(button(page, 'Sign in')).toBeVisible();
});

test('a trusted device needs the password only, and stays signed in', async ({ page, sandbox }) => {
  await page.goto('/');
  await signIn(page, 'dealer');
  await expect(home(page)).toBeVisible();
  await expect.poll(() => savedText(page)).toContain('"isLoggedIn":true');
  await page.reload();
  await expect(home(page)).toBeVisible();
  expect(await sandbox.messages()).toEqual([]);
});

test('after a refusal, the keyboard is where it was', async ({ page, sandbox }) => {
  await page.goto('/');
  await button(page, 'Sign in').click();
  await fill(page, { 'Enter your username': 'dealer', 'Enter your password': 'wrong' });
  await sandbox.rule({ match: 'user/login', delay: 500 });
  await button(page, 'Sign In').press('Enter');
  await button(page, 'OK').press('Enter');
  await expect(button(page, 'Sign In')).toBeFocused();

  // Enter has closed the phone's keyboard.
  await field(page, 'Enter your password').press('Enter');
  await button(page, 'OK').press('Enter');
  await expect(page.getByRole('heading', { name: 'Login to your account' })).toBeFocused();
});

test('another device needs the code: refused, sent again, accepted', async ({ page, sandbox }) => {
  await page.goto('/');
  await signIn(page, 'retailer');
  await button(page, 'Submit Code').click();
  await expect(page.getByText('This field is required.')).toBeVisible();
  await field(page, 'Code').fill('000000');
  await button(page, 'Submit Code').click();
  await expect(page.getByText('Code does not match')).toBeVisible();
  await button(page, 'Resend OTP').click();
  await expect(page.getByRole('button', { name: /^Resend OTP \(5\ds\)$/ })).toBeDisabled();

  const messages = await sandbox.messages();
  expect(messages).toHaveLength(2);
  // Typed in groups, with the blank that was copied along.
  await field(page, 'Code').fill(`${messages.at(-1)?.code?.replace(/^.../, '$& ')} `);
  await field(page, 'Code').press('Enter');
  await expect(home(page)).toBeVisible();
  await expect.poll(() => savedText(page)).toContain('"isLoggedIn":true');
});

test('a new device is activated first, by the link in a message', async ({ page, sandbox }) => {
  await page.goto('/');
  await signIn(page, 'newphone');
  await button(page, '[RESEND ACTIVATION CODE]').click();
  await expect(page.getByRole('alertdialog', { name: 'Notice' })).toContainText('ana.dizon@example.com');
  await button(page, 'OK').click();
  await button(page, 'DISMISS').click();

  const messages = await sandbox.messages();
  expect(messages).toHaveLength(2);
  await fetch(messages.at(-1)?.text.match(/http\S+/)?.[0] ?? '');
  await button(page, 'Sign In').click();
  await expect(home(page)).toBeVisible();
});

test('a sign-in that was left does not go on by itself', async ({ page, sandbox }) => {
  await page.goto('/');
  await signIn(page, 'retailer');
  await expect(field(page, 'Code')).toBeVisible();
  await page.waitForTimeout(1200); // the state is written, with the password accepted
  expect(await savedText(page)).not.toContain('VLM2051938');

  const goBack = async () => {
    await button(page, 'Go back').click();
    await button(page, 'Sign in').click();
  };
  for (const leave of [() => page.reload(), goBack]) {
    const sent = (await sandbox.requests()).length;
    await leave();
    await expect(button(page, 'Sign In')).toBeEnabled();
    await page.waitForTimeout(500);
    expect(await sandbox.requests()).toHaveLength(sent);
    await expect(field(page, 'Code')).toBeHidden();
  }

  await button(page, 'Go back').click();
  await sandbox.rule({ match: 'validate_login_otp', delay: 1000 });
  const check = page.waitForRequest(/validate_login_otp/);
  await signIn(page, 'retailer');
  await check;
  await page.keyboard.press('Escape');
  await signIn(page, 'dealer');
  await expect(home(page)).toBeVisible();
  await page.waitForTimeout(1200);
  expect(await sandbox.messages()).toHaveLength(1);
});

test('a sign-up goes on after a sign-in that was left, and tells nothing of its member', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await button(page, 'Let’s get started').click();
  await field(page, 'Mobile number').fill('9171234567');
  await button(page, 'I have an account, sign in').click();
  await fill(page, { 'Enter your username': 'retailer', 'Enter your password': seedPasswords.login });
  await sandbox.rule({ match: '/user/login', delay: 1000 });
  const answer = page.waitForResponse(/user\/login/);
  await button(page, 'Sign In').click();
  await button(page, 'Create an account').click();
  await expect(field(page, 'Mobile number')).toHaveValue('9171234567');
  await answer;
  await button(page, 'PROCEED').click();
  await expect(field(page, 'Enter authentication code')).toBeVisible();
  const sent = (await sandbox.requests()).find(({ path }) => path === '/signup/sendOTP');
  expect(sent?.headers).toEqual({});
});

test('the next member finds nothing of the last', async ({ page, sandbox }) => {
  await page.goto('/');
  await signIn(page, 'dealer');
  await expect(home(page)).toBeVisible();
  await logOut(page);
  const sent = (await sandbox.requests()).length;
  await signIn(page, 'newphone');
  await expect(button(page, 'DISMISS')).toBeVisible();
  await fetch((await sandbox.messages()).at(-1)?.text.match(/http\S+/)?.[0] ?? '');
  await button(page, 'DISMISS').click();
  await button(page, 'Sign In').click();
  await expect(home(page)).toBeVisible();
  await expect.poll(() => savedText(page)).toContain('VLM31072');

  const left = [
    await savedText(page),
    JSON.stringify((await sandbox.requests()).slice(sent)),
    await page.content(),
  ];
  for (const trace of ['VLM1002744', 'MARIA', '09175550101', '125480.75', '125,480.75']) {
    expect(left.join()).not.toContain(trace);
  }
});

test('a lost session ends once, and takes its dialog along', async ({ page, sandbox, openAs }) => {
  const expectTheEnd = async () => {
    await expect(page.getByRole('alertdialog')).toContainText('Invalid Session');
    await button(page, 'Okay').click();
    await expect(button(page, 'Let’s get started')).toBeVisible();
    await expect(page.getByRole('alertdialog')).toHaveCount(0);
  };
  await sandbox.rule({ match: '/user/', expire: true });
  await openAs('dealer');
  await expectTheEnd();

  await signIn(page, 'dealer');
  await button(page, 'Open menu').click();
  await page.getByRole('menuitem', { name: 'Settings' }).click();
  await button(page, 'Transaction Password').click();
  await page.getByRole('tab', { name: 'Forgot Password' }).click();
  await sandbox.rule({ match: 'forgot_transaction_password', expire: true });
  await button(page, 'Continue').click();
  await expectTheEnd();

  await signIn(page, 'retailer');
  await sandbox.rule({ match: 'login_validateOTP', expire: true });
  await field(page, 'Code').fill('000000');
  await button(page, 'Submit Code').click();
  await expectTheEnd();
  await expect(field(page, 'Code')).toBeHidden();
});

test('a forgotten password is replaced by e-mail', async ({ page, sandbox }) => {
  await page.goto('/');
  await button(page, 'Sign in').click();
  await page.getByRole('link', { name: 'I forgot my password' }).click();
  await field(page, 'Username').fill('dealer');
  await field(page, 'Regcode').fill('VLM1002744');
  await button(page, 'Submit').click();
  await expect(page.getByText('This field is required.')).toBeVisible();
  await field(page, 'Email Address').fill('maria.santos@example.com');
  await button(page, 'Submit').click();
  await button(page, 'Close').click();
  await expect(field(page, 'Username')).toHaveValue('');
  await button(page, 'Cancel').click();

  await field(page, 'Enter your username').fill('dealer');
  await field(page, 'Enter your password').fill((await sandbox.messages()).at(-1)?.code ?? '');
  await button(page, 'Sign In').click();
  await expect(home(page)).toBeVisible();
});
