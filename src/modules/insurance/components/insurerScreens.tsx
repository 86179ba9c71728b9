import { withParams } from '../../../navigation/withParams';
import type { Insurer } from '../Insurer';
import type { Insured } from '../order';
import { InsurerPending } from './InsurerPending';
import { InsurerSummary } from './InsurerSummary';
import { Wizard } from './Wizard';

/** The screens that an insurer's record makes. */
export function insurerScreens<Terms extends object, Listed, Told>(insurer: Insurer<Terms, Listed, Told>) {
  return {
    Offers: () => <Wizard insurer={insurer} />,
    Summary: withParams(
      ({ params }: { params: Insured & Terms }) => <InsurerSummary insurer={insurer} order={params} />,
      'params',
    ),
    Pending: () => <InsurerPending service={insurer.service} />,
  };
}
