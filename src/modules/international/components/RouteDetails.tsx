import { Fragment } from 'react';

import { DetailRow } from '../../../components/DetailRow';
import { CancelConfirmation } from '../../../components/dialogs/CancelConfirmation';
import { SectionHeading } from '../../../components/SectionHeading';
import type { FlightOption } from '../../../flows/flights/records';

/** The airports on the way, there and back. */
export function RouteDetails({ option, onClose }: { option?: FlightOption; onClose: () => void }) {
  return (
    <CancelConfirmation visible={option !== undefined} title="Route Details" onClose={onClose}>
      {option?.ways.map(([first, ...others], index) => (
        <Fragment key={index}>
          <SectionHeading title={index ? 'RETURN' : 'OUTBOUND'} />
          <DetailRow label="DEPARTURE:" value={first.Source} />
          <DetailRow label="1ST STOP:" value={first.Destination} />
          {others.map(({ Destination }, place) => (
            <DetailRow key={place} label="ARRIVAL" value={Destination} />
          ))}
        </Fragment>
      ))}
    </CancelConfirmation>
  );
}
