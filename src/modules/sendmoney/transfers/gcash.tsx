import { ImgResource } from '../../../components/ImgResource';
import { Bold, ServiceNotice } from '../../../components/ServiceNotice';
import { pesos } from '../../../money';
import { sentenceCase } from '../../../sentenceCase';
import { amountRules, required, validators } from '../../../validators';
import { transferScreens } from '../components/transfer/transferScreens';
import type { ChargesQuote } from '../requests/transfers';
import { navigate, to } from '../routes';
import { amountField } from './amountField';

/** E-cash to a GCash account. */
export const { Entry, Confirmation, Receipt } = transferScreens({
  entry: to('SendToGCash'),
  openConfirmation: (quote: ChargesQuote) => navigate('SendToGCashConfirmation', { quote }),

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
    names: ({ recentgcash }) => recentgcash.map(({ first_field }) => first_field),
    fills: 'mobile',
  },
  initial: { mobile: '', name: '', amount: '' },
  fields: [
    {
      name: 'mobile',
      label: 'GCash Mobile Number',
      icon: 'code',
      keyboardType: 'numeric',
      maxLength: 11,
      filter: validators.mobileNumber,
    },
    { name: 'name', label: 'Customer Name', icon: 'user' },
    amountField,
  ],
  rules: ({ mobile, name, amount }) => [
    {
      mobile: [required(mobile), mobile.length !== 11 && 'Invalid mobile number.'],
      name: required(name),
      amount: amountRules(amount),
    },
    'first',
  ],

  quote: ({ rates }, { mobile, name, amount }, member) =>
    rates({
      ...member,
      service: 'GCASH',
      first_field: mobile,
      second_field: name,
      amount: Number(amount),
      nextScreen: 'SendToGCashConfirmation',
    }),

  summary: ({ first_field, second_field, amount, charge, total }) => ({
    rows: [
      ['Mobile Number', first_field],
      ['Customer Name', second_field],
      ['Amount', pesos(amount)],
    ],
    charge,
    total,
  }),
  missingPassword: 'This field is required',
  buttonLabel: 'Confirm and Send',
  send: ({ sendtogcash }, quote, signer, password) => sendtogcash(quote, signer, password),

  sent: ({ gcash }) => gcash,
  receipt: ({ first_field, second_field = '', amount, trackingno }) => ({
    headline: 'Sucessfully sent!!',
    rows: [
      ['Sent to', `${sentenceCase(second_field)} (GCASH)`],
      ['Destination', first_field],
      ['Total Amount', pesos(amount)],
    ],
    number: trackingno,
  }),
});
