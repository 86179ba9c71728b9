import type { Page } from '@playwright/test';

import {
  answerRepeat,
  button,
  choose as pick,
  discard,
  expect,
  expectNotice,
  field,
  fill,
  hold,
  leaveReceipt,
  password,
  test,
} from './fixtures';

const mobile = '09171234567';
/** the member's own */
const email = 'maria.santos@example.com';

/** From the menu to the summary of a plan, which lies under the first tab unless another is named. */
async function choose(page: Page, product: string, plan: string, tab?: string) {
  await button(page, product).click();
  if (tab) await page.getByRole('tab', { name: tab, exact: true }).click();
  await page.getByRole('radio').filter({ hasText: plan }).click();
  await button(page, 'Next').click();
}

const openMenu = (page: Page) => button(page, 'Buy Load').click();
const receipt = (page: Page) => page.getByText(/^Transaction No\./);

const telcoLoad = 'actionId dev_id regcode mobile plancode transpass telco signature';
const voucher = 'plancode email mobile transpass regcode dev_id actionId signature';
const withRecords = 'session regcode data telco syscode mobile transpass';

test('every kind of airtime is paid from its own wallet', async ({ page, sandbox, openAs }) => {
  test.slow();
  await openAs('dealer');
  await openMenu(page);
  for (const [product, plan, tab, number, fields, order, balance] of [
    ['Regular Load', 'SMART 60', '', mobile, telcoLoad, { plancode: 'SMART60', telco: 'SM' }, '18,190.50'],
    ['Special', 'Level-Up 99', 'DITO', mobile, telcoLoad, { plancode: '99001', telco: '7' }, '18,091.50'],
    [
      ...['Prepaid', 'Toll Pass 500', 'OTHERS', mobile],
      ...['actionId dev_id regcode syscode mobile transpass signature', { syscode: 'TOLL500 ' }, '17,591.50'],
    ],
    [
      ...['Etisalat', 'Recharge 25', '', '971501234567'],
      `${withRecords} actionId dev_id email plancode signature`,
      { email, plancode: 'ETL-25', telco: { telcoid: '4' }, syscode: { item_code: '4001' } },
      'AED 1,425.00',
    ],
    [
      ...['UAE', 'Souk Games 10', 'Souk Games', '971 50 123 4567'],
      'product_id mobile email regcode dev_id actionId quantity signature',
      { email, product_id: '1201' },
      'AED 1,388.00',
    ],
    [
      ...['QATAR', 'Dukhan 10', '', mobile],
      `${withRecords} product_id email dev_id actionId quantity signature`,
      { email, product_id: '2101', telco: 'DKT', syscode: 'V2101' },
      'QAR 970.25',
    ],
    ['SGD', 'Straits 15', 'Straits Tel', '6591234567', voucher, { email, plancode: 'ST-15' }, '125,465.75'],
    ['HKD', 'Victoria Card 98', '', mobile, voucher, { email, plancode: 'HK-98' }, 'HKD 2,002.00'],
  ] as const) {
    await choose(page, product, plan, tab);
    await fill(page, { 'Mobile Number': number, 'Transaction Password': password });
    await button(page, 'Confirm').click();
    await expect(receipt(page)).toBeVisible();
    const purchase = (await sandbox.requests()).findLast(({ path }) => path.includes('?op=pa/'));
    expect(Object.keys(purchase?.fields ?? {}).join(' ')).toBe(fields);
    expect(purchase?.fields).toMatchObject({ mobile: number.replaceAll(' ', ''), ...order });

    await button(page, 'New Transaction').click();
    await expect(page.getByText(`Available Balance: ${balance}`)).toBeVisible();
    await button(page, 'Go back').click();
  }
  await button(page, 'Go back').click();
  await page.getByRole('tab', { name: 'Reports' }).click();
  const entry = (type: string) => page.getByRole('button').filter({ hasText: type });
  await expect(entry('SGD LOAD')).toContainText('PHP 15.00');
  await expect(entry('HKD LOAD')).toContainText('HKD 98.00');
});

test('a voucher may cost all that its wallet holds, and no more', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await openMenu(page);
  await choose(page, 'QATAR', 'Dukhan 980 Plus');
  for (const [form, message] of [
    [{}, 'This field is required.'],
    [{ 'Mobile Number': '917 123 4567' }, 'Invalid mobile number'],
    [{ 'Mobile Number': mobile }, 'This field is required.'],
  ] as const) {
    await fill(page, form);
    await button(page, 'Confirm').click();
    await expect(page.getByRole('alert')).toHaveText(message);
  }
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Confirm').click();
  await expectNotice(page, 'Insufficient balance');
  expect((await sandbox.requests()).filter(({ path }) => path.includes('getVouchers'))).toEqual([]);

  await button(page, 'Go back').click();
  await page.getByRole('radio').filter({ hasText: '980' }).first().click();
  await button(page, 'Next').click();
  await expect(field(page, 'Mobile Number')).toHaveValue(mobile);
  await expect(field(page, 'Transaction Password')).toHaveValue('');
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Confirm').click();
  await button(page, 'New Transaction').click();
  await expect(page.getByText('Available Balance: QAR 0.00')).toBeVisible();
});

test('a wallet that nobody has told of is not called empty, nor keeps anybody from buying', async ({
  page,
  sandbox,
  openAs,
}) => {
  await sandbox.rule({ match: 'user/details', drop: 'before', times: 100 });
  await openAs('dealer');
  await expectNotice(page, 'Network request failed');
  await openMenu(page);
  await choose(page, 'QATAR', 'Dukhan 10');
  await expect(page.getByText('Available Balance: QAR —').last()).toBeVisible();
  await fill(page, { 'Mobile Number': mobile, 'Transaction Password': password });
  await button(page, 'Confirm').click();
  await expect(receipt(page)).toBeVisible();
});

test('a plan stays chosen until its tab is left', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await openMenu(page);
  await choose(page, 'Special', 'GoSurf 50');
  await fill(page, { 'Mobile Number': mobile, 'Transaction Password': password });
  await sandbox.rule({ match: 'rsloading', refuse: 'Telco is not available' });
  await button(page, 'Confirm').click();
  await expectNotice(page, 'Telco is not available');
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await button(page, 'Confirm').click();
  await button(page, 'New Transaction').click();
  await expect(page.getByRole('radio', { checked: true })).toContainText('GoSurf 50');

  await page.getByRole('tab', { name: 'SMART' }).click();
  await button(page, 'Next').click();
  await expectNotice(page, 'Please select plancode');
  expect(await sandbox.moves()).toBe(1);
});

test('a price that changes while its plan is chosen is told before anything is paid', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await openMenu(page);
  const plan = page.getByRole('radio').filter({ hasText: 'Victoria Card 98' });
  const listed = page.waitForResponse(/hkdLoad/);
  await button(page, 'HKD').click();
  const body = (await (await listed).text()).replace('"amount":98', '"amount":120');
  await expect(plan).toBeVisible();
  await button(page, 'Go back').click();
  await sandbox.rule({ match: 'hkdLoad', body });
  const tellPrices = await hold(page, /hkdLoad/);
  await button(page, 'HKD').click();
  // The list of the earlier visit stands there meanwhile.
  await plan.click();
  tellPrices();
  await expectNotice(page, 'This plan or its price has changed.');
  await plan.click();
  await button(page, 'Next').click();
  await expect(page.getByText('HKD 120.00')).toBeVisible();
  // Nor is anything sold whose price can't be read.
  await page.goBack();
  await expect(page.getByRole('radio')).toHaveCount(2);
});

test('airtime is bought once, whatever comes between', async ({ page, sandbox, openAs }) => {
  const match = 'rsloading';
  const buy = async () => {
    await choose(page, 'Regular Load', 'SMART 60');
    await fill(page, { 'Mobile Number': mobile, 'Transaction Password': password });
    await button(page, 'Confirm').dblclick();
  };
  const buyAgain = async (known: string) => {
    await buy();
    await answerRepeat(page, known, 'Yes, once more');
  };
  await openAs('dealer');
  await openMenu(page);
  await sandbox.rule({ match, delay: 1500 });
  await buy();
  await button(page, 'Go back').click();
  await expect(receipt(page)).toBeVisible();
  expect(await sandbox.moves()).toBe(1);
  await button(page, 'New Transaction').click();
  await button(page, 'Go back').click();

  for (const [drop, moves, known] of [
    ['before', 1, 'done this already'],
    ['after', 2, 'could not confirm'],
  ] as const) {
    await sandbox.rule({ match, drop });
    await buyAgain(known);
    await button(page, 'Close').click();
    expect(await sandbox.moves()).toBe(moves);
    await button(page, 'Go back').click();
    await button(page, 'Go back').click();
  }

  await sandbox.rule({ match, delay: 1500 });
  await buyAgain('could not confirm');
  await expect.poll(() => sandbox.sent(match)).toHaveLength(4);
  await page.reload();
  await button(page, 'Close').click();
  await openMenu(page);
  await buyAgain('could not confirm');
  await expect(receipt(page)).toBeVisible();
  expect(await sandbox.moves()).toBe(4);
});

test('a load that is on its way leaves no number for the next customer', async ({ page, openAs }) => {
  await openAs('dealer');
  await openMenu(page);
  await choose(page, 'Regular Load', 'SMART 60');
  await fill(page, { 'Mobile Number': mobile, 'Transaction Password': password });
  await hold(page, /rsloading/);
  await button(page, 'Confirm').click();
  await button(page, 'Go back').click();
  await page.getByRole('radio').filter({ hasText: 'SMART 30' }).first().click();
  await button(page, 'Next').click();
  await expect(field(page, 'Mobile Number')).toHaveValue('');
});

test('a number stays with its network, also once the browser has loaded the page anew', async ({
  page,
  openAs,
}) => {
  await openAs('dealer');
  await openMenu(page);
  await choose(page, 'Regular Load', 'GLOBE 150', 'GLOBE');
  await field(page, 'Mobile Number').fill(mobile);
  await discard(page);
  await expect(field(page, 'Mobile Number')).toHaveValue(mobile);
  await button(page, 'Go back').click();
  await expect(page.getByRole('tab', { name: 'GLOBE', selected: true })).toBeVisible();
  await page.getByRole('tab', { name: 'SMART' }).click();
  await page.getByRole('radio').filter({ hasText: 'SMART 60' }).click();
  await button(page, 'Next').click();
  await expect(field(page, 'Mobile Number')).toHaveValue('');
});

test('a product has its plans again after another one has lain over it', async ({ page, openAs }) => {
  await openAs('dealer');
  await openMenu(page);
  await choose(page, 'UAE', 'Souk Games 10', 'Souk Games');
  await fill(page, { 'Mobile Number': '971 50 123 4567', 'Transaction Password': password });
  const buy = await hold(page, /getVouchers/);
  await button(page, 'Confirm').click();
  for (let step = 0; step < 2; step++) await page.goBack();
  await button(page, 'QATAR').click();
  const plan = page.getByRole('radio').filter({ hasText: 'Dukhan 980 Plus' });
  await expect(plan).toBeVisible();
  buy();
  await button(page, 'New Transaction').click();
  await expect(page.getByRole('tab', { name: 'Souk Games', exact: true })).toBeVisible();
  await page.goBack();
  await expect(plan).toBeVisible();
});

test('a top-up goes from the country to its receipt, and back', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await openMenu(page);
  await button(page, 'International/UAE').click();
  const number = field(page, 'Enter Number');
  await number.fill('+971 50 123 4567');
  await pick(page, 'Mobile Number', 'United Arab Emirates');
  await expect(number).toHaveValue('501234567');
  await number.clear();
  await number.pressSequentially('050 123 4567');
  await expect(number).toHaveValue('501234567');
  await pick(page, 'Mobile Number', 'Philippines');
  await number.fill('09171234567');
  await button(page, 'Next').click();
  await button(page, 'Smart (SunCellular) Philippines').click();
  await expect(page.getByText('Smart Load 150 will be received')).toBeVisible();
  await button(page, 'Go back').click();

  await sandbox.rule({ match: 'ding_get_plan_codes', refuse: 'No plans today' });
  await button(page, 'BS_Globe Philippines').click();
  await expectNotice(page, 'No plans today');
  await expect(page.getByText('No plans today')).toBeVisible();
  await button(page, 'Go back').click();
  await button(page, 'BS_Globe Philippines').click();
  await page.getByText('Globe Load 100 will be received').click();

  const pay = async () => {
    await field(page, 'Transaction Password').fill(password);
    await button(page, 'Confirm and Pay').click();
  };
  await expect(page.getByText('+639171234567')).toBeVisible();
  await pay();
  await expect(receipt(page)).toBeVisible();
  expect(await sandbox.sent('ding_send')).toEqual([
    {
      category: 'E-Loads',
      operator: 'BS_Globe Philippines',
      plancode: 'Globe Load 100',
      skucode: 'GLPH100',
      wallet_currency: 'SGD',
      load_amount: '100',
      converted_amount: '2.5',
      discounted_amount: '2.5',
      debited_amount: '2.5',
      mobile_no: '639171234567',
      ip_address: '127.0.0.1',
    },
  ]);
  await leaveReceipt(page);
  // The next one begins with its number.
  await expect(field(page, 'Enter Number')).toHaveValue('');
  expect(await sandbox.moves()).toBe(1);
});

test('the menu shows what the member may sell, and the search refuses the rest', async ({ page, openAs }) => {
  await openAs('retailer');
  await openMenu(page);
  await expect(page.getByRole('heading', { name: 'International' })).toBeVisible();
  const names = await page.getByRole('button').evaluateAll((all) => all.map((one) => one.ariaLabel));
  expect(names).toEqual(['Go back', 'International/UAE']);
  await button(page, 'Go back').click();
  await button(page, 'All Services').click();
  await page.getByRole('searchbox').fill('Etisalat');
  await button(page, 'Etisalat').click();
  await expectNotice(page, 'This service is not available to your account.');
});
