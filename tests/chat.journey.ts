import type { Page } from '@playwright/test';

import { button, expect, expectNotice, field, hold, home, logOut, signIn, test } from './fixtures';

const retailer = 'VLM2051938';

async function openChat(page: Page) {
  await button(page, 'Members').click();
  await page.getByRole('button', { name: /^Chat/ }).click();
}

async function write(page: Page, text: string) {
  await field(page, 'Enter message').fill(text);
  await button(page, 'Send').click();
}

const row = (page: Page, text: string) => page.getByRole('button').filter({ hasText: text });

/** Notifications as the browser would show them. */
async function notifications(page: Page) {
  await page.addInitScript(() => {
    const shown: string[] = [];
    Object.assign(window, {
      shown,
      Notification: class {
        static async requestPermission() {
          return 'granted';
        }
        constructor(title: string, { body }: { body: string }) {
          shown.push(`${title}: ${body}`);
        }
      },
    });
  });
  return () => page.evaluate(() => Reflect.get(window, 'shown'));
}

test('two members write to each other, from the first message on', async ({ page, openAs }) => {
  const other = await page.context().newPage();
  const told = await notifications(other);
  await openAs('retailer', other);
  await expect(home(other)).toBeVisible();
  await openAs('dealer');
  await openChat(page);
  await button(page, 'New message ').click();
  await expect(page.getByText('You’re about to create a new conversation.')).toBeVisible();
  await field(page, 'Send to: Enter Regcode').fill(retailer.toLowerCase());
  await write(page, 'Good morning!');
  await expect.poll(told).toEqual(['MARIA LUISA REYES SANTOS: Good morning!']);

  await button(other, 'Members').click();
  await button(other, 'Chat (1)').click();
  await row(other, 'Good morning!').click();
  await expect(other.getByText('Regcode: VLM1002744')).toBeVisible();
  await write(other, 'Hello, Maria.');
  await expect(page.getByText('Hello, Maria.').last()).toBeVisible();
  await write(page, 'How are sales?');
  await expect(other.getByText('How are sales?').last()).toBeVisible();

  await button(other, 'Go back').last().click();
  await expect(row(other, 'How are sales?')).toHaveCount(1);
  await button(other, 'Go back').last().click();
  await expect(button(other, 'Chat')).toBeVisible();
});

test('a message goes out once, or comes back to be sent again', async ({ page, sandbox, openAs }) => {
  await openAs('dealer');
  await openChat(page);
  await button(page, 'New message ').click();
  const code = field(page, 'Send to: Enter Regcode');
  await write(page, '   ');
  await expect(page.getByText('This field is required.')).toBeVisible();
  await expect(page.getByText('You cannot send empty message')).toBeVisible();
  await code.fill('VLM 100-2744');
  await write(page, 'To myself');
  await expect(page.getByText('You cannot send message to your regcode.')).toBeVisible();
  await code.fill('VLM9');
  await button(page, 'Send').click();
  await expectNotice(page, 'Member not found');

  await code.fill(retailer);
  await expect(field(page, 'Enter message')).toHaveValue('To myself');
  await sandbox.rule({ match: 'in-one-step', drop: 'before' });
  await button(page, 'Send').click();
  await expectNotice(page, 'We could not confirm that your message was sent.');
  await expect(field(page, 'Enter message')).toHaveValue('To myself');
  // It may have arrived: somebody else doesn't get it, too.
  await code.fill('VLM31072');
  await expect(field(page, 'Enter message')).toHaveValue('');
  await code.fill(retailer);
  await expect(field(page, 'Enter message')).toHaveValue('To myself');
  await button(page, 'Send').dblclick();
  await expect(field(page, 'Enter message')).toHaveValue('');
  await expect(page.getByText('You cannot send empty message')).toHaveCount(0);
  await write(page, 'Another one');
  await button(page, 'Go back').last().click();
  await expect(row(page, 'You: Another one')).toBeVisible();
  await row(page, 'You: Another one').click();
  await expect(page.getByText('To myself')).toHaveCount(1);

  // What a keyboard leaves of a small phone.
  await page.setViewportSize({ width: 320, height: 300 });
  await expect(field(page, 'Enter message')).toBeInViewport({ ratio: 1 });
});

test('what is removed is gone for both, and an archived conversation returns with its next message', async ({
  page,
  openAs,
}) => {
  await openAs('dealer');
  await openChat(page);
  await row(page, 'How do I activate my phone?').click();
  await write(page, 'A slip of the tongue');
  const ana = await page.context().newPage();
  await openAs('newphone', ana);
  await openChat(ana);
  await row(ana, 'A slip of the tongue').click();
  await page.getByText('A slip of the tongue', { exact: true }).click({ delay: 800 });
  await button(page, 'Delete Chat').click();
  for (const tab of [page, ana]) {
    await expect(tab.getByText('Message removed.')).toBeVisible();
    await button(tab, 'Go back').last().click();
    await expect(row(tab, 'How do I activate my phone?')).toBeVisible();
  }

  await row(ana, 'How do I activate my phone?').click({ delay: 800 });
  await button(ana, 'Archive Conversation').click();
  await expect(ana.getByText('No messages yet')).toBeVisible();
  await row(page, 'How do I activate my phone?').click();
  await write(page, 'Open the link');
  await expect(row(ana, 'Open the link')).toBeVisible();
  // Its author looks again: it still waits for its reader.
  await button(page, 'Go back').last().click();
  await row(page, 'You: Open the link').click();
  await expect(page.getByText('Message removed.')).toBeVisible();
  await button(ana, 'Go back').last().click();
  await expect(button(ana, 'Chat (1)')).toBeVisible();

  await button(page, 'Go back').last().click();
  await button(page, 'New message ').click();
  await field(page, 'Send to: Enter Regcode').fill(retailer);
  await write(page, 'For somebody else');
  await button(page, 'Go back').last().click();
  await row(page, 'For somebody else').click();
  await page.getByText('For somebody else', { exact: true }).click({ delay: 800 });
  await button(page, 'Delete Chat').click();
  await button(page, 'Go back').last().click();
  await expect(row(page, 'Message removed.')).toBeVisible();
  await expect(row(page, 'For somebody else')).toHaveCount(0);
});

test('a text that could not be sent waits in the field of its own conversation', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await openChat(page);
  await row(page, 'Thank you!').click();
  await sandbox.rule({ match: 'in-one-step', drop: 'before', delay: 1000 });
  await write(page, 'My pleasure');
  await button(page, 'Go back').last().click();
  await row(page, 'How do I activate my phone?').click();
  await expectNotice(page, 'We could not confirm that your message was sent.');
  await expect(field(page, 'Enter message')).toHaveValue('');
  await button(page, 'Go back').last().click();
  await row(page, 'Thank you!').click();
  await expect(field(page, 'Enter message')).toHaveValue('My pleasure');

  // Now only the answer is lost, and the text is back before its conversation lists it.
  const list = await hold(page, /messages$/);
  await sandbox.rule({ match: 'in-one-step', drop: 'after' });
  await button(page, 'Send').click();
  await expectNotice(page, 'We could not confirm that your message was sent.');
  const found = page.waitForResponse(/in-one-step/);
  await button(page, 'Send').click();
  await found;
  list();
  await expect(field(page, 'Enter message')).toHaveValue('');
  await expect(page.getByText('My pleasure', { exact: true })).toHaveCount(1);

  // The app is closed before an answer comes: its field is gone, too.
  await sandbox.rule({ match: 'in-one-step', drop: 'before', delay: 3000 });
  await write(page, 'See you at six');
  await expect(page.getByText('See you at six')).toBeVisible();
  await page.reload();
  await expect(page.getByRole('alertdialog')).toContainText('See you at six');
});

test('a reply is told and listed as the last one, though the clock of its phone is behind', async ({
  page,
  browser,
  openAs,
}) => {
  const told = await notifications(page);
  await openAs('dealer');
  await openChat(page);
  await row(page, 'How do I activate my phone?').click();
  await write(page, 'Open the link');
  await button(page, 'Go back').last().click();
  const ana = await (await browser.newContext()).newPage();
  await ana.clock.install({ time: Date.now() - 3_600_000 });
  await openAs('newphone', ana);
  await openChat(ana);
  await row(ana, 'Open the link').click();
  await write(ana, 'Which link?');
  await expect.poll(told).toEqual(['ANA DIZON: Which link?']);
  await expect(row(page, 'Which link?')).toBeVisible();
  await button(page, 'Go back').last().click();
  await button(page, 'Chat (1)').click();
  await row(page, 'Which link?').click();
  await expect(page.getByText('Regcode: VLM31072')).toBeVisible();
  await button(page, 'Go back').last().click();
  await button(page, 'Go back').last().click();
  // Only the last message of a conversation counts as read.
  await expect(button(page, 'Chat')).toBeVisible();
});

test('a message that still waits is not sent once its writer has signed out', async ({
  page,
  sandbox,
  openAs,
}) => {
  await openAs('dealer');
  await openChat(page);
  await row(page, 'Thank you!').click();
  await sandbox.rule({ match: 'in-one-step', delay: 5000 });
  await write(page, 'First');
  await write(page, 'Second');
  await page.goBack();
  await page.goBack();
  await page.goBack();
  const first = page.waitForResponse(/in-one-step/);
  await logOut(page);
  await signIn(page, 'dealer');
  await first;
  await expect(page.getByRole('alertdialog')).toContainText('before your message was sent.\n\nSecond');
  await button(page, 'Close').click();
  await openChat(page);
  await expect(row(page, 'You: First')).toBeVisible();
});

test('by keyboard and by ear, a conversation tells who wrote what, in its order', async ({
  page,
  openAs,
}) => {
  await openAs('dealer');
  await openChat(page);
  await row(page, 'How do I activate my phone?').click();
  const lines = ['One', 'Two', 'Three', 'Four', 'Five', 'Six', 'Seven', 'Eight', 'Nine', 'Ten', 'Eleven'];
  for (const line of lines) await write(page, line);
  const own = page.getByText(/^You: $/).locator('..');
  await expect(own).toHaveText(lines.map((line) => new RegExp(`^You: ${line}\\D`)));
  await expect(page.getByText('ANA DIZON: ').first()).toBeAttached();
  await own.last().press('Enter');
  await button(page, 'Delete Chat').press('Enter');
  await expect(page.getByText('Message removed.')).toBeVisible();
});
