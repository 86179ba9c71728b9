import { autofill } from '../../platform/autofill';

/** What makes a text field one for a code. Messages write it in groups, and a copied one may end in a blank. */
export const codeField = {
  autoComplete: autofill.code,
  filter: (text: string) => text.replace(/\s/g, ''),
};
