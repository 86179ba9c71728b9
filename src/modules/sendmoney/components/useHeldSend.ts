import { useEffect, useEffectEvent } from 'react';

import { standingOf } from '../../../store/deed';
import type { DeedName } from '../../../store/deedName';
import { deeds, useDeed } from '../../../store/deeds';
import { wordsOn } from '../../../store/deedWords';
import type { Question } from '../../../store/useRequest';

/** How what a partner holds stands, for the page that asks for its code, and releases it by this request. */
export function useHeldSend(release: DeedName, { isBusy, reply }: Pick<Question, 'isBusy' | 'reply'>) {
  const held = useDeed(release);
  if (!held) return undefined;
  const { is } = standingOf(held);
  const isReleasedElsewhere = is === 'done' && !isBusy && reply === undefined;
  return { is, isReleasedElsewhere, message: wordsOn(held, true).message };
}

/** Whoever leaves the page before the release is told the number. */
export function useReminder(release: DeedName) {
  const leave = useEffectEvent(() => deeds.leaveCodePage(release));
  useEffect(() => () => leave(), []);
}
