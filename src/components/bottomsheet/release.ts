interface Release {
  /** whether the sheet was up when the drag began */
  wasUp: boolean;
  travel: number;
  velocity: number;
  /** how far below its top the sheet rests when it is low */
  low: number;
}

/** Whether a released sheet goes to its top. A flick counts by where it would have carried the finger. */
export function isReleasedUp({ wasUp, travel, velocity, low }: Release): boolean {
  'worklet';
  const end = travel + 0.2 * velocity;
  return wasUp ? end < low / 2 : travel < 0 && end < 0;
}
