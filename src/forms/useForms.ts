import { useSyncExternalStore } from 'react';

import { useEntered } from './entered';
import type { Forms } from './Forms';

/**
 * Shows a list of equal forms, which `drafts` keeps. Each is drawn by a component of its own, with `useForm`:
 *
 *     const { forms, resize, passes } = useForms(passengers);
 *     forms.map((form, index) => <Passenger key={index} form={form} />)
 */
export function useForms<Values extends object>(kept: Forms<Values>) {
  const forms = useSyncExternalStore(kept.watch, () => kept.list);
  useEntered(kept);
  const { resize, passes } = kept;
  return { forms, resize, passes };
}
