import { useEffect, useEffectEvent } from 'react';

import { standingOf } from '../../../store/deed';
import type { DeedName } from '../../../store/deedName';
import { deeds, useDeed } from '../../../store/deeds';
import { wordsOn } from '../../../store/deedWords';

/** How what a partner holds stands, for the page that asks for its code: another page may have released it. */
export function useHeldSend(release: DeedName) {
  const held = useDeed(release);
  return held && { is: standingOf(held).is, message: wordsOn(held, true).message };
}

/** Whoever leaves the page before the release is told the number. */
export function useReminder(release: DeedName) {
  const leave = useEffectEvent(() => deeds.leave(release));
  useEffect(() => () => leave(), []);
}
