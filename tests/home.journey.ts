import { button, comeBack, expect, expectNotice, field, hold, home, password, test } from './fixtures';

test('Home shows the wallets and opens every service', async ({ page, openAs }) => {
  test.slow();
  await openAs('dealer');
  await expect(page.getByText('125,480.75')).not.toBeInViewport();
  await button(page, 'Show wallets').click();
  await expect(page.getByText('125,480.75')).toBeInViewport();
  await page.getByRole('tab', { name: 'AED' }).click();
  await expect(page.getByText('1,450.00')).toBeVisible();

  const services = {
    'Send Money': 'Send Money',
    'Cash In': 'Cash In',
    'Buy Load': 'Buy Load',
    Remittance: 'Remittance',
    Bills: 'Bills Payment',
    Insurance: 'Insurance',
    Hotel: 'Hotels & Staycation',
    Domestic: 'Domestic Flight',
    International: 'International Flight',
    Network: 'Network',
    Members: 'Members',
    'Velmora Shop': 'Velmora Shop',
  };
  for (const [tile, title] of Object.entries(services)) {
    await button(page, tile).click();
    await expect(page.getByRole('heading', { name: title, exact: true }).last()).toBeInViewport();
    if (tile !== 'Velmora Shop') await button(page, 'Go back').click();
  }
  await button(page, 'MLM Product Selling').click();
  await button(page, 'Shop').click();
  for (const name of [/Barako Coffee Mix/, 'Cart', 'Search']) {
    await page.getByRole('button', { name }).click();
    await expectNotice(page, 'This service will be available soon.');
  }
});

test('the wallets are asked for again by who is back online, or back in the app', async ({
  page,
  context,
  sandbox,
  openAs,
}) => {
  const asked = async () =>
    (await sandbox.requests()).filter(({ path }) => path.endsWith('/user/details')).length;
  await openAs('dealer');
  await expect.poll(asked).toBe(1);
  await context.setOffline(true);
  await context.setOffline(false);
  await expect.poll(asked).toBe(2);
  await comeBack(page);
  await expect.poll(asked).toBe(3);
});

test('a service that is refused or still to come says so', async ({ page, openAs }) => {
  await openAs('retailer');
  await button(page, 'Bills').click();
  await expectNotice(page, 'This service is not available to your account.');
  for (const name of ['AirBNB', 'Package Tours']) {
    await button(page, name).click();
    await expectNotice(page, 'This service will be available soon.');
  }
});

test('All Services finds services and billers by their first letters', async ({ page, openAs }) => {
  await openAs('dealer');
  await button(page, 'All Services').click();
  await page.getByRole('searchbox').fill('I');
  // A list that grows shorter than where it was scrolled to must not end the typing.
  await page.getByText('Interlink fiber').hover();
  await page.mouse.wheel(0, 2000);
  await page.getByRole('searchbox').pressSequentially('NT');
  const headings = page.getByRole('heading').filter({ visible: true });
  await expect
    .poll(async () => (await headings.allInnerTexts()).slice(-4))
    .toEqual(['Travel and tours', 'International', 'Utilities', 'Communication']);
  await button(page, 'Interlink fiber').click();
  await expect(page.getByRole('heading', { name: 'Bills Payment' })).toBeVisible();
  await button(page, 'Go back').last().click();
  await button(page, 'International/UAE').click();
  await expect(page.getByRole('heading', { name: 'Buy Load' })).toBeVisible();
  await button(page, 'Go back').last().click();
  await button(page, 'Clear').click();
  await expect(button(page, 'Interlink fiber')).toHaveCount(0);
});

test('Reports reach the first transaction, each page fetched once', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await page.getByRole('tab', { name: 'Reports' }).click();
  const row = (number: string) => page.getByRole('button').filter({ hasText: number });
  await row('VP7299999962').click();
  await expectNotice(page, 'Transaction Typevudev to vudev');

  const oldest = row(`VP${7_299_999_999 - 339 * 37}`);
  await page.mouse.move(195, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 5000);
    await expect(oldest).toBeInViewport({ timeout: 200 });
  }).toPass();
  const pages = (await sandbox.requests()).filter(({ path }) => path.includes('getReport'));
  expect(pages.map(({ fields }) => fields.skip)).toEqual(
    Array.from({ length: 17 }, (_, index) => index * 20),
  );

  await button(page, 'Refresh').last().click();
  await expect(row('VP7299999999')).toBeInViewport();
});

test('Reports show every payment, and each only once', async ({ page, sandbox, openAs }) => {
  const row = { transType: 'GCASH', amount: '100', charge: '15', createdAt: '2026-03-07T09:05:00' };
  const [newest, second, third, oldest] = [
    { ...row, transType: 'FUND REQUEST' },
    { trackingNumber: 'VP3', amount: 'N/A' },
    { ...row, trackingNumber: 'VP2' },
    { ...row, trackingNumber: 'VP1' },
  ];
  // Another payment has come between the two pages.
  for (const data of [
    [newest, second, third],
    [third, oldest],
  ]) {
    await sandbox.rule({ match: 'getReport', body: JSON.stringify({ code: 200, maxCount: '4', data }) });
  }
  await openAs('dealer');
  await page.getByRole('tab', { name: 'Reports' }).click();
  const rows = page.getByRole('button').filter({ hasText: 'PHP' });
  await expect(rows).toHaveText([
    /^.?Fund request.+PHP 115.00$/,
    /^.?VP3PHP —$/,
    /^.?Gcash.+VP2PHP 115.00$/,
    /^.?Gcash.+VP1PHP 115.00$/,
  ]);
});

test('the bars make way for a member who moves down, and the drawer leads to a section', async ({
  page,
  openAs,
}) => {
  await openAs('dealer');
  const tabs = page.getByRole('tab', { name: 'Reports' });
  const search = button(page, 'Search services');
  await expect(search).toBeInViewport({ ratio: 1 });
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 600);
  await expect(tabs).not.toBeInViewport();
  await expect(search).not.toBeInViewport({ ratio: 1 });
  await page.mouse.wheel(0, -100);
  await expect(tabs).toBeInViewport({ ratio: 1 });
  await expect(search).toBeInViewport({ ratio: 1 });

  await page.mouse.wheel(0, 5000);
  const entries = page.getByRole('menu').getByRole('menuitem');
  await expect(entries).toHaveCount(0);
  await button(page, 'Open menu').click();
  await entries.filter({ hasText: 'Solvano' }).click();
  await expect(page.getByRole('heading', { name: 'Solvano' })).toBeInViewport();
});

test('without a network Home says so once, and keeps the last balances', async ({
  page,
  context,
  openAs,
}) => {
  await openAs('dealer');
  await button(page, 'Show wallets').click();
  await expect(page.getByText('125,480.75')).toBeVisible();
  await context.setOffline(true);
  await button(page, 'Refresh').click();
  await expectNotice(page, 'Network request failed');
  await expect(page.getByText('125,480.75')).toBeVisible();

  await context.setOffline(false);
  await button(page, 'Refresh').click();
  await expect(button(page, 'Refresh')).toBeEnabled();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);

  // What failed behind another page isn't told on the way back: it would seem to be of what was done there.
  const release = await hold(page, /user\/details/);
  await button(page, 'Refresh').click();
  await button(page, 'Buy Load').click();
  await context.setOffline(true);
  const failure = page.waitForEvent('requestfailed');
  release();
  await failure;
  await context.setOffline(false);
  await page.goBack();
  await expect(button(page, 'Refresh')).toBeEnabled();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('Reports never pass off a failure as no transactions, and follow the balances', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await sandbox.rule({ match: 'getReport', drop: 'before' });
  await page.getByRole('tab', { name: 'Reports' }).click();
  await expectNotice(page, 'Network request failed');
  await expect(page.getByText('Your transactions could not be loaded.')).toBeVisible();

  await home(page).click();
  await button(page, 'Refresh').click();
  await expect(button(page, 'Refresh')).toBeEnabled();
  await page.getByRole('tab', { name: 'Reports' }).click();
  await expect(page.getByText('VP7299999999')).toBeVisible();
});

test('Reports show a payment before the balances tell of it', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  const reports = page.getByRole('tab', { name: 'Reports' });
  await reports.click();
  await expect(page.getByText('VP7299999999')).toBeVisible();
  await home(page).click();
  await button(page, 'Network').click();
  await button(page, 'Network Income').click();
  await button(page, 'VelmoraPay').click();
  await field(page, 'Amount to Transfer').fill('200');
  await button(page, 'Submit').click();
  await field(page, 'Transaction Password').fill(password);
  await sandbox.rule({ match: '/user/details', times: 9, delay: 20_000 });
  await button(page, 'Submit').click();
  await expectNotice(page, 'You have successfully converted PHP 200.00.');
  await page.goBack();
  await page.goBack();
  await reports.click();
  await expect(page.getByText('Network income', { exact: true })).toBeInViewport();
});
