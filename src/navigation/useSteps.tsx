import { Fragment, useState, type ReactNode } from 'react';

import { useIsSending } from '../forms/sending';

export interface Step<Name extends string> {
  /** Where Back leads, if not to the step before; null: out of the flow. */
  back?: Name | (() => void) | null;
  show: (way: Way<Name>) => ReactNode;
}

interface Way<Name extends string> {
  next: () => void;
  go: (step: Name) => void;
  /** as `useSteps` gives it */
  back?: () => void;
}

/** the step that shows, where another than `useSteps` keeps it */
type Place<Name extends string> = readonly [step: Name, go: (step: Name) => void];

/**
 * Lets the steps of a flow take turns on one screen, by a table of them in their order:
 *
 *     const { page, back } = useSteps(
 *       {
 *         person: { show: ({ next }) => <Person onNext={next} /> },
 *         review: { show: ({ go }) => <Review onUnclear={() => go('person')} /> },
 *       },
 *       'person',
 *     );
 *
 * `back` leads one step back. It is missing where Back leaves the flow; so it is on every step from which something is
 * being sent: that can neither be changed any more nor called off.
 */
export function useSteps<Name extends string, Row extends Step<NoInfer<Name>>>(
  steps: Record<Name, Row>,
  at: NoInfer<Name> | Place<NoInfer<Name>>,
) {
  const own = useState(typeof at === 'string' ? at : at[0]);
  const [step, go] = typeof at === 'string' ? own : at;
  const isSending = useIsSending();

  const names = namesOf(steps);
  const place = names.indexOf(step);
  const row = steps[step];
  const { back: target = names[place - 1] } = row;
  const next = () => go(names[place + 1] ?? step);
  const back =
    !target || isSending ? undefined : () => (typeof target === 'function' ? target() : go(target));

  const page = <Fragment key={step}>{row.show({ next, go, back })}</Fragment>;
  return { page, row, place, back };
}

function namesOf<Name extends string>(steps: Record<Name, unknown>): Name[];
function namesOf(steps: object) {
  return Object.keys(steps);
}
