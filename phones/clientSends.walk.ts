import { choose, expect, fill, password, signIn, test } from './fixtures';

test(
  'Back leads step by step out of a send for a client, and calls nothing off that is being sent',
  { tag: '@android' },
  async ({ phone, sandbox }) => {
    await signIn(phone, sandbox);
    const find = async (person: string, name: string) => {
      await phone.type(`Search ${person}`, name);
      for (const button of [name, 'Next']) await phone.press(button);
    };
    const price = async () => {
      await choose(phone, 'Bank', 'Sampaguita Bank');
      await fill(phone, {
        'Account Number': '0012-3456',
        Amount: '1000.50',
        'Transaction Password': password,
      });
      await phone.press('Next');
    };
    for (const name of ['Send Money', 'Credit to Bank']) await phone.press(name);
    await find('Sender', 'ANA CRUZ');
    await find('Beneficiary', 'BEN REYES');
    await price();
    for (const step of ['Confirm Payment', 'Bank Details', 'Select Beneficiary']) {
      await phone.seen(step);
      await phone.back();
    }
    await phone.press('Next');
    await find('Beneficiary', 'BEN REYES');
    await price();
    await sandbox.rule({ match: 'send_credit_bank', late: 3000 });
    await phone.press('Confirm Payment');
    for (let step = 0; step < 2; step++) await phone.back();
    await phone.seen('Transaction completed!');
    expect(await sandbox.moves()).toBe(1);
  },
);

test('a second search for a client finds another', async ({ phone, sandbox }) => {
  await signIn(phone, sandbox);
  for (const name of ['Send Money', 'Credit to Bank']) await phone.press(name);
  for (const name of ['ANA CRUZ', 'BEN REYES']) {
    await phone.type('Search Sender', name);
    await phone.press(name);
    // By then the list has told which rows are in sight.
    await phone.pause(500);
  }
  await phone.press('Next');
  await phone.seen('Sender Details');
});
