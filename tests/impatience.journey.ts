/*
 * Plays an impatient person in the browser: one who taps twice in the same place, walks away from
 * a payment before its answer, or asks again for what is still under way. Small helpers lead to a
 * payment screen or through it. The tests then delay, hold back or drop an answer through
 * `sandbox.rule` or `hold`, and check the screen, the money moves or the requests received.
 * Several tests run from tables that pass these helpers as values, so where a helper stops (form
 * filled, password filled, request sent) is part of what its tests rely on.
 */
import type { Page } from '@playwright/test';

import {
  answerRepeat,
  button,
  buyLoad,
  expect,
  expectNotice,
  field,
  fill,
  hold,
  leaveConversion,
  home,
  openService,
  password,
  signIn,
  test,
} from './fixtures';

// Without transitions, a screen stands still before a second tap can miss the first one's screen.
test.use({ contextOptions: { reducedMotion: 'no-preference' } });

/**
 * A fixed pair rather than `number[]`, so that it can be spread into the two coordinates of
 * `mouse.click`.
 */
type Place = [x: number, y: number];

/** Taps as somebody does who sees nothing happen: in the same place, wherever that leads by then. */
async function tapAgain(page: Page, ...place: Place) {
  // The first tap falls at once and the second 700 ms later, so one can hit a screen in motion and
  // the other the screen that has come. `mouse.click` takes bare coordinates: unlike a locator's
  // click, it does not wait for a button or care what lies there.
  for (const wait of [0, 700]) {
    await page.waitForTimeout(wait);
    await page.mouse.click(...place);
  }
}

/**
 * Gives the centre of the last button of that name, as screens below may hold one too. A box at
 * 20, 790 that is 350 wide and 52 high gives [195, 816]. A button without a box throws, since a
 * tap at a made-up point would let a test pass for nothing.
 */
async function middle(page: Page, name: string): Promise<Place> {
  const box = await button(page, name).last().boundingBox();
  if (!box) throw new Error(`${name} is not there.`);
  return [box.x + box.width / 2, box.y + box.height / 2];
}

/**
 * Stops at the filled form, before "Proceed", because some tests need the bill entered but not yet
 * asked for. An amount of 1500 is shown later as a total of PHP 1,510.00.
 */
async function enterBill(page: Page, amount = '1500') {
  for (const name of ['Bills', 'Electric', 'LUZPOWER ELECTRIC COMPANY']) await button(page, name).click();
  await fill(page, { 'Account number': '100200300', Amount: amount });
}

/**
 * Goes one screen further than `enterBill` and leaves the password filled in. The "Proceed" that
 * pays is left to the caller, who takes the last one because the form beneath has a button of the
 * same name. An `amount` left out arrives as undefined, so the default of 1500 still holds.
 */
async function openBill(page: Page, amount?: string) {
  await enterBill(page, amount);
  await button(page, 'Proceed').click();
  await field(page, 'Transaction Password').fill(password);
}

test('a second tap on "Next" pays nothing whose total was not read', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await openService(page, 'Credit to Bank');
  // Both people are found in the same way, and the entries come in the order written, so the
  // sender's step is done before the beneficiary's begins.
  for (const [person, name] of Object.entries({ Sender: 'ANA CRUZ', Beneficiary: 'BEN REYES' })) {
    await field(page, `Search ${person}`).fill(name);
    await page.getByRole('radio').filter({ hasText: name }).click();
    await button(page, 'Next').last().click();
  }
  await page.getByRole('combobox', { name: 'Bank' }).click();
  await page.getByRole('radio', { name: 'Sampaguita Bank' }).click();
  await fill(page, { 'Account Number': '1', Amount: '1000', 'Transaction Password': password });
  // Both taps come from here: the first one opens the confirmation, the second falls on whatever
  // then lies where "Next" was. The place is worked out before either tap.
  await tapAgain(page, ...(await middle(page, 'Next')));
  await expect(page.getByText('PHP 1,019.75')).toBeInViewport();
  // The total of 1,019.75 for an amount of 1000 must be in view while nothing has moved yet. The
  // tap on "Confirm Payment" that follows shows that the button still works for somebody who has
  // read it.
  expect(await sandbox.moves()).toBe(0);
  await button(page, 'Confirm Payment').click();
  await expect(page.getByText('Transaction completed!')).toBeInViewport();
});

test('a second tap on "Proceed" leaves a refusal to be read, and the receipt', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await openBill(page);
  // The refusal is set once the password is filled in, and it is meant for one request: the second
  // "Proceed" below ends in a receipt though nothing takes the rule back.
  await sandbox.rule({ match: 'billers/process', refuse: 'Biller is closed' });
  await button(page, 'Proceed').last().click();
  await expect(page.getByRole('alertdialog')).toBeVisible();
  // The dialog must be there before these taps, or they would test the wait and not the refusal.
  // `expectNotice` comes after them, so it fails if a tap has closed the message unread.
  await tapAgain(page, 195, 816);
  await expectNotice(page, 'Biller is closed');
  await button(page, 'Proceed').last().click();
  await tapAgain(page, 195, 816);
  await expect(page.getByText('Transaction completed!')).toBeInViewport();
  await page.getByText('Tap here to return home').click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test('of two billers that are tapped at once, one opens, with its own fields', async ({ page, openAs }) => {
  await openAs('dealer');
  await button(page, 'Bills').click();
  await button(page, 'Add Biller').click();
  // From its second visit on, a screen opens without a pause for its code.
  await button(page, 'LUZPOWER ELECTRIC COMPANY').click();
  // This first visit exists to be left again. Waiting until its field is gone keeps it from being
  // mistaken for the screen that the double tap opens.
  await expect(field(page, 'Account number')).toBeVisible();
  await page.goBack();
  await expect(field(page, 'Account number')).toHaveCount(0);
  // Both places are measured before the first tap, since the list may be on its way out right
  // after it.
  const places = [
    await middle(page, 'LUZPOWER ELECTRIC COMPANY'),
    await middle(page, 'LAKBAY MOBILE POSTPAID'),
  ];
  for (const place of places) await page.mouse.click(...place);
  const title = page.getByRole('heading', { name: /^(Luzpower|Lakbay)/ });
  await expect(title).toHaveCount(1);
  const fields = ['Account number', 'Mobile number'];
  // Either biller may win, so the expectation follows the title. If it begins with "Lakbay", the
  // list becomes "Mobile number", "Account number": the first must be visible and the second must
  // not exist at all.
  if ((await title.innerText()).startsWith('Lakbay')) fields.reverse();
  await expect(field(page, fields[0] ?? '')).toBeVisible();
  await expect(field(page, fields[1] ?? '')).toHaveCount(0);
});

test('a second tap says nothing of what was entered for the first', async ({ page, openAs }) => {
  await openAs('dealer');
  await openService(page, 'Cebuana');
  await button(page, 'Cebuana Send').click();
  await fill(page, { 'First name': 'ANA', 'Last name': 'CRUZ' });
  await button(page, 'search').click();
  await page.getByRole('radio').filter({ hasText: 'ANA CRUZ' }).click();
  const next = await middle(page, 'Next');
  await page.mouse.click(...next);
  // The gap is 30 ms, much shorter than the later tap of `tapAgain`, so that the second tap comes
  // while the first is still being worked on. The place is measured once, because the button may
  // have moved or gone by then.
  await page.waitForTimeout(30);
  await page.mouse.click(...next);
  await expect(button(page, 'Search Beneficiary')).toBeVisible();
  // The beneficiary's step has nothing chosen yet. Had the second tap counted as its "Next", a
  // complaint about that would stand here as a dialog.
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('a list shows all its choices, and takes one as soon as it can have been read', async ({
  page,
  openAs,
}) => {
  await page.setViewportSize({ width: 390, height: 700 });
  await openAs('dealer');
  await openService(page, 'Vudev Conversion');
  const currency = page.getByRole('combobox', { name: 'Currency' });
  await currency.click();
  // A ratio of 1 asks for the whole choice, so a list cut off at the edge of a screen 700 high
  // would fail.
  await expect(page.getByRole('radio', { name: 'HKD' })).toBeInViewport({ ratio: 1 });
  await page.goBack();
  // The first choice lies under the finger.
  const { y } = (await currency.boundingBox()) ?? { y: 0 };
  // The point is taken from the closed field and used for all three taps: the first opens the
  // list, the second comes too early to be a choice, the third takes SGD. `touchscreen.tap` needs
  // a context with touch switched on.
  const tap = () => page.touchscreen.tap(100, y + 30);
  await page.waitForTimeout(1500);
  await tap();
  await tap();
  await page.waitForTimeout(800);
  // The list still being open 800 ms later proves that the second tap chose nothing. Without this
  // check, a choice made too early would look the same as the right one at the end.
  await expect(page.getByRole('radio', { name: 'SGD' })).toBeVisible();
  await tap();
  await expect(currency).toContainText('SGD');
});

test('a second tap on "Sign In" signs nobody out', async ({ page, sandbox }) => {
  // The delay keeps the sign-in screen up long enough for its button to be measured after it was
  // pressed; `middle` throws if the button has already gone.
  await sandbox.rule({ match: 'user/login', delay: 500 });
  await page.goto('/');
  await signIn(page, 'dealer');
  // The edge of the button, where Home has none.
  const [, y] = await middle(page, 'Sign In');
  // Six taps, each followed by 60 ms, go on for at least 360 ms after the measuring, so that they
  // can run on into the change of screens. The x of 24 is fixed and only the height comes from the
  // button.
  for (let tap = 0; tap < 6; tap++) {
    await page.mouse.click(24, y);
    await page.waitForTimeout(60);
  }
  await expect(home(page)).toBeVisible();
  await expect(button(page, 'Let’s get started')).toHaveCount(0);
});

test('a field that takes the focus while its page still rises leaves the page in its place', async ({
  page,
  openAs,
}) => {
  await openAs('dealer');
  await button(page, 'Open menu').click();
  await page.getByRole('menuitem', { name: 'Add Account' }).click();
  await field(page, 'Username').fill('second');
  await button(page, 'Continue').click();
  // The focus is set by the element's own `focus()`, which makes a browser scroll the field into
  // view. Done while the page is moving, that scroll could push the page out of its place, which
  // the heading would show after 600 ms.
  await field(page, 'AR/OR Tracking Number').evaluate((input: HTMLElement) => input.focus());
  await page.waitForTimeout(600);
  await expect(page.getByRole('heading', { name: 'activation' })).toBeInViewport({ ratio: 1 });
});

test('late receipts lie over one another, and over a form that is still filled in', async ({
  page,
  openAs,
}) => {
  await openAs('dealer');
  await openBill(page);
  // `hold` keeps the answer back until the function it returns is called. Inside this test
  // `payBill` and `convert` are such functions and hide the helpers of the same names further
  // down.
  const payBill = await hold(page, /billers\/process/);
  await button(page, 'Proceed').last().click();
  for (let step = 0; step < 4; step++) await page.goBack();

  const convert = await leaveConversion(page);

  await openService(page, 'Convert to Load Fund');
  await field(page, 'Amount').fill('250');
  // The order of release decides what lies on top: the form with 250 at the bottom, then the
  // bill's receipt, then the conversion's.
  payBill();
  await expect(page.getByText('Transaction completed!')).toBeInViewport();
  convert();
  await expect(page.getByText('Sucessfully converted!!')).toBeInViewport();
  // Another conversion is begun over the first receipt, which stays to be read.
  await button(page, 'New Transaction').last().click();
  // The new form must start empty although the one at the bottom holds 250. Both are in the
  // document, hence `last()`.
  await expect(field(page, 'Amount').last()).toHaveValue('');
  await field(page, 'Amount').last().fill('300');
  // Going back drops the form with 300 and uncovers the bill's receipt, known by 1,510.00. Its own
  // link then leads to the first form, where the field is found without `last()` and must still
  // hold 250.
  await page.goBack();
  await expect(page.getByText('PHP 1,510.00')).toBeInViewport();
  await page.getByRole('link', { name: 'Tap here to go back' }).click();
  await expect(field(page, 'Amount')).toHaveValue('250');
});

test('what is begun from a late receipt ends over the form of the next customer', async ({
  page,
  openAs,
}) => {
  await openAs('dealer');
  const convert = await leaveConversion(page);
  await enterBill(page);
  convert();
  // Each round starts from a receipt: the late one for 80, and the one for 80 for the round with
  // 90. So the second round shows that a chain of conversions can go on above the bill's form.
  for (const amount of ['80', '90']) {
    await expect(page.getByText('Sucessfully converted!!')).toBeInViewport();
    await button(page, 'New Transaction').click();
    await field(page, 'Amount').last().fill(amount);
    await button(page, 'Next').last().click();
    await field(page, 'Transaction Password').fill(password);
    await button(page, 'Confirm and Convert').click();
  }
  await expect(page.getByText('PHP 90.00').first()).toBeInViewport();
  await page.getByRole('link', { name: 'Tap here to go back' }).click();
  // One step back from the last receipt must reach the bill, not a form or receipt of the
  // conversions in between. Going back once more leads to the list of billers, which shows that
  // none of them was left beneath either.
  await expect(field(page, 'Account number')).toHaveValue('100200300');
  await page.goBack();
  await expect(button(page, 'LUZPOWER ELECTRIC COMPANY')).toBeVisible();
});

test('a receipt that comes beneath the question whether to sign out is read first', async ({
  page,
  openAs,
}) => {
  await openAs('dealer');
  const convert = await leaveConversion(page);
  await page.goBack();
  await expect(page.getByRole('alertdialog', { name: 'Sign Out?' })).toBeVisible();
  convert();
  // Only its presence is asked for, because the question still covers the receipt. "Okay" is
  // tapped after it has arrived, and must bring it into view instead of signing out over it.
  await expect(page.getByText('Sucessfully converted!!')).toBeAttached();
  await button(page, 'Okay').click();
  await expect(page.getByText('Sucessfully converted!!')).toBeInViewport();
});

async function openDeposit(page: Page) {
  for (const name of ['Cash In', 'Online Banking', 'BDO', 'Verify']) await button(page, name).click();
  await field(page, 'Amount').fill('500');
}

async function openConversion(page: Page) {
  await openService(page, 'Vudev Conversion');
  await page.getByRole('combobox', { name: 'Currency' }).click();
  await page.getByRole('radio', { name: 'SGD' }).click();
  await field(page, 'Amount').fill('100');
  await button(page, 'Verify Rate').click();
}

async function openFund(page: Page) {
  await openService(page, 'SGD Fund');
  await field(page, 'Amount').fill('20');
}

/**
 * Stops where the password is asked for, with the total in view: of 1000, PHP 875.00 is left.
 * `convertIncome` takes the same way, but presses "Submit" a second time and so sends the request.
 */
async function openIncome(page: Page) {
  for (const name of ['Network', 'Network Income', 'VelmoraPay']) await button(page, name).first().click();
  await field(page, 'Amount to Transfer').fill('1000');
  await button(page, 'Submit').click();
}

async function convertIncome(page: Page, amount: string) {
  for (const name of ['Network', 'Network Income', 'VelmoraPay']) await button(page, name).first().click();
  await field(page, 'Amount to Transfer').fill(amount);
  await button(page, 'Submit').click();
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Submit').click();
}

/**
 * Buys a policy from start to end. Only the last name varies, so that the same purchase can be
 * asked for again under "Cruise" instead of "Cruz".
 */
async function insure(page: Page, name: string) {
  await button(page, 'Insurance').click();
  await page.getByRole('radio', { name: 'Prepaid Health' }).click();
  await button(page, 'MaxiCare').click();
  await page.getByRole('radio').filter({ hasText: 'Prima Gold' }).click();
  await button(page, 'Next').click();
  await fill(page, { 'First Name': 'Ana', 'Last Name': name, Occupation: 'Cook', Address: 'Rizal Ave' });
  await fill(page, { 'Mobile Number': '09171234567', 'Email Address': 'ana@example.com' });
  await page.getByLabel('Birth Date', { exact: true }).fill('1990-03-05');
  await button(page, 'Proceed').click();
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Confirm Payment').click();
}

/**
 * Stops before the password. The stay from 1 to 4 February makes three nights, for which the
 * tables below expect PHP 7,497.00. Date fields take their value as year-month-day, whatever the
 * browser displays.
 */
async function openStay(page: Page) {
  for (const name of ['Hotel', 'Booking']) await button(page, name).first().click();
  await field(page, 'Search Location').fill('el nido');
  await page.getByLabel('Check-In', { exact: true }).fill('2031-02-01');
  await page.getByLabel('Check-Out', { exact: true }).fill('2031-02-04');
  for (const name of ['Search', 'Casa Bughaw', 'Select Room', 'Select', 'BOOK NOW']) {
    await button(page, name).first().click();
  }
}

/**
 * Goes one step beyond `openStay`, to the screen whose button is "Pay Now"; the table of totals
 * checks both.
 */
async function bookStay(page: Page) {
  await openStay(page);
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Book Now').click();
}

async function bookStayOnce(page: Page, instruction: string) {
  await openStay(page);
  await fill(page, { 'Special Instruction (Optional)': instruction, 'Transaction Password': password });
  await button(page, 'Book Now').click();
}

/**
 * The number is entered as given, with or without its leading zero, so that 0501234567 and
 * 501234567 can be tried as one and the same.
 */
async function topUp(page: Page, number: string) {
  for (const name of ['Buy Load', 'International/UAE']) await button(page, name).click();
  await page.getByRole('combobox', { name: 'Mobile Number' }).click();
  await page.getByRole('radio', { name: 'United Arab Emirates' }).click();
  await field(page, 'Enter Number').fill(number);
  for (const name of ['Next', 'Falaj Mobile']) await button(page, name).click();
  await page.getByText('Falaj 25 will be received').click();
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Confirm and Pay').click();
}

async function payBill(page: Page, amount: string) {
  await openBill(page, amount);
  await button(page, 'Proceed').last().click();
}

async function sendFund(page: Page, amount: string) {
  await openService(page, 'MYR Fund');
  await fill(page, { RegCode: 'VLM31072', Amount: amount, 'Transaction Password': password });
  await button(page, 'Next').click();
}

/**
 * Has one more step than the other helpers: "Submit" raises a question, and the request waits for
 * "Yes". The test that repeats payments has to answer that question as well.
 */
async function convert(page: Page, amount: string) {
  await openService(page, 'Vudev Conversion');
  await page.getByRole('combobox', { name: 'Currency' }).click();
  await page.getByRole('radio', { name: 'SGD' }).click();
  await field(page, 'Amount').fill(amount);
  await button(page, 'Verify Rate').click();
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Submit').click();
  await button(page, 'Yes').click();
}

/**
 * Takes account and amount in one string, since the table calls every helper with a page and a
 * single text: "5299670001 1000" becomes the account 5299670001 and the amount 1000.
 */
async function sendToMaya(page: Page, order: string) {
  const [account = '', amount = ''] = order.split(' ');
  await openService(page, 'VelmoraPay to Maya');
  for (const [person, name] of Object.entries({ Sender: 'ANA CRUZ', Beneficiary: 'BEN REYES' })) {
    await field(page, `Search ${person}`).fill(name);
    await button(page, 'search').last().click();
    await page.getByRole('radio', { name }).click();
    await button(page, 'Next').last().click();
  }
  await page.getByRole('combobox', { name: 'ID Type' }).click();
  await page.getByRole('radio', { name: 'PASSPORT' }).click();
  await fill(page, { 'Smart Money Number': account, Amount: amount });
  await button(page, 'Next').last().click();
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Submit').click();
}

/**
 * Goes back until Home shows, looking for up to 700 ms after each step, so callers need not know
 * how many screens are open. It steps back before it looks, and must therefore not be called when
 * already at Home.
 */
async function goHome(page: Page) {
  await expect(async () => {
    await page.goBack();
    await expect(home(page)).toBeVisible({ timeout: 700 });
  }).toPass();
}

test('of two loads that are under way when the app is closed, each is told by its number until it was read', async ({
  page,
  sandbox,
  openAs,
}) => {
  const numbers = ['09171234567', '09181234567'];
  await openAs('dealer');
  await sandbox.rule({ match: 'rsloading', late: 30_000, times: 2 });
  for (const [before, number] of numbers.entries()) {
    await buyLoad(page, number);
    // The count rises to 1 for the first load and 2 for the second while both answers are still to
    // come. Leaving earlier could mean leaving before the load was made.
    await expect.poll(() => sandbox.moves()).toBe(before + 1);
    await goHome(page);
  }
  for (const number of numbers) {
    // Two starts for each number show that a message which was not closed comes back. "Close" ends
    // it, and the next start tells of the other number.
    for (let starts = 0; starts < 2; starts++) {
      await page.reload();
      await expect(page.getByRole('alertdialog')).toContainText(number);
    }
    await button(page, 'Close').click();
  }
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

// What is asked for once more, told a little differently, while its first answer is still on its way.
for (const [what, path, ask, first, again, confirm] of [
  ['a stay', /book_hotel/, bookStayOnce, '', 'Late', 'Book Now'],
  ['a load', /rsloading/, buyLoad, '09171234567', '09171234567', 'Confirm'],
  ['a top-up', /ding_send/, topUp, '0501234567', '501234567', 'Confirm and Pay'],
  ['a bill', /billers\/process/, payBill, '1500', '1500.00', 'Proceed'],
  ['an income', /income_convert/, convertIncome, '1000', '1000.00', 'Submit'],
  ['a policy', /qrx_maxicare_api\/transac/, insure, 'Cruz', 'Cruise', 'Confirm Payment'],
  ['a foreign wallet', /myr_fundrequest/, sendFund, '100', '100.00', 'Next'],
  ['a conversion', /forextrade_confirm/, convert, '100', '100.0', 'Submit'],
  [
    'a transfer to Maya',
    /submitSmartpaymaya/,
    sendToMaya,
    '5299670001 1000',
    '5299670001. 1000.00',
    'Submit',
  ],
] as const) {
  // The second request is worded differently on purpose, such as 1500 and then 1500.00, so
  // comparing the texts would not recognise it. The test asks three times: first for real, then
  // while the answer is held, and last after that answer was lost. Both repeats must be met by a
  // question.
  test(`${what} that is under way is not sent again unasked, nor after its answer was lost`, async ({
    page,
    sandbox,
    openAs,
  }) => {
    await openAs('dealer');
    // Rules match plain text, so the backslash is taken out of the pattern: `billers\/process`
    // becomes `billers/process`. Only the first one is replaced, which is enough as long as a
    // pattern has a single slash. With `after`, the connection is cut once the request has been
    // carried out.
    await sandbox.rule({ match: path.source.replace('\\', ''), drop: 'after' });
    // The waiting starts before the request is caused, or a quick one would be missed. It is
    // awaited before going Home, so that the payment is truly under way when its screen is left.
    const sent = page.waitForRequest(path);
    const answer = await hold(page, path);
    await ask(page, first);
    await sent;
    await goHome(page);
    await ask(page, again);
    await answerRepeat(page, 'still being done');
    answer();
    await expect(page.getByRole('alertdialog')).toContainText('We could not confirm');
    await button(page, 'Close').click();
    for (const text of ['', password]) await field(page, 'Transaction Password').last().fill(text);
    await button(page, confirm).last().click();
    if (what === 'a conversion') await button(page, 'Yes').click();
    await answerRepeat(page, 'could not confirm');
    // Counts over the whole test: one request means that neither repeat was sent behind the
    // question.
    expect((await sandbox.requests()).filter((request) => path.test(request.path))).toHaveLength(1);
  });
}

async function enterForex(page: Page) {
  await openService(page, 'Forex Velmora Transfer');
  await field(page, "Dealer's Regcode").fill('VLM40716');
  for (const [name, option] of Object.entries({ 'Source Type': 'Cash', 'Source Currency': 'HKD' })) {
    await page.getByRole('combobox', { name }).click();
    await page.getByRole('radio', { name: option }).click();
  }
  await button(page, 'Close').click();
  await field(page, 'Transfer Amount').fill('100');
}

// Here `enter` must only fill in the form. The second form has to stand open, not yet proceeded
// with, when the first answer arrives.
for (const [what, path, enter, confirm] of [
  ['a bill', /billers\/process/, enterBill, 'Proceed'],
  ['a forex transfer', /forextransfer_to_vudev_confirm/, enterForex, 'Confirm and Send'],
] as const) {
  test(`${what} that was entered once more before its answer came is not paid after it unasked`, async ({
    page,
    sandbox,
    openAs,
  }) => {
    // Begins at a filled form and sends it. It is used for the first payment and again on the form
    // found beneath the receipt.
    const pay = async () => {
      await button(page, 'Proceed').click();
      await field(page, 'Transaction Password').fill(password);
      await button(page, confirm).last().click();
    };
    await openAs('dealer');
    const answer = await hold(page, path);
    await enter(page);
    await pay();
    await goHome(page);
    await enter(page);
    answer();
    await page.getByRole('link', { name: 'Tap here to go back' }).click();
    await pay();
    // The first payment has succeeded by now, so the question says that it was done, not that it
    // is under way. The single move shows that the same entry was not paid twice.
    await answerRepeat(page, 'done this already');
    expect(await sandbox.moves()).toBe(1);
  });
}

// Each row pairs a way to the last screen with the total expected there. The totals are not always
// what was typed: 1500 becomes 1,510.00 for a bill, and 1000 becomes 875.00 for an income.
for (const [what, open, total, name] of [
  ['a bill', openBill, 'PHP 1,510.00', 'Proceed'],
  ['a deposit', openDeposit, 'PHP 500.00', 'Submit for Verification'],
  ['a conversion', openConversion, 'PHP 100.00', 'Submit'],
  ['a foreign wallet', openFund, 'SGD 20.00', 'Next'],
  ['an income', openIncome, 'PHP 875.00', 'Submit'],
  ['a stay', openStay, 'PHP 7,497.00', 'Book Now'],
  ["a stay's card", bookStay, 'PHP 7,497.00', 'Pay Now'],
] as const) {
  test(`${what}: the total stands beside the button that pays, on the smallest phone too`, async ({
    page,
    openAs,
  }) => {
    // Set before the app opens, so that its first layout is already made for 320 by 568. Both the
    // total and the button must then be wholly in view without scrolling.
    await page.setViewportSize({ width: 320, height: 568 });
    await openAs('dealer');
    await open(page);
    await expect(page.getByText(total, { exact: true }).last()).toBeInViewport({ ratio: 1 });
    await expect(button(page, name).last()).toBeInViewport({ ratio: 1 });
  });
}
