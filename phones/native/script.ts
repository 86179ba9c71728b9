import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { system } from './settings';

/** What the libraries for animation would leave to their native halves, they can do in the script, as in browsers. */
const changes = [
  ['var SHOULD_BE_USE_WEB = IS_JEST || IS_WEB || IS_WINDOWS', 'var SHOULD_BE_USE_WEB = true'],
  ['getSettledUpdates() {', 'getSettledUpdates() { return [];'],
  [
    'function createSerializable(value, shouldPersistRemote = false, depth = 0) {',
    'function createSerializable(value) { return value;',
  ],
] as const;

/** The exported script of this system. */
export function readScript() {
  const folder = join(__dirname, '../../.expo/phones/_expo/static/js', system);
  let script = readFileSync(join(folder, readdirSync(folder)[0] ?? ''), 'utf8');
  for (const [theirs, ours] of changes) {
    if (!script.includes(theirs)) throw new Error(`The script lacks: ${theirs}`);
    script = script.replaceAll(theirs, ours);
  }
  return script;
}
