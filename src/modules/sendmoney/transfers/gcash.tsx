import { ImgResource } from '../../../components/ImgResource';
import { Bold, ServiceNotice } from '../../../components/ServiceNotice';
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
        • Allowed transaction is Minimum of <Bold>PHP 100.00</Bold> to Maximum of <Bold>PHP 40,000.00</Bold>
      </>
      <>
        • Gcash Top-up Transactions can only be made within <Bold>8AM</Bold> to <Bold>8PM</Bold>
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
