import type { Page } from '@playwright/test';

import { seedPasswords } from '../sandbox/seed';
import {
  button,
  expect,
  expectNotice,
  field,
  fill,
  home,
  password,
  savedText,
  submitCode,
  test,
} from './fixtures';

const { login } = seedPasswords;

const menu = (page: Page) => page.getByText('Configure or update your account.');

async function openSettings(page: Page, name: string) {
  await button(page, 'Open menu').click();
  await page.getByRole('menuitem', { name: 'Settings' }).click();
  await button(page, name).click();
}

async function expectDone(page: Page, text: string) {
  await expect(page.getByText(text)).toBeVisible();
  await button(page, 'Close').click();
  await expect(menu(page)).toBeVisible();
}

test('a new login password counts at the next sign-in', async ({ page, openAs }) => {
  await openAs('dealer');
  await openSettings(page, 'Login Password');
  await button(page, 'Submit').click();
  await expect(page.getByText('This field is required.')).toHaveCount(3);
  const form = {
    'Current Password': 'wrong',
    'New Password': 'New#2027',
    'Confirm New Password': 'New#2027',
  };
  await fill(page, form);
  await button(page, 'Submit').click();
  await expectNotice(page, 'Invalid current password');
  await field(page, 'Current Password').fill(login);
  await button(page, 'Submit').click();
  await expectDone(page, 'Login password successfully changed!');

  await button(page, 'Go back').click();
  await button(page, 'Logout').click();
  await button(page, 'Sign in').click();
  await fill(page, { 'Enter your username': 'dealer', 'Enter your password': login });
  await button(page, 'Sign In').click();
  await expectNotice(page, 'Invalid username or password');
  await field(page, 'Enter your password').fill('New#2027');
  await button(page, 'Sign In').click();
  await expect(home(page)).toBeVisible();
});

test('a member who leaves a form midway is told what became of the change', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await openSettings(page, 'Login Password');
  for (const [current, outcome] of [
    ['wrong', 'Invalid current password'],
    [login, 'Login password successfully changed!'],
  ] as const) {
    await fill(page, {
      'Current Password': current,
      'New Password': 'New#2027',
      'Confirm New Password': 'New#2027',
    });
    await sandbox.rule({ match: 'change_login_password2', delay: 3000 });
    await button(page, 'Submit').click();
    await page.keyboard.press('Escape');
    await button(page, 'Login Password').click();
    await expect(page.getByRole('alertdialog')).toContainText(outcome);
    await button(page, 'OK').click();
  }
});

test('a transaction password is changed, and replaced when forgotten', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await openSettings(page, 'Transaction Password');
  const change = async (current: string, next: string) => {
    await fill(page, {
      'Current Transaction Password': current,
      'New Transaction Password': next,
      'Confirm Transaction Password': next,
    });
    await button(page, 'Next').click();
  };
  await change('wrong', 'New#2027');
  await expectNotice(page, 'Invalid Current Transaction Password');
  await change(password, 'New#2027');
  await expectDone(page, 'Transaction password successfully changed!');

  await button(page, 'Transaction Password').click();
  await page.getByRole('tab', { name: 'Forgot Password' }).click();
  await button(page, 'Continue').click();
  await expectDone(page, 'Your new transaction password has been sent to your email address.');
  await button(page, 'Transaction Password').click();
  await change((await sandbox.messages()).at(-1)?.code ?? '', 'New#2028');
  await expectDone(page, 'Transaction password successfully changed!');
});

test('a new mobile number gets the next code', async ({ page, sandbox, openAs }) => {
  await openAs('retailer');
  await openSettings(page, 'Mobile Number');
  await fill(page, {
    'Current Mobile Number': '0918-555-0102',
    'New Mobile Number': '9170000001',
    'Confirm Mobile Number': '+63 917 000 0001',
    'Transaction Password': password,
  });
  await button(page, 'Continue').click();
  await field(page, 'Code').fill('111111');
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  await expect(field(page, 'New Mobile Number')).toHaveValue('9170000001');
  await button(page, 'Continue').click();
  await expect(field(page, 'Code')).toHaveValue('');
  await field(page, 'Code').fill('000000');
  await button(page, 'Submit').click();
  await expectNotice(page, 'Incorrect code, please try again.');
  await button(page, 'Resend OTP').click();
  await expect(page.getByText('Code sent!')).toBeVisible();
  await expect(page.getByRole('button', { name: /^Resend OTP \(\d+s\)$/ })).toBeDisabled();
  await submitCode(page, sandbox, 'Submit');
  await expectDone(page, 'Mobile number successfully changed!');
  expect((await sandbox.sent('changemobile/validateotp')).at(-1)).toEqual({
    id: expect.any(Number),
    inputCode: (await sandbox.messages()).at(-1)?.code,
    cur_mobile: '+639185550102',
    new_mobile: '+639170000001',
  });

  await button(page, 'Go back').click();
  await button(page, 'Logout').click();
  await button(page, 'Sign in').click();
  await fill(page, { 'Enter your username': 'retailer', 'Enter your password': login });
  await button(page, 'Sign In').click();
  await expect(page.getByText('sent to 09170000001')).toBeVisible();
  expect((await sandbox.messages()).at(-1)?.to).toBe('09170000001');
});

test('a new e-mail address is confirmed by a code', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await openSettings(page, 'Email Address');
  const form = {
    'Current Email Address': 'maria.santos@example.com',
    'New Email Address': 'maria@example.com',
    'Confirm Email Address': 'maria@example.com',
    'Transaction Password': password,
  };
  await fill(page, form);
  await button(page, 'Continue').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  await expect(menu(page)).toBeVisible();

  await button(page, 'Email Address').click();
  await fill(page, { ...form, 'Confirm Email Address': 'mario@example.com' });
  await button(page, 'Continue').click();
  await expect(page.getByText('Email does not match')).toBeVisible();
  await field(page, 'Confirm Email Address').fill('maria@example.com');
  await button(page, 'Continue').click();
  await field(page, 'Code').fill('000000');
  await button(page, 'Submit').click();
  await expect(page.getByText('Incorrect code, please try again.')).toBeVisible();
  await sandbox.rule({ match: 'login/change_email', refuse: 'Please try again' });
  await button(page, 'Resend OTP').click();
  await expectNotice(page, 'Please try again');
  await button(page, 'Resend OTP').click();
  await expect(page.getByText('Code sent!')).toBeVisible();
  await field(page, 'Code').fill((await sandbox.messages()).at(-1)?.code ?? '');
  await sandbox.rule({ match: 'change_email_verify', drop: 'before' });
  await button(page, 'Submit').click();
  await expect(page.getByRole('alertdialog')).toContainText('We could not confirm');
  await button(page, 'Close').click();

  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Continue').click();
  await expect(field(page, 'Code')).toHaveValue('');
  await submitCode(page, sandbox, 'Submit');
  await expectDone(page, 'Email address successfully changed!');
  const [cur_email, new_email] = ['maria.santos@example.com', 'maria@example.com'];
  expect((await sandbox.sent('login/change_email')).slice(-2)).toEqual([
    { cur_email, new_email, new_email_confirm: new_email },
    { code: (await sandbox.messages()).at(-1)?.code },
  ]);
  await expect.poll(() => savedText(page)).toContain('"EMAIL":"maria@example.com"');
});
