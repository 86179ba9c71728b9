export interface Counts {
  adult: number;
  children: number;
  infant: number;
}

export const nobody: Counts = { adult: 0, children: 0, infant: 0 };

export const totalOf = ({ adult, children, infant }: Counts) => adult + children + infant;

const most = 9;

/** One more of a kind, where that is possible: minors fly with an adult, and each infant on the lap of another. */
export function more(counts: Counts, kind: keyof Counts): Counts | undefined {
  const total = totalOf(counts);
  const isPossible =
    total < most && (kind === 'adult' || total > 0) && (kind !== 'infant' || counts.adult > counts.infant);
  return isPossible ? { ...counts, [kind]: counts[kind] + 1 } : undefined;
}

/** One less, and with an adult the infant that loses its lap. The last adult stays while there are minors. */
export function less(counts: Counts, kind: keyof Counts): Counts | undefined {
  const { adult, children, infant } = counts;
  const least = kind === 'adult' && children + infant > 0 ? 1 : 0;
  if (counts[kind] <= least) return undefined;
  const losesInfant = kind === 'adult' && infant > 0 && adult === infant;
  return { ...counts, [kind]: counts[kind] - 1, ...(losesInfant && { infant: infant - 1 }) };
}
