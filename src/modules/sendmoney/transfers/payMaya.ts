import { amountRules, validators } from '../../../validators';
import { eWalletScreens } from './eWalletScreens';

/** E-cash to a PayMaya account. */
export const { Entry, Confirmation, Receipt } = eWalletScreens({
  service: 'PAYMAYA',
  other: {
    label: 'Money Code',
    icon: 'hashtag',
    keyboardType: 'numeric',
    maxLength: 7,
    filter: validators.numberWithLetters,
  },
  rules: ({ amount }) => ({
    amount: [
      ...amountRules(amount),
      (Number(amount) < 100 || Number(amount) > 50_000) && 'Amount should be between ₱100 - ₱50,000',
    ],
  }),
  send: ({ sendtopaymaya }) => sendtopaymaya,
});
