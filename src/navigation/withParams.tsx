import type { ComponentType } from 'react';

import { useParams } from './useParams';

/** The screen of a step that makes no sense without these parameters: opened without them, it stays empty. */
export function withParams<Params extends object>(
  Step: ComponentType<Params>,
  ...needed: (keyof Params)[]
): ComponentType {
  const isWhole = (params: Partial<Params>): params is Params => needed.every((name) => params[name]);
  return function StepScreen() {
    const params = useParams<Params>();
    return isWhole(params) && <Step {...params} />;
  };
}
