import { shown } from '../../../api/answers';
import { memberCodeField } from '../../../components/inputs/codeField';
import { pesos } from '../../../money';
import { sentenceCase } from '../../../sentenceCase';
import { amountRules } from '../../../validators';
import { transferScreens } from '../components/transfer/transferScreens';
import type { WalletCheck } from '../records/transfers';
import { navigate, to } from '../routes';
import { amountField } from './amountField';

/** E-cash to another member's wallet. */
export const { Entry, Confirmation, Receipt } = transferScreens({
  entry: to('SendToVelmoraPay'),
  openConfirmation: (quote: WalletCheck) => navigate('SendToVelmoraPayConfirmation', { quote }),

  recents: {
    title: 'Recent Accounts',
    list: ({ recentSend }) =>
      recentSend.map(({ regcode, receiverRegcode: dregcode }) => ({
        sender: regcode,
        name: dregcode,
        form: { dregcode },
      })),
  },
  blank: { dregcode: '', amount: '', transpass: '' },
  fields: {
    dregcode: { ...memberCodeField, label: "Dealer's Regcode", icon: 'hashtag' },
    amount: amountField,
    transpass: { label: 'Transaction Password', icon: 'lock', kind: 'password' },
  },
  rules: ({ amount }) => ({ amount: amountRules(amount) }),
  tellsFirst: true,

  quote: ({ checkingRegcode }, { dregcode, amount, transpass }) =>
    checkingRegcode({
      receiverRegcode: dregcode,
      amount: Number(amount),
      transPass: transpass,
    }),
  alwaysNeedsCode: true,

  summary: ({ regcode, username, amount, charge, total }) => ({
    rows: [
      ["Dealer's Regcode", shown(regcode)],
      ["Receiver's Name", shown(username)],
      ['Amount', String(amount)],
    ],
    charge,
    total,
  }),
  missingPassword: undefined,
  buttonLabel: 'Confirm and Send',
  send: ({ sendmoney }) => sendmoney,

  receipt: ({ username, receiverRegcode, total, trackingno }) => ({
    headline: 'Sucessfully sent!!',
    rows: [
      ['Sent to', sentenceCase(username)],
      ['Destination', receiverRegcode],
      ['Total Amount', pesos(total)],
    ],
    number: trackingno,
    logo: 'velmorav2',
  }),
});
