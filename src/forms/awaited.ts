/** How a field takes what it is given. */
type Field = (brought: never) => void;

const awaiting = new Set<Field>();

/** Lets it be known that a field waits for something from another app, until the returned function is called. */
export function awaitFor(field: Field) {
  awaiting.add(field);
  return () => {
    awaiting.delete(field);
  };
}

export const isAwaited = (field: Field) => awaiting.has(field);
