import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import process from 'node:process';

/** What the phone is told at its start: its system, and the folder of its files. */
const [system = 'android', home = ''] = process.argv.slice(2);

export const isIphone = system === 'ios';
export { system, home };

/** Folders as both systems have them; what is in them outlives the process. */
export const folderOf = (name: 'documents' | 'cache' | 'gallery') => {
  const folder = join(home, name);
  mkdirSync(folder, { recursive: true });
  return folder;
};
