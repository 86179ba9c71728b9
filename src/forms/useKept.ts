import { useState } from 'react';

import { Form } from './Form';
import { useForm } from './useForm';

/**
 * State that comes back together with what was typed beside it, after a phone has closed the app or a browser has loaded its
 * page anew: a tab, a country, what was chosen. Where that says which fields show, or what they mean, `useState` would leave
 * them unseen or change them.
 */
export function useKept<Value>(name: string, initial: Value) {
  const [form] = useState(() => new Form({ name, value: initial }, { isPlace: true }));
  const { values, set } = useForm(form);
  return [values.value, (value: Value) => set({ value })] as const;
}
