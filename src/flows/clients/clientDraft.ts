import { keysOf } from '../../keysOf';
import { draft } from '../../store/draft';
import type { Person } from './person';

/** What a step asks for, by whom it is about: so nobody is asked again about the one who stays. */
export function clientDraft<Sender extends object, Beneficiary extends object, Both extends object>(about: {
  Sender: Sender;
  Beneficiary: Beneficiary;
  both: Both;
}) {
  const entered = draft({ ...about.Sender, ...about.Beneficiary, ...about.both });
  return Object.assign(entered, {
    /** Somebody else was chosen. */
    change(flow: string, person: Person) {
      const form = entered.in(flow);
      for (const name of keysOf({ ...about[person], ...about.both })) form.empty(name);
    },
  });
}
