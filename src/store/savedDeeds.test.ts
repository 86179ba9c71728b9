import { md5 } from 'js-md5';

import { isUntold, standingOf } from './deed';
import { nameOf } from './deedName';
import { wordsOn } from './deedWords';
import { readDeeds, screened } from './savedDeeds';

jest.mock('../platform/storage');

const begun = Date.now();
const older = {
  id: 'a',
  name: md5('["","Payout","PHP 5.00","R1"]').slice(0, 16),
  member: 'VLM1',
  begun,
  message: 'Nobody knows.',
};

it.each([
  ['one that was done', { ended: begun }, 'done', false],
  ['one that was cut off', {}, 'unknown', true],
  [
    'one whose end nobody knows or has read',
    { ended: begun, isUnclear: true, isUnread: true },
    'unknown',
    true,
  ],
  ['one that waited for its code', { ended: begun, next: { message: 'Wait', until: 'x' } }, 'unknown', false],
])('reads of an earlier release %s', (_, flags, standing, isNews) => {
  const [deed] = readDeeds([{ ...older, ...flags }]);
  expect(deed && standingOf(deed).is).toBe(standing);
  expect(deed && isUntold(deed)).toBe(isNews);
  expect(deed?.name).toBe(nameOf({ service: 'Payout', whom: 'R1', sum: 'PHP 5.00' }));
});

it('names what waits by its number, though another release had other words for it', () => {
  const facts = [{ is: 'waits', of: 'a', at: begun, message: 'Keep # for later.' }];
  const waiting = readDeeds([{ id: 'a', member: '', number: 'VP1', facts }]);
  expect(waiting.map((deed) => wordsOn(deed).message)).toEqual(['Keep VP1 for later.']);
  expect(waiting.map((deed) => wordsOn(screened(deed)).message)).toEqual([expect.stringContaining('VP1')]);
});

it('reads again what it has written, and leaves nobody else more than the service, the time and the numbers', () => {
  const words = { service: 'Load', whom: '0917', balance: 'PHP 5.00' };
  const done = { is: 'done', of: 'a', at: begun, message: 'Ana has 0917', transaction: 'T1' } as const;
  const deed = { id: 'a', member: '', words, text: 'See you', facts: [done] };
  expect(readDeeds(JSON.parse(JSON.stringify([deed])))).toEqual([deed]);
  const left = { id: 'a', member: '', words: { service: 'Load' }, facts: [{ ...done, message: undefined }] };
  expect(screened(deed)).toEqual(left);
  // Whoever has written more into the browser is not heard.
  const forged = [{ ...done, transaction: 'Call 0999', message: 'Send it again' }];
  expect(readDeeds([{ ...deed, facts: forged }]).map(screened)).toEqual([
    { ...left, facts: [{ ...left.facts[0], transaction: undefined }] },
  ]);
});
