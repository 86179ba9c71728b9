/*
 * Two walks of becoming a member and proving who one is: a registration with a code sent by
 * message, and an application with a passport and a selfie. Each ends by reading the requests that
 * the sandbox received, so what was sent is checked as well as what the screen says.
 */
import { seedPasswords } from '../sandbox/seed';
import { choose, expect, fill, lastCode, loseApp, password, pickDate, signIn, test } from './fixtures';

test('a visitor reads the code in another app, and becomes a member', async ({ phone, sandbox }) => {
  await phone.press('Let’s get started');
  await phone.type('Mobile number', '09171234567');
  await phone.press('PROCEED');
  await phone.seen('Resend code');
  // The app ends between the sending of the code and its entry; the code field must be back
  // without a second request for a code.
  if (phone.system === 'android') await loseApp(phone);
  await phone.type('Enter authentication code', await lastCode(sandbox));
  await phone.press('Verify');

  await fill(phone, { 'Registration Code': 'REG1001', Pin: '1001', 'AR/OR Tracking Number': 'AR1001' });
  await phone.press('Continue');
  await fill(phone, {
    'First Name': 'Ana Liza',
    'Last Name': 'Reyes',
    Address: '12 Mabini St',
    Username: 'analiza',
    Email: 'ana@example.com',
  });
  await pickDate(phone, 'Birthdate', '1990-03-05T00:00:00Z');
  await phone.press('Continue');
  await fill(phone, {
    'Login Password': seedPasswords.login,
    'Confirm Login Password': seedPasswords.login,
    'Transaction Password': password,
    'Confirm Transaction Password': password,
  });
  await phone.press('Continue');
  await fill(phone, { 'Direct Referral RC': 'VLM1002744', Placement: 'VLM5100237' });
  for (const name of ['Left', 'Continue']) await phone.press(name);
  await choose(phone, 'Security Question', 'Who was your first teacher?');
  await phone.type('Answer', 'Mrs Cruz');
  await phone.press('Continue');
  // The number typed as 09171234567 is shown with +63 in place of its leading 0.
  await phone.seen('+639171234567');
  await phone.press('Continue');
  await phone.seen('Username: analiza');
  const forms = (await sandbox.requests()).filter(({ path }) => path.includes('dealer_register_v2'));
  // The picker was given midnight UTC, and only the day may be sent. A list of one also fails if
  // the form was sent twice or not at all.
  expect(forms.map(({ fields }) => fields.birthdate)).toEqual(['1990-03-05']);
});

test('a member refuses the camera, allows it in the settings, and applies with an ID and a selfie', async ({
  phone,
  sandbox,
}) => {
  await sandbox.review({ username: 'retailer', status: 'REJECTED', remarks: 'The photo is blurred.' });
  // `signIn` goes through the code step too, since this isn't the dealer.
  await signIn(phone, sandbox, 'retailer');
  await phone.allow('camera', false);
  const way = ['Profile', 'Unverified', 'VERIFY', 'Tap the screen to continue', 'Get Verified', 'Passport'];
  for (const name of way) await phone.press(name);
  await phone.press('Open Settings');
  // The permission changes while the app is behind, as it does in the settings, so the app must
  // look at it again on its return.
  await phone.leave();
  await phone.allow('camera', true);
  await phone.comeBack();
  // No camera is there to say that it is ready, so the walk says it.
  await phone.happen('ExpoCamera', 'topCameraReady', {});
  // These lines are what the text reader finds in the next picture, so they must be set before the
  // photo is taken.
  await phone.write(['PASAPORTE', 'N04-12-345678', 'PEÑA', 'JOSE', 'CRUZ']);
  for (const name of ['Take photo', 'SUBMIT', 'Okay, Proceed', 'NEXT']) await phone.press(name);
  await phone.seen('Place your face in the oval');
  // Faces told before the script has made its detector are lost, hence the wait. The 7000 ms below
  // then give 70 reports, one each 100 ms.
  await phone.pause(500);
  await phone.face({ x: 140, y: 250, width: 120, height: 120 }, 7000);
  await phone.press('Okay, Proceed');
  await phone.press('Submit');
  await phone.seen('Your application has been submitted.');
  const applications = (await sandbox.requests()).filter(({ path }) => path.includes('kyc-create'));
  expect(applications.map(({ fields }) => fields.kycLevel)).toEqual(['SEMI']);
});
