import { array, assert, constantFrom, nat, property, record, shuffledSubarray } from 'fast-check';

import { standingOf, united, type Deed, type Fact } from './deed';

jest.mock('../platform/storage');

const now = Date.now();

type Known = [is: Fact['is'], of: string, time?: Pick<Fact, 'asked' | 'until'>];
const sent: Known[] = [
  ['tried', 'order'],
  ['waits', 'order'],
];
const codeLost: Known[] = [...sent, ['tried', 'code'], ['left', 'code']];

it.each<[string, Known[]]>([
  ['runs', [['tried', 'order']]],
  [
    'unknown',
    [
      ['tried', 'order'],
      ['left', 'order'],
    ],
  ],
  [
    'off',
    [
      ['tried', 'order'],
      ['refused', 'order'],
    ],
  ],
  ['waits', sent],
  ['runs', [...sent, ['tried', 'code']]],
  ['waits', [...sent, ['tried', 'code'], ['refused', 'code']]],
  ['off', [...sent, ['tried', 'code'], ['declined', 'code']]],
  ['off', [...sent, ['tried', 'code'], ['declined', 'code'], ['tried', 'again'], ['left', 'again']]],
  ['unknown', codeLost],
  // The first code may have released it: the partner takes none twice.
  ['unknown', [...codeLost, ['tried', 'again'], ['declined', 'again']]],
  ['unknown', [...codeLost, ['waits', 'look-up', { asked: 4 }], ['tried', 'again'], ['declined', 'again']]],
  // What was asked for before a try had ended tells nothing of it.
  ['unknown', [...codeLost, ['waits', 'look-up', { asked: 2 }]]],
  [
    'unknown',
    [...sent, ['tried', 'code'], ['left', 'code', { until: 9 }], ['waits', 'look-up', { asked: 4 }]],
  ],
  ['waits', [...codeLost, ['waits', 'look-up', { asked: 4 }]]],
  ['waits', [...sent, ['tried', 'code'], ['declined', 'code'], ['waits', 'look-up', { asked: 4 }]]],
  ['off', [...sent, ['off', 'look-up', { asked: 2 }]]],
  ['waits', [...sent, ['off', 'look-up', { asked: 2 }], ['waits', 'again', { asked: 3 }]]],
  ['done', [...sent, ['off', 'look-up', { asked: 2 }], ['tried', 'code'], ['done', 'code']]],
  ['done', [...codeLost, ['done', 'code'], ['tried', 'again'], ['declined', 'again']]],
])('stands at "%s" after %j', (standing, known) => {
  const facts = known.map(([is, of, time], at) => ({ is, of, at, ...time }));
  expect(standingOf({ facts }).is).toBe(standing);
});

const facts = array(
  record<Fact>({
    is: constantFrom('tried', 'waits', 'done', 'refused', 'declined', 'left', 'off', 'read'),
    of: constantFrom('a', 'b', 'c'),
    at: nat(9).map((time) => now + time),
  }),
  { minLength: 1 },
).map((all) => all.sort((a, b) => a.at - b.at));

it('comes to the same in whatever order its facts are heard, and never takes back that it was done', () => {
  const heard = facts.chain((all) =>
    record({
      all: constantFrom(all),
      some: shuffledSubarray(all),
      rest: shuffledSubarray(all, { minLength: all.length }),
    }),
  );
  const deed = (known: Fact[]): Deed => ({ id: 'a', member: '', facts: known });
  assert(
    property(heard, ({ all, some, rest }) => {
      const [one] = united([deed(all)]);
      const [other] = united([deed(some), deed(rest), deed(some)]);
      expect(standingOf(other!).is).toBe(standingOf(one!).is);
      if (all.some(({ is }) => is === 'done')) expect(standingOf(one!).is).toBe('done');
    }),
  );
});

it('makes the very same book of what several have told, in whatever order', () => {
  const telling = record({
    id: constantFrom('a', 'b', 'c'),
    number: constantFrom(undefined, 'VP1', 'vp 1'),
    name: constantFrom(undefined, 'n', 'm'),
    words: constantFrom(undefined, { service: 'Load' }, { service: 'Load', whom: 'Ana' }),
    facts,
  }).map(({ id, facts: known, ...each }): Deed => {
    const tried: Fact = { is: 'tried', of: id, at: now };
    return { id, member: '', ...each, facts: [tried, ...known] };
  });
  const tellings = array(telling, { maxLength: 5 });
  const orders = tellings.chain((all) =>
    record({ all: constantFrom(all), other: shuffledSubarray(all, { minLength: all.length }) }),
  );
  const inTurn = (all: Deed[]) => all.reduce<Deed[]>((known, each) => united([...known, each]), []);
  assert(
    property(orders, ({ all, other }) => {
      const book = JSON.stringify(united([...all, ...all]));
      expect(JSON.stringify(united([...other, ...other]))).toBe(book);
      expect(JSON.stringify(united([...inTurn(other), ...all]))).toBe(book);
    }),
  );
});

it('knows for days what waits for its code, since that can still be done', () => {
  const at = now - 2 * 24 * 60 * 60_000;
  const daysAfter = (is: Fact['is']) => {
    const known: Known[] = [
      [is, 'a'],
      ['left', 'a'],
      ['read', 'a'],
      ['read', is],
    ];
    return united([{ id: 'a', member: '', facts: known.map(([each, of]) => ({ is: each, of, at })) }]);
  };
  expect(daysAfter('waits')).toHaveLength(1);
  expect(daysAfter('done')).toEqual([]);
});
