/*
 * Buys policies from three insurers and checks the price shown, the fields sent and the number of
 * payments. `insurers` holds each one's way to the password screen and returns a piece of the path
 * of the request that buys, by which the tests slow down, cut or look up that request. All
 * purchases are made for the same `person`, whose details come back word for word in the expected
 * requests. The tests then vary what happens around the payment: a wrong password, late or lost
 * answers, a changed price and repeated taps.
 */
import type { Page } from '@playwright/test';

import { button, expect, expectNotice, field, fill, home, password, test } from './fixtures';

/**
 * The keys are the labels of the form's fields. The values are repeated as plain text in the
 * expected requests below and have to be changed there too.
 */
const person = {
  'First Name': 'Ana',
  'Last Name': 'Cruz',
  Occupation: 'Cook',
  'Mobile Number': '09171234567',
  'Email Address': 'ana@example.com',
  Address: '8 Rizal Avenue',
};

const next = (page: Page) => button(page, 'Next').click();
/**
 * The name must be followed by "Select" or by the end of the text, so "Policy # 1" does not also
 * match "Policy # 12". It goes into the pattern unescaped, so a name with brackets or a dot would
 * need escaping first.
 */
const choose = (page: Page, name: string) =>
  page
    .getByRole('radio')
    .filter({ hasText: new RegExp(`${name}(Select|$)`) })
    .click();

async function openInsurer(page: Page, service: string, insurer: string) {
  await button(page, 'Insurance').click();
  await page.getByRole('radio', { name: service }).click();
  await button(page, insurer).click();
}

async function enterPerson(page: Page) {
  await fill(page, person);
  // Narrowed to the visible field, since a date field of the same label on a hidden step would
  // make the locator ambiguous.
  await page.getByLabel('Birth Date', { exact: true }).filter({ visible: true }).fill('1990-03-05');
}

/**
 * Fills in the insured person and, after "Next", the beneficiary, whose fields bear the same
 * labels. Both get the same middle name; left out, it empties the field.
 */
async function enterPeople(page: Page, middleName = '') {
  await enterPerson(page);
  await field(page, 'Middle Name').fill(middleName);
  await next(page);
  await fill(page, { 'First Name': 'Ben', 'Middle Name': middleName, 'Last Name': 'Dy' });
  await button(page, 'Proceed').click();
}

/** Each insurer's way to the password; then the request that buys. */
const insurers = {
  // The longest of the three ways: a coverage is chosen between the policy and the people.
  async FPG(page: Page) {
    await openInsurer(page, 'Personal Accident', 'FPG');
    await choose(page, 'Policy # 1');
    await next(page);
    await choose(page, 'One person, 1 year');
    await next(page);
    await enterPeople(page);
    return 'createCOC';
  },
  async Malayan(page: Page) {
    await openInsurer(page, 'Personal Accident', 'Malayan');
    await choose(page, 'Policy # 4');
    await next(page);
    await enterPeople(page, 'Reyes');
    return 'malayan_insurance';
  },
  // Asks for no beneficiary, so the form of the insured person leads straight to the password.
  async MaxiCare(page: Page) {
    await openInsurer(page, 'Prepaid Health', 'MaxiCare');
    await choose(page, 'Prima Gold');
    await next(page);
    await enterPerson(page);
    await button(page, 'Proceed').click();
    return 'qrx_maxicare_api/transac';
  },
} satisfies Record<string, (page: Page) => Promise<string>>;

test('FPG sells the chosen policy at its own price, whatever was looked at before', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await openInsurer(page, 'Personal Accident', 'FPG');
  await next(page);
  await expectNotice(page, 'Please select Policy number.');
  await choose(page, 'Policy # 12');
  await next(page);
  await choose(page, 'Family of four, 1 year');
  await next(page);
  await enterPerson(page);
  await button(page, 'Cancel').click();

  // Readers reach no control within another.
  await expect(page.getByRole('radio').getByRole('link')).toHaveCount(0);
  // `exact` keeps the link of policy 12 out. Policy 1 is not chosen from the list in this test:
  // opening its details is enough, as the price of 180.00 at the end shows.
  await page.getByRole('link', { name: 'Details: Policy # 1', exact: true }).click();
  await page.getByRole('link', { name: 'Details: Policy # 1', exact: true }).click();
  await expect(page.getByText('PHP 180.00')).toBeVisible();
  await button(page, 'Go back').last().click();
  await next(page);
  // The first "Next" leaves the policies, the second is refused for want of a coverage. The family
  // cover picked for policy 12 must not count for policy 1.
  await next(page);
  await expectNotice(page, 'Please choose preferred Coverage.');
  await choose(page, 'One person, 1 year');
  await next(page);
  // The personal details, unlike the coverage, outlive the change of policy and are not entered
  // again.
  await expect(field(page, 'Address')).toHaveValue(person.Address);
  await next(page);
  await expect(page.getByRole('heading', { name: 'FPG, Beneficiary Details' })).toBeFocused();
  await fill(page, { 'First Name': 'Ben', 'Last Name': 'Dy' });
  await button(page, 'Proceed').click();
  await expect(page.getByText('PHP 180.00')).toHaveCount(2);

  await field(page, 'Transaction Password').fill('wrong');
  await button(page, 'Confirm Payment').click();
  await expectNotice(page, 'INVALID TRANSACTION PASSWORD');
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Confirm Payment').click();
  await expect(page.getByText('PENDING')).toBeVisible();
  await expect(page.getByText('Ana Cruz').last()).toBeVisible();
  // Takes the latest request, since the one with the wrong password was sent as well. `key` may be
  // any text; a field too many would fail the comparison.
  expect((await sandbox.sent('createCOC')).at(-1)).toEqual({
    coverage: '11',
    optionId: '1',
    customerFirstname: 'Ana',
    customerMI: '',
    customerLastname: 'Cruz',
    customerDOB: '1990-03-05',
    customerOccupation: 'Cook',
    customerEmail: 'ana@example.com',
    customerNumber: '09171234567',
    customerAddress: '8 Rizal Avenue',
    Beneficiary: 'Dy, Ben ',
    paymentType: 'VUDEV',
    key: expect.any(String),
    regcode: 'VLM1002744',
    ip_address: '1.1.1.1',
  });
  await button(page, 'Go to Home').click();
  await expect(page.getByText('125,300.75')).toBeVisible();
  await page.getByRole('tab', { name: 'Reports' }).click();
  // One entry, though "Confirm Payment" was pressed twice: the refused attempt leaves no purchase
  // behind.
  await expect(page.getByRole('button').filter({ hasText: 'FPG INSURANCE' })).toHaveCount(1);
});

test('what FPG accepts at once is said, and ends at Home', async ({ page, openAs }) => {
  await openAs('dealer');
  await openInsurer(page, 'Personal Accident', 'FPG');
  await choose(page, 'Policy # 12');
  await next(page);
  await choose(page, 'Family of four, 6 months');
  await next(page);
  await enterPeople(page);
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Confirm Payment').click();
  await expectNotice(page, 'Your certificate of cover was sent');
  await expect(home(page)).toBeVisible();
  await expect(page.getByText('124,680.75')).toBeVisible();
});

test('Malayan and MaxiCare get their own fields, in their order', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  const sent: Record<string, string> = {};
  for (const insurer of ['Malayan', 'MaxiCare'] as const) {
    const match = await insurers[insurer](page);
    await field(page, 'Transaction Password').fill(password);
    await button(page, 'Confirm Payment').click();
    await button(page, 'Go to Home').click();
    const purchase = (await sandbox.requests()).find(({ path }) => path.includes(match));
    // The fields are joined into one line because comparing objects would ignore their order,
    // which is part of what is tested. `dev_id` is taken out first and so is not compared.
    const { dev_id: _, ...fields } = purchase?.fields ?? {};
    sent[insurer] = Object.entries(fields)
      .map((entry) => entry.join('='))
      .join(' ');
  }
  expect(sent).toEqual({
    Malayan:
      'actionId=qrx_test_service/malayan_insurance ip=1.1.1.1 regcode=VLM1002744 policy=4 assured_fname=Ana ' +
      'assured_mi=Reyes assured_lname=Cruz bene_fname=Ben bene_mi=Reyes bene_lname=Dy assured_dob=1990-03-05 ' +
      'assured_occu=Cook email=ana@example.com transpass=*** signature=***',
    MaxiCare:
      'actionId=qrx_maxicare_api/transac ip_address=1.1.1.1 regcode=VLM1002744 service= ' +
      'product_name=Prima Gold product_code=MC-6 plan_code=6 first_name=Ana last_name=Cruz ' +
      'birth_date=1990-03-05 occupation=Cook contact_number=09171234567 email=ana@example.com ' +
      'address=8 Rizal Avenue amount=1499 trans_pass=*** signature=***',
  });
});

test('no product of MaxiCare is bought by the details of another, nor without any', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await sandbox.rule({ match: 'get_products', status: 500 });
  await openInsurer(page, 'Prepaid Health', 'MaxiCare');
  await button(page, 'OK').click();
  await button(page, 'Retry').click();
  await choose(page, 'MaxiCare Platinum');
  await sandbox.rule({ match: 'product_details', delay: 1500 });
  // Listening begins before "Next" causes the request. Its answer, 1.5 seconds late, belongs to a
  // product that is given up in the meantime.
  const late = page.waitForResponse(/product_details/);
  await next(page);
  await button(page, 'Cancel').click();
  await sandbox.rule({ match: 'product_details', drop: 'before' });
  await choose(page, 'Prima Silver');
  await next(page);
  await expectNotice(page, 'Network request failed');
  await enterPerson(page);
  // Waits until the details of the abandoned product have arrived, while those of Prima Silver are
  // still missing after the cut connection. "Retry" must then fetch the right ones: the price of
  // 999 proves that the late answer was not used.
  await late;
  await button(page, 'Retry').click();
  await button(page, 'Proceed').click();
  await expect(page.getByText('Prima Silver').last()).toBeVisible();
  await expect(page.getByText('PHP 999')).toHaveCount(2);
});

test('MaxiCare is paid at its price of today, though another was shown before', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  // Apart from its price this is the product that the purchase above sends, with plan 6 and code
  // MC-6. It is offered at 1400 while 1499 is charged, so the first payment is refused.
  const product = { id: 6, name: 'Prima Gold', product_code: 'MC-6', service: '', price: 1400 };
  const body = JSON.stringify({ S: 1, D: [product] });
  await sandbox.rule({ match: 'product_details', body });
  await insurers.MaxiCare(page);
  await expect(page.getByText('PHP 1400')).toHaveCount(2);
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Confirm Payment').click();
  await expectNotice(page, 'Invalid amount');
  await button(page, 'Cancel').last().click();
  await button(page, 'Proceed').click();
  // Going back and proceeding again has to ask for the price anew. If the old details were kept,
  // 1400 would be shown and refused once more.
  await expect(page.getByText('PHP 1499')).toHaveCount(2);
  await field(page, 'Transaction Password').fill(password);
  await button(page, 'Confirm Payment').click();
  await expect(page.getByText('PENDING')).toBeVisible();

  // The next one begins with a product.
  await button(page, 'Go to Home').click({ trial: true });
  await page.goBack();
  await expect(page.getByRole('radio').filter({ hasText: 'Prima Gold' })).not.toBeChecked();
  expect(await sandbox.moves()).toBe(1);
});

for (const [insurer, prepare] of Object.entries(insurers)) {
  test(`${insurer} is paid once by an impatient member`, async ({ page, sandbox, openAs }) => {
    await openAs('dealer');
    const match = await prepare(page);
    await button(page, 'Confirm Payment').click();
    await expect(page.getByText('This field is required.')).toBeVisible();
    await field(page, 'Transaction Password').fill(password);
    // Set after the attempt without a password, just before the real one. The delay of a second
    // leaves time for the double click and for "Go back" while the answer is awaited; the receipt
    // must appear all the same, with one payment made.
    await sandbox.rule({ match, delay: 1000 });
    await button(page, 'Confirm Payment').dblclick();
    await button(page, 'Go back').last().click();
    await expect(page.getByText('PENDING')).toBeVisible();
    await button(page, 'Go back').last().click();
    await expect(page.getByText('PENDING')).toHaveCount(0);
    // The next one is for somebody else: no step is open that builds on this one.
    await expect(button(page, 'Confirm Payment')).toHaveCount(0);
    await expect(field(page, 'Last Name')).toHaveCount(0);
    expect(await sandbox.moves()).toBe(1);
  });
}

// With `before` the request is never carried out, with `after` it is, and only the answer is lost.
// The app cannot tell these apart, so both lead to Reports, where the list has no entry or exactly
// one.
for (const drop of ['before', 'after'] as const) {
  test(`a connection cut ${drop} FPG was paid leads to Reports`, async ({ page, sandbox, openAs }) => {
    await openAs('dealer');
    const match = await insurers.FPG(page);
    await field(page, 'Transaction Password').fill(password);
    await sandbox.rule({ match, drop });
    await button(page, 'Confirm Payment').click();
    await button(page, 'View Reports').last().click();
    const purchases = page.getByRole('button').filter({ hasText: 'FPG INSURANCE' });
    await expect(purchases).toHaveCount(drop === 'after' ? 1 : 0);
  });
}
