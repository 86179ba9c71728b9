/** The keys of a record, whose names `Object.keys` forgets. */
export function keysOf<Name extends string>(record: Partial<Record<Name, unknown>>): Name[];
export function keysOf(record: object) {
  return Object.keys(record);
}
