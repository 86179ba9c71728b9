import { pesos } from '../../../money';
import { sentenceCase } from '../../../sentenceCase';
import { required } from '../../../validators';
import { NavigationService } from '../../../navigation/NavigationService';
import type { WalletCheck } from '../requests/transfers';
import { transferScreens } from '../components/transfer/transferScreens';
import { heldPassword } from '../../../flows/payment/heldPassword';
import { amountField, amountRules } from './amountField';

/** E-cash to another member's wallet. */
export const { Entry, Confirmation, Receipt } = transferScreens({
  entry: ['SendToVelmoraPay'],
  openConfirmation: (quote: WalletCheck) =>
    NavigationService.navigate('SendToVelmoraPayConfirmation', { quote }),

  recents: {
    title: 'Recent Accounts',
    names: ({ recentSend }) => recentSend.map(({ receiverRegcode }) => receiverRegcode),
    fills: 'dregcode',
  },
  initial: { dregcode: '', amount: '', transpass: '' },
  fields: [
    { name: 'dregcode', label: "Dealer's Regcode", icon: 'hashtag' },
    amountField,
    { name: 'transpass', label: 'Transaction Password', icon: 'lock', secureTextEntry: true },
  ],
  rules: ({ dregcode, amount, transpass }) => [
    {
      dregcode: required(dregcode),
      amount: amountRules(amount),
      transpass: required(transpass),
    },
    'first',
  ],

  quote: ({ checkingRegcode }, { dregcode, amount, transpass }, { session, regcode }) => {
    heldPassword.hold(transpass);
    const order = { receiverRegcode: dregcode, amount: Number(amount), transPass: transpass };
    return checkingRegcode({ session, regcode, ...order });
  },
  alwaysNeedsCode: true,

  summary: ({ regcode, username, amount, charge, total }) => ({
    rows: [
      ["Dealer's Regcode", regcode],
      ["Receiver's Name", username],
      ['Amount', String(amount)],
    ],
    charge,
    total,
  }),
  buttonLabel: 'Confirm and Send',
  send: ({ sendmoney }, check, signer) => sendmoney(check, signer, heldPassword.read()),

  sent: ({ vudev2vudev }) => vudev2vudev,
  receipt: ({ username, receiverRegcode, total, trackingno }) => ({
    headline: 'Sucessfully sent!!',
    rows: [
      ['Sent to', sentenceCase(username)],
      ['Destination', receiverRegcode],
      ['Total Amount', pesos(total)],
    ],
    number: trackingno,
  }),
});
