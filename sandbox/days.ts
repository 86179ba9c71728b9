/** A moment of the past, as 2026-01-31 09:15:42. */
export const daysAgo = (days: number, time = '09:15:42') =>
  `${new Date(Date.now() - days * 86_400_000).toISOString().slice(0, 10)} ${time}`;
