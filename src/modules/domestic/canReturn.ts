const leastStay = 6 * 60 * 60 * 1000;

/** Whether a flight back leaves at least six hours after the flight there has landed. */
export const canReturn = (landing: string, departure: string) =>
  timeOf(departure) >= timeOf(landing) + leastStay;

/** Of "2026-03-22T1805". Local times can be compared as if all were of one zone. */
const timeOf = (stamp: string) => Date.parse(stamp.replace(/^(.+T\d\d)(\d\d)$/, '$1:$2:00Z'));
