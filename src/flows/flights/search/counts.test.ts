import { less, more, type Counts } from './counts';

const counts = ([adult, children, infant]: readonly [number, number, number]): Counts => ({
  adult,
  children,
  infant,
});

it.each([
  ['nobody lets only an adult in', more, [0, 0, 0], { adult: [1, 0, 0] }],
  ['an adult takes one infant', more, [1, 0, 1], { adult: [2, 0, 1], children: [1, 1, 1] }],
  ['nine are full', more, [5, 3, 1], {}],
  ['the last adult stays with a child', less, [1, 1, 0], { children: [1, 0, 0] }],
  ['an adult goes with the infant', less, [2, 0, 2], { adult: [1, 0, 1], infant: [2, 0, 1] }],
  ['an adult goes alone', less, [3, 1, 1], { adult: [2, 1, 1], children: [3, 0, 1], infant: [3, 1, 0] }],
  ['nobody is left', less, [0, 0, 0], {}],
] as const)('%s', (_, change, from, expected) => {
  const results: Partial<Record<keyof Counts, readonly [number, number, number]>> = expected;
  for (const kind of ['adult', 'children', 'infant'] as const) {
    const result = results[kind];
    expect(change(counts(from), kind)).toEqual(result && counts(result));
  }
});
