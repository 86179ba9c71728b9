import { boolean, number, pipe, transform, unknown } from 'valibot';

import { listOf, maybe, read, record, text } from '../api/answers';
import { deed, type Deed, type Fact } from './deed';
import { unguessable } from './deedName';
import { isSaying } from './sayings';

/** Reads what another start has written, maybe one of an earlier release, or what another tab says. */
export const readDeeds = (written: unknown): Deed[] => read(saved, written);

/** Releases before the facts knew whether it had ended, and no more. What waited for its code is doubted. */
const older = {
  begun: maybe(number()),
  ended: maybe(number()),
  isUnclear: maybe(boolean()),
  isUnread: maybe(boolean()),
  next: maybe(unknown()),
  message: maybe(text),
};

const saved = listOf(
  pipe(
    record({ ...deed.entries, ...older }),
    transform(({ begun, ended, isUnclear, isUnread, next, message, ...known }): Deed => {
      // They had longer names, too.
      const name = known.name?.replace(/\S{16}/g, unguessable);
      const each = { ...known, name };
      if (begun === undefined) return each;
      const { id: of } = each;
      const is = name && ended && !isUnclear && !next ? 'done' : 'left';
      const facts: Fact[] = [
        { is: 'tried', of, at: begun, message },
        { is, of, at: ended ?? begun, message: is === 'done' ? message : undefined },
        ...(isUnread || !ended ? [] : [{ is: 'read', of: is === 'done' ? is : of, at: begun } as const]),
      ];
      return { ...each, facts };
    }),
  ),
);

/** All that others may find of it: the service, the time, its numbers, and what the app itself says. */
export const screened = ({ text: _, words, facts, ...each }: Deed): Deed => ({
  ...each,
  words: words && { service: words.service },
  // What is left out is missing: as `undefined`, it would wipe what a fuller copy says.
  facts: facts.map(({ message, next, ...fact }) => ({
    ...fact,
    ...(isSaying(message) && { message }),
    ...(isSaying(next) && { next }),
  })),
});
