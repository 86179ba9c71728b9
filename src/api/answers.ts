import * as v from 'valibot';

import { centavos } from '../money';
import { unreadableAnswer } from './RequestError';

/**
 * What a server's answer must hold, said once in a request's row. It gives the type and the check in one:
 *
 *     via: namedAction({ TN: trackingNumber, T_DATA: rows({ id, name: text, code: carried, fee }) })
 *
 * A field is read where the app shows it or counts with it. It is carried where a server wants it back, which gets it
 * as it came; `shown` is what a member sees of it. Only what the app can't do without must be there.
 */
export type Entries = v.ObjectEntries;
export type Answered<Fields extends Entries> = v.InferOutput<v.ObjectSchema<Fields, undefined>>;

type Schema = v.GenericSchema<unknown, unknown>;

// Read:

/** A text that says something. Some services send numbers in its place. */
export const text = v.pipe(
  v.union([v.string(), v.number()]),
  v.transform((said) => String(said).trim()),
  v.nonEmpty(),
);

/** A text that may be missing, and is empty then. */
export const words = v.fallback(
  v.pipe(v.optional(v.union([v.string(), v.number()]), ''), v.transform(String)),
  '',
);

/** What the app can do without: missing or odd, it is as if it hadn't come. */
export const maybe = <Wanted extends Schema>(wanted: Wanted) => v.fallback(v.optional(wanted), undefined);

/** What may be missing, in one of the many ways to write that, but is readable where it came. */
export const orNothing = <Wanted extends Schema>(wanted: Wanted) =>
  v.optional(
    v.union([
      wanted,
      v.pipe(
        v.unknown(),
        v.check(saysNothing),
        v.transform(() => undefined),
      ),
    ]),
  );

/** How many. Some services write it as a text. */
export const count = maybe(v.pipe(text, v.transform(Number), v.finite()));

/** By which a receipt names what was done. Services that give none leave it out, or write 0. */
export const trackingNumber = maybe(
  v.pipe(
    text,
    v.check((number) => Number(number) !== 0),
  ),
);

// Read, and carried all the same, since they stay as they came:

/** An amount of money. */
export const amount = v.pipe(
  v.union([v.number(), v.pipe(v.string(), v.regex(/\S/))]),
  v.check((sum) => Number.isFinite(centavos(sum))),
);

/** What something costs that is for sale. At nothing or less, there is nothing to sell. */
export const price = v.pipe(
  amount,
  v.check((sum) => centavos(sum) > 0),
);

/** What a service charges, which may be left empty: money counts that as nothing. */
export const fee = v.pipe(
  v.nullish(v.union([v.number(), v.string()])),
  v.check((charge) => Number.isFinite(centavos(charge))),
);

/** Tells one record from another. */
export const id = v.union([v.number(), v.pipe(v.string(), v.nonEmpty())]);
export type Id = v.InferOutput<typeof id>;

// Carried:

export type Carried =
  string | number | boolean | null | undefined | readonly unknown[] | { readonly [key: string]: unknown };

/** What a server wants back, whatever it is. */
export const carried = v.optional(v.custom<Carried>(() => true));

/** A record that goes back whole, with all that the app knows nothing of. Its own fields are carried, too. */
export const whole = v.looseObject;

export const shown = (value: Carried) =>
  typeof value === 'string' || typeof value === 'number' ? String(value).trim() : '';

/** The same of a number that names a transaction, and may be none. */
export const shownNumber = (value: Carried) => read(trackingNumber, value);

// Made of others:

export const record = v.object;

/** A list. It is written in many ways, and a row that can't be read is left out. */
export const rows = <Fields extends Entries>(fields: Fields) => listOf(v.object(fields));

/** The same of a record, whose values stand under names that nobody knows beforehand. */
export const named = <Value extends Schema>(value: Value) =>
  v.pipe(
    v.record(v.string(), v.unknown()),
    v.transform((values) =>
      Object.fromEntries(
        Object.entries(values).flatMap(([name, item]) => readable(value, item).map((found) => [name, found])),
      ),
    ),
  );

/** A list of which no row can be missed. */
export const allOf = <Row extends Schema>(row: Row) => v.optional(v.pipe(listed(row), v.array(row)), []);

export const listOf = <Row extends Schema>(row: Row) =>
  v.optional(
    v.pipe(
      listed(row),
      v.transform((list) => list.flatMap((item) => readable(row, item))),
    ),
    [],
  );

const listed = (row: Schema) =>
  v.pipe(
    v.unknown(),
    v.transform((list) => {
      if (saysNothing(list)) return [];
      if (hasGaps(list)) return Object.values(list);
      return isRow(row, list) ? [list] : list;
    }),
    v.array(v.unknown()),
  );

/** Some write the only row in place of the list. It must tell something of what is asked for. */
const isRow = (row: Schema, list: unknown) =>
  typeof list === 'object' &&
  !Array.isArray(list) &&
  readable(row, list).length > 0 &&
  JSON.stringify(readable(row, list)) !== JSON.stringify(readable(row, {}));

/** PHP writes a list of which some rows were taken out as a record of the rest, by their places. */
const hasGaps = (list: unknown): list is object =>
  typeof list === 'object' && Object.keys(Object(list)).every((place) => /^\d+$/.test(place));

/** The answer as its row wants it. */
export function read<Wanted extends Schema>(wanted: Wanted, answer: unknown): v.InferOutput<Wanted> {
  const { success, output } = v.safeParse(wanted, answer);
  if (!success) throw unreadableAnswer;
  return output;
}

function readable<Row extends Schema>(row: Row, item: unknown): v.InferOutput<Row>[] {
  const { success, output } = v.safeParse(row, item);
  return success ? [output] : [];
}

export const saysNothing = (answer: unknown) =>
  !answer || (typeof answer === 'object' && Object.keys(answer).length === 0);
