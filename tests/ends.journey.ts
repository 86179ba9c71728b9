import { chromium as browsers, type Page } from '@playwright/test';
import { md5 } from 'js-md5';

import { chromium } from '../scripts/chromium';
import {
  answerRepeat,
  button,
  buyLoad,
  choose,
  expect,
  expectNotice,
  field,
  fill,
  hold,
  home,
  logOut,
  openService,
  password,
  readReceipt,
  signIn,
  submitCode,
  test,
  turn,
} from './fixtures';

const alert = (page: Page) => page.getByRole('alertdialog');

async function sendCebuana(page: Page) {
  await openService(page, 'Cebuana');
  await button(page, 'Cebuana Send').click();
  await fill(page, { 'First name': 'ANA', 'Last name': 'CRUZ' });
  await button(page, 'search').click();
  await page.getByRole('radio').filter({ hasText: 'ANA CRUZ' }).click();
  await button(page, 'Next').click();
  await button(page, 'Search Beneficiary').click();
  await page.getByRole('radio').filter({ hasText: 'BEN REYES' }).click();
  await button(page, 'Next').click();
  await button(page, 'Next').click();
  await choose(page, 'Currency', 'PHILIPPINE PESO');
  await field(page, 'Amount').fill('1000');
  await button(page, 'Submit').click();
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Confirm').click();
}

const savedDeeds = (page: Page) => page.evaluate(() => sessionStorage.getItem('velmora-deeds'));

test('what may have been done is asked about after others were at the browser, who can read nothing of it', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await sandbox.rule({ match: 'rsloading', drop: 'after' });
  await buyLoad(page);
  await expect(alert(page)).toContainText('Before it, you had PHP ');
  await button(page, 'Close').click();
  await page.goto('/');
  await logOut(page);
  expect(await savedDeeds(page)).toContain('could not confirm');
  expect(await savedDeeds(page)).not.toMatch(/0917|you had/);

  // The browser gives its tab back after a while.
  await page.evaluate(() => sessionStorage.setItem('velmora-last-open', '1'));
  await page.goto('/');
  await signIn(page, 'dealer');
  await buyLoad(page);
  await answerRepeat(page, 'could not confirm', 'Yes, once more');
  await expect(page.getByText('Buy load completed!')).toBeVisible();
  expect(await sandbox.moves()).toBe(2);
});

test('an end that came behind another tab is told at the next start, with the number that collects the money', async ({
  page,
  openAs,
}) => {
  await openAs('dealer');
  const answer = await hold(page, /send_domestic_remittance/);
  await sendCebuana(page);
  await turn(page, 'hidden');
  answer();
  const line = page.getByText(/^Reference Number: \w+$/);
  await expect(line).toBeVisible();
  const number = await line.innerText();
  for (let starts = 0; starts < 2; starts++) {
    await page.reload();
    await expect(alert(page)).toContainText(number);
    // Whoever looked for it elsewhere would have lost it.
    await expect(alert(page).getByRole('button')).toHaveText(['Close']);
  }
  await button(page, 'Close').click();
  await page.reload();
  await expect(line).toBeVisible();
  await expect(alert(page)).toHaveCount(0);
});

/** Fills in a bill, once whatever else the feature shows was fetched. The returned function pays it. */
async function prepareBill(page: Page, amount: string) {
  for (const name of ['Bills', 'Electric', 'LUZPOWER ELECTRIC COMPANY']) await button(page, name).click();
  await page.waitForLoadState('networkidle');
  await fill(page, { 'Account number': '100200300', Amount: amount });
  await button(page, 'Proceed').click();
  await field(page, 'Transaction Password').fill(password);
  return () => button(page, 'Proceed').last().click();
}

test('a bill that was paid is told, though the line breaks before its receipt', async ({
  page,
  openAs,
  faults,
}) => {
  await openAs('dealer');
  const pay = await prepareBill(page, '1500');
  await page.route('**/*.js', (route) => route.abort());
  await pay();
  await expect(page.getByText('Transaction completed!')).toBeVisible();
  await button(page, 'Download').click();
  await expectNotice(page, 'You can now view your receipt in your gallery');
  await readReceipt(page);
  await page.unroute('**/*.js');

  await page.route('**/Success-*.js', (route) => route.abort());
  await page.goto('/');
  const payMore = await prepareBill(page, '1600');
  await expect(alert(page)).toHaveCount(0);
  await payMore();
  await expect(alert(page)).toContainText('PHP 1,600.00');
  await button(page, 'Close').click();
  await expect(page.getByText('This page could not be loaded.')).toBeVisible();
  expect(faults.splice(0)).not.toEqual([]);
});

test('a refusal that came behind another tab is told there, or at the next start', async ({
  page,
  sandbox,
  openAs,
}) => {
  await sandbox.rule({ match: 'rsloading', refuse: 'Out of stock', times: 2 });
  for (const isSeen of [true, false]) {
    await openAs('dealer');
    const answer = await hold(page, /rsloading/);
    await buyLoad(page);
    await turn(page, 'hidden');
    answer();
    await expect(alert(page)).toContainText('Out of stock');
    if (isSeen) await turn(page, 'visible');
    await page.reload();
    await expect(field(page, 'Mobile Number')).toHaveValue('09171234567');
    if (isSeen) await expect(alert(page)).toHaveCount(0);
    else await expect(alert(page)).toContainText('Out of stock');
  }
});

test('two tabs of a member know of one another, and nobody else does', async ({ page, context, openAs }) => {
  const [second, others] = [await context.newPage(), await context.newPage()];
  await openAs('dealer');
  const answer = await hold(page, /rsloading/);
  const sent = page.waitForRequest(/rsloading/);
  await buyLoad(page);
  await sent;
  await openAs('dealer', second);
  await openAs('center', others);
  await buyLoad(second);
  await expect(alert(second)).toContainText('still being done');
  await turn(page, 'hidden');
  answer();
  await expect(alert(second)).toContainText('done this already');
  await button(second, 'No').click();
  await expect(alert(second)).toContainText('Transaction Number');
  await button(second, 'Close').click();
  await page.reload();
  await expect(page.getByText('Buy load completed!')).toBeVisible();
  await expect(alert(page)).toHaveCount(0);
  expect(await savedDeeds(others)).not.toContain('SMART');
});

test('who has left a tab to somebody else still hears in another one how it ends', async ({
  page,
  context,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await sandbox.rule({ match: 'rsloading', refuse: 'Out of stock' });
  const answer = await hold(page, /rsloading/);
  const sent = page.waitForRequest(/rsloading/);
  await buyLoad(page);
  await sent;
  for (let step = 0; step < 3; step++) await page.goBack();
  await logOut(page);
  await signIn(page, 'retailer');
  await submitCode(page, sandbox);
  await expect(home(page)).toBeVisible();

  const second = await context.newPage();
  await openAs('dealer', second);
  await buyLoad(second);
  await expect(alert(second)).toContainText('still being done');
  answer();
  await expect(alert(second)).toContainText('Out of stock');
  await expect(alert(page)).toHaveCount(0);

  // Whoever has read it in one has read it in both.
  await logOut(page);
  await signIn(page, 'dealer');
  await expect(alert(page)).toContainText('Out of stock');
  await button(page, 'Close').click();
  await expect(alert(second)).toHaveCount(0);
});

for (const isLost of [true, false]) {
  test(`a payment ${isLost ? 'without an answer' : 'that was done'} is told at the next sign-in once its session was lost`, async ({
    page,
    sandbox,
    openAs,
  }) => {
    await openAs('dealer');
    if (isLost) await sandbox.rule({ match: 'rsloading', drop: 'after' });
    const answer = await hold(page, /rsloading/);
    const sent = page.waitForRequest(/rsloading/);
    await buyLoad(page);
    await sent;
    for (let step = 0; step < 3; step++) await page.goBack();
    await sandbox.rule({ match: 'get_foreign_exchange_rate', expire: true });
    await button(page, 'Send Money').click();
    await button(page, 'Forex Rates').click();
    await expect(alert(page)).toContainText('Invalid Session');
    answer();
    await expect.poll(() => savedDeeds(page)).toMatch(isLost ? /"is":"left"/ : /"is":"done"/);
    await button(page, 'Okay').click();
    await expect(button(page, 'Sign in')).toBeVisible();
    await expect(alert(page)).toHaveCount(0);
    await signIn(page, 'dealer');
    await expect(alert(page)).toContainText(isLost ? 'could not confirm' : 'Transaction Number');
  });
}

test('who has only typed a password hears nothing of what a visitor did meanwhile', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await signIn(page, 'center');
  await expect(field(page, 'Code')).toBeVisible();
  await page.goBack();
  await page.getByRole('link', { name: 'I forgot my password' }).click();
  await sandbox.rule({ match: 'forgot_login_password', drop: 'after' });
  await fill(page, {
    Username: 'dealer',
    Regcode: 'VLM1002744',
    'Email Address': 'maria.santos@example.com',
  });
  await button(page, 'Submit').click();
  await expect(alert(page)).toContainText('could not confirm whether a new password was sent');
  await button(page, 'Close').click();
  await page.goto('/');
  await signIn(page, 'center');
  await submitCode(page, sandbox);
  await expect(home(page)).toBeVisible();
  await expect(alert(page)).toHaveCount(0);
});

test('neither Back nor a tap made too soon closes an outcome', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await sandbox.rule({ match: 'rsloading', refuse: 'Out of stock' });
  await buyLoad(page);
  const close = await button(page, 'OK').boundingBox();
  await page.mouse.click((close?.x ?? 0) + 20, (close?.y ?? 0) + 20);
  await page.goBack();
  await expect(alert(page)).toContainText('Out of stock');
  await button(page, 'OK').click();
  await expect(alert(page)).toHaveCount(0);
});

test('who has closed the tab hears of it in the next one, which tells nobody else for whom it was', async ({
  page,
  context,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await sandbox.rule({ match: 'rsloading', delay: 30_000 });
  const sent = page.waitForRequest(/rsloading/);
  await buyLoad(page);
  await sent;
  await page.goto('/sandbox/empty');
  const left = await page.evaluate(() => JSON.stringify(localStorage));
  expect(left).toContain('Buy Load');
  expect(left).not.toMatch(/0917|SMART|VLM/);

  const [others, next] = [await context.newPage(), await context.newPage()];
  await openAs('center', others);
  await openAs('dealer', next);
  await expect(alert(next)).toContainText('We could not confirm');
  await button(next, 'Close').click();
  await buyLoad(next);
  await expect(alert(next)).toContainText('Do it once more?');
  await expect(alert(others)).toHaveCount(0);
});

test('a payment whose tab was ended without a word is told in all others, and asked about before the next', async ({
  page,
  context,
  sandbox,
  openAs,
}) => {
  const [ended, open] = [await context.newPage(), await context.newPage()];
  await sandbox.rule({ match: 'rsloading', delay: 60_000 });
  await openAs('dealer', ended);
  await openAs('dealer', open);
  const sent = ended.waitForRequest(/rsloading/);
  await buyLoad(ended);
  await sent;
  // A page that is closed so runs nothing any more.
  await ended.close();
  await openAs('dealer');
  for (const tab of [page, open]) {
    await expect(alert(tab)).toContainText('We could not confirm', { timeout: 20_000 });
  }
  await button(page, 'Close').click();
  await expect(alert(open)).toHaveCount(0);
  await buyLoad(page);
  await answerRepeat(page, 'could not confirm');
});

for (const [what, delay, told] of [
  ['a payment under way', 60_000, 'We could not confirm'],
  ['a receipt', 0, 'This was accepted.'],
] as const) {
  test(`${what} whose browser has ended at once, as in a power cut, is told by the next start`, async ({
    sandbox,
    openAs,
  }, info) => {
    const start = () =>
      browsers.launchPersistentContext(info.outputPath('profile'), { ...chromium(), baseURL: sandbox.url });
    await sandbox.rule({ match: 'rsloading', delay });
    const cut = await start();
    const page = cut.pages()[0]!;
    const sent = page.waitForRequest(/rsloading/);
    await openAs('dealer', page);
    await buyLoad(page);
    await sent;
    if (!delay) await expect(page.getByText('Buy load completed!')).toBeVisible();
    if (!delay) await readReceipt(page);
    const browser = await cut.browser()?.newBrowserCDPSession();
    await Promise.all([cut.waitForEvent('close'), browser?.send('Browser.crash').catch(() => {})]);

    const next = await start();
    const again = next.pages()[0]!;
    await openAs('dealer', again);
    await expect(alert(again)).toContainText(told);
    await button(again, 'Close').click();
    await buyLoad(again);
    await answerRepeat(again, delay ? 'could not confirm' : 'done this already');
    await next.close();
  });
}

test('what was read is not told again while the browser still looks for what it has kept last', async ({
  page,
  context,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await sandbox.rule({ match: 'rsloading', drop: 'after' });
  await buyLoad(page);
  await expect(alert(page)).toContainText('could not confirm');
  const older = await page.evaluate(() => ({ ...localStorage }));
  await button(page, 'Close').click();
  await page.goto('/sandbox/empty');
  // As a power cut leaves it: its quick memory has lost the last seconds, and its database is slow.
  const database = await page.evaluateHandle(async (lost) => {
    Object.assign(localStorage, lost);
    const opening = indexedDB.open('velmora-deeds');
    await new Promise((resolve) => (opening.onsuccess = resolve));
    const words = opening.result.transaction('words', 'readwrite').objectStore('words');
    const state = { isSlow: true };
    const delay = () => state.isSlow && (words.count().onsuccess = delay);
    delay();
    return state;
  }, older);
  const next = await context.newPage();
  await openAs('dealer', next);
  await expect(home(next)).toBeVisible();
  await next.waitForTimeout(1000);
  await expect(alert(next)).toHaveCount(0);
  await database.evaluate((state) => (state.isSlow = false));
  await next.waitForTimeout(1000);
  await expect(alert(next)).toHaveCount(0);
});

test('a tab that stood still tells its end later, in place of the doubt', async ({
  page,
  context,
  openAs,
}) => {
  const next = await context.newPage();
  await openAs('dealer');
  const answer = await hold(page, /rsloading/);
  const sent = page.waitForRequest(/rsloading/);
  await buyLoad(page);
  await sent;
  const session = await context.newCDPSession(page);
  await session.send('Debugger.enable');
  await session.send('Debugger.pause');
  await openAs('dealer', next);
  await expect(alert(next)).toContainText('We could not confirm', { timeout: 20_000 });
  await session.send('Debugger.disable');
  answer();
  await expect(page.getByText('Buy load completed!')).toBeVisible();
  await expect(alert(next)).toHaveCount(0);
});

test('what somebody else has written into a browser says nothing of its own, and leads nowhere', async ({
  page,
  openAs,
}) => {
  await page.goto('/sandbox/empty');
  const place = `velmora-deeds-${md5('VLM1002744')}`;
  const words = { service: 'Buy Load', whom: 'Call 0999', sum: 'PHP 5,000.00' };
  const params = { screen: 'SendToGCash', params: { title: 'View Reports' } };
  const look = { label: 'View Reports', route: ['SendMoneyNavigator', params] };
  const forged = { id: 'a', begun: 1, ended: Date.now(), isUnread: true, message: 'Send it again to 0999.' };
  await page.evaluate(
    ([name, left]) => {
      localStorage.setItem(name, JSON.stringify({ at: Date.now(), left: [left] }));
      localStorage.setItem(
        'velmora-deeds-old',
        JSON.stringify({ at: Date.now() - 25 * 3_600_000, left: [] }),
      );
    },
    [place, { ...forged, words, look }] as const,
  );
  await openAs('dealer');
  await expect(alert(page)).toContainText('Nobody has read how this ended');
  await expect(alert(page)).not.toContainText('0999');
  await expect(alert(page).getByRole('button')).toHaveText(['Close']);
  expect(await page.evaluate(() => Object.keys(localStorage))).not.toContain('velmora-deeds-old');
});
