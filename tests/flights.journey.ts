import type { Page } from '@playwright/test';

import {
  answerRepeat,
  button,
  choose,
  expect,
  expectNotice,
  field,
  fill,
  hold,
  home,
  leaveReceipt,
  password,
  readReceipt,
  savedText,
  test,
} from './fixtures';

interface Search {
  returns?: string;
  adults?: number;
  infants?: number;
}

async function fillSearch(page: Page, { returns, adults = 1, infants = 0 }: Search) {
  if (returns) await page.getByRole('tab', { name: 'Round-trip' }).click();
  await page.getByLabel('Departing on').fill('2030-05-01');
  if (returns) await page.getByLabel('Returning on').fill(returns);
  for (let count = 0; count < adults; count++) await button(page, 'More Adult').click();
  for (let count = 0; count < infants; count++) await button(page, 'More Infants').click();
  await choose(page, 'Airline', 'All Airlines');
  await choose(page, 'Cabin Class', 'Any');
}

async function searchAtHome(page: Page, { to = 'Cebu', ...search }: Search & { to?: string } = {}) {
  await button(page, 'Domestic').click();
  await button(page, 'Search Flight').click();
  await button(page, 'Close').click();
  await choose(page, 'Origin', 'Manila');
  await choose(page, 'Destination', to);
  await fillSearch(page, search);
  await button(page, 'Search Flight').last().click();
}

async function searchAbroad(page: Page, search: Search = {}) {
  await button(page, 'International').click();
  await button(page, 'Book Flight').click();
  await button(page, 'Close').click();
  await choose(page, 'Country', 'Philippines');
  await choose(page, 'City', 'Metro Manila');
  // The same country again takes nothing away.
  await choose(page, 'Country', 'Philippines');
  await choose(page, 'Airport', 'Ninoy Aquino International Airport');
  await choose(page, 'Country', 'Japan', 1);
  await choose(page, 'City', 'Tokyo', 1);
  await choose(page, 'Airport', 'Narita International Airport', 1);
  await fillSearch(page, search);
  await button(page, 'Search Flight').click();
}

async function take(page: Page, flight: string, go = 'Book Flight') {
  // In the middle of a flight lie its stops, which open by themselves.
  await page.getByRole('radio').getByText(flight).first().click();
  await button(page, go).last().click();
}

/** The form of one passenger. */
const formOf = (page: Page, heading: string) =>
  page.getByRole('heading', { name: heading, exact: true }).locator('../..');

async function enter(page: Page, heading: string, title: string, born: string, name = 'ANA') {
  const form = formOf(page, heading);
  const pick = async (label: string, choice: string | RegExp) => {
    await form.getByRole('combobox', { name: label }).click();
    await page.getByRole('radio', { name: choice }).first().click();
  };
  await pick('Title', title);
  await form.getByLabel('First Name').fill(name);
  await form.getByLabel('Last Name').fill('CRUZ');
  await form.getByLabel('Birth Date').fill(born);
  await pick('Onward Baggage', '20kg = P950.50');
  return pick;
}

async function goToPayment(page: Page) {
  await button(page, 'Next').click();
  await button(page, 'Proceed').last().click();
  await fill(page, {
    'Mobile Number': '09171234567',
    'Email Address': 'ana@example.com',
    Street: '12 Mabini Street',
    City: 'Quezon City',
    'Zip Code': '1100',
  });
  await button(page, 'Save').click();
  await button(page, 'Proceed to Summary & Payment').click();
  await page.getByRole('checkbox', { name: 'My Wallet' }).click();
  // The page's foot comes with it.
  await expect(field(page, 'Transaction Password')).toBeInViewport({ ratio: 1 });
}

/** The same, as a booking tells it. */
const contact = {
  phone: '9171234567',
  email: 'ana@example.com',
  street: '12 Mabini Street',
  city: 'Quezon City',
  zipcode: '1100',
  ip_address: '127.0.0.1',
};

const pay = async (page: Page) => {
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Confirm Payment').click();
};

/** From Home to the payment of one adult's flight to Cebu. */
async function openPayment(page: Page) {
  await searchAtHome(page);
  await take(page, '5J-553');
  await button(page, 'Proceed').click();
  await enter(page, 'Adult Passenger #1', 'Mrs', '1990-02-04');
  await goToPayment(page);
}

async function openPaymentAbroad(page: Page) {
  await searchAbroad(page);
  await take(page, '05:15', 'View Flight');
  await button(page, 'Proceed').click();
  await expect(page.getByText('Flight Summary')).toBeVisible();
  await button(page, 'Proceed').click();
  await enter(page, 'Adult Passenger #1', 'Mrs', '1990-02-04');
  await goToPayment(page);
}

/** Answers whether those of the last search fly again. */
async function answerSame(page: Page, names: string, answer: 'Yes' | 'Somebody else') {
  await expect(page.getByRole('alertdialog', { name: 'Are these still the passengers?' })).toContainText(
    names,
  );
  await button(page, answer).click();
}

const expectBooked = (page: Page) => expect(page.getByText('Hooray! Transaction completed!')).toBeVisible();

test('a domestic flight is booked, found among the tickets, confirmed, and its receipt read', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await openPayment(page);
  // Fare 1,850 and 200 + 472 + 100 of fees, with baggage for 950.50.
  await expect(page.getByText('PHP 3,572.50')).toBeVisible();
  await pay(page);
  await expectBooked(page);
  await button(page, 'Tap here to continue').click();
  await button(page, 'Issue Ticket').click();
  const booking = page.getByRole('radio').first();
  await expect(booking).toContainText('Verify Status');
  await expect(booking).toContainText('ANA CRUZ');
  await expect(booking).toContainText('P 3,572.50');
  await booking.click();
  await button(page, 'Select').click();
  await button(page, 'Okay').click();
  await expect(page.getByRole('alertdialog')).toContainText('is confirmed');
  await button(page, 'Close').click();

  // The list shows the new status at its next visit.
  await button(page, 'Go back').last().click();
  await button(page, 'Issue Ticket').click();
  await page.getByRole('tab', { name: 'Completed' }).click();
  await page.getByRole('radio').first().click();
  await button(page, 'Select').click();
  const receipt = page.waitForEvent('popup');
  await button(page, 'Okay').click();
  await expect((await receipt).getByText('PHP 3572.50')).toBeVisible();
  await button(page, 'Go back').last().click();
  await button(page, 'Go back').last().click();
  await expect(page.getByText('121,908.25')).toBeVisible();

  const requests = await sandbox.requests();
  const [search, order] = ['search_flights_domestic', 'domestic_booking_request'].map((name) =>
    Object.keys(requests.find(({ path }) => path.endsWith(name))?.fields ?? {}).join(' '),
  );
  expect(search).toBe(
    'dev_id regcode actionId origin destination airline leavedate returndate seatclass adult children infant ' +
      'senior SKT totalPassenger selectedCabin date_title signature ip_address',
  );
  expect(order).toBe(
    'actionId dev_id regcode requestid phone passenger street city zipcode email provider SKT transpass ' +
      'signature ip_address',
  );
  expect(await sandbox.sent('domestic_booking_request')).toEqual([
    {
      requestid: 'RQ1001',
      provider: 'via',
      passenger: 'T:A|^@^|TL:2|^@^|FN:ANA|^@^|LN:CRUZ|^@^|DOB:04/02/1990|^@^|S:|^@^|OB:3|^@^|RB:0|^@^|N:1',
      ...contact,
    },
  ]);
});

test('a round trip of two providers is priced by the first, each leg written for its own', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await searchAtHome(page, { returns: '2030-05-01', adults: 2, infants: 1 });
  await take(page, 'PR-1845');
  // The morning flights leave too soon after the landing.
  await expect(page.getByRole('radio')).toHaveCount(2);
  await take(page, 'DG-6113');
  await expect(page.getByText('CEB - MNL: Wed, 01 May 2030')).toBeVisible();
  await button(page, 'Proceed').click();
  await formOf(page, 'Infant Passenger #1').getByRole('combobox', { name: 'Return Baggage' }).click();
  await expect(page.getByRole('radio', { name: '15kg = P500' })).toBeVisible();
  const [order] = await sandbox.sent('abacus_ticketing_service/pricing_rates_request');
  const [onward, back] = [String(order?.onward).split('|^@^|'), String(order?.return).split('|^@^|')];
  expect(onward).toHaveLength(11);
  expect(onward[8]).toBe('K\n\t\t\t\t');
  expect(back).toHaveLength(8);
  expect(order).toMatchObject({
    requestid: 'RQ1001',
    provider: 'abacus',
    onward_flightid: '',
    return_flightid: 'byaheko-DG6113',
  });
});

for (const { provider, departs, needsPassport } of [
  { provider: 'via', departs: '05:15', needsPassport: false },
  { provider: 'byaheko', departs: '21:05', needsPassport: false },
  { provider: 'abacus', departs: '09:40', needsPassport: true },
  { provider: 'amadeus', departs: '16:55', needsPassport: true },
  { provider: 'scoot', departs: '01:20', needsPassport: true },
]) {
  test(`a flight abroad by ${provider} is booked with what that asks for`, async ({
    page,
    sandbox,
    openAs,
  }) => {
    await openAs('dealer');
    await searchAbroad(page);
    await take(page, departs, 'View Flight');
    await button(page, 'Proceed').click();
    await expect(page.getByText('Flight Summary')).toBeVisible();
    await button(page, 'Proceed').click();
    const pick = await enter(page, 'Adult Passenger #1', 'Mrs', '1990-02-04');
    await expect(page.getByRole('combobox', { name: 'Gender' })).toHaveCount(provider === 'scoot' ? 1 : 0);
    if (provider === 'scoot') await pick('Gender', /^Female/);
    await expect(field(page, 'Passport Number')).toHaveCount(needsPassport ? 1 : 0);
    if (needsPassport) {
      await fill(page, { 'Passport Number': 'P77|*|', 'Visa Number': 'V99' });
      await page.getByLabel('Passport Expiration Date').fill('2031-03-05');
      await page.getByLabel('Visa Expiration Date').fill('2031-03-05');
      await pick('Passport Issuing Country', 'Philippines');
      await pick('Visa Issuing Country', 'Japan');
    }
    await goToPayment(page);
    await pay(page);
    await expectBooked(page);

    expect(await sandbox.sent('search_flights_international')).toMatchObject([{ destination: 'NRT' }]);
    const ana = 'T:A|^@^|TL:2|^@^|FN:ANA|^@^|LN:CRUZ|^@^|DOB:04/02/1990|^@^|S:|^@^|OB:3|^@^|RB:';
    const gender = provider === 'scoot' ? '|^@^|GEN:Female' : '';
    const documents = 'PN:P77*|^@^|PED:05/03/2031|^@^|PIC:PH|^@^|VN:V99|^@^|VED:05/03/2031|^@^|VIC:JP|^@^|';
    expect(await sandbox.sent('international_booking_request')).toEqual([
      {
        requestid: provider === 'byaheko' ? 'BY1001' : 'RQ1001',
        provider,
        passenger: needsPassport ? `${ana}${gender}|^@^|${documents}` : ana,
        ...contact,
        identifier: expect.stringContaining(provider),
        ...{ PHtravelTax: '1620.00', commission: '0.00', cookie: { 0: 'cookie-1001' }, visaStatus: 'true' },
      },
    ]);
    expect(await savedText(page)).not.toMatch(/P77|V99|CRUZ/);
    expect(new URL(page.url()).href).toBe(`${sandbox.url}/`);
  });
}

test('seniors fly among themselves, each with an ID', async ({ page, openAs }) => {
  await openAs('dealer');
  await button(page, 'Domestic').click();
  await button(page, 'Search Flight').click();
  await button(page, 'Close').click();
  await choose(page, 'Origin', 'Manila');
  // The second of two airports of one name.
  await page.getByRole('combobox', { name: 'Destination' }).click();
  await page.getByRole('radio', { name: 'San Jose' }).nth(1).click();
  await fillSearch(page, { infants: 1 });
  await page.getByRole('checkbox', { name: 'Senior Citizen' }).click();
  await button(page, 'Search Flight').last().click();
  await expect(page.getByText('EUQ').first()).toBeVisible();
  await take(page, '5J-553');
  await button(page, 'Proceed').click();
  await enter(page, 'Senior Passenger #1', 'Mr', '2000-02-04');
  await button(page, 'Next').click();
  await expect(page.getByText('Age must be 60 years old and above')).toBeVisible();
  await expect(page.getByText('This field is required.')).toHaveCount(2);
  await page.getByLabel('Birth Date').fill('1950-02-04');
  await field(page, 'Senior ID Number').fill('SC-1');
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Upload Image of Id').click();
  await (await chooser).setFiles('src/assets/images/app/icon.png');
  await button(page, 'Next').click();
  await expect(page.getByText('Senior #1')).toBeVisible();
  await expect(page.getByText('SC-1')).toBeVisible();

  // Whoever turns out to be none is still the same person.
  for (let step = 0; step < 4; step++) await button(page, 'Go back').last().click();
  await page.getByRole('checkbox', { name: 'Senior Citizen' }).click();
  await button(page, 'Search Flight').last().click();
  await take(page, '5J-553');
  await button(page, 'Proceed').click();
  await answerSame(page, 'ANA CRUZ', 'Yes');
  await expect(formOf(page, 'Adult Passenger #1').getByLabel('First Name')).toHaveValue('ANA');
});

test('an impatient agent books once', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await openPayment(page);
  const release = await hold(page, /domestic_booking_request/);
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Confirm Payment').dblclick();
  await expect(button(page, 'Cancel')).toBeDisabled();
  await button(page, 'Go back').last().click();
  await button(page, 'Proceed to Summary & Payment').click();
  await page.getByRole('checkbox', { name: 'My Wallet' }).click();
  await pay(page);
  await answerRepeat(page, 'still being done');
  release();
  await expectBooked(page);
  // Back leaves time to read it.
  await page.goBack();
  await expectBooked(page);
  expect(await sandbox.moves()).toBe(1);
  expect(await sandbox.sent('domestic_booking_request')).toHaveLength(1);

  // The next customer finds nothing of the last.
  await leaveReceipt(page, 'Tap here to continue');
  await button(page, 'Close').click();
  await expect(page.getByRole('combobox', { name: 'Destination' })).not.toContainText('Cebu');
  await page.goBack();
  await expect(button(page, 'Issue Ticket')).toBeVisible();
});

for (const { where, open, match, flight } of [
  {
    where: 'at home',
    open: openPayment,
    match: /domestic_booking_request/,
    flight: '5J-553, MNL - CEB, 01 May 2030',
  },
  {
    where: 'abroad',
    open: openPaymentAbroad,
    match: /international_booking_request/,
    flight: '5J-803, MNL - NRT, 01 May 2030',
  },
]) {
  test(`a receipt ${where} that came late leads to where bookings start`, async ({ page, openAs }) => {
    await openAs('dealer');
    await open(page);
    const release = await hold(page, match);
    await pay(page);
    await page.goBack();
    release();
    await expectBooked(page);
    await button(page, 'Tap here to continue').click();
    await expect(button(page, 'Issue Ticket')).toBeVisible();
    await page.goBack();
    await expect(home(page)).toBeVisible();
  });

  test(`a name corrected during a booking ${where} books nothing more, and the receipt says what was`, async ({
    page,
    sandbox,
    openAs,
  }) => {
    await openAs('dealer');
    await open(page);
    const release = await hold(page, match);
    await pay(page);
    await page.goBack();
    await button(page, 'Edit Contact/Delivery Details').click();
    await page.goBack();
    await button(page, 'Edit Passenger Details').click();
    await field(page, 'First Name').fill('ANNA');
    for (const name of ['Next', 'Proceed', 'Save', 'Proceed to Summary & Payment']) {
      await button(page, name).last().click();
    }
    await page.getByRole('checkbox', { name: 'My Wallet' }).click();
    await pay(page);
    await answerRepeat(page, `${flight} ANA CRUZ`);
    release();
    await expectBooked(page);
    await expect(page.getByText(`${flight} ANA CRUZ`)).toBeVisible();
    expect(await sandbox.moves()).toBe(1);
  });
}

test('the flight that is booked is the one that was priced for it, however slow another price is', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await searchAtHome(page);
  await sandbox.rule({ match: 'pricing_rates_request', delay: 3000 });
  const slow = page.waitForResponse(/abacus_ticketing/);
  await take(page, 'PR-1845');
  await button(page, 'Proceed').click();
  await expect.poll(() => sandbox.sent('pricing_rates_request')).toHaveLength(1);
  await page.goBack();
  await page.goBack();
  await take(page, '5J-553');
  await button(page, 'Proceed').click();
  await enter(page, 'Adult Passenger #1', 'Mrs', '1990-02-04');
  await goToPayment(page);
  await slow;
  // Nor does a look at another one change it, before the booking has reached the server.
  await sandbox.rule({ match: 'domestic_booking_request', delay: 8000 });
  await pay(page);
  await expect(async () => {
    await page.goBack();
    await expect(page.getByRole('radio').first()).toBeVisible({ timeout: 500 });
  }).toPass();
  await take(page, 'PR-1845');
  await button(page, 'Proceed').click();
  await expectBooked(page);
  await readReceipt(page);
  await page.goto('/');
  for (const name of ['Domestic', 'Issue Ticket']) await button(page, name).click();
  await expect(page.getByRole('radio').first()).toContainText('P 3,572.50');
});

for (const { who, answer, name } of [
  { who: 'the next customer', answer: 'Somebody else', name: 'BEN' },
  { who: 'the same customer, who flies on', answer: 'Yes', name: 'ANA' },
] as const) {
  test(`while a booking is awaited, only the price of ${who} waits`, async ({ page, openAs }) => {
    await openAs('dealer');
    await openPayment(page);
    const release = await hold(page, /domestic_booking_request/);
    await pay(page);
    await expect(async () => {
      await page.goBack();
      await expect(button(page, 'More Adult')).toBeVisible({ timeout: 500 });
    }).toPass();
    await button(page, 'Search Flight').last().click();
    await take(page, '5J-553');
    await button(page, 'Proceed').click();
    await answerSame(page, 'ANA CRUZ', answer);
    if (answer === 'Somebody else') await field(page, 'First Name').fill(name);
    release();
    await expectBooked(page);
    await leaveReceipt(page, 'Tap here to continue');
    await expect(field(page, 'First Name')).toHaveValue(name);
    await choose(page, 'Onward Baggage', '20kg = P950.50');
  });
}

test('a price abroad that was called off opens nothing, and infants bring no baggage', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await searchAbroad(page, { infants: 1 });
  const release = await hold(page, /intlpricing/);
  await page.getByRole('radio').first().press('Tab');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Route Details')).toBeVisible();
  await button(page, 'Close').click();
  await take(page, '05:15', 'View Flight');
  await button(page, 'Proceed').click();
  await button(page, 'Cancel').click();
  await take(page, '09:40', 'View Flight');
  release();
  await expect.poll(() => sandbox.sent('intlpricing_rates_request')).toHaveLength(1);
  await button(page, 'Proceed').click();
  await expect(page.getByText('Flight Summary')).toBeVisible();
  await button(page, 'Proceed').click();
  await expect(page.getByRole('heading', { name: 'Infant Passenger #1' })).toBeVisible();
  await expect(page.getByRole('combobox', { name: 'Onward Baggage' })).toHaveCount(1);
  const [, { onward } = {}] = await sandbox.sent('intlpricing_rates_request');
  expect(onward).toContain('T0940');
});

for (const { what, rule, moves } of [
  { what: 'a connection cut before the server acted', rule: { drop: 'before' }, moves: 0 },
  { what: 'a connection cut after the server acted', rule: { drop: 'after' }, moves: 1 },
  { what: 'a connection cut before the answer began', rule: { late: 500, reset: true }, moves: 1 },
  { what: 'the app closed in the middle', rule: { delay: 1500 }, moves: 1 },
] as const) {
  test(`${what} leads to the tickets, and books nothing twice`, async ({ page, sandbox, openAs }) => {
    await openAs('dealer');
    await openPayment(page);
    await sandbox.rule({ match: 'domestic_booking_request', ...rule });
    await pay(page);
    if ('delay' in rule) {
      await expect(button(page, 'Confirm Payment')).toBeDisabled();
      await expect.poll(() => sandbox.sent('domestic_booking_request')).toHaveLength(1);
      await page.reload();
    } else {
      // Whoever tries again at once, against the advice, only reads it once more.
      await button(page, 'Close').click();
      await page.goBack();
      await button(page, 'Proceed to Summary & Payment').click();
      await page.getByRole('checkbox', { name: 'My Wallet' }).click();
      await pay(page);
    }
    await expect.poll(() => sandbox.moves()).toBe(moves);
    await page.getByRole('alertdialog').getByRole('button', { name: 'View Tickets' }).click();
    await expect(page.getByText('VP720990007').first()).toBeVisible();
    await expect(page.getByRole('radio').filter({ hasText: 'P 3,572.50' })).toHaveCount(moves);
  });
}

test('a family’s flight is still there when its browser loads the page anew', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await searchAtHome(page, { adults: 2 });
  await take(page, '5J-553');
  await button(page, 'Proceed').click();
  const family = { 'Adult Passenger #1': 'ANA', 'Adult Passenger #2': 'LIZA' };
  for (const [heading, name] of Object.entries(family)) {
    await enter(page, heading, 'Mrs', '1990-02-04', name);
  }
  await page.reload();
  for (const [heading, name] of Object.entries(family)) {
    await expect(formOf(page, heading).getByLabel('First Name')).toHaveValue(name);
    await expect(formOf(page, heading).getByLabel('Birth Date')).toHaveValue('1990-02-04');
  }
  await goToPayment(page);
  await page.reload();
  await page.getByRole('checkbox', { name: 'My Wallet' }).click();
  await pay(page);
  await expect.poll(() => sandbox.moves()).toBe(1);
});

test('a flight or session that is gone leads back to the search as it was filled', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await searchAtHome(page);
  const gone = 'FLIGHT IS NO LONGER AVAILABLE PLEASE SEARCH ANOTHER FLIGHT';
  await sandbox.rule({ match: 'pricing_rates_request', refuse: gone });
  await take(page, '5J-553');
  await button(page, 'Proceed').click();
  await expectNotice(page, gone);
  await expect(page.getByRole('combobox', { name: 'Destination' })).toContainText('Cebu');

  await button(page, 'Search Flight').last().click();
  await take(page, '5J-553');
  await button(page, 'Proceed').click();
  await enter(page, 'Adult Passenger #1', 'Mrs', '1990-02-04');
  await goToPayment(page);
  const expired = 'BOOKING SESSION HAS EXPIRED. PLEASE SEARCH AGAIN.';
  await sandbox.rule({ match: 'domestic_booking_request', refuse: expired });
  await pay(page);
  await expectNotice(page, expired);
  await expect(page.getByRole('combobox', { name: 'Destination' })).toContainText('Cebu');

  // Who still travels needs not be typed again, though somebody joins them, and another flight is looked at.
  await button(page, 'More Adult').click();
  await button(page, 'Search Flight').last().click();
  await take(page, '5J-553');
  await button(page, 'Proceed').click();
  await answerSame(page, 'ANA CRUZ', 'Yes');
  const ana = formOf(page, 'Adult Passenger #1');
  await expect(ana.getByLabel('Last Name')).toHaveValue('CRUZ');
  await expect(ana.getByRole('combobox', { name: 'Onward Baggage' })).toContainText('20kg = P950.50');
  await expect(formOf(page, 'Adult Passenger #2').getByLabel('Last Name')).toHaveValue('');
  for (let step = 0; step < 2; step++) await page.goBack();
  await take(page, 'PR-1845');
  await button(page, 'Proceed').click();
  await expect(ana.getByLabel('Last Name')).toHaveValue('CRUZ');

  // The next customer wants the same.
  for (let step = 0; step < 3; step++) await page.goBack();
  await button(page, 'Search Flight').last().click();
  await take(page, '5J-553');
  await button(page, 'Proceed').click();
  await answerSame(page, 'ANA CRUZ', 'Somebody else');
  await expect(ana.getByLabel('Last Name')).toHaveValue('');
  await enter(page, 'Adult Passenger #1', 'Mrs', '1990-02-04');
  await enter(page, 'Adult Passenger #2', 'Mrs', '1990-02-04');
  await button(page, 'Next').click();
  await button(page, 'Proceed').last().click();
  await expect(field(page, 'Email Address')).toHaveValue('');
  expect(await sandbox.moves()).toBe(0);
});

test("a markup changes the fares of its own market, and what isn't found is said", async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await button(page, 'Domestic').click();
  await button(page, 'Markup').click();
  await button(page, 'Edit').click();
  await button(page, '.').click();
  await button(page, 'Proceed').click();
  await expect(page.getByText('This field is required.')).toBeVisible();
  for (const key of ['Erase', '5', '0']) await button(page, key).click();
  await button(page, 'Proceed').click();
  await field(page, 'Enter Transaction Password').fill(password);
  await button(page, 'Save').dblclick();
  await expect(page.getByText('Markup successfully updated!')).toBeVisible();
  await button(page, 'Close').click();
  await button(page, 'Edit').click();
  await button(page, 'Cancel').click();
  await expect(page.getByLabel('Markup Price')).toHaveValue('50');
  expect(await sandbox.sent('update_markup')).toEqual([
    { markup: '50', markup_type: '2', ip_address: '127.0.0.1' },
  ]);

  // Whether a lost answer was a yes shows at once.
  await sandbox.rule({ match: 'update_markup', drop: 'after' });
  for (const key of ['Edit', '6', '0', 'Proceed']) await button(page, key).click();
  await field(page, 'Enter Transaction Password').fill(password);
  await button(page, 'Save').click();
  await expect(page.getByText('We could not confirm whether your markup was changed.')).toBeVisible();
  await button(page, 'Close').click();
  await expect(page.getByLabel('Markup Price')).toHaveValue('60.00');
  await button(page, 'Go back').click();
  await button(page, 'Go back').click();

  await searchAtHome(page);
  await expect(page.getByRole('radio').filter({ hasText: '5J-553' })).toContainText('P 2,582.00');
  await button(page, 'Go back').last().click();
  // Whoever comes back to a tab finds its airports listed anew.
  for (const trip of ['Multi-City', 'One-way']) await page.getByRole('tab', { name: trip }).click();
  await choose(page, 'Destination', 'Manila');
  await button(page, 'Search Flight').last().click();
  await expect(page.getByText('Please select other destination')).toBeVisible();
  await choose(page, 'Destination', 'Cebu');
  for (const [body, notice] of [
    ['[]', 'The server sent no readable answer.'],
    ['{"S":0,"M":null}', 'No flight found!'],
  ] as const) {
    await sandbox.rule({ match: 'search_flights', body });
    await button(page, 'Search Flight').last().click();
    await expectNotice(page, notice);
  }
  await sandbox.rule({ match: 'search_flights', body: '{"S":1,"result":null}' });
  await button(page, 'Search Flight').last().click();
  await expect(page.getByText('No flight found!')).toBeVisible();
  for (let screen = 0; screen < 3; screen++) await button(page, 'Go back').last().click();

  await searchAbroad(page);
  await expect(page.getByRole('radio').filter({ hasText: '05:15' })).toContainText('P7,733.60');
});

test('a booking whose end nobody knows is looked for among the tickets of its own market, from any tab', async ({
  page,
  context,
  sandbox,
  openAs,
}) => {
  const other = await context.newPage();
  await openAs('dealer', other);
  await openAs('dealer');
  await openPayment(page);
  await sandbox.rule({ match: 'domestic_booking_request', drop: 'after' });
  await pay(page);
  await button(other, 'View Tickets').click();
  await expect(other.getByText('VP7300000001').first()).toBeVisible();
});
