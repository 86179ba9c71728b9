import { useEffect } from 'react';

import { Draft } from '../forms/Draft';
import { Form } from '../forms/Form';
import { Forms } from '../forms/Forms';
import { onLogout } from './session';

/**
 * What the steps of a flow ask for, in one form that all of them share. It stays in memory, whichever step is open:
 *
 *     export const visit = draft({ name: '', reason: '' });
 *     const { values, field, passes } = useForm(visit);
 */
export const draft = <Values extends object>(initial: Values) =>
  ofMember(new Draft(initial, (blank) => new Form(blank)));

/** The same of a list of equal forms, for `useForms`. */
export const drafts = <Values extends object>(initial: Values) =>
  ofMember(new Draft(initial, (blank) => new Forms(blank)));

function ofMember<Kept extends { forget: () => void }>(kept: Kept) {
  onLogout(kept.forget);
  return kept;
}

/** For the page that asks for a draft's password: whoever comes back approves anew. */
export function usePasswordEnd<Values extends object>(form: Form<Values>, name: keyof Values & string) {
  useEffect(() => () => form.empty(name), [form, name]);
}

/** For the screen on which a flow begins: with it, the flow ends, and what was entered is forgotten. */
export function useDraftEnd(...entered: { empty: () => void }[]) {
  useEffect(
    () => () => entered.forEach(({ empty }) => empty()),
    // eslint-disable-next-line react-hooks/exhaustive-deps -- a flow's drafts never change
    [],
  );
}
