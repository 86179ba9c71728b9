import { Receipt } from '../../../../flows/payment/Receipt';
import { moneyText } from '../../../../money';
import { useParams } from '../../../../navigation/useParams';
import { type SendMoneyRoutes, to } from '../../routes';
import type { Fund } from './Fund';

export function FundReceipt({ fund }: { fund: Fund }) {
  const { form, badge, currency, name = currency } = fund;
  const { sent } = useParams<SendMoneyRoutes['SgdFundSuccess']>();
  return (
    <Receipt
      frame="compact"
      badge={badge}
      headline={sent?.message ?? 'Sucessfully sent!!'}
      rows={[
        ['Service', `${name} Fund Transfer`],
        ['Destination', sent?.d_regcode],
        ['Total Amount', `${currency} ${moneyText(sent?.amount)}`],
      ]}
      note={sent?.balance === undefined ? undefined : `Your new ${name} Balance: ${moneyText(sent.balance)} `}
      numberLabel="Tracking No. "
      number={sent?.trackingno}
      newTransaction={to(form)}
    />
  );
}
