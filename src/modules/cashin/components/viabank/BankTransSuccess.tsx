import { Receipt } from '../../../../flows/payment/Receipt';
import { pesos } from '../../../../money';
import { sentenceCase } from '../../../../sentenceCase';
import { useStore } from '../../../../store/useStore';
import { to } from '../../routes';

export default function BankTransSuccess() {
  const { data } = useStore(({ sendmoney }) => sendmoney.vudev2vudev);
  return (
    <Receipt
      frame="shareable"
      newTransaction={to('BankTransfer')}
      badge="CASH IN VIA BANK"
      headline="Top up completed!"
      rows={[
        ['Sent to', sentenceCase(data.username ?? '')],
        ['Destination', data.receiverRegcode],
        ['Total Amount', pesos(data.total)],
      ]}
      number={data.trackingno}
      logo="velmorav2"
    />
  );
}
