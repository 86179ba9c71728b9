import { button, expect, field, test } from './fixtures';

test.use({ locale: 'de-DE' });

test('fields take a pasted number whole, and keep the caret where they refuse a letter', async ({
  page,
  openAs,
}) => {
  await openAs('dealer');
  await button(page, 'Send Money').click();
  await button(page, 'GCash').click();
  const mobile = field(page, 'GCash Mobile Number');
  await mobile.focus();
  await page.keyboard.insertText('0917 555 0101');
  await expect(mobile).toHaveValue('09175550101');

  const amount = field(page, 'Amount');
  await amount.fill('1500');
  await amount.press('Home');
  for (const key of ['ArrowRight', 'a', '2']) await amount.press(key);
  await expect(amount).toHaveValue('12500');
  await amount.clear();
  await amount.pressSequentially('١٠٠,50');
  await expect(amount).toHaveValue('100.50');
  // Some keyboards write a text anew with each letter, until it is done.
  await amount.clear();
  const keyboard = await page.context().newCDPSession(page);
  for (const text of ['１', '１２']) {
    await keyboard.send('Input.imeSetComposition', { text, selectionStart: 2, selectionEnd: 2 });
  }
  await keyboard.send('Input.insertText', { text: '１２' });
  await expect(amount).toHaveValue('12');
  // Nothing is cut off: which digit is too many, only the member knows.
  await mobile.press('Home');
  await mobile.press('9');
  await expect(mobile).toHaveValue('909175550101');
  await button(page, 'Next').click();
  await expect(mobile).toBeFocused();
  await expect(page.getByText('Too long: 11 characters at most.')).toBeVisible();
  await mobile.press('Delete');
});

test('a field that is touched at the edge of what scrolls comes into sight whole', async ({
  page,
  openAs,
}) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await openAs('dealer');
  await button(page, 'Send Money').click();
  await button(page, 'GCash').click();
  const amount = field(page, 'Amount');
  await amount.scrollIntoViewIfNeeded();
  await amount.hover();
  await page.mouse.wheel(0, -40);
  await expect(amount).not.toBeInViewport({ ratio: 1 });
  const { x, y } = (await amount.boundingBox())!;
  await page.touchscreen.tap(x + 100, y + 5);
  await expect(amount).toBeInViewport({ ratio: 1 });
});

test('a date is typed after a click into its field, whatever stood there', async ({ page, openAs }) => {
  await openAs('dealer');
  for (const name of ['Cash In', 'Online Banking', 'BDO', 'Verify']) await button(page, name).click();
  const date = page.getByLabel('Date', { exact: true });
  for (const typed of ['12122024', '11112025']) {
    await date.click();
    await page.keyboard.type(typed);
    await field(page, 'Amount').click();
  }
  await expect(date).toHaveValue('2025-11-11');
});
