import { Fragment, type ReactNode } from 'react';

import { keysOf } from '../keysOf';
import { useNews } from '../navigation/headings';
import { useIsSending } from '../store/deeds';

export interface Step<Name extends string> {
  /** Where Back leads, if not to the step before; null: out of the flow. */
  back?: Name | (() => void) | null;
  show: (way: Way) => ReactNode;
}

/** What a step is given to lead on. */
export interface Way {
  onNext: () => void;
  /** one step back, as `useSteps` gives it */
  onBack?: () => void;
}

/**
 * Lets the steps of a flow take turns on one screen, by a table of them in their order:
 *
 *     const [step, go] = useState<'person' | 'review'>('person');
 *     const { page, onBack = NavigationService.goBack } = useSteps(
 *       {
 *         person: { show: ({ onNext }) => <Person onNext={onNext} /> },
 *         review: { show: () => <Review onUnclear={() => go('person')} /> },
 *       },
 *       [step, go],
 *     );
 *
 * `onBack` leads one step back. It is missing where Back leaves the flow; and on every step from which something is being
 * sent, which can neither be changed any more nor called off: so the flow is left as a whole.
 */
export function useSteps<Name extends string, Row extends Step<Name>>(
  steps: Record<Name, Row>,
  [step, go]: readonly [step: Name, go: (step: Name) => void],
) {
  useNews(step);
  const isSending = useIsSending();
  const names = keysOf(steps);
  const place = names.indexOf(step);
  const row = steps[step];
  const before = names[place - 1] ?? null;
  const { back = before } = row;
  const goBack = () => (typeof back === 'function' ? back() : back !== null && go(back));
  const onBack = back === null || isSending ? undefined : goBack;
  const onNext = () => go(names[place + 1] ?? step);
  return {
    page: <Fragment key={step}>{row.show({ onNext, onBack })}</Fragment>,
    row,
    place,
    count: names.length,
    onBack,
  };
}
