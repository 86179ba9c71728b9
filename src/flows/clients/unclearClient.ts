import type { Note } from '../../forms/Form';
import { draft } from '../../store/draft';

/**
 * What was sent of a new client, but for the password. As its answer may be lost, the next form begins with it, until they are
 * found, or surely registered.
 */
export const unclearClient = draft({ sent: undefined as Note | undefined });

/** Whether a search was for this one: whoever has looked for another name registers somebody else. */
export function isLookedFor(sent: Note | undefined, name: string) {
  const names = Object.entries(sent?.values ?? {}).filter(([field]) => /name$/i.test(field));
  const called = names.map(([, each]) => ` ${each}`.toUpperCase()).join('');
  return name
    .toUpperCase()
    .split(/\s+/)
    .every((word) => called.includes(` ${word}`));
}
