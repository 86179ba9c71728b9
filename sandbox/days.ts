const manila = 8 * 3_600_000;

/** A moment of the past in Manila, as 2026-01-31 09:15:42. */
export const daysAgo = (days: number, time = '09:15:42') =>
  `${new Date(Date.now() + manila - days * 86_400_000).toISOString().slice(0, 10)} ${time}`;
