import { shown } from '../../api/answers';
import { ReadOnlyField } from '../../components/ReadOnlyField';
import { pesos } from '../../money';
import { NavigationService } from '../../navigation/NavigationService';
import type { ForGood, Question } from '../../store/useRequest';
import { TransactionSummary } from '../payment/TransactionSummary';
import { accountName, type TarvoTransaction } from './tarvo';

interface TarvoSummaryProps {
  transaction: TarvoTransaction;
  request: Question & ForGood;
  onConfirm: (password: string) => void;
}

export function TarvoSummary({ transaction, request, onConfirm }: TarvoSummaryProps) {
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
      request={request}
      onConfirm={onConfirm}
      onCancel={() => NavigationService.startAgain('SendMoneyNavigator', { screen: 'SendMoney' })}
    >
      <ReadOnlyField label="Reference Number" value={shown(transaction.objectId)} />
      <ReadOnlyField label="Account Name" value={accountName(transaction)} />
      <ReadOnlyField label="Account Type" value={transaction.roleType} />
      <ReadOnlyField label="Amount" value={pesos(transaction.amount)} />
    </TransactionSummary>
  );
}
