import type { TransferField } from './Transfer';

/** A record with something for each field of a form. */
export function byField<Name extends string, Value>(
  fields: TransferField<Name>[],
  valueOf: (field: TransferField<Name>) => Value,
): Record<Name, Value>;
export function byField<Value>(
  fields: TransferField<string>[],
  valueOf: (field: TransferField<string>) => Value,
) {
  return Object.fromEntries(fields.map((field) => [field.name, valueOf(field)]));
}
