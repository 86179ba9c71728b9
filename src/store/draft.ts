import { useEffect } from 'react';

import { Form } from '../forms/Form';
import { Forms } from '../forms/Forms';
import { onLogout } from './session';

/**
 * What the steps of a flow ask for, in one form that all of them share. It stays in memory, whichever step is open:
 *
 *     export const visit = draft({ name: '', reason: '' });
 *     const { values, field, passes } = useForm(visit);
 */
export function draft<Values extends object>(initial: Values) {
  const form = new Form(initial);
  onLogout(form.empty);
  return form;
}

/** The same of a list of equal forms, for `useForms`. */
export function drafts<Values extends object>(initial: Values) {
  const forms = new Forms(initial);
  onLogout(forms.empty);
  return forms;
}

/** For the page that asks for a draft's password: whoever comes back approves anew. */
export function usePasswordEnd<Values extends object>(form: Form<Values>, name: keyof Values & string) {
  useEffect(() => () => form.empty(name), [form, name]);
}

/** For the screen on which a flow begins: with it, the flow ends, and what was entered is forgotten. */
export function useDraftEnd(...entered: { empty: () => void }[]) {
  useEffect(
    () => () => entered.forEach(({ empty }) => empty()),
    // eslint-disable-next-line react-hooks/exhaustive-deps -- drafts never change
    [],
  );
}
