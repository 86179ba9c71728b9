import type { Id } from '../../../../api/answers';
import { Receipt } from '../../../../flows/payment/Receipt';
import { pesos } from '../../../../money';
import { useParams } from '../../../../navigation/useParams';
import type { PayoutStep } from './Payout';

export function PayoutReceipt<Remittance extends object>({ payout, remittance }: PayoutStep<Remittance>) {
  const { number } = useParams<{ number: Id }>();
  const { sender, beneficiary, total } = payout.facts(remittance);
  return (
    <Receipt
      badge="Payout"
      headline="Transaction completed!"
      rows={[
        ['Service/Partner', payout.partner],
        ['Sender', sender],
        ['Beneficiary', beneficiary],
        ['Currency', 'PHP - Philippine Peso'],
        ['Total Amount', pesos(total)],
      ]}
      numberLabel={payout.numberLabel}
      number={number}
      newTransaction={payout.entry}
    />
  );
}
