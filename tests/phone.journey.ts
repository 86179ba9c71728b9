import type { Locator } from '@playwright/test';

import { button, expect, fill, home, test } from './fixtures';

// A phone's browser zooms out to what is wider than its window, such as a screen that slides in.
test.use({ isMobile: true, contextOptions: { reducedMotion: 'no-preference' } });

test('on a phone, all that a screen has stays within the window', async ({ page, sandbox }) => {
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
  const sent = (await sandbox.messages()).at(-1)?.code ?? '';
  await fill(page, { 'Enter your username': 'dealer', 'Enter your password': sent });
  await tap('Sign In');

  await tap('Domestic');
  await tap('Search Flight');
  await tap('Close');
  await tap(page.getByRole('combobox', { name: 'Origin' }));
  await page.getByRole('radio', { name: 'Manila' }).tap();
  await expect(button(page, 'Search Flight').last()).toBeInViewport({ ratio: 1 });
  await page.goBack();
  await page.goBack();
  await tap(home(page));
});
