/*
 * Walks through screens on an emulated phone and checks that controls and fields lie within the
 * window, first at its usual size and then in one of 195 by 330, as if enlarged twofold. Motion is
 * left on, so that screens which slide in are covered too.
 */
import type { Locator } from '@playwright/test';

import { button, expect, field, fill, home, password, readReceipt, test } from './fixtures';

// A phone's browser zooms out to what is wider than its window, such as a screen that slides in.
test.use({ isMobile: true, contextOptions: { reducedMotion: 'no-preference' } });

test('on a phone, all that a screen has stays within the window', async ({ page, sandbox }) => {
  // Playwright would scroll a control into view before tapping it and so hide a layout that is too
  // wide; the check for full visibility therefore comes first. Where several buttons share a name,
  // the last is taken.
  const tap = async (control: string | Locator) => {
    const target = typeof control === 'string' ? button(page, control).last() : control;
    await expect(target).toBeInViewport({ ratio: 1 });
    await target.tap();
  };
  await page.goto('/');
  await tap('Sign in');
  await tap(page.getByRole('link', { name: 'I forgot my password' }));
  await fill(page, {
    Username: 'dealer',
    Regcode: 'VLM1002744',
    'Email Address': 'maria.santos@example.com',
  });
  await tap('Submit');
  await tap('Close');
  await tap('Cancel');
  // The code from the latest message serves as the new password. Without a message it is empty,
  // and the sign-in fails.
  const sent = (await sandbox.messages()).at(-1)?.code ?? '';
  await fill(page, { 'Enter your username': 'dealer', 'Enter your password': sent });
  await tap('Sign In');

  await tap('Domestic');
  await tap('Search Flight');
  await tap('Close');
  await tap(page.getByRole('combobox', { name: 'Origin' }));
  await page.getByRole('radio', { name: 'Manila' }).tap();
  // Choosing from the list must not leave the form shifted or widened.
  await expect(button(page, 'Search Flight').last()).toBeInViewport({ ratio: 1 });
  await page.goBack();
  await page.goBack();
  await tap(home(page));
});

test.describe('at 200 %', () => {
  test.use({ viewport: { width: 195, height: 330 } });
  test('an alert can be closed, a summary takes its password, and a dialog its fields', async ({
    page,
    openAs,
  }) => {
    const click = (name: string) => button(page, name).last().click();
    await openAs('dealer');
    await page.getByRole('tab', { name: 'Reports' }).click();
    await page.getByText('VP7299999999').click();
    await expect(button(page, 'OK')).toBeInViewport({ ratio: 1 });
    await click('OK');
    await home(page).click();
    await click('Send Money');
    await click('Convert to Load Fund');
    await fill(page, { Amount: '100' });
    await click('Next');
    await fill(page, { 'Transaction Password': password });
    // Most of the field being visible is enough in so low a window.
    await expect(field(page, 'Transaction Password')).toBeInViewport({ ratio: 0.7 });
    await click('Confirm and Convert');
    await expect(page.getByText('Sucessfully converted!!')).toBeVisible();

    await readReceipt(page);
    await page.goto('/');
    // Each name is tapped in turn, the last one confirming the vacant place, which opens the
    // dialog with the fields.
    for (const name of ['Network', 'Genealogy', 'Vacant, left of VLM5100237', 'Yes']) await click(name);
    await fill(page, { 'First Name': 'Ben' });
    await expect(field(page, 'First Name')).toBeInViewport({ ratio: 0.7 });
  });

  test('a plan can be chosen from a list, and a search above one keeps the keyboard that opens', async ({
    page,
    openAs,
  }) => {
    await openAs('dealer');
    await button(page, 'Buy Load').click();
    await button(page, 'Regular Load').click();
    const plan = page.getByRole('radio', { name: 'SMART 300' });
    await plan.click();
    // Choosing the plan must not move it out of the window.
    await expect(plan).toBeInViewport({ ratio: 1 });
    await button(page, 'Next').click();
    await expect(page.getByText('Regular 300')).toBeVisible();

    await page.setViewportSize({ width: 195, height: 700 });
    await page.goto('/');
    await button(page, 'Bills').click();
    await button(page, 'Water').click();
    await page.getByRole('searchbox').click();
    // Shrinking the window from 700 to 330 stands for the keyboard opening. The text is typed to
    // whatever has the focus, so 'bay' arrives only if the search field kept it.
    await page.setViewportSize({ width: 195, height: 330 });
    await page.keyboard.type('bay');
    await expect(page.getByRole('searchbox')).toHaveValue('bay');
    await button(page, 'BAYSIDE WATER SERVICES').click();
    await expect(field(page, 'Account number')).toBeVisible();
  });
});
