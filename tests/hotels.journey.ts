import type { Browser, BrowserContext, Page, Route } from '@playwright/test';

import {
  answerRepeat,
  button,
  choose,
  comeBack,
  expect,
  expectNotice,
  field,
  fill,
  home,
  logOut,
  password,
  savedText,
  signIn,
  test,
  type Sandbox,
} from './fixtures';

const card = {
  'Card Holder Name': 'MARIA SANTOS',
  'Card Number': '4111 1111 1111 1111',
  CVV: '123',
  MM: '12',
  YYYY: '2031',
};
/** It is charged without the bank's page. */
const atOnce = { ...card, 'Card Number': '5500 0000 0000 0004' };

const picture = {
  name: 'house.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
    'base64',
  ),
};

async function search(page: Page, location: string) {
  await field(page, 'Search Location').fill(location);
  await page.getByLabel('Check-In', { exact: true }).fill('2031-02-01');
  await page.getByLabel('Check-Out', { exact: true }).fill('2031-02-04');
  await button(page, 'Search').click();
}

/** Marks two rooms for three nights, down to the summary. */
async function chooseRooms(page: Page) {
  await button(page, 'Hotel').first().click();
  await button(page, 'Booking').click();
  await search(page, 'el nido');
  await button(page, 'Casa Bughaw').click();
  await button(page, 'Select Room').click();
  for (let count = 0; count < 2; count++) await button(page, 'Select').first().dblclick();
  await expect(page.getByText('PHP 16,797.00')).toBeVisible();
  await button(page, 'BOOK NOW').click();
}

/** Books them. Their payment follows. */
async function bookRooms(page: Page) {
  await chooseRooms(page);
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Book Now').click();
}

/** Books them, and fills in the card that pays. */
async function book(page: Page, details = card) {
  await bookRooms(page);
  await expect(page.getByRole('heading', { name: 'Credit Card Information' })).toBeVisible();
  await fill(page, details);
}

/** The same, and pays. The answer takes its time, in milliseconds. */
async function bookAndWait(page: Page, sandbox: Sandbox, late: number) {
  await book(page);
  await sandbox.rule({ match: 'pay-via-creditcard', late });
  await button(page, 'Pay Now').click();
  await expect.poll(() => sandbox.sent('pay-via-creditcard')).toHaveLength(1);
}

/** Gives the page on which the card's holder answers for the payment. */
async function payNow(page: Page, context: BrowserContext) {
  const opened = context.waitForEvent('page');
  await button(page, 'Pay Now').dblclick();
  return opened;
}

/** On another phone. */
async function openHistory(browser: Browser, openAs: (username: string, tab: Page) => Promise<void>) {
  const other = await (await browser.newContext()).newPage();
  await openAs('dealer', other);
  await button(other, 'Hotel').first().click();
  await button(other, 'History').click();
  await expect(other.getByText('SUCCESS')).toBeVisible();
  return other;
}

/** Goes where the notice of a payment leads that isn't over yet. */
async function openStay(page: Page) {
  await expect(page.getByRole('alertdialog')).toContainText(
    'Your card payment has begun. To finish it, open your stay in the history.',
  );
  await button(page, 'Transaction History').click();
  await page.getByRole('button', { name: /^Pay SOLVANO/ }).click();
}

async function answer(payment: Page, name: 'Authorise' | 'Refuse') {
  await button(payment, name).click();
  await expect(payment.getByText('Please go back to Solvano.')).toBeVisible();
}

test('a guest books two rooms, and is charged what every page has said', async ({
  page,
  context,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await chooseRooms(page);
  await expect(page.getByText('Sea View, Garden Family')).toBeVisible();
  await expect(page.getByText('PHP 16,797.00')).toBeVisible();
  await button(page, 'Book Now').click();
  await expect(page.getByText('This field is required.')).toBeVisible();
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Book Now').dblclick();
  await expect(page.getByRole('heading', { name: 'Credit Card Information' })).toBeVisible();
  await expect(page.getByText('Casa Bughaw\nFeb 01, 2031 - Feb 04, 2031')).toBeVisible();
  // No other page says that the stay is booked: a Back that comes too soon leaves it open.
  await page.goBack();
  await expect(page.getByText('PHP 16,797.00').last()).toBeVisible();
  expect(await sandbox.sent('book_hotel')).toEqual([
    {
      ip_address: '127.0.0.1',
      client_regcode: 'VLM1002744',
      property_id: 104,
      room_id: '1006|^@^|1007',
      owner_regcode: 'VLM40716',
      client_email: 'maria.santos@example.com',
      client_mobile: '09175550101',
      special_instruction: '',
      date_booked: expect.stringMatching(/^\d{4}-\d\d-\d\d \d\d:\d\d [AP]M$/),
      price: '16797.00',
      datetime_from: '2031-02-01',
      datetime_to: '2031-02-04',
      adult: 1,
      children: 0,
      transaction_no: expect.stringMatching(/^SOLVANOVLM1002744\d{10}$/),
    },
  ]);

  await button(page, 'Pay Now').click();
  await expect(page.getByText('This field is required.')).toHaveCount(5);
  await fill(page, card);
  await answer(await payNow(page, context), 'Refuse');
  await comeBack(page);
  await expect(page.getByText('Your last payment was refused')).toBeVisible();
  await fill(page, card);
  await answer(await payNow(page, context), 'Authorise');
  await comeBack(page);
  await expect(page.getByRole('dialog')).toContainText('Successfully Confirmed Booking!');
  const parties = { regcode_owner: 'VLM40716', regcode_client: 'VLM1002744' };
  expect((await sandbox.sent('create-creditcard-info')).at(-1)).toEqual({
    ...{ ...parties, price: '16797.00' },
    ...{ cardholder_name: 'MARIA SANTOS', expiry_month: '12', expiry_year: '2031' },
  });
  expect((await sandbox.sent('pay-via-creditcard')).at(-1)).toEqual({
    ...{ ...parties, amount: '16797.00', payment_method_id: expect.any(String) },
  });
  expect(await savedText(page)).not.toMatch(/4111|"123"/);
  await button(page, 'Confirm').click();

  await button(page, 'Hotel').first().click();
  await button(page, 'History').click();
  await expect(page.getByText('16,797.00')).toBeVisible();
  await expect(page.getByText('SUCCESS')).toHaveCount(2);
  expect(await sandbox.moves()).toBe(1);
});

test('a card payment opens no page that is not encrypted', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await book(page);
  const payment = { id: 'pr-1', actions: [{ url: 'http://pay.example.com/' }] };
  await sandbox.rule({ match: 'pay-via-creditcard', body: JSON.stringify({ data: payment }) });
  await button(page, 'Pay Now').click();
  await expectNotice(page, 'The payment page can’t be opened.');
});

test.describe('abroad', () => {
  test.use({ timezoneId: 'America/Los_Angeles' });
  test('a stay begins today in Manila or later, also on a form that stayed open', async ({
    page,
    openAs,
  }) => {
    await page.clock.setSystemTime('2031-01-31T17:00Z');
    await openAs('dealer');
    await button(page, 'Hotel').first().click();
    await button(page, 'Booking').click();
    const checkIn = page.getByLabel('Check-In', { exact: true });
    await checkIn.fill('2031-01-31');
    await checkIn.blur();
    await expect(checkIn).toHaveValue('');
    await checkIn.fill('2031-02-01');
    await page.getByLabel('Check-Out', { exact: true }).fill('2031-02-04');
    await field(page, 'Search Location').fill('el nido');
    await expect(checkIn).toHaveValue('2031-02-01');
    await page.clock.setSystemTime('2031-02-01T17:00Z');
    await button(page, 'Search').click();
    await expect(page.getByText('This day has passed.')).toBeVisible();
  });
});

test('a property has no rooms only once its server says so', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await button(page, 'Hotel').first().click();
  await button(page, 'Booking').click();
  await search(page, 'el nido');
  await button(page, 'Casa Bughaw').click();
  await sandbox.rule({ match: 'fetch_rooms', delay: 2000 });
  await button(page, 'Select Room').click();
  await page.waitForTimeout(1000);
  expect(await page.getByText('No record yet').count()).toBe(0);
  await expect(button(page, 'Select').first()).toBeVisible();
});

test('who has paid is never asked to pay again', async ({ page, context, sandbox, openAs }) => {
  await openAs('dealer');
  await book(page);
  await answer(await payNow(page, context), 'Authorise');
  // The app is closed while the browser is open, and the first try to confirm the stay gets lost.
  await expect.poll(() => savedText(page)).toContain('pr-');
  await page.goto('/');
  await sandbox.rule({ match: 'change-transaction-status', drop: 'before' });
  await openStay(page);
  await expect(page.getByRole('alertdialog')).toContainText('we could not confirm your stay yet');
  await button(page, 'Close').click();
  await button(page, 'Pay Now').click();
  await expect(page.getByRole('dialog')).toContainText('Your stay is confirmed.');
  expect(await sandbox.sent('pay-via-creditcard')).toHaveLength(1);
  expect(await sandbox.moves()).toBe(1);

  await button(page, 'Confirm').click();
  await button(page, 'Hotel').first().click();
  await button(page, 'History').click();
  await expect(page.getByText('SUCCESS')).toHaveCount(2);
  await expect.poll(() => savedText(page)).not.toContain('pr-');
});

test('who goes back to the app in another tab finds the stay confirmed, and pays nothing more', async ({
  page,
  context,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await book(page);
  const payment = await payNow(page, context);
  const next = await context.newPage();
  await page.close();
  await answer(payment, 'Authorise');
  await openAs('dealer', next);
  await openStay(next);
  await expect(next.getByRole('dialog')).toContainText('Your stay is confirmed.');
  expect(await sandbox.sent('pay-via-creditcard')).toHaveLength(1);
});

test('a stay is paid once, though two phones ask for its card', async ({
  page,
  context,
  browser,
  sandbox,
  openAs,
}) => {
  const other = await openHistory(browser, openAs);
  await openAs('dealer');
  await book(page);
  await comeBack(other);
  await other.getByRole('button', { name: /^Pay SOLVANO/ }).click();
  await fill(other, card);
  await answer(await payNow(page, context), 'Authorise');
  await comeBack(page);
  await expect(page.getByRole('dialog')).toContainText('Your stay is confirmed.');
  await button(other, 'Pay Now').click();
  await expect(other.getByRole('dialog')).toContainText('Successfully Confirmed Booking!');
  expect(await sandbox.sent('pay-via-creditcard')).toHaveLength(1);
});

test('who has left the bank’s page, and paid on another phone, is not sent there again', async ({
  page,
  context,
  browser,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await book(page);
  await payNow(page, context);
  await comeBack(page);
  await expect(page.getByText('Your bank has not confirmed your last payment yet.')).toBeVisible();
  const other = await openHistory(browser, openAs);
  await other.getByRole('button', { name: /^Pay SOLVANO/ }).click();
  await fill(other, atOnce);
  await button(other, 'Pay Now').click();
  await expect(other.getByRole('dialog')).toContainText('Your stay is confirmed.');
  await expect(page.getByRole('dialog')).toContainText('Successfully Confirmed Booking!');
  expect(context.pages()).toHaveLength(2);
  expect(await sandbox.moves()).toBe(1);
});

for (const { isPaid, title, payments } of [
  { isPaid: false, title: 'is charged on that one', payments: 2 },
  { isPaid: true, title: 'pays nothing more once the last payment is authorised', payments: 1 },
]) {
  test(`who enters another card is asked first, and ${title}`, async ({ page, context, sandbox, openAs }) => {
    await openAs('dealer');
    await book(page);
    const payment = await payNow(page, context);
    await comeBack(page);
    await fill(page, atOnce);
    await button(page, 'Pay Now').click();
    const question = page.getByRole('alertdialog', { name: 'Do it once more?' });
    await expect(question).toContainText('Your card payment has begun.');
    // The question goes by itself as soon as the bank is through.
    if (isPaid) await answer(payment, 'Authorise');
    else await button(page, 'Yes, once more').click();
    await expect(page.getByRole('dialog')).toContainText('Your stay is confirmed.');
    expect(await sandbox.sent('pay-via-creditcard')).toHaveLength(payments);
    expect(await sandbox.moves()).toBe(1);
  });
}

for (const { what, rule, told } of [
  { what: 'can’t be had', rule: { drop: 'before' }, told: 'Network request failed' },
  { what: 'has a fault', rule: { status: 502 }, told: 'Nothing was charged' },
] as const) {
  test(`a guest whose history ${what} is told so, and pays all the same`, async ({
    page,
    context,
    sandbox,
    openAs,
  }) => {
    await openAs('dealer');
    await book(page);
    await sandbox.rule({ match: 'get_transaction_history', ...rule, times: 99 });
    await fill(page, card);
    await button(page, 'Pay Now').click();
    await expectNotice(page, told);
    await expect(page.getByText('We could not find out yet whether this stay is paid.')).toBeVisible();
    expect(await sandbox.sent('pay-via-creditcard')).toEqual([]);
    await payNow(page, context);
  });
}

test('a stay whose bank takes its time is charged once, and asks for no other card', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  const older = page.waitForRequest(/get_transaction_history/);
  await sandbox.rule({ match: 'get_transaction_history', late: 9000 });
  await book(page, atOnce);
  const says = (status: string) => ({
    match: 'check-request-payment',
    body: `{"data":{"status":"${status}"}}`,
  });
  await sandbox.rule({ ...says('PENDING'), times: 2 });
  await button(page, 'Pay Now').click();
  await expect(page.getByText('Your card payment is still being processed.')).toBeVisible();
  await button(page, 'Pay Now').click();
  await expect(page.getByText('Your card payment is still being processed.')).toBeVisible();
  await expect(page.getByText('This field is required.')).toHaveCount(0);
  // Whatever stands in the form, and whatever the bank says now: the next tap was to charge nothing.
  await fill(page, card);
  await sandbox.rule(says('FAILED'));
  await button(page, 'Pay Now').click();
  await expect(page.getByText('Your last payment was refused')).toBeVisible();
  expect(await sandbox.sent('pay-via-creditcard')).toHaveLength(1);
  await sandbox.rule({ match: 'check-request-payment', late: 3000 });
  for (let time = 0; time < 2; time++) await comeBack(page);
  const confirmation = page.getByRole('dialog').getByText('Your stay is confirmed.');
  await expect(confirmation).toBeVisible();
  // What the bank was asked first, and the history before the payment, is answered last.
  await (await older).response();
  await page.waitForTimeout(500);
  await expect(confirmation).toBeVisible();
  expect(await sandbox.sent('change-transaction-status')).toHaveLength(1);
  expect(await sandbox.moves()).toBe(1);
});

test('what the bank has said of a payment is not forgotten once it can’t be asked', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await book(page, atOnce);
  const asked = { match: 'check-request-payment' };
  await sandbox.rule({ ...asked, status: 503 });
  await button(page, 'Pay Now').click();
  await expect(page.getByText('We could not find out yet whether this stay is paid.')).toBeVisible();
  await fill(page, atOnce);
  await sandbox.rule({ ...asked, body: '{"data":{"status":"PENDING"}}' });
  await sandbox.rule({ ...asked, status: 503 });
  await button(page, 'Pay Now').click();
  await answerRepeat(page, 'Your card payment has begun.', 'Yes, once more');
  await expect(page.getByText('Your card payment is still being processed.')).toBeVisible();
  await button(page, 'Pay Now').click();
  await expect(page.getByRole('dialog')).toContainText('Your stay is confirmed.');
  expect(await sandbox.moves()).toBe(1);
});

for (const { when, isThrough } of [
  { when: 'while its guest is asked about it', isThrough: true },
  { when: 'only after its guest has wanted another and left', isThrough: false },
]) {
  test(`a payment that gets through ${when} is not made again`, async ({ page, sandbox, openAs }) => {
    await openAs('dealer');
    await book(page, atOnce);
    await sandbox.rule({ match: 'pay-via-creditcard', late: 8000 });
    await button(page, 'Pay Now').click();
    await expect.poll(() => sandbox.sent('pay-via-creditcard')).toHaveLength(1);
    await page.goBack();
    await button(page, 'History').click();
    await page.getByRole('button', { name: /^Pay SOLVANO/ }).click();
    await fill(page, atOnce);
    await button(page, 'Pay Now').click();
    const alert = page.getByRole('alertdialog');
    await expect(alert).toContainText('This is still being done.');
    if (isThrough) {
      await expect(alert).toContainText('Your card payment has begun.');
      await button(page, 'Yes, once more').click();
      await expect.poll(() => sandbox.sent('change-transaction-status')).toHaveLength(1);
    } else {
      await sandbox.rule({ match: 'get_transaction_history', late: 8000 });
      await button(page, 'Yes, once more').click();
      await page.goBack();
      await expect(alert).toContainText('Your card payment has begun.');
      await button(page, 'Close').click();
      await expect(alert).toContainText('Nothing was charged, since this stay is paid');
    }
    expect(await sandbox.moves()).toBe(1);
  });
}

test('the stays of a guest stay in sight, though the line is gone on the way back', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await button(page, 'Hotel').first().click();
  await button(page, 'History').click();
  await expect(page.getByText('SUCCESS')).toBeVisible();
  await sandbox.rule({ match: 'get_transaction_history', drop: 'before' });
  await comeBack(page);
  await expect.poll(() => sandbox.sent('get_transaction_history')).toHaveLength(2);
  await page.waitForTimeout(500);
  await expect(page.getByText('SUCCESS')).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('a booking that is refused asks for no card, and one that is not paid waits in the history', async ({
  page,
  context,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await chooseRooms(page);
  await field(page, 'Transaction Password').fill('wrong');
  await button(page, 'Book Now').click();
  await expectNotice(page, 'INVALID TRANSACTION PASSWORD');
  await field(page, 'Transaction Password').fill(password);
  await sandbox.rule({ match: 'book_hotel', body: '{"code":200,"data":{"S":0,"M":"The rooms are taken"}}' });
  await button(page, 'Book Now').click();
  await expectNotice(page, 'The rooms are taken');
  await button(page, 'Book Now').click();
  await button(page, 'Pay Later').click();
  await expect(home(page)).toBeVisible();

  await button(page, 'Hotel').first().click();
  await button(page, 'History').click();
  await page.getByText('Pay', { exact: true }).click();
  // On a small phone, too, the guest reads first how the payment stands.
  await page.setViewportSize({ width: 320, height: 568 });
  await fill(page, card);
  const first = await payNow(page, context);
  await comeBack(page);
  await expect(page.getByText('Your bank has not confirmed your last payment yet.')).toBeInViewport({
    ratio: 1,
  });
  const again = await payNow(page, context);
  await expect(again).toHaveURL(first.url());
  expect(await sandbox.sent('pay-via-creditcard')).toHaveLength(1);
  await answer(again, 'Refuse');
  await comeBack(page);
  await expect(page.getByText('Your last payment was refused')).toBeVisible();

  await fill(page, card);
  await answer(await payNow(page, context), 'Authorise');
  // One that nobody can ask about hides no other that is paid.
  await sandbox.rule({ match: 'check-request-payment', drop: 'before' });
  await comeBack(page);
  await expect(page.getByRole('dialog')).toContainText('Your stay is confirmed.');
  expect(await sandbox.moves()).toBe(1);
});

test('each stay keeps its own payment, though another one is paid meanwhile', async ({
  page,
  context,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await bookAndWait(page, sandbox, 12_000);
  for (let step = 0; step < 2; step++) await page.goBack();

  await bookRooms(page);
  await answerRepeat(page, 'done this already', 'Yes, once more');
  await fill(page, card);
  const second = await payNow(page, context);
  // The first one's answer comes between the second one's start and its end.
  await expect(page.getByRole('alertdialog')).toContainText('Your card payment has begun.');
  await button(page, 'Close').click();
  await answer(second, 'Authorise');
  await comeBack(page);
  await expect(page.getByRole('dialog')).toContainText('Your stay is confirmed.');
  await button(page, 'Confirm').click();
  await button(page, 'Hotel').first().click();
  await button(page, 'History').click();
  await page.getByRole('button', { name: /^Pay SOLVANO/ }).click();
  await answer(await payNow(page, context), 'Authorise');
  await comeBack(page);
  await expect(page.getByRole('dialog')).toContainText('Your stay is confirmed.');
  expect(await sandbox.sent('pay-via-creditcard')).toHaveLength(2);
  expect(await sandbox.moves()).toBe(2);
});

test('the end of a card payment leaves the next guest’s search alone', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await bookAndWait(page, sandbox, 6000);
  await page.goBack();
  await button(page, 'Booking').click();
  await search(page, 'el nido');
  await expect(page.getByRole('alertdialog')).toContainText('Your card payment has begun.');
  await button(page, 'Close').click();
  await expect(button(page, 'Casa Bughaw')).toBeVisible();
});

test('a stay that was paid is confirmed, though its guest leaves while the app still asks', async ({
  page,
  context,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await book(page);
  await answer(await payNow(page, context), 'Authorise');
  await sandbox.rule({
    match: 'check-request-payment',
    body: '{"data":{"status":"SUCCEEDED"}}',
    delay: 2000,
  });
  await comeBack(page);
  await page.goBack();
  await expect(button(page, 'Booking')).toBeVisible();
  await expect(page.getByRole('alertdialog')).toContainText('Successfully Confirmed Booking!');
});

test('who leaves before the bank is through hears how to finish, and finds the stay confirmed without a tap', async ({
  page,
  context,
  openAs,
}) => {
  await openAs('dealer');
  await book(page);
  const payment = await payNow(page, context);
  await comeBack(page);
  await button(page, 'Pay Later').click();
  await openStay(page);
  await expect(page.getByText('Your bank has not confirmed your last payment yet.')).toBeVisible();
  await answer(payment, 'Authorise');
  await expect(page.getByRole('dialog')).toContainText('Your stay is confirmed.');
});

test('who leaves a card payment under way finds it again, and pays once', async ({
  page,
  context,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  // Its answer comes when the guest has signed out.
  const paid = page.waitForResponse(/pay-via-creditcard/);
  await bookAndWait(page, sandbox, 6000);
  for (let step = 0; step < 2; step++) await page.goBack();
  await logOut(page);
  await paid;
  await signIn(page, 'dealer');
  await openStay(page);
  await answer(await payNow(page, context), 'Authorise');

  // The app is closed while it asks whether that was enough, and opens there again.
  await sandbox.rule({ match: 'check-request-payment', late: 60_000 });
  const checked = page.waitForRequest(/check-request-payment/);
  await comeBack(page);
  await checked;
  await page.reload();
  await expect(page.getByRole('dialog')).toContainText('Your stay is confirmed.');
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  expect(await sandbox.sent('pay-via-creditcard')).toHaveLength(1);
  expect(await sandbox.moves()).toBe(1);
});

test('“Pay Now” does what its guest had read, though the page finds out more meanwhile', async ({
  page,
  sandbox,
  openAs,
}) => {
  const match = 'check-request-payment';
  await openAs('dealer');
  await book(page, atOnce);
  await sandbox.rule({ match, body: '{"data":{"status":"PENDING"}}' });
  await sandbox.rule({ match, body: '{"data":{"status":"FAILED"}}', times: 9 });
  await button(page, 'Pay Now').click();
  await expect(page.getByText('“Pay Now” charges nothing more.')).toBeVisible();
  await fill(page, atOnce);

  // The page looks by itself, and hears of the refusal while the tap still waits for its answer.
  const asked: Route[] = [];
  await page.route(new RegExp(match), (route) => void asked.push(route));
  await expect.poll(() => asked.length).toBe(1);
  await button(page, 'Pay Now').click();
  await expect.poll(() => asked.length).toBe(2);
  await asked[0]?.continue();
  await page.waitForTimeout(500);
  // Nothing on the page says so yet.
  await page.keyboard.press('Enter');
  await asked[1]?.continue();
  await expect(page.getByText('Your last payment was refused')).toBeVisible();
  await page.waitForTimeout(500);
  expect(await sandbox.sent('create-creditcard-info')).toHaveLength(1);
});

test('a card payment whose answer was lost stays in doubt on its page, and no single tap repeats it', async ({
  page,
  context,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await book(page);
  await answer(await payNow(page, context), 'Refuse');
  await comeBack(page);
  await expect(page.getByText('Your last payment was refused')).toBeVisible();
  await fill(page, atOnce);
  await sandbox.rule({ match: 'pay-via-creditcard', drop: 'after' });
  await button(page, 'Pay Now').dblclick();
  await expect(page.getByRole('alertdialog')).toContainText('whether your card payment has begun');
  await button(page, 'Close').click();
  // The guest has asked the bank, and the one that was refused before says nothing of this one.
  const checked = page.waitForResponse(/check-request-payment/);
  await comeBack(page);
  await checked;
  await expect(page.getByText('We could not find out yet whether this stay is paid.')).toBeVisible();
  // Days later, too: it is the same stay.
  await page.clock.setSystemTime(Date.now() + 3 * 24 * 60 * 60_000);
  await button(page, 'Pay Now').click();
  await answerRepeat(page, 'make sure that your card was not charged');
  expect(await sandbox.moves()).toBe(1);
});

for (const { drop, booked } of [
  { drop: 'before', booked: 1 },
  { drop: 'after', booked: 2 },
] as const) {
  test(`a connection cut ${drop} a stay was booked leads to the history`, async ({
    page,
    sandbox,
    openAs,
  }) => {
    await openAs('dealer');
    await sandbox.rule({ match: 'book_hotel', drop });
    await bookRooms(page);
    const alert = page.getByRole('alertdialog');
    await expect(alert).toContainText('could not confirm whether your stay was booked');
    await alert.getByRole('button', { name: 'Transaction History' }).click();
    await expect(page.getByText(/^SOLVANOVLM/)).toHaveCount(booked);
    expect(await sandbox.sent('book_hotel')).toHaveLength(1);
  });
}

async function choosePicture(page: Page) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Upload Image').click();
  await (await chooser).setFiles(picture);
}

test('an owner offers a property with a room, which a guest finds', async ({
  page,
  context,
  sandbox,
  openAs,
}) => {
  await openAs('center');
  await button(page, 'Hotel').first().click();
  await button(page, 'Owner').click();
  await button(page, 'Properties: 1').click();
  await button(page, 'Add').click();
  // The map is left while it zooms.
  await button(page, 'Zoom in').click();
  await page.goBack();
  await button(page, 'Add').click();
  await button(page, 'Save').click();
  await expect(page.getByText('This field is required.')).toHaveCount(4);
  await choosePicture(page);
  await choose(page, 'Select Type', 'Stay');
  await fill(page, { 'Property Name': 'Bahay Pawikan', Location: 'nowhere' });
  const marker = page.getByTitle('Your property');
  await expect(page.getByText('No place found.')).toBeVisible();
  await marker.dragTo(page.getByRole('button', { name: 'Zoom in' }));
  await expect(page.getByText('No place found.')).toHaveCount(0);
  await fill(page, { Location: 'session baguio' });
  // Nobody knows yet where it lies: it would be filed somewhere else.
  await sandbox.rule({ match: 'place/details', drop: 'before' });
  await button(page, 'Session Road, Baguio, Philippines').click();
  await button(page, 'OK').click();
  await button(page, 'Save').click();
  await expect(page.getByText('Please choose a place from the list, or drag the marker')).toBeVisible();
  await button(page, 'Session Road, Baguio, Philippines').click();
  await marker.dragTo(page.getByRole('button', { name: 'Zoom in' }));
  await button(page, 'Save').click();
  await expect(page.getByRole('alertdialog')).toContainText('Property successfully added!');
  await button(page, 'Okay').click();
  const [added] = await sandbox.sent('add_property');
  const stored = expect.stringMatching(/^http.*\/src\/files\/hotels\/[\w-]+\.png$/);
  expect(added).toEqual({
    property_name: 'Bahay Pawikan',
    property_location: 'Session Road Baguio',
    property_landmark: '',
    property_type: 'Stay',
    property_ratings: '0',
    property_image: stored,
    regcode_owner: 'VLM40716',
    latitude: expect.any(Number),
    longitude: expect.any(Number),
  });
  expect(added).not.toMatchObject({ latitude: 16.4124 });

  await button(page, 'Bahay Pawikan').click();
  await button(page, 'Edit Property').click();
  await field(page, 'Location').fill('');
  await button(page, 'Save').click();
  await expect(page.getByText('This field is required.')).toBeVisible();
  await page.goBack();
  await page.getByRole('link', { name: 'New' }).click();
  await choosePicture(page);
  await fill(page, { 'Room Name': 'Loft', 'Room Capacity': '2-3', 'Price per night': '990.50' });
  await page.getByRole('checkbox', { name: 'Room is Available' }).click();
  await button(page, 'Save').click();
  await button(page, 'Okay').click();
  await expect(page.getByText('PHP 990.50')).toBeVisible();
  await button(page, 'Loft').click();
  await button(page, 'Edit Room').click();
  await fill(page, { 'Price per night': '0.99', Quantity: '0' });
  await button(page, 'Save').click();
  await expect(page.getByText('A night costs at least PHP 1.00.')).toBeVisible();
  await expect(page.getByText('At least one guest must fit in.')).toBeVisible();
  await fill(page, { 'Price per night': '1000', Quantity: '3' });
  // Whoever saves the same changes twice harms nobody.
  await sandbox.rule({ match: 'edit_room', drop: 'after' });
  await button(page, 'Save').click();
  await expect(page.getByRole('alertdialog')).toContainText('Please save them once more.');
  await button(page, 'Close').click();
  await button(page, 'Save').click();
  await expect(page.getByText('PHP 1,000.00').first()).toBeVisible();
  const loft = { room_name: 'Loft', room_image: stored, service_fee: '15', inclusion: 'test' };
  expect(await sandbox.sent('add_room')).toEqual([
    {
      ...{ ...loft, property_id: expect.any(Number), room_status: '1' },
      ...{ room_price: '990.50', room_availability: 1, room_quantity: '2-3' },
    },
  ]);
  const changed = {
    ...{ ...loft, id: expect.any(Number), room_status: 1 },
    ...{ room_price: '1000', room_availability: '3', room_quantity: '3' },
  };
  expect(await sandbox.sent('edit_room')).toEqual([changed, changed]);

  await button(page, 'Go back').last().click();
  await button(page, 'Add').click();
  await choosePicture(page);
  await fill(page, { 'Room Name': 'Attic', 'Room Capacity': '2', 'Price per night': '1,800/night' });
  await sandbox.rule({ match: 'add_room', drop: 'after' });
  await button(page, 'Save').click();
  await button(page, 'View Properties').click();
  await expect(button(page, 'Bahay Pawikan').last()).toBeVisible();
  await page.goBack();
  await expect(field(page, 'Room Name')).toHaveValue('Attic');
  await button(page, 'Save').click();
  await answerRepeat(page, 'whether your room was saved');
  await button(page, 'Go back').click();
  await expect(page.getByText('Attic')).toHaveCount(1);

  const guest = await context.newPage();
  await openAs('dealer', guest);
  await button(guest, 'Hotel').first().click();
  await button(guest, 'Booking').click();
  await search(guest, 'Baguio');
  await button(guest, 'Bahay Pawikan').click();
  await expect(guest.getByText('PHP 3,000.00')).toBeVisible();
});

test('guest and owner write to each other', async ({ page, context, sandbox, openAs }) => {
  await openAs('center');
  await button(page, 'Hotel').first().click();
  await button(page, 'Booking').click();
  await search(page, 'cebu');
  await button(page, 'Hotel Sinag').click();
  // Its owner has others, of which guests say other things.
  await expect(page.getByText('Like family')).toBeVisible();
  await expect(page.getByText('Quiet and clean')).toHaveCount(0);
  await button(page, 'Select Room').click();
  await button(page, 'Chat with the owner').click();
  await sandbox.rule({ match: '/chats/', drop: 'after' });
  await field(page, 'Enter message').fill('Is breakfast included?');
  await button(page, 'Send').click();
  await expectNotice(page, 'We could not confirm that your message was sent.');
  await expect(field(page, 'Enter message')).toHaveValue('Is breakfast included?');
  await button(page, 'Send').click();
  await expect(field(page, 'Enter message')).toHaveValue('');
  for (let count = 0; count < 2; count++) {
    await field(page, 'Enter message').fill('Hello?');
    await button(page, 'Send').click();
  }

  const owner = await context.newPage();
  await openAs('dealer', owner);
  await button(owner, 'Hotel').first().click();
  await button(owner, 'Chat').click();
  // Two guests asked about the same property.
  await expect(owner.getByText('Good day! Is there a place to park a van?')).toBeVisible();
  const conversation = owner.getByRole('button').filter({ hasText: 'Hello?' });
  await expect(conversation).toContainText('RAMON GARCIA VILLANUEVA');
  await expect(conversation.getByText('3', { exact: true })).toBeVisible();
  await conversation.click();
  await expect(owner.getByText('Is there a place to park a van?')).toBeHidden();
  await sandbox.rule({ match: '/chats/', drop: 'after' });
  await field(owner, 'Enter message').fill('It is, from six.');
  await button(owner, 'Send').click();
  await expectNotice(owner, 'We could not confirm that your message was sent.');
  await button(owner, 'Send').click();
  await expect(field(owner, 'Enter message')).toHaveValue('');
  await owner.goBack();
  await expect(owner.getByRole('button').filter({ hasText: 'You: It is' })).toHaveText(
    /You: It is, from six\.$/,
  );
  await expect(page.getByText('It is, from six.')).toBeVisible({ timeout: 25_000 });
  await expect(page.getByText('It is, from six.')).toHaveCount(1);
  await expect(page.getByText('Is breakfast included?')).toHaveCount(1);
  await expect(page.getByText('Hello?')).toHaveCount(2);
  await page.getByRole('button', { name: 'Go back' }).click();
});

test('a browser that loads the page anew opens the same step, with what was chosen and typed', async ({
  page,
  openAs,
}) => {
  await openAs('dealer');
  await chooseRooms(page);
  const instruction = field(page, 'Special Instruction (Optional)');
  await instruction.fill('Late');
  await page.reload();
  await expect(instruction).toHaveValue('Late');
  await expect(page.getByText('PHP 16,797.00')).toBeVisible();
  await page.goBack();
  await button(page, 'Chat with the owner').click();
  await field(page, 'Enter message').fill('Is there a');
  await page.reload();
  await expect(field(page, 'Enter message')).toHaveValue('Is there a');
  await page.goBack();

  for (let step = 0; step < 4; step++) await page.goBack();
  await button(page, 'Owner').click();
  await page.getByRole('button', { name: /^Properties: / }).click();
  await button(page, 'Add').click();
  await field(page, 'Property Name').fill('Bahay Pawikan');
  await page.reload();
  await expect(field(page, 'Property Name')).toHaveValue('Bahay Pawikan');
});

test('Back leads from every step to the one before', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await button(page, 'Hotel').first().click();
  const heading = (name: string) => expect(page.getByRole('heading', { name, exact: true })).toBeVisible();
  const back = () => page.goBack();

  await button(page, 'Owner').click();
  await page.getByRole('link', { name: 'See all' }).click();
  await button(page, 'Hotel Sinag').click();
  await button(page, 'Edit Property').click();
  await heading('Edit Property Information');
  await back();
  await page.getByRole('link', { name: 'See all' }).click();
  await button(page, 'Details').first().click();
  await button(page, 'Edit Room').click();
  await heading('Edit Room Information');
  await back();
  await expect(button(page, 'Edit Room')).toBeVisible();
  await back();
  await heading('My Rooms');
  await button(page, 'Add').click();
  await heading('New Room Information');
  await back();
  await expect(button(page, 'Edit Property')).toBeVisible();
  await back();
  await heading('My Properties');
  await button(page, 'Add').click();
  await back();
  await heading('My Properties');
  await sandbox.rule({ match: 'dashboard', delay: 5000 });
  await back();
  await heading('Dashboard');
  await expect(page.getByLabel('Properties: 3')).toBeVisible({ timeout: 3000 });
  await back();

  await button(page, 'History').click();
  await back();
  await button(page, 'Booking').click();
  await search(page, 'el nido');
  await button(page, 'Casa Bughaw').click();
  await button(page, 'Select Room').click();
  await button(page, 'Details').first().click();
  await back();
  await heading('Available Rooms');
  await button(page, 'Chat with the owner').click();
  await back();
  await heading('Available Rooms');
  await back();
  await expect(button(page, 'Select Room')).toBeVisible();
  await back();
  await heading('Available Hotels');
  await back();
  await expect(field(page, 'Search Location')).toHaveValue('');
  await back();
  await heading('Services Offered');
  await back();
  await expect(home(page)).toBeVisible();
});

test('the sample booking is a walk without consequences', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await button(page, 'All Services').click();
  await page.getByRole('searchbox').fill('AirBNB');
  await button(page, 'AirBNB').last().click();
  await button(page, 'Near Me').click();
  await button(page, 'SUBMIT').click();
  await expect(page.getByText('Wed, Jul 06 test')).toBeVisible();
  await button(page, 'Search').click();
  await button(page, 'Hotel Amihan').click();
  await page.getByRole('button', { name: 'CHECK AVAILABILITY' }).click();
  await button(page, 'Deluxe').click();
  await button(page, 'BOOK NOW').click();
  await expect(page.getByText('1 x Deluxe')).toBeVisible();
  for (let step = 0; step < 5; step++) await button(page, 'Go back').last().click();

  await button(page, 'Owner').click();
  await button(page, 'Properties').click();
  await button(page, 'Hotel Amihan').click();
  await button(page, 'MANAGE ROOMS / SERVICES').click();
  await button(page, 'Deluxe').click();
  await button(page, 'UPDATE DETAILS').click();
  await expectNotice(page, 'Room Updated!');
  await expect(button(page, 'ADD NEW ROOMS')).toBeVisible();
  expect((await sandbox.requests()).filter(({ path }) => path.includes('hotels'))).toEqual([]);
});
