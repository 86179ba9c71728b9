import { ImgResource } from '../../../components/ImgResource';
import { ServiceNotice } from '../../../components/ServiceNotice';
import { Strong } from '../../../components/Strong';
import { sentenceCase } from '../../../sentenceCase';
import { eWalletScreens } from './eWalletScreens';

/** E-cash to a GCash account. */
export const { Entry, Confirmation, Receipt } = eWalletScreens({
  service: 'GCASH',
  notice: (
    <ServiceNotice title="Send Money via GCash" picture={ImgResource.get('gcash')}>
      <>
        • Allowed transaction is Minimum of <Strong>PHP 100.00</Strong> to Maximum of{' '}
        <Strong>PHP 40,000.00</Strong>
      </>
      <>
        • Gcash Top-up Transactions can only be made within <Strong>8AM</Strong> to <Strong>8PM</Strong>
      </>
    </ServiceNotice>
  ),
  recents: { title: 'Recent GCash Accounts', list: ({ recentgcash }) => recentgcash },
  mobile: { label: 'GCash Mobile Number', icon: 'code' },
  other: { label: 'Customer Name', icon: 'user' },
  tellsFirst: true,
  send: ({ sendtogcash }) => sendtogcash,
  holder: ({ second_field }) => sentenceCase(second_field),
  leavesOutFee: true,
});
