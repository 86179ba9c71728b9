import type { FlightLeg } from './demoData';

/** A flight's clock times, and the way between them on the same or the next day. */
export function getTime({
  DepartureTimeStamp,
  ArrivalTimeStamp,
}: Pick<FlightLeg, 'DepartureTimeStamp' | 'ArrivalTimeStamp'>) {
  const departure = clockTime(DepartureTimeStamp);
  const arrival = clockTime(ArrivalTimeStamp);
  const minutes = (minutesOf(arrival) - minutesOf(departure) + 24 * 60) % (24 * 60);
  return { departure, arrival, duration: `${Math.floor(minutes / 60)}h${minutes % 60 || '00'}m` };
}

/** "18:05" of "2023-03-22T1805" */
function clockTime(timestamp: string) {
  const digits = timestamp.split('T')[1]?.replaceAll(' ', '') ?? '';
  return `${digits.slice(0, 2)}:${digits.slice(-2)}`;
}

function minutesOf(time: string) {
  const [hours, minutes] = time.split(':').map(Number);
  return (hours ?? 0) * 60 + (minutes ?? 0);
}
