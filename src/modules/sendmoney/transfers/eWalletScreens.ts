import type { TextLook } from '../../../components/inputs/FormFields';
import { pesos } from '../../../money';
import { amountRules, required, validators } from '../../../validators';
import type { Slots, Transfer } from '../components/transfer/Transfer';
import { transferScreens } from '../components/transfer/transferScreens';
import {
  eWallets,
  type ChargesQuote,
  type EWallet,
  type RecentAccount,
  type SentCharged,
} from '../records/transfers';
import { navigate, to } from '../routes';
import { amountField } from './amountField';

type Order = Record<'first_field' | 'second_field' | 'amount', string>;

interface EWalletTransfer extends Pick<
  Transfer<Order, ChargesQuote, SentCharged>,
  'notice' | 'rules' | 'tellsFirst' | 'send'
> {
  service: EWallet;
  recents?: { title: string; list: (slots: Slots) => readonly RecentAccount[] };
  /** how the field for the phone's number differs from others */
  mobile?: Partial<TextLook>;
  /** what an account has beside its number */
  other: TextLook;
  /** whom the receipt names beside the wallet */
  holder?: (sent: Partial<SentCharged>) => string;
  /** The receipt's total is what arrives. */
  leavesOutFee?: boolean;
}

/** For wallets outside the network, which are all paid by the same two server actions. */
export function eWalletScreens({
  service,
  recents,
  mobile,
  other,
  rules,
  holder,
  leavesOutFee,
  ...own
}: EWalletTransfer) {
  const { route, number } = eWallets[service];
  const labels = { first_field: other.label, second_field: other.label, [number]: mobileField.label };
  return transferScreens<Order, ChargesQuote, SentCharged>({
    ...own,
    entry: to(route),
    openConfirmation: (quote) => navigate(`${route}Confirmation`, { quote }),

    recents: recents && {
      title: recents.title,
      list: (slots) =>
        recents.list(slots).map(({ regcode, ...account }) => ({
          sender: regcode,
          name: account[number],
          form: account,
        })),
    },
    blank: { first_field: '', second_field: '', amount: '' },
    fields: {
      first_field: other,
      second_field: other,
      [number]: { ...mobileField, ...mobile },
      amount: amountField,
    },
    rules: (form) => ({
      [number]: [required(form[number]), form[number].length !== 11 && 'Invalid mobile number.'],
      amount: amountRules(form.amount),
      ...rules?.(form),
    }),
    quote: ({ rates }, { amount, ...named }) =>
      rates({ service, ...named, amount: Number(amount), nextScreen: `${route}Confirmation` }),

    summary: ({ first_field, second_field, amount, charge, total }) => ({
      rows: [
        [labels.first_field, first_field],
        [labels.second_field, second_field],
        ['Amount', pesos(amount)],
      ],
      charge,
      total,
    }),
    missingPassword: 'This field is required',
    buttonLabel: 'Confirm and Send',
    receipt: (sent) => ({
      headline: 'Sucessfully sent!!',
      rows: [
        ['Sent to', holder ? `${holder(sent)} (${service})` : service],
        ['Destination', sent[number]],
        ['Total Amount', pesos(leavesOutFee ? sent.amount : sent.total)],
      ],
      number: sent.trackingno,
    }),
  });
}

const mobileField = {
  label: 'Mobile Number',
  icon: 'mobile1',
  keyboardType: 'numeric',
  maxLength: 11,
  filter: validators.mobileNumber,
} as const;
