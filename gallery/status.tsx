import { useState } from 'react';

import { Button } from '../src/components/Button';
import { CancelButton } from '../src/components/CancelButton';
import { BankIcon } from '../src/components/icons';
import { ImgResource } from '../src/components/ImgResource';
import { StatusPage } from '../src/components/StatusPage';

const rows = [
  ['Transaction No', 'VP7299999999'],
  ['Sender', 'MARIA CLARA DE LOS SANTOS-VILLANUEVA'],
  ['Total Amount', 'PHP 1,250,000.00'],
] as const;

/** Each press shows the next status. */
export function StatusPages() {
  const [index, setIndex] = useState(0);
  const foot = <Button label="Next Status" onPress={() => setIndex((index + 1) % 3)} />;
  if (index === 0)
    return (
      <StatusPage
        status="pending"
        badge="Cash In via Bank"
        title="Transaction is being processed."
        logo={BankIcon('BDO')}
        message="Your fund will be credited once payment is confirmed."
        rows={rows}
        foot={foot}
      />
    );
  if (index === 1)
    return (
      <StatusPage
        status="rejected"
        badge="Cash In via Bank"
        title="Transaction Rejected!"
        logo={ImgResource.get('velmoralogo')}
        message="Sorry! We were unable to verify your top up."
        rows={rows}
        foot={foot}
      />
    );
  return (
    <StatusPage
      status="cancelled"
      badge="Send Money"
      title="Transaction Cancelled!"
      rows={rows}
      foot={
        <>
          {foot}
          <CancelButton onPress={() => setIndex(0)} />
        </>
      }
    />
  );
}
