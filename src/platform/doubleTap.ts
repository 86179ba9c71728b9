/** The longest time between the two taps of a double tap, in milliseconds. */
export const doubleTapTime = 350;
const longestWay = 40;

export interface Tap {
  /** what it hits */
  target: unknown;
  /** its place; unknown where the system's own dialog was hit */
  at?: { x: number; y: number };
}

let last: Tap & { time: number } = { target: undefined, time: 0 };
let isSecond = false;

/** Whether the tap that is being answered is the second of a double tap. */
export const isSecondTap = () => isSecond;

/**
 * Notes a tap, and tells whether it is stray and must do nothing: the second of a double tap, on something that only
 * the first has brought up, such as the screen beneath a closed alert.
 */
export function noteTap(tap: Tap, isDouble = followsLast(tap)): boolean {
  const isElsewhere = tap.target !== last.target;
  isSecond = isDouble;
  last = { ...tap, time: Date.now() };
  return isSecond && isElsewhere;
}

function followsLast({ at }: Tap) {
  const way = at && last.at ? Math.hypot(at.x - last.at.x, at.y - last.at.y) : 0;
  return Date.now() - last.time < doubleTapTime && way < longestWay;
}
