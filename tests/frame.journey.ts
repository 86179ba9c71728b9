import type { Locator } from '@playwright/test';

import type { Rule } from '../sandbox/control';
import {
  button,
  expect,
  field,
  expectNotice,
  fill,
  home,
  logOut,
  openService,
  password,
  savedText,
  signIn,
  test,
} from './fixtures';

test('starts logged out, also from a damaged document, and stays so after a logout', async ({
  page,
  openAs,
}) => {
  await page.goto('/');
  await expect(button(page, 'Sign in')).toBeVisible();
  await page.evaluate(() => sessionStorage.setItem('velmora-key', '{"login":{"isLog'));
  await page.reload();
  await expect(button(page, 'Sign in')).toBeVisible();

  await openAs('dealer');
  await expect(home(page)).toBeVisible();
  await button(page, 'Open menu').click();
  await button(page, 'Logout').click();
  await page.reload();
  await expect(button(page, 'Sign in')).toBeVisible();
  expect(await savedText(page)).not.toContain('VLM1002744');
});

test('a browser that forbids storage shows the app for as long as its page is open', async ({
  page,
  sandbox: _,
}) => {
  await page.addInitScript(() => {
    for (const name of ['sessionStorage', 'localStorage']) {
      Object.defineProperty(window, name, {
        get() {
          throw new DOMException('Access is denied for this document.', 'SecurityError');
        },
      });
    }
    // Firefox forbids this, too.
    window.BroadcastChannel = class extends BroadcastChannel {
      constructor(name: string) {
        super(name);
        throw new DOMException('The operation is insecure.', 'SecurityError');
      }
    };
  });
  await page.goto('/');
  await signIn(page, 'dealer');
  await expect(home(page)).toBeVisible();
});

test('who has left stays out, also where nothing more can be written', async ({ page, openAs }) => {
  await openAs('dealer');
  await expect(home(page)).toBeVisible();
  await page.evaluate(() => {
    Storage.prototype.setItem = () => {
      throw new DOMException('exceeded the quota', 'QuotaExceededError');
    };
  });
  await logOut(page);
  await expect.poll(() => savedText(page)).toBe('');
  await page.reload();
  await expect(button(page, 'Sign in')).toBeVisible();
});

test('on a shared computer no other tab, and no later visitor, finds the session', async ({
  page,
  context,
  openAs,
}) => {
  await openAs('dealer');
  await button(page, 'Cash In').click();
  await button(page, 'Dragonpay').click();
  await fill(page, { Amount: '100', 'Transaction Password': password });
  await page.getByRole('combobox', { name: 'Fund Type' }).click();
  await page.getByRole('radio', { name: 'E-Cash Fund' }).click();
  const opened = context.waitForEvent('page');
  await button(page, 'Submit').click();
  const payment = await opened;
  await expect(payment.getByText('PHP 100.00')).toBeVisible();
  await payment.goto('/');
  await expect(button(payment, 'Sign in')).toBeVisible();

  const openLater = async (minutes: number) => {
    await page.goto('/sandbox/empty');
    await page.clock.setFixedTime(Date.now() + minutes * 60_000);
    await page.goto('/');
  };
  await openLater(2);
  await expect(home(page)).toBeVisible();
  await openLater(60);
  await expect(button(page, 'Sign in')).toBeVisible();
});

test('a tab that was left comes back without its member, however its browser brings it back', async ({
  page,
  context,
  openAs,
}) => {
  await openAs('dealer');
  await expect(home(page)).toBeVisible();
  await expect.poll(() => savedText(page)).toContain('125480.75');
  const kept = await page.evaluate(() => ({ ...sessionStorage }));

  // Back from another site, the page is there as it was.
  const comeBackTo = () =>
    page.evaluate(() => window.dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true })));
  await comeBackTo();
  await expect(home(page)).toBeVisible();
  await page.clock.setFixedTime(Date.now() + 10 * 60_000);
  await comeBackTo();
  await expect(button(page, 'Sign in')).toBeVisible();

  // The browser broke off, and opens its tabs again.
  const restored = await context.newPage();
  await restored.goto('/sandbox/empty');
  await restored.evaluate((entries) => Object.assign(sessionStorage, entries), kept);
  await restored.goto('/');
  await expect(button(restored, 'Sign in')).toBeVisible();
});

test('who signs out has left all tabs of the browser, but nobody else has', async ({
  page,
  context,
  openAs,
}) => {
  const [second, others] = [await context.newPage(), await context.newPage()];
  await openAs('dealer', second);
  await openAs('center', others);
  await openAs('dealer');
  for (const tab of [second, others]) await expect(home(tab)).toBeVisible();
  await logOut(page);
  await expect(button(second, 'Sign in')).toBeVisible();
  await expect(home(others)).toBeVisible();
});

test('nobody finds in a tab that was left what a visitor has typed', async ({ page, sandbox: _ }) => {
  await page.goto('/');
  await button(page, 'Let’s get started').click();
  await field(page, 'Mobile number').fill('9171234567');
  await page.evaluate(() => {
    sessionStorage.setItem('velmora-last-open', '1');
    window.dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }));
  });
  await button(page, 'Let’s get started').click();
  await expect(field(page, 'Mobile number')).toHaveValue('');
});

test('a page that lost one of its scripts gets it with the next try', async ({
  page,
  sandbox: _,
  faults,
}) => {
  await page.route('**/__common*', (route) => route.abort(), { times: 1 });
  await page.goto('/');
  await button(page, 'Sign in').click();
  await button(page, 'Retry').click();
  expect(faults.splice(0)).not.toEqual([]);
  await signIn(page, 'dealer');
  await expect(home(page)).toBeVisible();
});

test('a picture that a weak line has lost comes once the line is back', async ({ page, openAs }) => {
  const lost = page.waitForEvent('requestfailed');
  await page.route('**/wallet*.png', (route) => route.abort());
  await openAs('dealer');
  await lost;
  const picture = button(page, 'Show wallets').locator('img');
  await expect(picture).toHaveCount(0);
  await page.unroute('**/wallet*.png');
  await expect(picture).toBeVisible();
});

test('a page whose release has gone gets the next one with the second try', async ({
  page,
  openAs,
  faults,
}) => {
  await openAs('dealer');
  await expect(home(page)).toBeVisible();
  let isOld = true;
  await page.route('**/*.js', (route) => (isOld ? route.fulfill({ status: 404 }) : route.continue()));
  await page.route('/', (route) => {
    isOld = false;
    return route.continue();
  });
  await button(page, 'Bills').click();
  await button(page, 'Retry').click();
  await button(page, 'Retry').click();
  await expect(page.getByRole('heading', { name: 'Bills Payment' })).toBeVisible();
  expect(faults.splice(0)).not.toEqual([]);
});

test('a crash leaves a trace without what was typed, and the second lets go of the saved state', async ({
  page,
  openAs,
  faults,
}) => {
  // Home can't draw the balance.
  await page.addInitScript(() => {
    const { replace } = String.prototype;
    Object.assign(String.prototype, {
      replace(...parts: unknown[]) {
        if (parts[1] === ',') throw new TypeError('Juana');
        return Reflect.apply(replace, this, parts);
      },
    });
  });
  await openAs('dealer');
  const forget = button(page, 'Begin without saved data');
  await expect(button(page, 'Start again')).toBeVisible();
  await expect(forget).toHaveCount(0);
  await button(page, 'Start again').click();
  await forget.click();
  await expect(button(page, 'Sign in')).toBeVisible();
  const traces = faults.splice(0).join();
  expect(traces).toMatch(/^TypeError\n +at /);
  expect(traces).not.toContain('Juana');
  await page.reload();
  await expect(button(page, 'Sign in')).toBeVisible();
});

test('the browser’s Back goes back in the app, and leaves it from the welcome page only', async ({
  page,
  openAs,
}) => {
  await openAs('dealer');
  await button(page, 'Send Money').click();
  await button(page, 'GCash').click();
  await page.goBack();
  await page.reload();
  await expect(button(page, 'GCash')).toBeVisible();
  await page.goBack();
  await button(page, 'AirBNB').click();
  await page.goBack();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await page.goBack();
  await expect(page.getByRole('alertdialog')).toContainText('Do you want to sign out?');
  await button(page, 'Okay').click();
  await button(page, 'Sign in').click();
  await page.goBack();
  await expect(button(page, 'Sign in')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('/sandbox/empty');
});

test('by keyboard, Tab finds only what is seen, and Space presses it', async ({ page, openAs }) => {
  const tab = (name: string) => page.getByRole('tab', { name });
  const press = async (control: Locator) => {
    await control.focus();
    await page.keyboard.press('Space');
  };
  const follow = async (first: Locator, ...next: Locator[]) => {
    await first.focus();
    for (const control of next) {
      await page.keyboard.press('Tab');
      await expect(control).toBeFocused();
    }
  };
  await openAs('dealer');
  await press(tab('Reports'));
  await press(page.getByRole('button').filter({ hasText: 'VP7299999999' }));
  const details = page.getByRole('alertdialog', { name: 'Tracking Number: VP7299999999' });
  await expect(details).toHaveAccessibleDescription(/Balance After 125480.75$/);
  await press(button(page, 'OK'));
  await press(tab('Profile'));
  await follow(button(page, 'Go back'), tab('Home'));

  await press(tab('Home'));
  await follow(button(page, 'Open menu'), button(page, 'Show wallets'), button(page, 'Search services'));
  await press(button(page, 'Open menu'));
  await follow(button(page, 'Logout'), button(page, 'Close drawer'));
  await press(page.getByRole('menuitem', { name: 'Settings' }));
  await page.goBack();
  await press(button(page, 'Close menu'));

  await press(button(page, 'Cash In'));
  await press(button(page, 'Dragonpay'));
  const fund = page.getByRole('combobox', { name: 'Fund Type' });
  await press(fund);
  await press(page.getByRole('radio', { name: 'E-Cash Fund' }));
  await expect(fund).toHaveText(/E-Cash Fund/);
});

test('the keyboard is taken into the menu, and on from the heading when what had it before is covered', async ({
  page,
  openAs,
}) => {
  const expectAt = (name: string) => expect(page.getByRole('heading', { name, exact: true })).toBeFocused();
  // What has the focus is covered at once.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  await openAs('dealer');
  await button(page, 'Open menu').press('Enter');
  await expectAt('MARIA LUISA SANTOS');
  await button(page, 'Close menu').press('Enter');
  await expectAt('Home');
  await button(page, 'Domestic').press('Enter');
  await button(page, 'Search Flight').press('Enter');
  await button(page, 'Close').press('Enter');
  await expectAt('Domestic Flight');
});

test.describe('with a keyboard', () => {
  test.use({ hasTouch: false });

  test('Enter leads from field to field and to the button, and presses nothing that it brings up', async ({
    page,
    sandbox,
    openAs,
  }) => {
    const enter = async (next: Locator) => {
      await page.keyboard.press('Enter');
      await expect(next).toBeFocused();
    };
    const read = (time = 350) => page.waitForTimeout(time);
    await openAs('retailer');
    await openService(page, 'GCash');
    await field(page, 'GCash Mobile Number').fill('09171234567');
    await enter(field(page, 'Customer Name'));
    await page.keyboard.type('JUAN DELA CRUZ');
    await read();
    await enter(field(page, 'Amount'));
    await page.keyboard.type('100');
    await read();
    await enter(button(page, 'Next'));
    await read();
    await enter(field(page, 'Code'));
    await page.keyboard.type((await sandbox.messages()).at(-1)?.code ?? '');
    await enter(page.getByRole('heading', { name: 'Transaction Summary' }));
    await field(page, 'Transaction Password').fill('wrong');

    const confirm = button(page, 'Confirm and Send');
    await enter(confirm);
    // A key that is held down repeats itself.
    for (let time = 0; time < 10; time++) await page.keyboard.down('Enter');
    await page.keyboard.up('Enter');
    expect(await sandbox.sent('execute')).toEqual([]);
    await read();
    await enter(button(page, 'OK'));
    await enter(button(page, 'OK'));
    await read(1200);
    await enter(confirm);
  });

  test('a typed date leads on to the next field, and an opened list to its choices or its search', async ({
    page,
    openAs,
  }) => {
    await openAs('dealer');
    await openService(page, 'Western Union');
    await button(page, 'New').click();
    await page.getByLabel('Birth Date').focus();
    await page.keyboard.type('07041980');
    await page.keyboard.press('Tab');
    await expect(field(page, 'Address')).toBeFocused();

    const gender = page.getByRole('combobox', { name: 'Gender' });
    await gender.press('Enter');
    await expect(page.getByRole('radio', { name: 'Male', exact: true })).toBeFocused();
    await page.keyboard.press('ArrowDown');
    await page.keyboard.press('Enter');
    await expect(gender).toHaveText('Female');

    await openAs('dealer');
    for (const name of ['Domestic', 'Search Flight', 'Close']) await button(page, name).click();
    await page.getByRole('tab', { name: 'Round-trip' }).click();
    await page.getByLabel('Departing on').focus();
    await page.keyboard.type('05052030');
    await page.keyboard.press('Tab');
    await page.keyboard.type('06062030');
    await page.keyboard.press('Enter');
    const returning = page.getByLabel('Returning on');
    await expect(returning).toHaveValue('2030-06-06');
    // What can't be meant is said before the last date comes back.
    const leave = async (answer: string) => {
      await page.keyboard.press('Enter');
      await expectNotice(page, answer);
      await expect(returning).toHaveValue('2030-06-06');
    };
    await returning.pressSequentially('04042030');
    await leave('May 05, 2030 or later');
    await returning.press('Backspace');
    await leave('a date that exists');

    await page.getByRole('combobox', { name: 'Destination' }).press('Enter');
    await expect(page.getByRole('searchbox')).toBeFocused();
  });
});

test('the second tap of a double tap does nothing to what the first has brought up', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await button(page, 'Send Money').click();
  await button(page, 'GCash').click();
  await button(page, 'Go back').last().dblclick();
  await expect(button(page, 'GCash')).toBeVisible();
  await button(page, 'Go back').click();
  // Nobody's second tap comes before the menu moves.
  await button(page, 'Open menu').dblclick({ delay: 50 });
  await button(page, 'Close menu').click();

  await sandbox.rule({ match: '/user/details', status: 500, delay: 500 });
  const failed = page.waitForResponse(/user.details/);
  await button(page, 'Refresh').click();
  await button(page, 'AirBNB').click();
  await failed;
  await button(page, 'OK').dblclick();
  await expectNotice(page, 'Status 500');
});

test('a signed action carries its fields in order', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await button(page, 'Velmora Shop').click();
  await button(page, 'MLM Product Selling').click();
  await button(page, 'Shop').click();
  await expect(page.getByText('Barako Coffee Mix')).toBeVisible();
  const action = (await sandbox.requests()).find(({ path }) => path.includes('fetch_product_list'));
  const fields = 'actionId regcode ip_address dev_id product_code product_type product_category signature';
  expect(Object.keys(action?.fields ?? {})).toEqual(fields.split(' '));
});

const failures: [string, Partial<Rule>, string][] = [
  ['a refusal', { refuse: 'Closed today' }, 'Error!"Closed today"'],
  ['status 500', { status: 500 }, 'Error!"[CODE: 500]'],
  ['a cut connection', { drop: 'before' }, 'Error!"Network request failed"'],
  [
    'a page that is no reply',
    { status: 200, body: '<html>Sorry</html>' },
    'Error!"The server sent no readable answer',
  ],
  ['a lost session', { expire: true }, 'Invalid SessionSession is no longer valid'],
];

for (const [failure, rule, text] of failures) {
  test(`${failure} is told once`, async ({ page, sandbox, openAs }) => {
    await openAs('dealer');
    await expect(home(page)).toBeVisible();
    await sandbox.rule({ match: 'get_foreign_exchange_rate', ...rule });
    await button(page, 'Send Money').click();
    await button(page, 'Forex Rates').click();
    const alert = page.getByRole('alertdialog');
    await expect(alert).toContainText(text);
    await alert.getByRole('button').click();
    await expect(alert).toHaveCount(0);
    await page.waitForTimeout(500);
    await expect(alert).toHaveCount(0);
    if (rule.expire) await expect(button(page, 'Sign in')).toBeVisible();
  });
}
