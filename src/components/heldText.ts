import { textScaleOf } from '../platform/textScale';

/** The size of a text that grows no more than `most` times, since what holds it never does. */
export function heldText(fontSize: number, lineHeight: number, most = 1.1) {
  const held = Math.min(1, most / textScaleOf(fontSize));
  return { fontSize: held * fontSize, lineHeight: held * lineHeight };
}
