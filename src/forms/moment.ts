let moments = 0;

/** Tells what came before what. No clock can: a member may set it back, and the next payment would seem an old one. */
export const moment = () => ++moments;

/** Of several moments, those that there are. */
export function oldest(given: Iterable<number | undefined>): number | undefined {
  const known = [...given].filter((one) => one !== undefined);
  return known.length > 0 ? Math.min(...known) : undefined;
}
