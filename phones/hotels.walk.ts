/*
 * Two walks around hotels: an owner edits a lodging whose unsaved name must survive the app's end
 * without reaching another lodging, and an owner without location permission answers a guest's
 * chat. The first runs on Android alone, by its tag.
 */
import type { Phone } from './Phone';
import { expect, loseApp, signIn, test } from './fixtures';

/**
 * Starts from the hotel page and waits for the form's heading, so that entries read afterwards are
 * the form's.
 */
async function edit(phone: Phone, lodging: string) {
  for (const name of ['Owner', 'See all', lodging, 'Edit Property']) await phone.press(name);
  await phone.seen('Edit Property Information');
}

test(
  'what was entered for one lodging before the system closed the app is none of another',
  { tag: '@android' },
  async ({ phone, sandbox }) => {
    // Reads the screen anew at each call, as the form changes between the checks.
    const name = async () => (await phone.entries())['Property Name'];
    await signIn(phone, sandbox);
    await phone.press('Hotel');
    await edit(phone, 'Hotel Sinag');
    await phone.type('Property Name', 'Hotel Araw');
    await loseApp(phone);
    // Nothing is pressed after the restart: the app has to open the form again by itself.
    await phone.seen('Edit Property Information');
    expect(await name()).toBe('Hotel Araw');
    // One step leaves the form, the next the lodging, which ends at the list with the other
    // lodging.
    for (let step = 0; step < 2; step++) await phone.back();
    for (const button of ['Liwayway Suites', 'Edit Property']) await phone.press(button);
    await phone.seen('Edit Property Information');
    expect(await name()).toBe('Liwayway Suites');
  },
);

test('an owner is told why the app asks for the position, and answers a guest', async ({
  phone,
  sandbox,
}) => {
  // Set before the hotel page is opened, where the refusal shows.
  await phone.allow('location', false);
  await signIn(phone, sandbox);
  await phone.press('Hotel');
  if (phone.system === 'android') {
    await phone.seen('Location Access Required: This App needs to Access your location');
    await phone.press('OK');
    await phone.pause(400);
  }
  for (const name of ['Chat', 'JOSE CRUZ PEÑA']) await phone.press(name);
  await phone.seen('Good day! Is there a place to park a van?');
  await phone.type('Enter message', 'There is.');
  await phone.press('Send');
  // Unlike `loseApp`, this leaves the script alive, so the chat has to outlast only a stay in the
  // background.
  await phone.leave();
  await phone.comeBack();
  await phone.seen('There is.');
  expect((await phone.entries())['Enter message']).toBe('');
});
