import { useEffect, useEffectEvent } from 'react';

import { standingOf } from '../../../store/deed';
import type { DeedName } from '../../../store/deedName';
import { deeds, useDeed } from '../../../store/deeds';
import { wordsOn } from '../../../store/deedWords';

/**
 * For the page that asks for the code of what a partner holds: how that stands, whoever has released it or looked it up.
 * Whoever leaves the page before is told the number.
 */
export function useHeldSend(release: DeedName) {
  const held = useDeed(release);
  const leave = useEffectEvent(() => deeds.leave(release));
  useEffect(() => () => leave(), []);
  return held && { is: standingOf(held).is, message: wordsOn(held, true).message };
}
