import type { ComponentType } from 'react';

import { useParams } from './useParams';

/**
 * The screen of a step that makes no sense without these parameters: anyone can open a route, and without them it stays
 * empty.
 */
export function withParams<Params extends object, Own extends object = object>(
  Step: ComponentType<Params & NoInfer<Own>>,
  ...needed: (keyof Params)[]
): ComponentType<Own> {
  const isWhole = (params: Partial<Params>): params is Params => needed.every((name) => params[name]);
  return function StepScreen(own) {
    const params = useParams<Params>();
    return isWhole(params) && <Step {...params} {...own} />;
  };
}
