import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import utc from 'dayjs/plugin/utc';

import type { Rule } from './validators';

dayjs.extend(customParseFormat);
dayjs.extend(utc);

/** A text that names no zone is what Manila's clock shows, in a given format or in ISO 8601. */
export type Moment = Date | string | number;

const hasZone = /:.*(Z|[+-]\d\d:?\d\d)$/;
// All year: the Philippines know no summer time.
const hoursAhead = 8;

/**
 * A moment, else the present one, as Manila's calendar and clock show it, wherever the phone is. It is there to be
 * written and compared with others of its kind: turned into a `Date`, it would be another moment.
 */
export function manila(moment: Moment = Date.now(), format?: string): Dayjs {
  if (typeof moment !== 'string' || hasZone.test(moment)) return dayjs.utc(moment).add(hoursAhead, 'hour');
  return dayjs.utc(dayjs(moment, format).format('YYYY-MM-DDTHH:mm:ss'));
}

/** The moment at which Manila's clock shows such a text as "2026-03-05T12:00:00". */
export const manilaTime = (shown: string) => new Date(`${shown}+08:00`);

/** A day as members read it. What is no date is shown as it came. */
export function dayText(date = '', format = 'MMM DD, YYYY') {
  const day = manila(date);
  return day.isValid() ? day.format(format) : date;
}

/** For what must lie ahead: a form may be sent long after its day was picked. */
export const notPast = (day?: Moment, format?: string): Rule =>
  day !== undefined && manila(day, format).isBefore(manila(), 'day') && 'This day has passed.';
