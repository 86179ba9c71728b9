import { pesos } from '../../../money';
import { amountRules, required, validators } from '../../../validators';
import { transferScreens } from '../components/transfer/transferScreens';
import type { ChargesQuote } from '../requests/transfers';
import { navigate, to } from '../routes';
import { amountField } from './amountField';

/** E-cash to a PayMaya account. */
export const { Entry, Confirmation, Receipt } = transferScreens({
  entry: to('SendToPayMaya'),
  openConfirmation: (quote: ChargesQuote) => navigate('SendToPayMayaConfirmation', { quote }),

  initial: { moneycode: '', mobile: '', amount: '' },
  fields: [
    {
      name: 'moneycode',
      label: 'Money Code',
      icon: 'hashtag',
      keyboardType: 'numeric',
      maxLength: 7,
      filter: validators.numberWithLetters,
    },
    {
      name: 'mobile',
      label: 'Mobile Number',
      icon: 'mobile',
      keyboardType: 'numeric',
      maxLength: 11,
      filter: validators.mobileNumber,
    },
    amountField,
  ],
  rules: ({ moneycode, mobile, amount }) => [
    {
      moneycode: required(moneycode),
      mobile: [required(mobile), mobile.length !== 11 && 'Invalid mobile number.'],
      amount: [
        ...amountRules(amount),
        (Number(amount) < 100 || Number(amount) > 50_000) && 'Amount should be between ₱100 - ₱50,000',
      ],
    },
  ],

  quote: ({ rates }, { moneycode, mobile, amount }, member) =>
    rates({
      ...member,
      service: 'PAYMAYA',
      first_field: moneycode,
      second_field: mobile,
      amount: Number(amount),
      nextScreen: 'SendToPayMayaConfirmation',
    }),

  summary: ({ first_field, second_field, amount, charge, total }) => ({
    rows: [
      ['Money Code', first_field],
      ['Mobile Number', second_field],
      ['Amount', pesos(amount)],
    ],
    charge,
    total,
  }),
  missingPassword: 'This field is required',
  buttonLabel: 'Confirm and Send',
  send: ({ sendtopaymaya }, quote, signer, password) => sendtopaymaya(quote, signer, password),

  sent: ({ paymaya }) => paymaya,
  receipt: ({ second_field, total, trackingno }) => ({
    headline: 'Sucessfully sent!!',
    rows: [
      ['Sent to', 'PAYMAYA'],
      ['Destination', second_field],
      ['Total Amount', pesos(total)],
    ],
    number: trackingno,
  }),
});
