import { join } from 'node:path';

import { getConfig } from 'expo/config';

import { seedPasswords } from '../sandbox/seed';
import { expect, password, test as journey, type Sandbox } from '../tests/fixtures';
import { makePhone, type Phone } from './Phone';

interface Fixtures {
  /** with the app as it starts for the first time */
  phone: Phone;
  savesNoSecrets: void;
  faults: string[];
}

export const test = journey.extend<Fixtures>({
  // There is no page whose storage could be read.
  savesNoSecrets: ({}, provide) => provide(),

  faults: async ({}, provide) => {
    const faults: string[] = [];
    await provide(faults);
    expect(faults).toEqual([]);
  },

  phone: async ({ server, sandbox: _, faults }, provide, { project }) => {
    process.env.SOLVANO_SERVER = server;
    const { exp: manifest } = getConfig(join(__dirname, '..'), { isPublicConfig: true });
    const phone = makePhone(project.name, manifest, (fault) => faults.push(fault));
    try {
      phone.start();
      await provide(phone);
    } finally {
      await phone.discard();
    }
  },
});

export async function signIn(phone: Phone, sandbox: Sandbox, username = 'dealer') {
  await phone.press('Sign in');
  await fill(phone, { 'Enter your username': username, 'Enter your password': seedPasswords.login });
  await phone.press('Sign In');
  // The dealer's phone is known already.
  if (username !== 'dealer') await submitCode(phone, sandbox);
  await phone.seen('Send Money');
}

export async function submitCode(phone: Phone, sandbox: Sandbox) {
  await phone.seen('Submit Code');
  await phone.type('Code', await lastCode(sandbox));
  await phone.press('Submit Code');
}

export const lastCode = async (sandbox: Sandbox) => (await sandbox.messages()).at(-1)?.code ?? '';

/** Types into fields, by their names. */
export async function fill(phone: Phone, form: Record<string, string>) {
  for (const [name, text] of Object.entries(form)) await phone.type(name, text);
}

/** Takes an option of a dropdown. */
export async function choose(phone: Phone, name: string, option: string, place = 1) {
  await phone.press(name, place);
  await phone.pause(250);
  // A long list draws only its first rows.
  if ((await phone.texts()).includes('[Search]')) await phone.type('Search', option);
  await phone.press(option);
  await phone.pause(300);
}

/** Picks a date as each system lets its members do. */
export async function pickDate(
  phone: Phone,
  name: string,
  date: string,
  { button = 'SET DATE', place = 1 } = {},
) {
  if (phone.system === 'android') await phone.turnTo(date);
  await phone.press(name, place);
  if (phone.system === 'ios') {
    const timestamp = Date.parse(date);
    await phone.happen('RNDateTimePicker', 'topChange', { timestamp, utcOffset: 0 });
  }
  await phone.press(button);
  await phone.pause(300);
}

/** Android ends the app behind another one, and the member comes back to it. */
export async function loseApp(phone: Phone, time = 800) {
  await phone.leave();
  // What is written down, or answered, meanwhile takes its time.
  await phone.pause(time);
  await phone.kill();
  phone.start();
}

export { expect, password };
