import { pesos } from '../../../money';
import { amountRules, validators } from '../../../validators';
import { eWalletScreens } from './eWalletScreens';
import { mobileField } from './mobileField';

/** E-cash to a PayMaya account. */
export const { Entry, Confirmation, Receipt } = eWalletScreens({
  service: 'PAYMAYA',
  account: {
    first_field: {
      label: 'Money Code',
      icon: 'hashtag',
      keyboardType: 'numeric',
      maxLength: 7,
      filter: validators.numberWithLetters,
    },
    second_field: mobileField,
  },
  mobile: 'second_field',
  rules: ({ amount }) => ({
    amount: [
      ...amountRules(amount),
      (Number(amount) < 100 || Number(amount) > 50_000) && 'Amount should be between ₱100 - ₱50,000',
    ],
  }),
  send: ({ sendtopaymaya }) => sendtopaymaya,
  receipt: ({ second_field, total }) => [
    ['Sent to', 'PAYMAYA'],
    ['Destination', second_field],
    ['Total Amount', pesos(total)],
  ],
});
