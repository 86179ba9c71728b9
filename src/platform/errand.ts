import { useEffect } from 'react';

/** Takes what an errand brings, such as a form's field that waits for a picture. */
type Asker = (brought: never) => void;

const errands = new Set<{ asker?: Asker }>();

/**
 * Begins what leads a member out of the app and back: the gallery, a page in the browser, the message with a code. Until
 * the returned function ends it, a phone that closes the app meanwhile opens it again where it was left.
 */
export function errand(asker?: Asker) {
  const begun = { asker };
  errands.add(begun);
  return () => {
    errands.delete(begun);
  };
}

/** Lets a screen be such an errand for as long as it asks for something from outside. */
export const useErrand = (isAsking: boolean) =>
  useEffect(() => (isAsking ? errand() : undefined), [isAsking]);

export const isOnErrand = () => errands.size > 0;

export const isAwaited = (field: Asker) => [...errands].some(({ asker }) => asker === field);
