import { ImgResource } from '../../../components/ImgResource';
import { ServiceNotice } from '../../../components/ServiceNotice';
import { Strong } from '../../../components/Strong';
import { pesos } from '../../../money';
import { sentenceCase } from '../../../sentenceCase';
import { eWalletScreens } from './eWalletScreens';
import { mobileField } from './mobileField';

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
  recents: {
    title: 'Recent GCash Accounts',
    list: ({ recentgcash }) =>
      recentgcash.map(({ regcode, ...account }) => ({
        sender: regcode,
        name: account.first_field,
        form: account,
      })),
  },
  account: {
    first_field: {
      ...mobileField,
      label: 'GCash Mobile Number',
      summaryLabel: mobileField.label,
      icon: 'code',
    },
    second_field: { label: 'Customer Name', icon: 'user' },
  },
  mobile: 'first_field',
  tellsFirst: true,
  send: ({ sendtogcash }) => sendtogcash,
  receipt: ({ first_field, second_field = '', amount }) => [
    ['Sent to', `${sentenceCase(second_field)} (GCASH)`],
    ['Destination', first_field],
    ['Total Amount', pesos(amount)],
  ],
});
