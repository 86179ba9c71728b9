import * as v from 'valibot';

import { centavos } from '../money';
import { unreadableAnswer } from './RequestError';

/**
 * What a server's answer must hold, said once in a request's row: it gives the type and the check in one.
 *
 *     via: namedAction({ TN: text, T_DATA: rows({ name: text, fee: maybe(amount) }) })
 */
export type Entries = v.ObjectEntries;
export type Answered<Fields extends Entries> = v.InferOutput<v.ObjectSchema<Fields, undefined>>;

type Schema = v.GenericSchema<unknown, unknown>;

/** A text that says something. Numbers come as texts from some services, and the other way round. */
export const text = v.pipe(
  v.union([v.string(), v.number()]),
  v.transform((said) => String(said).trim()),
  v.nonEmpty(),
);

/** An amount of money, as it came. */
export const amount = v.pipe(
  v.union([v.number(), v.pipe(v.string(), v.trim(), v.nonEmpty())]),
  v.check((sum) => Number.isFinite(centavos(sum))),
);

/** `S` 1 of the gateway, or `code` 200 of the REST server: the only proof of what names no other. */
export const yes = v.pipe(
  v.union([v.string(), v.number()]),
  v.transform(Number),
  v.picklist([1, 200]),
);

/** What an answer can do without: missing or odd, it is as if it hadn't come. */
export const maybe = <Wanted extends Schema>(wanted: Wanted) => v.fallback(v.optional(wanted), undefined);

export const record = <Fields extends Entries>(fields: Fields) => v.object(fields);

/** A list. Servers write an empty one in many ways; a row that can't be read is left out. */
export const rows = <Row extends Entries | Schema>(row: Row) => {
  const schema = isSchema(row) ? row : v.object(row);
  return v.optional(
    v.pipe(
      v.unknown(),
      v.check((list) => Array.isArray(list) || isNothing(list)),
      v.transform((list) => readable(schema, Array.isArray(list) ? list : [])),
    ),
    [],
  );
};

export function read<Wanted extends Schema>(wanted: Wanted, answer: unknown): v.InferOutput<Wanted> {
  const { success, output } = v.safeParse(wanted, answer);
  if (!success) throw unreadableAnswer;
  return output;
}
