import type { Phone } from './Phone';
import { expect, fill, loseApp, password, pickDate, signIn, submitCode, test } from './fixtures';

async function convert(phone: Phone, amount: string) {
  for (const name of ['Send Money', 'Convert to Load Fund']) await phone.press(name);
  await phone.type('Amount', amount);
  await phone.press('Next');
  await phone.type('Transaction Password', password);
  await phone.press('Confirm and Convert');
}

test('a member converts money, and keeps the receipt', async ({ phone, sandbox }) => {
  await signIn(phone, sandbox);
  await convert(phone, '100');
  await phone.press('Download');
  await phone.seen('You can now view your receipt in your gallery');
  expect(await sandbox.moves()).toBe(1);
});

test('what ends behind another app is told at the next start, and so is what nobody knows the end of', async ({
  phone,
  sandbox,
}) => {
  const match = 'vudev_to_loadfund';
  const tellsNothing = async (but = 'Send Money') => {
    await phone.pause(800);
    await phone.kill();
    phone.start();
    await phone.seen(but);
    await phone.pause(1500);
    expect((await phone.texts()).join()).not.toMatch(/Close/);
  };
  await signIn(phone, sandbox);
  await sandbox.rule({ match, delay: 1000 });
  await convert(phone, '100');
  await loseApp(phone, 2500);
  await phone.seen('Transaction Number');
  await phone.press('Close');
  await tellsNothing();

  await sandbox.rule({ match, delay: 1000, refuse: 'Out of order' });
  await convert(phone, '150');
  await loseApp(phone, 2500);
  await phone.seen('Out of order');
  await phone.press('Close');
  await phone.pause(400);

  await sandbox.rule({ match, late: 10_000 });
  await convert(phone, '200');
  await loseApp(phone);
  await phone.seen('could not confirm');
  await phone.press('Close');
  await tellsNothing();
  await convert(phone, '200');
  await phone.seen('Do it once more?');
  await phone.press('No');
  await phone.pause(400);
  expect(await sandbox.moves()).toBe(2);

  // Whoever comes back before the system needs the memory, and looks at it for a moment, has read it.
  await sandbox.rule({ match, delay: 1000 });
  await phone.press('Confirm and Convert');
  await phone.press('Yes, once more');
  await phone.leave();
  await phone.pause(2500);
  await phone.comeBack();
  await phone.seen('Download');
  await phone.pause(1500);
  await phone.leave();
  await tellsNothing('Download');
});

test('a refusal that comes behind another app is read on the way back, and the next try succeeds', async ({
  phone,
  sandbox,
}) => {
  await signIn(phone, sandbox);
  await sandbox.rule({ match: 'vudev_to_loadfund', refuse: 'Try again', delay: 1000 });
  await convert(phone, '100');
  await phone.leave();
  await phone.pause(2000);
  await phone.comeBack();
  await phone.seen('Try again');
  await phone.press('OK');
  await phone.pause(400);
  await phone.press('Confirm and Convert');
  await phone.seen('Sucessfully converted!!');
});

test('a view that begins anew tells the end of what is being paid, and still opens dialogs', async ({
  phone,
  sandbox,
}) => {
  const match = 'vudev_to_loadfund';
  const renew = async () => {
    await phone.leave();
    await phone.loseView();
    await phone.comeBack();
  };
  await signIn(phone, sandbox);
  await sandbox.rule({ match, refuse: 'Try again' });
  await convert(phone, '100');
  await phone.seen('Try again');
  await renew();
  await phone.press('OK');
  await phone.pause(400);
  await phone.type('Transaction Password', password);
  await sandbox.rule({ match, delay: 3000 });
  await phone.press('Confirm and Convert');
  await renew();
  await phone.seen('Transaction No.');
  await phone.pause(1500);
  await phone.press('Tap here to go back');

  // A receipt that nobody has seen went with its view.
  await sandbox.rule({ match, delay: 1000 });
  await convert(phone, '200');
  await phone.leave();
  await phone.pause(2000);
  await phone.loseView();
  await phone.comeBack();
  await phone.seen('Transaction Number');
});

test('a deposit is filed with its slip, which the gallery gives at the second try', async ({
  phone,
  sandbox,
}) => {
  await signIn(phone, sandbox, 'center');
  for (const name of ['Cash In', 'Online Banking', 'BDO', 'Verify']) await phone.press(name);
  await submitCode(phone, sandbox);
  await phone.seen('Upload Proof of Payment');
  await fill(phone, { 'Reference Number': 'A12', Amount: '1000.5', 'Transaction Password': password });
  await pickDate(phone, 'Date', '2024-01-31T07:30:45Z');
  await pickDate(phone, 'Time', '2024-01-31T07:30:45Z', { button: 'SET TIME' });
  await phone.press('Upload Proof of Payment');
  await phone.choosePicture();
  await phone.press('Upload Proof of Payment');
  await phone.choosePicture('IMG_0001.HEIC');
  await phone.press('Submit for Verification');
  await phone.seen('PENDING');
  const filed = (await sandbox.requests()).filter(({ path }) => path.includes('fund_request'));
  expect(filed).toEqual([
    expect.objectContaining({
      fields: expect.objectContaining({ amount: '1000.5', datetime: '2024/01/31 15:30:45' }),
    }),
  ]);
});
