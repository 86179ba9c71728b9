import type { Insurer } from '../Insurer';
import { InsurerPending } from './InsurerPending';
import { InsurerSummary } from './InsurerSummary';
import { Wizard } from './Wizard';

/** The screens that an insurer's record makes. */
export function insurerScreens<Terms extends object>(insurer: Insurer<Terms>) {
  return {
    Offers: () => <Wizard insurer={insurer} />,
    Summary: () => <InsurerSummary insurer={insurer} />,
    Pending: () => <InsurerPending service={insurer.service} />,
  };
}
