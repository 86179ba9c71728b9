/** "18:05" of "2026-03-22T1805" */
export function clockTime(timestamp: string) {
  const digits = timestamp.split('T')[1]?.replaceAll(' ', '') ?? '';
  return `${digits.slice(0, 2)}:${digits.slice(-2)}`;
}

/** How long a flight takes by the clocks of its airports, which say nothing of zones and days. */
export function flightTime(departure: string, arrival: string) {
  const minutes = (minutesOf(arrival) - minutesOf(departure) + 24 * 60) % (24 * 60);
  return `${Math.floor(minutes / 60)}h${minutes % 60 || '00'}m`;
}

function minutesOf(timestamp: string) {
  const [hours, minutes] = clockTime(timestamp).split(':').map(Number);
  return (hours ?? 0) * 60 + (minutes ?? 0);
}
