import type { GestureResponderEvent } from 'react-native';

/** The longest time between the two taps of a double tap, in milliseconds. */
export const doubleTapTime = 350;
/** The patience of what opens at once and is used all day: whoever knows what comes goes on fast. */
export const menuPatience = 700;
/** For how long somebody taps again who saw nothing happen, and how far from the first place. */
const usualPatience = 1500;
const reach = 40;
/** Who taps on and on in that time has not looked yet, but is heard after twice the patience. */
const hastyTime = 700;

/** Only browsers tell the last two. */
type Press = GestureResponderEvent & { nativeEvent: { pointerType?: string; detail?: number } };
type Control = Press['currentTarget'];

interface Tap {
  x: number;
  y: number;
  /** what it hit, and where that lay */
  control?: Control;
  box?: ReturnType<Control['getBoundingClientRect']>;
  time: number;
  patience: number;
  /** when it was last repeated by mistake */
  repeated?: number;
}

let last: Tap = { x: 0, y: 0, time: 0, patience: 0 };
let isSecond = false;
let isHeldUntil = 0;

/** Whether the tap that is being answered is the second of a double tap. */
export const isSecondTap = () => isSecond;

/** Counts the last tap from now on: what it asked for took long, and lies there only now. */
export const renewTap = () => {
  last.time = performance.now();
};

/** The system's own dialog was tapped, nobody knows where. The second tap of a double tap may hit anything. */
export const noteAlert = () => {
  isHeldUntil = performance.now() + doubleTapTime;
};

/**
 * Whether a tap does nothing, because it was meant for the control that the last one hit: it follows soon and in the
 * same place, but another control lies there by now. Keys, screen readers and tests press without a place.
 */
export function isStray(event?: Press, patience = usualPatience, isGuarded = false) {
  if (!event?.currentTarget?.getBoundingClientRect) return false;
  const { currentTarget: control, nativeEvent } = event;
  const { pageX: x, pageY: y, pointerType, detail = 0 } = nativeEvent;
  const isNear = Math.hypot(x - last.x, y - last.y) < reach;
  const now = performance.now();
  const pause = isNear ? now - last.time : Infinity;
  const isHasty = last.repeated !== undefined && now - last.repeated < hastyTime;
  // A mouse counts its clicks itself, as fast as its owner has set it.
  const follows = (within: number) => (pointerType === 'mouse' ? detail > 1 : pause < within);
  isSecond = follows(doubleTapTime);
  const isElsewhere = control !== last.control && isWithin(last.box, x, y);
  const isRepeated = isElsewhere && follows((isGuarded ? usualPatience : last.patience) * (isHasty ? 2 : 1));
  if (isRepeated) last.repeated = now;
  if (isRepeated || now < isHeldUntil) return true;
  last = { control, x, y, box: control.getBoundingClientRect(), time: now, patience };
  return false;
}

const isWithin = (box: Tap['box'], x: number, y: number) =>
  box !== undefined && x >= box.left && x <= box.right && y >= box.top && y <= box.bottom;
