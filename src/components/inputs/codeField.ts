import { autofill } from '../../platform/autofill';
import { validators } from '../../validators';

/** What makes a text field one for a one-time code. */
export const codeField = {
  autoComplete: autofill.code,
  filter: validators.numberWithLetters,
};

/** The same for a member's code. */
export const memberCodeField = {
  autoCapitalize: 'characters',
  filter: validators.memberCode,
} as const;
