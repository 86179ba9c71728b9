/*
 * Books a domestic flight for two senior passengers, from the search to the payment out of the
 * wallet, and then checks the sandbox for the money's move. Both forms stand on one screen with
 * the same field names, so a place, counted from 1, picks the passenger.
 */
import { choose, expect, fill, loseApp, password, pickDate, signIn, test } from './fixtures';

test('two seniors fly, whose IDs come from the gallery', async ({ phone, sandbox }) => {
  await signIn(phone, sandbox);
  for (const name of ['Domestic', 'Search Flight', 'Close']) await phone.press(name);
  await choose(phone, 'Origin', 'Manila');
  await choose(phone, 'Destination', 'Cebu');
  await pickDate(phone, 'Departing on', '2030-05-01T00:00:00Z');
  for (const name of ['Senior Citizen', 'More Adult', 'More Adult']) await phone.press(name);
  await choose(phone, 'Airline', 'All Airlines');
  await choose(phone, 'Cabin Class', 'Any');
  for (const name of ['Search Flight', 'F.N: # 5J-553', 'Book Flight', 'Proceed']) await phone.press(name);

  // The second form must be drawn before anything is typed into place 2.
  await phone.seen('Senior Passenger #2');
  const passengers = Object.entries({ BEN: 1, ANA: 2 });
  for (const [name, place] of passengers) {
    await phone.type('First Name', name, place);
    await phone.type('Last Name', 'CRUZ', place);
    await phone.type('Senior ID Number', `SC-${name}`, place);
    await pickDate(phone, 'Birth Date', '1950-02-04T00:00:00Z', { place });
  }
  // The app is killed while the gallery is open. SC-ANA, typed last into the second form, must be
  // there after the restart, although nothing had been submitted.
  if (phone.system === 'android') {
    await phone.press('Upload Image of Id');
    await loseApp(phone);
    await phone.seen('SC-ANA');
  }
  for (const [name, place] of passengers) {
    await choose(phone, 'Title', 'Mr', place);
    await choose(phone, 'Onward Baggage', '20kg = P950.50', place);
    await phone.press('Upload Image of Id', place);
    await phone.choosePicture(`${name}.HEIC`);
  }
  for (const name of ['Next', 'Proceed']) await phone.press(name);
  await fill(phone, {
    'Mobile Number': '09171234567',
    'Email Address': 'ana@example.com',
    Street: '12 Mabini Street',
    City: 'Quezon City',
    'Zip Code': '1100',
  });
  for (const name of ['Save', 'Proceed to Summary & Payment', 'My Wallet']) await phone.press(name);
  await phone.type('Transaction Password', password);
  await phone.press('Confirm Payment');
  await phone.seen('Hooray! Transaction completed!');
  // Exactly one move: a payment that went out twice fails here, even though the screen reports
  // success.
  expect(await sandbox.moves()).toBe(1);
});
