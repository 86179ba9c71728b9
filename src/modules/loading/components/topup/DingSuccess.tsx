import { shown } from '../../../../api/answers';
import { Receipt } from '../../../../flows/payment/Receipt';
import { useParams } from '../../../../navigation/useParams';
import { to } from '../../routes';
import { sum, useTopUp } from './useTopUp';

export default function DingSuccess() {
  const { provider, number, countryName, operator, active, plancode } = useTopUp();
  const { transnumber } = useParams<{ transnumber?: string }>();
  const { SendCurrencyIso, SendValue } = plancode.Maximum;
  return (
    <Receipt
      frame="compact"
      badge="BUY LOADS WITH DING"
      headline="Top up completed!"
      subject={shown(plancode.DefaultDisplayText)}
      rows={[
        ['Mobile Number', provider + number],
        ['Country', countryName],
        ['Operator', shown(operator.Name)],
        ['Product', active.title],
        ['Total Amount', sum(SendCurrencyIso, SendValue)],
      ]}
      number={transnumber}
      newTransaction={to('Ding')}
    />
  );
}
