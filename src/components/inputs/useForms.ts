import { useState, useSyncExternalStore } from 'react';

import { Forms } from './Forms';

/**
 * Keeps a list of equal forms. Each is drawn by a component of its own, with `useForm`:
 *
 *     const { forms, resize, passes } = useForms(blankPassenger);
 *     forms.map((form, index) => <Passenger key={index} form={form} />)
 */
export function useForms<Values extends object>(given: Values | Forms<Values>) {
  const [own] = useState(() => (given instanceof Forms ? given : new Forms(given)));
  const kept = given instanceof Forms ? given : own;
  const forms = useSyncExternalStore(kept.watch, () => kept.list);
  const { resize, remove, passes, empty } = kept;
  return { forms, resize, remove, passes, empty };
}
