import * as v from 'valibot';

import { centavos } from '../money';
import { unreadableAnswer } from './RequestError';

/**
 * What a server's answer must hold, said once in a request's row. It gives the type and the check in one:
 *
 *     via: namedAction({ TN: text, T_DATA: rows({ name: text, fee: maybe(amount) }) })
 */
export type Entries = v.ObjectEntries;
export type Answered<Fields extends Entries> = v.InferOutput<v.ObjectSchema<Fields, undefined>>;

type Schema = v.GenericSchema<unknown, unknown>;

/** A text that says something. Some services send numbers in its place. */
export const text = v.pipe(
  v.union([v.string(), v.number()]),
  v.transform((said) => String(said).trim()),
  v.nonEmpty(),
);

/** Tells one record from another. A server that wrote a number wants one back. */
export const id = v.union([v.number(), v.pipe(v.string(), v.nonEmpty())]);

/** A text that may be missing, and is empty then. */
export const words = v.fallback(
  v.pipe(v.optional(v.union([v.string(), v.number()]), ''), v.transform(String)),
  '',
);

/** An amount of money, as it came. */
export const amount = v.pipe(
  v.union([v.number(), v.pipe(v.string(), v.trim(), v.nonEmpty())]),
  v.check((sum) => Number.isFinite(centavos(sum))),
);

/** `S` 1 of the gateway, `code` 200 of the REST server: the only proof of what names no other. */
export const yes = v.pipe(
  v.union([v.string(), v.number()]),
  v.transform(Number),
  v.check((said) => said === 1 || said === 200),
);

/** For a row whose server says yes by a good status alone, unless a `code` says no. */
export const accepted = { code: v.nullish(yes) };

/** What the app can do without: missing or odd, it is as if it hadn't come. */
export const maybe = <Wanted extends Schema>(wanted: Wanted) => v.fallback(v.optional(wanted), undefined);

export const record = v.object;

/** A list. An empty one is written in many ways, and a row that can't be read is left out. */
export const rows = <Fields extends Entries>(fields: Fields) => listOf(v.object(fields));

export const listOf = <Row extends Schema>(row: Row) =>
  v.optional(
    v.pipe(
      v.unknown(),
      v.check((list) => Array.isArray(list) || isNothing(list)),
      v.transform((list) => (Array.isArray(list) ? list.flatMap((item) => readable(row, item)) : [])),
    ),
    [],
  );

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

const isNothing = (value: unknown) =>
  value === null || value === '' || (typeof value === 'object' && Object.keys(value).length === 0);
