import type { Insurer } from '../Insurer';
import { InsurerPending } from './InsurerPending';
import { InsurerSummary } from './InsurerSummary';
import { Wizard } from './Wizard';

/** The screens that an insurer's record makes. */
export function insurerScreens<Terms extends object, Listed, Told>(insurer: Insurer<Terms, Listed, Told>) {
  return {
    Offers: () => <Wizard insurer={insurer} />,
    Summary: () => <InsurerSummary insurer={insurer} />,
    Pending: () => <InsurerPending service={insurer.service} />,
  };
}
