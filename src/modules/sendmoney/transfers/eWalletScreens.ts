import { pesos } from '../../../money';
import { amountRules, type Rule } from '../../../validators';
import type { Transfer, TransferField } from '../components/transfer/Transfer';
import { transferScreens } from '../components/transfer/transferScreens';
import type { ChargesQuote, SentCharged } from '../requests/transfers';
import { eWallets, navigate, to, type EWallet } from '../routes';
import { amountField } from './amountField';

type Account = 'first_field' | 'second_field';

interface EWalletTransfer extends Pick<
  Transfer<Account | 'amount', ChargesQuote, SentCharged>,
  'notice' | 'recents' | 'tellsFirst' | 'send'
> {
  service: EWallet;
  /** What names an account there. The summary may call it by another label than the form. */
  account: Record<Account, Omit<TransferField<Account>, 'name'> & { summaryLabel?: string }>;
  /** what else is asked of an amount */
  amountRule?: (amount: number) => Rule;
  receipt: (sent: Partial<SentCharged>) => [label: string, value?: string][];
}

/** For wallets outside the network, which are all paid by the same two server actions. */
export function eWalletScreens({ service, account, amountRule, receipt, ...own }: EWalletTransfer) {
  const route = eWallets[service];
  const { first_field: first, second_field: second } = account;
  return transferScreens<Account | 'amount', ChargesQuote, SentCharged>({
    ...own,
    entry: to(route),
    openConfirmation: (quote) => navigate(`${route}Confirmation`, { quote }),

    fields: [
      { name: 'first_field', ...first },
      { name: 'second_field', ...second },
      { ...amountField, rules: (amount) => [...amountRules(amount), amountRule?.(Number(amount))] },
    ],
    quote: ({ rates }, { amount, ...named }, member) =>
      rates({ ...member, service, ...named, amount: Number(amount), nextScreen: `${route}Confirmation` }),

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
