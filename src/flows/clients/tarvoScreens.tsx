import { shown } from '../../api/answers';
import { ReadOnlyField } from '../../components/ReadOnlyField';
import { pesos } from '../../money';
import { NavigationService } from '../../navigation/NavigationService';
import type { Route } from '../../navigation/routes';
import { useParams } from '../../navigation/useParams';
import type { Answer, Intent } from '../../store/request';
import { useRequest } from '../../store/useRequest';
import { Receipt as ReceiptPage } from '../payment/Receipt';
import { transactionOTP as TransactionOTP } from '../payment/transactionOTP';
import { TransactionSummary } from '../payment/TransactionSummary';
import type { CodeRequests } from '../payment/useOtpGate';
import { useQuotedSummary } from '../payment/useQuotedSummary';
import { ReferenceSearch } from './ReferenceSearch';
import { accountName, type TarvoTransaction } from './tarvo';

/** What a cash-in and a cash-out have of their own. */
interface TarvoFlow<Account> {
  kind: 'Cash In' | 'Cash Out';
  entry: Route;
  useRequests: () => {
    codes: CodeRequests;
    find: (reference: string) => Answer<{ data: TarvoTransaction }>;
    /** `account` is whoever collects the cash. */
    pay: (transaction: TarvoTransaction, password: string, account?: Account) => Intent<unknown>;
  };
  onFound: (transaction: TarvoTransaction) => void;
}

/** The screens on which a transaction of the Tarvo ride service is looked up and paid. */
export function tarvoScreens<Account>({ kind, entry, useRequests, onFound }: TarvoFlow<Account>) {
  function LookUp() {
    const { codes, find } = useRequests();
    const way = useQuotedSummary({
      ...codes,
      quote: find,
      showsRefusal: true,
      open: ({ data }) => onFound(data),
    });
    return (
      <>
        <ReferenceSearch heading="Tarvo Check Reference" logo="tarvo" onSearch={way.ask} search={way} />
        <TransactionOTP {...way.dialog} />
      </>
    );
  }

  function Confirmation() {
    const { transaction = {}, account } = useParams<{ transaction: TarvoTransaction; account: Account }>();
    const paying = useRequest(useRequests().pay);
    return (
      <TransactionSummary
        missingPassword="This field is required."
        hasEye
        fees={[
          ['Service Fee', pesos(transaction.transactionFee)],
          ['Channel Fee', pesos(transaction.channelFee)],
        ]}
        total={pesos(transaction.total)}
        buttonLabel="Confirm Payment"
        request={paying}
        onConfirm={(password) => paying.ask(transaction, password, account)}
        onCancel={() => NavigationService.startAgain('SendMoneyNavigator', { screen: 'SendMoney' })}
      >
        <ReadOnlyField label="Reference Number" value={shown(transaction.objectId)} />
        <ReadOnlyField label="Account Name" value={accountName(transaction)} />
        <ReadOnlyField label="Account Type" value={transaction.roleType} />
        <ReadOnlyField label="Amount" value={pesos(transaction.amount)} />
      </TransactionSummary>
    );
  }

  function Receipt() {
    const { transaction = {}, number } = useParams<{ transaction: TarvoTransaction; number?: string }>();
    return (
      <ReceiptPage
        badge={kind}
        headline="Transaction completed!"
        subject={accountName(transaction)}
        rows={[
          ['Transaction No.', number],
          ['Transaction Type', `Tarvo ${kind.replace(' ', '-')}`],
          ['Amount', pesos(transaction.amount)],
          ['Charge', pesos(transaction.transactionFee)],
          ['Total Amount', pesos(transaction.total)],
        ]}
        numberLabel="Reference No. "
        number={shown(transaction.objectId)}
        newTransaction={entry}
      />
    );
  }

  return { LookUp, Confirmation, Receipt };
}
