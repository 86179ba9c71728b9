import { test as base, expect, type Page } from '@playwright/test';

import { ana } from '../sandbox/clients';
import type { Rule } from '../sandbox/control';
import { seedPasswords } from '../sandbox/seed';
import { startSandbox } from '../sandbox/server';

export interface Sandbox {
  url: string;
  /** The text messages and e-mails that were sent, newest last. */
  messages(): Promise<{ to: string; text: string; code?: string }[]>;
  /** What arrived, in order, without its secrets. */
  requests(): Promise<{ path: string; fields: Record<string, unknown>; headers: Record<string, string> }[]>;
  /** What each request of such a name has said, but for secrets, the device and who has signed it. */
  sent(name: string): Promise<Record<string, unknown>[]>;
  /** Makes the next matching requests fail, wait or break off. */
  rule(rule: Rule): Promise<void>;
  /** How often money moved. */
  moves(): Promise<number>;
  /** Gives a member the lists of a big dealer. */
  grow(username: string): Promise<void>;
  /** Decides about a member's application to be verified. */
  review(decision: { username: string; status: string; remarks?: string }): Promise<void>;
}

interface Fixtures {
  sandbox: Sandbox;
  /** Opens the app with a member signed in already, in another tab if one is given. */
  openAs(username: string, tab?: Page): Promise<void>;
  /**
   * Whatever a journey does, the app never saves a password, a code or a signature; a client's data only for a page that
   * nobody sees, which its browser may load anew.
   */
  savesNoSecrets: void;
  /** What nobody has caught ends the app on a phone: a journey that breaks it on purpose takes it out of here. */
  faults: string[];
}

/** Each worker has a sandbox of its own, which starts every journey from the seed. */
export const test = base.extend<Fixtures, { server: string }>({
  server: [
    async ({}, provide) => {
      const { url, close } = await startSandbox({ port: 0, site: process.env.SITE ?? 'dist' });
      await provide(url);
      await close();
    },
    { scope: 'worker' },
  ],

  baseURL: ({ server }, provide) => provide(server),

  context: async ({ context }, provide) => {
    // A tab alone is in front anyway.
    context.once('page', (first) => {
      context.once('page', () => comeToFront(first));
      context.on('page', comeToFront);
    });
    await provide(context);
  },

  sandbox: async ({ server }, provide) => {
    const ask = async (path: string, body?: object) => {
      const options = body && { method: 'POST', body: JSON.stringify(body) };
      const response = await fetch(`${server}/sandbox/${path}`, options);
      return response.json();
    };
    await ask('reset', {});
    const requests: Sandbox['requests'] = () => ask('requests');
    await provide({
      url: server,
      messages: () => ask('messages'),
      requests,
      sent: async (name) => {
        const named = (await requests()).filter(({ path }) => path.includes(name));
        return named.map(({ fields: { actionId: _, dev_id: __, ...fields } }) => {
          if ('signature' in fields || 'session' in fields) delete fields.regcode;
          return Object.fromEntries(Object.entries(fields).filter(([, said]) => said !== '***'));
        });
      },
      rule: (rule) => ask('rules', rule),
      moves: async () => (await ask('moves')).count,
      grow: (username) => ask('grow', { username }),
      review: (decision) => ask('review', decision),
    });
  },

  openAs: ({ page, server, sandbox: _ }, provide) =>
    provide(async (username, tab = page) => {
      const options = { method: 'POST', body: JSON.stringify({ username }) };
      const session = await (await fetch(`${server}/sandbox/session`, options)).json();
      await readReceipt(tab);
      await tab.goto('/sandbox/empty');
      await tab.evaluate(
        (text) => sessionStorage.setItem('velmora-key', text),
        JSON.stringify({ login: { isLoggedIn: true, session } }),
      );
      await tab.goto('/');
    }),

  savesNoSecrets: [
    async ({ page, sandbox }, provide) => {
      const saves: string[] = [];
      page.on('console', (message) => message.type() === 'debug' && saves.push(message.text()));
      await page.addInitScript(() => {
        // Nobody hears what a page says while it is left: the next one tells what it has written.
        const left = origin === 'null' ? null : sessionStorage.getItem('velmora-place');
        if (left) console.debug('unseen', left);
        const { setItem } = Storage.prototype;
        Storage.prototype.setItem = function (name, text) {
          const isUnseen = name === 'velmora-place' && document.visibilityState === 'hidden';
          console.debug(isUnseen ? 'unseen' : 'seen', text);
          setItem.call(this, name, text);
        };
      });
      await provide();
      const codes = (await sandbox.messages()).flatMap(({ code }) => (code ? [JSON.stringify(code)] : []));
      const client = [ana.birthDate, ana.address, ana.mobile, ana.email];
      for (const text of saves) {
        const others = text.startsWith('unseen') ? [] : client;
        // The code that has proved a visitor's number is used up.
        const written = text.replace(/"m_code":"\w*"/g, '');
        for (const secret of [...Object.values(seedPasswords), ...codes, ...others]) {
          expect(written).not.toContain(secret);
        }
        // The session's token looks like a signature, and is the only one.
        expect(new Set(text.match(/\b[0-9a-f]{32}\b/g)).size).toBeLessThan(2);
      }
    },
    { auto: true },
  ],

  faults: [
    async ({ context }, provide) => {
      const faults: string[] = [];
      context.on('console', (message) => {
        if (message.type() === 'error' && /^\w*Error\n/.test(message.text())) faults.push(message.text());
      });
      await provide(faults);
      expect(faults).toEqual([]);
    },
    { auto: true },
  ],
});

/**
 * Brings a tab to the front before each touch. Unlike its shell, a whole Chromium hardly draws one behind another, and a
 * click there would wait for good.
 */
async function comeToFront(tab: Page) {
  // The first one may be closed before there is a second.
  if (tab.isClosed()) return;
  await tab.addLocatorHandler(tab.locator('html'), () => tab.bringToFront(), { noWaitAfter: true });
}

/** Looks at a receipt for a moment before the app is left: the next start tells what nobody can have read. */
export async function readReceipt(tab: Page) {
  const isDone = () => origin !== 'null' && sessionStorage.getItem('velmora-deeds')?.includes('"is":"done"');
  if (await tab.evaluate(isDone)) await tab.waitForTimeout(2000);
}

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
/** A number as people copy it from a chat. */
export const grouped = (number: string) => number.replace(/\B(?=(\d{3})+$)/g, ' ');
export const home = (page: Page) => page.getByRole('tab', { name: 'Home' });

export async function fill(page: Page, form: Record<string, string>) {
  for (const [name, text] of Object.entries(form)) await field(page, name).fill(text);
}

/** Takes an option of a dropdown, the `place`th of those with this name. */
export async function choose(page: Page, name: string, option: string | RegExp, place = 0) {
  await page.getByRole('combobox', { name, exact: true }).nth(place).click();
  const sheet = page.getByRole('dialog', { name: /^Select/ });
  await expect(sheet).toBeVisible();
  // Long lists have a search, and draw no more than fits.
  const search = sheet.getByRole('searchbox');
  if (typeof option === 'string' && (await search.isVisible())) await search.fill(option);
  await sheet.getByRole('radio', { name: option, exact: true }).first().click();
}

/** The transaction password of every demo member. */
export const password = seedPasswords.transaction;

/** What a summary says that is paid, fees included. */
export const totalOf = (page: Page) =>
  page.getByText('Total Amount', { exact: true }).last().locator('xpath=following-sibling::*');

/** Back on a receipt, which takes none until it can have been read. */
export async function leaveReceipt(page: Page, way = 'New Transaction') {
  await button(page, way).click({ trial: true });
  await page.goBack();
}

/** Holds such requests back, until the returned function lets them go. */
export async function hold(page: Page, match: RegExp) {
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  await page.route(match, async (route) => {
    await released;
    await route.continue();
  });
  return release;
}

/** Opens one of the sending services from Home. */
export async function openService(page: Page, name: string) {
  await button(page, 'Send Money').click();
  await button(page, name).click();
}

/** Buys a load of 60 from Home. */
export async function buyLoad(page: Page, mobile = '09171234567') {
  for (const name of ['Buy Load', 'Regular Load']) await button(page, name).click();
  await page.getByRole('radio').filter({ hasText: 'SMART 60' }).click();
  await button(page, 'Next').click();
  await fill(page, { 'Mobile Number': mobile, 'Transaction Password': password });
  await button(page, 'Confirm').click();
}

/** Leaves a conversion that is under way. Its receipt comes once the returned function is called, over whatever is open. */
export async function leaveConversion(page: Page) {
  await openService(page, 'Convert to Load Fund');
  await field(page, 'Amount').fill('70');
  await button(page, 'Next').click();
  await field(page, 'Transaction Password').fill(password);
  const convert = await hold(page, /vudev_to_loadfund/);
  await button(page, 'Confirm and Convert').click();
  for (let step = 0; step < 3; step++) await page.goBack();
  return convert;
}

/** Types the code that was sent last. */
export async function submitCode(page: Page, sandbox: Sandbox, submit = 'Submit Code') {
  await expect(field(page, 'Code')).toBeVisible();
  await field(page, 'Code').fill((await sandbox.messages()).at(-1)?.code ?? '');
  await button(page, submit).last().click();
}

export async function signIn(page: Page, username: string) {
  await button(page, 'Sign in').click();
  await fill(page, { 'Enter your username': username, 'Enter your password': seedPasswords.login });
  await button(page, 'Sign In').click();
}

export async function logOut(page: Page) {
  await button(page, 'Open menu').click();
  await button(page, 'Logout').click();
  await expect(button(page, 'Let’s get started')).toBeVisible();
}

/** Goes to another tab, or comes back. A browser without a window takes none for hidden. */
export const turn = (page: Page, state: 'hidden' | 'visible') =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

/** Back from another tab. */
export async function comeBack(page: Page) {
  await turn(page, 'hidden');
  await turn(page, 'visible');
}

/** A browser closes a tab behind another, and loads it anew when the member comes back. */
export async function discard(page: Page) {
  await turn(page, 'hidden');
  await page.reload();
}

/** Answers the question before the same is done once more. */
export async function answerRepeat(page: Page, text: string, answer = 'No') {
  const question = page.getByRole('alertdialog', { name: 'Do it once more?' });
  await expect(question).toContainText(text);
  await button(page, answer).click();
  await expect(question).toHaveCount(0);
}

/** Reads an alert and closes it. */
export async function expectNotice(page: Page, text: string) {
  await expect(page.getByRole('alertdialog')).toContainText(text);
  await button(page, 'OK').click();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
}

/** The saved document, as text, for what must not be in it. */
export const savedText = (page: Page) => page.evaluate(() => sessionStorage.getItem('velmora-key') ?? '');

export { expect };
