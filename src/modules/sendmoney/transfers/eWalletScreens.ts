import type { TextLook } from '../../../components/inputs/FormFields';
import { pesos } from '../../../money';
import { amountRules, required } from '../../../validators';
import type { Transfer } from '../components/transfer/Transfer';
import { transferScreens } from '../components/transfer/transferScreens';
import { eWallets, type ChargesQuote, type EWallet, type SentCharged } from '../records/transfers';
import { navigate, to } from '../routes';
import { amountField } from './amountField';

type Account = 'first_field' | 'second_field';

interface EWalletTransfer extends Pick<
  Transfer<Record<Account | 'amount', string>, ChargesQuote, SentCharged>,
  'notice' | 'recents' | 'rules' | 'tellsFirst' | 'send'
> {
  service: EWallet;
  /** What names an account there. The summary may call it by another label than the form. */
  account: Record<Account, TextLook & { summaryLabel?: string }>;
  /** which of the two is a phone's number */
  mobile: Account;
  receipt: (sent: Partial<SentCharged>) => [label: string, value?: string][];
}

/** For wallets outside the network, which are all paid by the same two server actions. */
export function eWalletScreens({ service, account, mobile, rules, receipt, ...own }: EWalletTransfer) {
  const route = eWallets[service];
  const { first_field: first, second_field: second } = account;
  return transferScreens<Record<Account | 'amount', string>, ChargesQuote, SentCharged>({
    ...own,
    entry: to(route),
    openConfirmation: (quote) => navigate(`${route}Confirmation`, { quote }),

    blank: { first_field: '', second_field: '', amount: '' },
    fields: { ...account, amount: amountField },
    rules: (form) => ({
      [mobile]: [required(form[mobile]), form[mobile].length !== 11 && 'Invalid mobile number.'],
      amount: amountRules(form.amount),
      ...rules?.(form),
    }),
    quote: ({ rates }, { amount, ...named }) =>
      rates({ service, ...named, amount: Number(amount), nextScreen: `${route}Confirmation` }),

    summary: ({ first_field, second_field, amount, charge, total }) => ({
      rows: [
        [first.summaryLabel ?? first.label, first_field],
        [second.summaryLabel ?? second.label, second_field],
        ['Amount', pesos(amount)],
      ],
      charge,
      total,
    }),
    missingPassword: 'This field is required',
    buttonLabel: 'Confirm and Send',
    receipt: (sent) => ({ headline: 'Sucessfully sent!!', rows: receipt(sent), number: sent.trackingno }),
  });
}
