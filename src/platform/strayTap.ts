import type { GestureResponderEvent } from 'react-native';

/** The longest time between the two taps of a double tap, in milliseconds. */
export const doubleTapTime = 350;
/** Who taps on in that time saw nothing happen, and has not looked yet. */
const hastyTime = 1200;
const reach = 40;

/** Only browsers tell the last three, and no `timestamp`. */
type Press = GestureResponderEvent & {
  nativeEvent: { pointerType?: string; detail?: number; timeStamp?: number };
};
type Control = Press['currentTarget'];

interface Tap {
  x: number;
  y: number;
  /** what it hit, and where that lay */
  control?: Control;
  box?: ReturnType<Control['getBoundingClientRect']>;
  /** when it was last answered, or repeated by mistake */
  time: number;
  /** when the finger made it, by the system's own clock */
  made: number;
}

let last: Tap = { x: 0, y: 0, time: 0, made: 0 };
let isSecond = false;
let isHeldUntil = 0;

/** Whether the tap that is being answered is the second of a double tap. */
export const isSecondTap = () => isSecond;

/** Counts the last tap from now on: it was repeated, or what it asked for lies there only now. */
export const renewTap = () => {
  last.time = performance.now();
};

/** The system's own dialog was tapped, nobody knows where. The second tap of a double tap may hit anything. */
export const noteAlert = () => {
  isHeldUntil = performance.now() + doubleTapTime;
};

/**
 * Whether a tap does nothing, because it was meant for the control that the last one hit: it follows at once and in the
 * same place, but another control lies there by now. Where it would do harm, it is waited for longer. Keys, screen
 * readers and tests press without a place.
 */
export function isStray(event?: Press, isGuarded = false) {
  if (!event?.currentTarget?.getBoundingClientRect) return false;
  const { currentTarget: control, nativeEvent } = event;
  const { pageX: x, pageY: y, pointerType, detail = 0, timeStamp, timestamp } = nativeEvent;
  const now = performance.now();
  const made = timeStamp ?? timestamp;
  // A tap has to wait while the next screen is drawn. That makes no new one of it.
  const since = Math.min(now - last.time, made - last.made);
  const pause = Math.hypot(x - last.x, y - last.y) < reach ? since : Infinity;
  // A mouse counts its clicks itself, as fast as its owner has set it.
  const follows = (within: number) => (pointerType === 'mouse' ? detail > 1 : pause < within);
  isSecond = follows(doubleTapTime);
  const isElsewhere = control !== last.control && isWithin(last.box, x, y);
  const isRepeated = isElsewhere && follows(isGuarded ? hastyTime : doubleTapTime);
  if (isRepeated) renewTap();
  if (isRepeated || now < isHeldUntil) return true;
  last = { control, x, y, box: control.getBoundingClientRect(), time: now, made };
  return false;
}

const isWithin = (box: Tap['box'], x: number, y: number) =>
  box !== undefined && x >= box.left && x <= box.right && y >= box.top && y <= box.bottom;
