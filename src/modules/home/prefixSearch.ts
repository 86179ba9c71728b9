import type { ServiceSection } from '../../flows/services/catalogue';

/**
 * Finds the rows of which some text begins with the query, in any case, in one section a group. Groups stand
 * in the order in which their first row was found.
 */
export function prefixSearch<Row>(
  pool: readonly Row[],
  query: string,
  textsOf: (row: Row) => string[],
  groupOf: (row: Row) => string,
): ServiceSection<Row>[] {
  const start = query.toLowerCase();
  const found = pool.filter((row) => textsOf(row).some((text) => text.toLowerCase().startsWith(start)));
  const titles = new Set(found.map(groupOf));
  return Array.from(titles, (title) => ({ title, data: [found.filter((row) => groupOf(row) === title)] }));
}
